/*
 * Takes pictures of the dashboard and the support pages, once for nora's account and once for
 * bruno's, a business. Each callback walks through the app and calls `shoot` when a state is
 * reached, so the order of the steps decides what a picture shows.
 */
import type { Page } from "@playwright/test";
import { openTab } from "./steps";
import { takePictures } from "./takePictures";

const cards = (page: Page) => page.getByTestId("dashboard_card");

takePictures("the dashboard", { account: "nora" }, async ({ page, isFrench, shoot }) => {
  await cards(page).first().waitFor();
  await shoot("home");
  await cards(page).last().scrollIntoViewIfNeeded();
  await shoot("home-cards");
  // The article is looked up by its English title, so a French run passes over it.
  if (!isFrench) {
    await cards(page).last().click();
    await page.getByText("The parcel that nobody sent").waitFor();
    await shoot("education");
    await page.getByText("The parcel that nobody sent").click();
    await shoot("education-article");
  }
  await openTab(page, /Support|Assistance|Soutien/);
  await shoot("support");
  await page.getByRole("link", { name: /(via Text|par Texto)$/ }).click();
  await shoot("support-text-notice");
});

takePictures(
  "a business's dashboard and support",
  {
    account: "bruno",
    prepare: (backEnd) => backEnd.change("bruno", { bureaus: { CREDITSAFE: { state: "unlinked" } } }),
  },
  async ({ page, shoot }) => {
    await page.getByText("12 Lantern Row").waitFor();
    await shoot("home-business-popup");
    await page.getByRole("link", { name: /^(Yes|Oui)/ }).click();
    await page.getByText("Creditsafe").waitFor();
    await cards(page).last().scrollIntoViewIfNeeded();
    await shoot("home-business");
    await openTab(page, /Support|Assistance|Soutien/);
    // The tab at position 0 is skipped. Breach (index 1) opens row 0 and forensics (index 2) opens
    // row 1, counted among the rows outside inert parts.
    for (const [index, name] of ["claim", "breach", "forensics"].entries()) {
      await page
        .getByRole("tab")
        .nth(index + 1)
        .click();
      if (index > 0)
        await page
          .locator("[aria-expanded]:not([inert] *)")
          .nth(index - 1)
          .click();
      await shoot(`support-${name}`);
    }
  },
);
