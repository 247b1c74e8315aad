import { expect, type Page } from "@playwright/test";

/** From the dashboard. */
export const openBreaches = (page: Page) => page.getByText(/^(View|Afficher) ExposureRadar/).click();

export async function openBreachTab(page: Page, name: string | RegExp) {
  await page.getByRole("tab", { name }).click();
  await expect(page.getByRole("tab", { name, selected: true })).toBeVisible();
}

/** The tabs that aren't shown hold rows too. */
export const breachRow = (page: Page, name: string) =>
  page.getByRole("button", { name }).and(page.locator(":not([inert] *)"));

export const searchField = (page: Page) => page.locator("input[enterkeyhint=search]");

export async function searchBreaches(page: Page, text: string) {
  await searchField(page).fill(text);
  await page.getByRole("button", { name: /^(Search|Rechercher)$/ }).click();
}

export const leavePage = (page: Page) =>
  page
    .getByRole("button", { name: /^(back|retour)/i })
    .last()
    .click();
