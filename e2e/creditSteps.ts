import type { Page } from "@playwright/test";
import { openTab } from "./steps";

export const openCredit = (page: Page) => openTab(page, /^Cr[eé]dit$/i);

export const openCreditTab = (
  page: Page,
  tab: "score" | "score_tracker" | "report" | "past_report" | "lock" | "freeze",
) => page.getByTestId(`credit_${tab}_tabbar`).click();

/** Leaves out the tabs that are open beside the one on show. */
export const inShownTab = (page: Page) => page.locator(":not([inert] *)");

export const subTab = (page: Page, index: number) =>
  page
    .getByRole("button", { name: /[13] ?B/ })
    .and(inShownTab(page))
    .nth(index);

export const openSection = (page: Page, name: string) => page.getByRole("link", { name, exact: true }).last().click();

export const goBack = (page: Page) =>
  page
    .getByRole("button", { name: /^(back|retour)/i })
    .last()
    .click();
