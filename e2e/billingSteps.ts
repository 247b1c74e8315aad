import type { Locator, Page } from "@playwright/test";
import { openFromDrawer } from "./steps";

/** Not on a page or tab that lies behind. */
export const shown = (found: Locator) =>
  found.and(found.page().locator(":not([inert] *, [aria-hidden=true] *)")).filter({ visible: true });

export const button = (page: Page, name: string | RegExp) => shown(page.getByRole("button", { name }));
export const text = (page: Page, words: string | RegExp) => shown(page.getByText(words));
export const field = (page: Page, title: string) => shown(page.getByRole("textbox", { name: new RegExp(`^${title}`) }));

export async function openPackages(page: Page) {
  await openFromDrawer(page, /^Services/);
  await page.getByRole("tab", { name: /^(Package Plan|Régime)$/ }).click();
}

export const openBilling = (page: Page) => openFromDrawer(page, /Billing Information|Renseignements de facturation/);

export const openEditor = (page: Page) =>
  button(page, /^(right arrow|Flèche vers la droite)$/)
    .first()
    .click();

export async function selectPlan(page: Page, name: string) {
  await button(page, name).click();
  await button(page, /^(Select Plan|Choisir le régime)$/).click();
}

export const consent = (page: Page) => page.getByRole("checkbox");
export const chargeButton = (page: Page) => button(page, /^(Charge This Account|Débiter ce compte)$/);

export async function choose(page: Page, now: string | RegExp, option: string) {
  await shown(page.getByRole("combobox", { name: now, exact: true })).click();
  await page.getByRole("dialog").getByRole("button", { name: option, exact: true }).click();
  await page.getByRole("dialog").waitFor({ state: "detached" }); // until then it holds the focus
}
