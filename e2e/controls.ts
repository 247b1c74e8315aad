import { expect, type Locator, type Page } from "@playwright/test";

type Name = string | RegExp;

/** Pages further down the stack, and tabs beside the one shown, stay in the document. */
export const onShow = (found: Locator) =>
  found.and(found.page().locator(":not([inert] *, [aria-hidden=true] *)")).filter({ visible: true });

export const button = (page: Page, name: Name) => onShow(page.getByRole("button", { name, exact: true }));
export const text = (page: Page, words: Name) => onShow(page.getByText(words));
export const input = (page: Page, name: Name) => onShow(page.getByRole("textbox", { name }));
export const dropDown = (page: Page, name: Name) => onShow(page.getByRole("combobox", { name }));

/** One of the app's own; `alertDialog` is the phone's. */
export const dialog = (page: Page) => page.getByTestId("dialog");
export const alertDialog = (page: Page) => page.getByRole("alertdialog");

export const goBack = (page: Page) =>
  button(page, /^(back|retour)/i)
    .last()
    .click();

/** Picks an option by its name or its place. */
export async function choose(control: Locator, option: Name | number) {
  await control.click();
  const list = control.page().getByRole("dialog");
  const found =
    typeof option === "number"
      ? list.getByRole("button").nth(option + 1) // the first closes the list
      : list.getByRole("button", { name: option, exact: true }).first();
  await found.click();
  await expect(list).toHaveCount(0); // until then it holds the focus
}

export async function chooseFromMenu(page: Page, option: Name) {
  await button(page, /^menu$/i).click();
  await button(page, option).click();
}

/** Reads an alert that has one button, and closes it. */
export async function dismissAlert(page: Page, message: string) {
  await expect(alertDialog(page)).toContainText(message);
  await alertDialog(page).getByRole("button").click();
}
