import type { Page } from "@playwright/test";

/** Of the list on show: the other tab holds rows too. */
export const alertRows = (page: Page) => page.getByTestId("alert_row").and(page.locator(":not([inert] *)"));

export const openAlert = (page: Page, name: string) => alertRows(page).filter({ hasText: name }).first().click();

export const closeAlert = (page: Page) => page.getByRole("button", { name: /^(close|Fermer)$/ }).click();
