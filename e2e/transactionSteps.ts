/*
 * Finds and opens the parts of the transactions screens, for tests in English and French. Rows are
 * limited to those on show.
 */
import type { Locator, Page } from "@playwright/test";
import { button, onShow } from "./controls";

export const transactionRows = (page: Page) => onShow(page.getByTestId("transaction_row"));
export const accountRows = (page: Page) => onShow(page.getByTestId("account_row"));

export const openTransactions = (page: Page) =>
  page
    .getByTestId("dashboard_card")
    .getByText(/transactions\s>$/i)
    .click();

export const openAccounts = (page: Page) => page.getByRole("tab", { name: /^(Accounts|Comptes)$/ }).click();

export async function openPreference(page: Page, entry: RegExp) {
  await button(page, /^Pr[eé]f[eé]rences$/).click();
  await page.getByRole("dialog").getByRole("button", { name: entry }).click();
}

/** Scrolls the list until a little of it is left, as a finger does on its way to the end. */
export const nearEndOfList = (row: Locator) =>
  row.evaluate((element) => {
    // Climbs to the nearest ancestor that can scroll, and does nothing if there is none. With a
    // content height of 2000 in a list 600 high, it scrolls to 1350, 50 short of the end.
    let list = element.parentElement;
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    if (list) list.scrollTop = list.scrollHeight - list.clientHeight - 50;
  });
