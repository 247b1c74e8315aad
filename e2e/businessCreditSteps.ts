import { expect, type Page } from "@playwright/test";
import { openTab } from "./steps";

/** Neither on a page underneath nor on a tab beside the one that is chosen. */
const inFront = (page: Page) => page.locator(":not([inert] *, [aria-hidden=true] *)");

export const text = (page: Page, words: string | RegExp) => page.getByText(words).and(inFront(page));
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).and(inFront(page));
export const field = (page: Page, name: string | RegExp) => page.getByRole("textbox", { name });
export const goBack = (page: Page) =>
  page
    .getByLabel(/^(back|retour)$/i)
    .filter({ visible: true })
    .last()
    .click();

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
