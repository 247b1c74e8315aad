/*
 * Playwright steps for the wallet: they open its section, start an item, reopen a listed one and
 * pick a date.
 */
import type { Page } from "@playwright/test";
import { button, text } from "./controls";
import { openVaultSection } from "./vaultSections";

export const openWallet = (page: Page) => openVaultSection(page, /Lost Wallet|Portefeuille perdu/);

export async function startItem(page: Page, kind: string | RegExp) {
  // Buttons inside an `inert` subtree are left out, because a click fails when its locator matches
  // more than one element.
  await page
    .locator("button:not([inert] *)")
    .filter({ hasText: /^(Add|Ajouter) ?\+$/ })
    .click();
  await page
    .getByRole("button")
    .filter({ has: page.getByText(kind, { exact: true }) })
    .click();
}

export const openItem = (page: Page, line: string | RegExp) => text(page, line).click();

/** `day`: "2000-01-31". */
export async function pickDate(page: Page, title: RegExp, day: string) {
  await page.getByRole("combobox", { name: title }).click();
  await page.getByTestId("date").fill(day);
  await button(page, /^Confirm/i).click();
}
