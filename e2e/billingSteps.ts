import type { Page } from "@playwright/test";
import { button, onShow } from "./controls";
import { openFromDrawer } from "./steps";

export const field = (page: Page, title: string) =>
  onShow(page.getByRole("textbox", { name: new RegExp(`^${title}`) }));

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
  await button(page, new RegExp(name)).click();
  await button(page, /^(Select Plan|Choisir le régime)$/).click();
}

export const consent = (page: Page) => page.getByRole("checkbox");
export const chargeButton = (page: Page) => button(page, /^(Charge This Account|Débiter ce compte)$/);
