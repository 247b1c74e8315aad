import { join } from "node:path";
import type { Browser, Page } from "@playwright/test";
import { App, expect, type Phone, test } from "./app";
import { dialog, onShow } from "./controls";

const allLooks: { name: string; phone: Phone; isFrench?: boolean }[] = [
  { name: "light", phone: { os: "android" } },
  { name: "dark", phone: { os: "ios", dark: true } },
  { name: "french", phone: { os: "android", small: true, fontScale: 2 }, isFrench: true },
  { name: "sideways", phone: { os: "ios", sideways: true } },
  { name: "tablet", phone: { os: "ios", tablet: true } },
];

/** `LOOK=tablet` takes that look alone, into `pictures/tablet/`. */
const onlyLook = process.env.LOOK ?? "";
const looks = allLooks.filter(({ name }) => !onlyLook || name === onlyLook);
if (looks.length === 0) throw new Error(`LOOK is "${onlyLook}", not ${allLooks.map(({ name }) => name).join(" or ")}`);

/** Hides the button that stands for pulling a list down. */
const onlyInBrowser = "[aria-label=Refresh] { display: none !important }";

interface Walk {
  app: App;
  page: App["page"];
  /** To be given to `app.open` by a walk that starts signed out. */
  phone: Phone;
  isFrench: boolean;
  /** Keeps what the screen shows now. */
  shoot(name: string): Promise<void>;
}

/**
 * A test that walks through screens five times: as Android in light mode, as iOS in dark mode, in French at the largest
 * text on a small phone, sideways and on a tablet. Each screen that it shoots becomes one sheet, `pictures/NAME.png`. The
 * walk starts on the dashboard of `account`, if there is one; `prepare` changes the back end before.
 */
export function takePictures(
  title: string,
  { account, prepare }: { account?: string; prepare?: (backEnd: App["backEnd"]) => void },
  walk: (walk: Walk) => Promise<void>,
) {
  test(`pictures of ${title}`, async ({ browser, backEnd }) => {
    test.setTimeout(5 * 60_000);
    const sheets = new Map<string, Buffer[]>();
    try {
      for (const { phone, isFrench = false } of looks) {
        backEnd.reset();
        prepare?.(backEnd);
        const page = await browser.newPage();
        page.setDefaultTimeout(15_000);
        const app = new App(page, backEnd);
        if (isFrench) backEnd.answer("GetPartnerLanguage", { body: { PartnerLanguageList: ["English", "French"] } });
        if (account) {
          backEnd.change(account, { language: isFrench ? 2 : 1 });
          await app.openSignedIn(account, phone, { isAccountLanguageChanged: isFrench });
        }
        const shoot = async (name: string) => {
          sheets.set(name, [...(sheets.get(name) ?? []), await pictureOf(page)]);
        };
        await walk({ app, page, phone, isFrench, shoot });
        await page.close();
      }
    } finally {
      for (const [name, pictures] of sheets) await writeSheet(browser, join(onlyLook, name), pictures);
    }
  });
}

/** What the screen shows once it has come to rest. */
export async function pictureOf(page: Page) {
  const spinners = onShow(page.locator("[role=progressbar]:not([aria-valuenow])"));
  // A page under a dialog may wait for its end.
  if ((await dialog(page).count()) === 0) await expect(spinners, "spinners").toHaveCount(0);
  await page.waitForTimeout(600); // pages slide, gauges swing
  return page.screenshot({ animations: "disabled", style: onlyInBrowser });
}

/** Side by side, as `pictures/NAME.png`. */
export async function writeSheet(browser: Browser, name: string, pictures: Buffer[]) {
  const page = await browser.newPage();
  const images = pictures.map((picture) => `<img src="data:image/png;base64,${picture.toString("base64")}">`);
  await page.setContent(
    `<main style="width: max-content; padding: 8px; display: flex; gap: 16px; align-items: start; background: #c9d1d9">
      ${images.join("")}`,
  );
  await page.locator("main").screenshot({ path: join("pictures", `${name}.png`) });
  await page.close();
}
