/*
 * Moves to the credit area and through its tabs, views and sections, for the tests and the
 * pictures alike.
 */
import type { Page } from "@playwright/test";
import { onShow } from "./controls";
import { openTab } from "./steps";

export const openCredit = (page: Page) => openTab(page, /^Cr[eé]dit$/i);

export const openCreditTab = (
  page: Page,
  tab: "score" | "score_tracker" | "report" | "past_report" | "lock" | "freeze",
) => page.getByTestId(`credit_${tab}_tabbar`).click();

/**
 * Gives a locator, not a click; index 0 is the first shown button, 1 the second.
 */
export const subTab = (page: Page, index: number) => onShow(page.getByRole("button", { name: /[13] ?B/ })).nth(index);

/**
 * If several links match, the last in the document is clicked.
 */
export const openSection = (page: Page, name: string | RegExp) =>
  page.getByRole("link", { name, exact: true }).last().click();
