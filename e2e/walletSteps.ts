import type { Page } from "@playwright/test";
import { openVaultSection } from "./vaultSections";

export const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

/** Not on a sub-tab beside the one shown. */
export const inFront = (page: Page) => page.locator(":not([inert] *)").filter({ visible: true });

export const openWallet = (page: Page) => openVaultSection(page, /Lost Wallet|Portefeuille perdu/);

export async function startItem(page: Page, kind: string | RegExp) {
  await page
    .locator("button:not([inert] *)")
    .filter({ hasText: /^(Add|Ajouter) ?\+$/ })
    .click();
  await page
    .getByRole("button")
    .filter({ has: page.getByText(kind, { exact: true }) })
    .click();
}

export const openItem = (page: Page, line: string | RegExp) => inFront(page).and(page.getByText(line)).click();

export async function choose(page: Page, placeholder: string, option: string) {
  await page.getByRole("combobox", { name: placeholder }).click();
  await button(page, option).click();
}

/** `day`: "2000-01-31". */
export async function pickDate(page: Page, title: RegExp, day: string) {
  await page.getByRole("combobox", { name: title }).click();
  await page.getByTestId("date").fill(day);
  await button(page, /^Confirm/i).click();
}
