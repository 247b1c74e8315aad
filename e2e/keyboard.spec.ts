/*
 * Walks through the app with key presses, first from the login to a page of the menu and then over
 * the Home tab while another tab has a page open. `tabTo` moves the focus and `press` adds the
 * Enter key. Each new page is awaited before the next Tab, because the focus could otherwise still
 * move on the page that is going away.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { createPin, emailOf, expectFrame, openFromDrawer, openTab, password } from "./steps";

/** Steps on with the Tab key until the control that has the keyboard is the one looked for. */
async function tabTo(page: Page, name: string) {
  // toPass runs the whole block again after a failure, so each try is one more Tab, 20 ms apart.
  // The first Tab comes before the first look: a control that already has the focus is left and
  // has to be reached again.
  await expect(async () => {
    await page.keyboard.press("Tab");
    const found = await page.evaluate(() => {
      const { ariaLabel, textContent, dataset, placeholder, tabIndex } = document.activeElement as HTMLInputElement;
      if (tabIndex < 0) return ""; // a list that the arrow keys scroll
      // The name may match in any of the four; missing ones join as empty text.
      return [ariaLabel, dataset.testid, placeholder, textContent].join(" ");
    });
    expect(found).toContain(name);
  }).toPass({ intervals: [20] });
}

async function press(page: Page, name: string) {
  await tabTo(page, name);
  await page.keyboard.press("Enter");
}

test("the keyboard alone signs in and opens a page of the menu", async ({ app, page }) => {
  await app.open({ os: "ios" });
  await expect(page.getByTestId("login_button")).toBeVisible();
  await press(page, "login");

  await expect(page.getByTestId("email_textField")).toBeVisible();
  await tabTo(page, "email_textField");
  await page.keyboard.type(emailOf("nora"));
  await tabTo(page, "remember user id switch");
  // Space flips the switch.
  await page.keyboard.press("Space");
  await expect(page.getByRole("switch")).toBeChecked();
  await press(page, "continue");

  await expect(page.getByTestId("password_textField")).toBeVisible();
  await tabTo(page, "password_textField");
  await page.keyboard.type(password);
  await press(page, "show password");
  await expect(page.getByTestId("password_textField")).toHaveAttribute("type", "text");
  await press(page, "double tap to login");

  await expect(page.getByTestId("mfa_delivery_continue_button")).toBeVisible();
  await tabTo(page, "Text Message");
  await page.keyboard.press("Enter");
  await expect(page.getByRole("radio", { name: /Text Message/ })).toBeChecked();
  await press(page, "mfa_delivery_continue_button");

  await expect(page.getByTestId("mfa_submit_button")).toBeVisible();
  await tabTo(page, "Enter Code");
  await page.keyboard.type("123456");
  await press(page, "mfa_submit_button");

  await createPin(page);
  await expect(page.getByRole("link", { name: "not now" })).toBeVisible();
  await press(page, "not now");

  await expectFrame(page);
  await press(page, "Menu Icon");
  await press(page, "App Settings");
  await expect(page.getByRole("heading", { name: "App Settings" })).toBeVisible();
});

test("the Tab key stays out of a tab that isn't shown", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  // Leaves this page open in a tab that is then hidden, so there is something the focus could
  // wrongly enter.
  await openFromDrawer(page, "Account Password");
  await expect(page.getByRole("heading", { name: "Account Password" })).toBeVisible();
  await openTab(page, "Home");
  for (let step = 0; step < 12; step += 1) {
    await page.keyboard.press("Tab");
    // Checked after each of the twelve presses, since the focus could pass through the hidden part
    // and be out again at the end.
    await expect(page.locator('[aria-hidden="true"] :focus')).toHaveCount(0);
  }
});
