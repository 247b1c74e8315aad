import { expect, type Page } from "@playwright/test";
import { button } from "./controls";
import { openTab } from "./steps";

/** 0 the score, 1 the report, 2 the past reports. */
export const openBureauTab = (page: Page, index: number) => page.getByRole("tab").nth(index).click();

export async function openBureau(page: Page, name: "Creditsafe" | "Dun") {
  await openTab(page, /^Cr[eé]dit$/i);
  await button(page, new RegExp(`^${name}`)).click();
}

/** Fills in the search form, and sends it. */
export async function searchFor(page: Page, name: string) {
  await page.getByRole("textbox").nth(0).fill(name);
  await page.getByRole("textbox").nth(1).fill("Fairport");
  await page.getByLabel(/^(double tap to select|Appuyez deux fois pour choisir) ?$/).click();
  const options = page.getByRole("dialog").getByRole("button");
  // The list draws its options as it is scrolled.
  await expect(async () => {
    await options.last().scrollIntoViewIfNeeded();
    await options.getByText("NY", { exact: true }).click({ timeout: 1000 });
  }).toPass();
  await button(page, /^(Search|Rechercher)$/).click();
}

export const reportWith = (businessCompanyReport: object) => ({
  body: [{ IsSuccess: true, CreatedDate: "04/12/2024 9:05:00 AM", businessCompanyReport }],
});
