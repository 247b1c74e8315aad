/*
 * Tests what a user can change about the account: contact details, notifications, language, PIN
 * and security questions, and how the legal documents open. Each test signs in to an account of
 * the simulated back end, reaches its screen through the drawer and works it as a user would.
 * Several then lock, reload or sign in again, because a value on the screen does not yet show that
 * it was kept. Where the screen masks or hides a value, the test reads the back end's account or
 * its recorded requests instead.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { button, choose, dismissAlert, dropDown, input, onShow, text } from "./controls";
import { save, section } from "./monitoringSteps";
import {
  enterPin,
  enterWrongPin,
  expectFrame,
  leaveAndComeBack,
  logOut,
  openDashboard,
  openDrawer,
  openFromDrawer,
  openTab,
  passDisclosure,
  pinBox,
  tabs,
  typeNewPin,
} from "./steps";

const card = (page: Page, name: string) => page.getByTestId(`contact_${name}_card`);

test("a new city survives a refusal, shows on its card and leads to the vault's monitoring", async ({ app, page }) => {
  await app.openSignedIn("nora");
  await openTab(page, "Vault");
  // Leaves the vault on another tab, so that the link at the end must switch to Monitoring and
  // cannot find it open by chance.
  await page.getByRole("tab", { name: "Lost Wallet" }).click();
  await openTab(page, "Home");
  await openFromDrawer(page, "Contact Information");
  await expect(card(page, "email")).toContainText("nor*@h*******d.example");
  await expect(card(page, "phone")).toContainText(/\*{6}\d{4}/);

  await card(page, "address").click();
  await expect(page.getByRole("heading", { name: "Manage Address" })).toBeVisible();
  const city = page.getByTestId("city_text_field");
  // Two blanks must count as an empty field.
  await city.fill("  ");
  await save(page);
  await expect(page.getByText("Field is required")).toBeVisible();
  await city.fill("Ithaca");
  // Refuses one request only: the next save meets the usual answer. In between, the typed city
  // must still be in its field, so that the user need not enter it again.
  app.backEnd.answer("saveContactInformation", { body: { hasError: true, errors: ["Not today."] }, times: 1 });
  await save(page);
  await dismissAlert(page, "Not today.");
  await expect(city).toHaveValue("Ithaca");
  await save(page);

  await expect(card(page, "address")).toContainText("Ithaca, NY");
  await button(page, "Yes, Go to Vault").click();
  await expect(page.getByRole("tab", { name: "Monitoring" })).toHaveAttribute("aria-selected", "true");
  // The right tab is not enough; the section must also have been scrolled into view.
  await expect(section(page, "Personal Information")).toBeInViewport();
});

test("another country asks for its own state and gives a new number its calling code", async ({ app, page }) => {
  // Puts this account into English, which the labels below depend on.
  app.backEnd.change("maelle", { language: 1 });
  await app.openSignedIn("maelle", { os: "ios" });
  await openFromDrawer(page, "Contact Information");
  await card(page, "address").click();
  await page.getByTestId("city_text_field").fill("Lyon");
  await choose(dropDown(page, "Canada"), "United States");
  // The United States offer a list of states, whereas France gets a free text field. That field
  // must start empty, without a state left over from the country before.
  await expect(page.getByRole("combobox", { name: "State", exact: true })).toBeVisible();
  await choose(dropDown(page, "United States"), "France");
  await expect(page.getByTestId("state_text_field")).toHaveValue("");
  await page.getByTestId("state_text_field").fill("Rhône");
  await page.getByTestId("zip_text_field").fill("69002");
  await save(page);
  await button(page, "No, Close").click();
  await expect(card(page, "address")).toContainText("Lyon, Rhône 69002, FR");

  await card(page, "phone").click();
  await page.getByRole("textbox", { name: /^PHONE NUMBER/ }).fill("612345678");
  await save(page);
  await button(page, "No, Close").click();
  await expect(card(page, "phone")).toContainText("Phone*****5678");
  // The card shows only the last four digits, so the calling code is checked in the account:
  // 612345678 with France's 33 becomes +33612345678.
  expect(app.backEnd.account("maelle").person.phone).toBe("+33612345678");
});

test("a new e-mail address is saved without the blank that a keyboard puts after it", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  await openFromDrawer(page, "Contact Information");
  await card(page, "email").click();
  await input(page, /^EMAIL ADDRESS/).fill("lind@household.example ");
  await save(page);
  await expect(card(page, "email")).toContainText("lin*@h*******d.example");
  // The list must hold exactly one request, with the address trimmed; the masked card could not
  // show a blank at the end.
  expect(app.backEnd.requests("saveContactInformation")).toMatchObject([{ email: "lind@household.example" }]);
});

test("an unticked notification outlives the PIN check unsaved, and a new sign-in saved", async ({ app, page }) => {
  const appBox = page.getByRole("checkbox", { name: /^APP/ });
  await app.openSignedIn("nora");
  await passDisclosure(page);
  await openFromDrawer(page, "Notification Preferences");
  await appBox.uncheck();
  // The box is unticked but not saved. Coming back asks for the PIN, and the form beneath must
  // keep its state meanwhile.
  await leaveAndComeBack(page);
  await enterPin(page);
  // Waits until the PIN screen is gone, so that the next line judges the form itself.
  await expect(pinBox(page)).toHaveCount(0);
  await expect(appBox).not.toBeChecked();
  await save(page);
  await dismissAlert(page, "Preferences have been Saved");
  await expect(appBox).toBeVisible();

  await openTab(page, "Home");
  // After a new sign-in the unticked box can no longer come from the open form, only from what was
  // saved.
  await logOut(page);
  await openDashboard(page);
  await openFromDrawer(page, "Notification Preferences");
  await expect(appBox).not.toBeChecked();
  // Another box is still ticked, so saving one choice did not clear the rest.
  await expect(page.getByRole("checkbox", { name: /^EMAIL/ }).first()).toBeChecked();
});

test("a change of language reaches the dashboard, the drawer and the open tabs, and stays", async ({ app, page }) => {
  await app.openSignedIn("maelle");
  const sections = () => onShow(page.getByRole("tab"));
  const frenchSections: string[] = [];
  // Visits the three tabs before the change, so that they are open already when the language
  // switches, and keeps their French headings for comparison.
  for (const tab of [1, 2, 3]) {
    await tabs(page).nth(tab).click();
    await expect(sections().first()).toBeVisible();
    frenchSections.push((await sections().allTextContents()).join());
  }
  await openFromDrawer(page, /Langue/);
  await expect(page.getByRole("radio", { name: "Français" })).toBeChecked();
  await page.getByRole("radio", { name: "English" }).click();
  await save(page);

  await expect(tabs(page).first()).toHaveText(/Home/);
  await expect(tabs(page).first()).toHaveAttribute("aria-selected", "true");
  await expect(page.getByRole("heading", { name: "Dashboard" })).toBeVisible();
  for (const [index, french] of frenchSections.entries()) {
    // The first entry belongs to the second tab of the bar, hence the 1 added to the index.
    await tabs(page)
      .nth(index + 1)
      .click();
    await expect(sections().first()).toBeVisible();
    // Asks only that the text differs from the French, and polls because it may change a moment
    // after the tab shows.
    await expect.poll(async () => (await sections().allTextContents()).join()).not.toBe(french);
  }
  await openDrawer(page);
  await expect(text(page, "Contact Information")).toBeVisible();

  // A reload drops what the page held in memory, so English must come from what was stored.
  await page.reload();
  await enterPin(page);
  await expect(page.getByRole("heading", { name: "Dashboard" })).toBeVisible();
});

test("a changed PIN replaces the old one, and a return meanwhile locks the whole app", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  await openFromDrawer(page, "App Settings");
  await expect(page.getByRole("switch")).toHaveCount(1);
  await page.getByRole("link", { name: "reset mobile pin" }).click();
  await expect(page.getByRole("heading", { name: "Confirm Pin" })).toBeVisible();

  // The user leaves in the middle of the PIN change. The lock must then cover the tabs as well,
  // not just the screen that was open.
  await leaveAndComeBack(page);
  await expect(page.getByText("Hello Nora")).toBeVisible();
  await expect(tabs(page).first()).toBeHidden();
  await expect(page.getByRole("textbox").first()).toBeFocused();
  // Typed on the keyboard without a click, which works only because the lock has put the focus
  // into its first box.
  await page.keyboard.type("1234");
  await expect(page.getByText("Hello Nora")).toHaveCount(0);

  // Opening the lock does not count as confirming the change: the PIN is asked for once more
  // before a new one can be made.
  await pinBox(page).click();
  await enterPin(page);
  await expect(page.getByRole("heading", { name: "Create Pin" })).toBeVisible();
  await typeNewPin(page, "5678");
  await dismissAlert(page, "PIN successfully changed");
  await expect(page.getByRole("heading", { name: "App Settings" })).toBeVisible();

  await leaveAndComeBack(page);
  // Both halves are needed: the old PIN must fail, and then the new one must open the app.
  await enterWrongPin(page, "1234");
  await enterPin(page, "5678");
  await expectFrame(page);
});

test("the terms show in the app where the partner has no address for them, else in the browser", async ({
  app,
  page,
}) => {
  const terms = page.getByTestId("legal_document_row").first();
  app.backEnd.change("maelle", { language: 1 });
  await app.openSignedIn("maelle");
  await openFromDrawer(page, "Legal Documents");
  await terms.click();
  await expect(page.getByRole("heading", { name: "Terms & Conditions" }).first()).toBeVisible();
  await expect(text(page, /Érable Credit Union/).first()).toBeVisible();

  await app.openSignedIn("nora");
  await openFromDrawer(page, "Legal Documents");
  await expect(terms).toContainText("Corvane Terms of Use");
  // The wait for the new page begins before the tap; begun after it, it could miss a page that
  // opens at once.
  const [browser] = await Promise.all([page.context().waitForEvent("page"), terms.click()]);
  await expect(browser).toHaveURL(/\/legal\/100\/terms$/);
});

test("new security questions are the chosen ones at the next visit", async ({ app, page }) => {
  const question = "What was your childhood nickname?";
  await app.openSignedIn("nora");
  await openFromDrawer(page, "Security Questions");
  await choose(dropDown(page, "In what city were you born?"), question);
  const answers = onShow(page.getByPlaceholder("Answer"));
  // The third answer is only blanks and must be refused as missing. The first two stay in place,
  // so filling the last one is enough to save.
  for (const [row, answer] of ["Sparrow", "Fairport", "    "].entries()) await answers.nth(row).fill(answer);
  await save(page);
  await expect(text(page, "Field is required")).toBeVisible();
  await answers.last().fill("Mini");
  await save(page);
  await dismissAlert(page, "aved");
  expect(app.backEnd.account("nora").securityQuestions[0]).toEqual({ question, answer: "Sparrow" });

  await openFromDrawer(page, "Security Questions");
  await expect(dropDown(page, question)).toBeVisible();
  // The chosen question comes back but its answer does not: the field is empty, although the
  // account holds "Sparrow".
  await expect(answers.first()).toHaveValue("");

  // Looks once more after a reload, where the question can no longer come from the page's memory.
  await page.reload();
  await enterPin(page);
  await openFromDrawer(page, "Security Questions");
  await expect(dropDown(page, question)).toBeVisible();
});
