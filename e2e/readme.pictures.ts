import type { Page } from "@playwright/test";
import { App, type Phone, test } from "./app";
import { openBreaches } from "./breachSteps";
import { openBureau } from "./businessCreditSteps";
import { text } from "./controls";
import { openCredit } from "./creditSteps";
import { openTab, passDisclosure } from "./steps";
import { pictureOf, writeSheet } from "./takePictures";
import { openVaultSection } from "./vaultSections";

const light: Phone = { os: "android" };
const dark: Phone = { os: "ios", dark: true };

const screens: [account: string, phone: Phone, open: (page: Page) => Promise<unknown>][] = [
  ["nora", light, async () => {}],
  ["nora", dark, (page) => openTab(page, "Alerts")],
  ["nora", light, openBreaches],
  ["nora", dark, openCredit],
  [
    "nora",
    light,
    async (page) => {
      await openVaultSection(page, "Passwords");
      await text(page, "Millpond Stores").click();
    },
  ],
  ["bruno", dark, (page) => openBureau(page, "Creditsafe")],
];

test("the README's picture", async ({ browser, backEnd }) => {
  const pictures: Buffer[] = [];
  for (const [account, phone, open] of screens) {
    backEnd.reset();
    backEnd.change(account, { banners: [] });
    const page = await browser.newPage();
    await new App(page, backEnd).openSignedIn(account, phone);
    await passDisclosure(page);
    await open(page);
    pictures.push(await pictureOf(page));
    await page.close();
  }
  await writeSheet(browser, "readme", pictures);
});
