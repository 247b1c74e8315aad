import type { Locator, Page } from "@playwright/test";

/** The pages below, and the other tab, have such elements too. */
export const onShow = (found: Locator) => found.and(found.page().locator(":not([inert] *, [aria-hidden=true] *)"));

export const transactionRows = (page: Page) => onShow(page.getByTestId("transaction_row"));
export const accountRows = (page: Page) => onShow(page.getByTestId("account_row"));
export const button = (page: Page, name: string | RegExp) => onShow(page.getByRole("button", { name, exact: true }));
export const goBack = (page: Page) => button(page, /^(back|retour)$/i).click();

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
    let list = element.parentElement;
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    if (list) list.scrollTop = list.scrollHeight - list.clientHeight - 50;
  });
