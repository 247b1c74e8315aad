/*
 * Drives the monitoring pages in a browser against a fake back end, as three consumers and a
 * business. Each test signs in, opens a section by its English title, edits it and reads the
 * result back from the masked summary; the first one also looks into the back end's own record.
 * Deletions go through a confirmation and refused entries through a message, and both helpers wait
 * until the dialog has gone, because a remaining one would cover the controls that the next step
 * needs.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { button, choose, dialog, dropDown, input } from "./controls";
import { openMonitoring, openSection, save, section, startAdding } from "./monitoringSteps";
import { enterPin, leaveAndComeBack } from "./steps";
import { pickDate } from "./walletSteps";

/**
 * Strips the entries to their bare strings, so that the comparisons don't depend on other
 * properties an entry may carry.
 */
const values = (items: { value: string }[]) => items.map(({ value }) => value);

/**
 * The question has to end with the given text, as in "****0017?", which proves that the intended
 * entry was picked before it is lost. The count of zero lets the caller go on without a dialog in
 * the way.
 */
async function confirmDelete(page: Page, ending: string) {
  await expect(dialog(page)).toContainText(`${ending}?`);
  await button(page, "Yes, delete").click();
  await expect(dialog(page)).toHaveCount(0);
}

/**
 * The dialog must have a single button, since a click on a locator that matches several is an
 * error in Playwright.
 */
async function dismiss(page: Page, message: string) {
  await expect(dialog(page)).toContainText(message);
  await dialog(page).getByRole("button").click();
  await expect(dialog(page)).toHaveCount(0);
}

test("edits of the personal data outlive the PIN check and the offline notice", async ({ app, page }) => {
  await app.openSignedIn("nora");
  await openMonitoring(page);
  const personal = section(page, "Personal Information");
  await expect(personal).toContainText("Email (2 of 10 )nor*@h*******d.examplenor*****@h*******d.example");
  await openSection(page, "Personal Information");

  // The address starts masked and locked. It has to be shown before it can be filled, or the fill
  // below would wait for an editable field until the test times out.
  await expect(input(page, /^EMAIL/)).not.toBeEditable();
  await button(page, "show email").first().click();
  await input(page, /^EMAIL/).fill("not an address");
  // The bad address is hidden again before saving, so the check has to work on the real value and
  // not on the masked text.
  await button(page, "hide email").click();
  await save(page);
  await expect(page.getByRole("alert")).toHaveText("* Please enter a valid email address");
  await input(page, /^EMAIL/).fill("nora@quarry.example");
  // Index 1 is the second delete button on the page. The confirmation names the address, so a
  // changed order of the buttons would fail there and not delete another entry unnoticed.
  await button(page, "delete").nth(1).click();
  await confirmDelete(page, "nora.old@household.example");
  await button(page, "Add Phone Number").click();
  // This number is already among the monitored ones, as the last expectation of the test shows, so
  // saving is refused and the field stays open for another number.
  await page.getByPlaceholder("Enter Phone Number").fill("5855550177");
  await save(page);
  await dismiss(page, "Phone Number already present");
  await page.getByPlaceholder("Enter Phone Number").fill("5855550188");

  // Nothing has been saved successfully yet: the changed address, the deletion and the new number
  // exist just as a draft in the app, and that draft is what has to survive the next steps.
  await leaveAndComeBack(page);
  await enterPin(page);
  await page.evaluate(() => device.reachability.change({ isConnected: false }));
  // Offline, the text fields are gone from the page and not merely covered. Their content must
  // therefore be kept outside the fields to be there again once the connection returns.
  await expect(page.getByRole("textbox")).toHaveCount(0);
  await page.evaluate(() => device.reachability.change({ isConnected: true }));
  await expect(input(page, /^EMAIL/)).toHaveValue("nora@quarry.example");
  await expect(page.getByPlaceholder("Enter Phone Number")).toHaveValue("5855550188");

  await save(page);
  await expect(personal).toContainText("Emailnor*@q****y.examplePhone Number (3 of 10 )");
  const { emails, phones } = app.backEnd.account("nora").monitored;
  // Two addresses became one: the first was replaced and the second deleted, both by the single
  // save that succeeded.
  expect(values(emails)).toEqual(["nora@quarry.example"]);
  // The first number is left out of the comparison. The ten digits typed as 5855550188 are stored
  // with the country code, as +15855550188, and the refused duplicate has not been added a second
  // time.
  expect(values(phones).slice(1)).toEqual(["+15855550177", "+15855550188"]);
});

test("passports, cards and social media change, and stay so after a new start", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  await page.getByText("Add more information to be monitored").click();
  // Emptying the field removes the licence number. After the new start the summary shows a dash in
  // its place.
  await input(page, /^DRIVER/).fill("");
  await button(page, "delete").first().click();
  await confirmDelete(page, "****0017");
  await button(page, "Add Medical Id").click();
  await page.getByPlaceholder("Enter Medical Id Number").fill("M555501");
  await save(page);

  const cards = section(page, "Credit / Debit Cards");
  await openSection(page, "Credit / Debit Cards");
  // A card's deletion takes effect with its confirmation, without a save: the summary counts one
  // card before the section is opened again to add another.
  await button(page, "delete").first().click();
  await confirmDelete(page, "************1111");
  await expect(cards).toContainText("(1 of 10 )");
  await openSection(page, "Credit / Debit Cards");
  await button(page, "Add").click();
  // The number ending in 4444 is the card that is left, so adding it is refused. The field remains
  // and takes the next number, which brings the count to 2 of 10.
  await input(page, /^Credit Card Number/).fill("5555555555554444");
  await page.keyboard.press("Enter");
  await dismiss(page, "Card is already monitored.");
  await input(page, /^Credit Card Number/).fill("6011000000000004");
  await page.keyboard.press("Enter");

  const social = section(page, "Social Media");
  // Social media accounts are deleted straight from the section, which needs no opening first.
  await social.getByRole("button", { name: "delete" }).click();
  await confirmDelete(page, "Facebook");
  await expect(social.getByText("connect on website")).toHaveCount(4);

  // Opens the app anew to show that the changes came from the back end. The locators made above
  // still work, because they are looked up again at each use.
  await app.openSignedIn("nora");
  await openMonitoring(page);
  // Masks keep the last four characters: the id typed as M555501 appears as three stars and 5501.
  await expect(section(page, "Additional Information")).toContainText(
    /Driver's License-.*Passport\*{4}0018Medical Insurance \(2 of 10 \)\*{3}0017\*{3}5501/,
  );
  await expect(cards).toContainText(/\(2 of 10 \).*4444.*0004/);
  await expect(social.getByText("connect on website")).toHaveCount(4);
});

test("in Canada there are a SIN, provinces and IBAN accounts, in French", async ({ app, page }) => {
  await app.openSignedIn("maelle");
  await openMonitoring(page);
  // The section is found by its English title although the page is in French, since the lookup
  // goes by test id.
  await expect(section(page, "Personal Information")).toContainText("XXX-XXX-286");
  await openSection(page, "Address");
  await choose(dropDown(page, "QC"), "ON");
  await save(page);
  await expect(section(page, "Address")).toContainText("ProvinceON");

  await startAdding(page, "Bank Accounts");
  const add = () => button(page, "Ajouter").click();
  await choose(page.getByRole("combobox"), "Compte bancaire");
  // The text has 22 characters, which is within 4 to 36, but it begins with two letters. An
  // ordinary bank account takes digits alone and refuses it.
  await page.getByRole("textbox").fill("DE89370400440532013000");
  await add();
  await expect(page.getByText("Doit comporter de 4 à 36 chiffres")).toBeVisible();
  // Changing the kind of account keeps the typed text, so the same value is now accepted as an
  // IBAN without being entered again.
  await choose(dropDown(page, "Compte bancaire"), "IBAN");
  await add();
  // The three counts are the total of 1 in 20, no ordinary account in 10 and one IBAN in 10. The
  // refused attempt has left no entry behind.
  await expect(section(page, "Bank Accounts")).toContainText(/\(1 sur 20 \).*\(0 sur 10 \)IBAN \(1 sur 10 \)\*+3000/);
});

test("a missing date of birth is picked, and has to be an adult's", async ({ app, page }) => {
  // This is the back end's own object, not a copy, so it has to be changed before the sign-in for
  // the app to load an account without a date of birth.
  const { monitored } = app.backEnd.account("otis");
  monitored.birth = "";
  await app.openSignedIn("otis");
  await openMonitoring(page);
  await openSection(page, "Personal Information");
  // The year is counted from today, so the person is about ten years old whenever the test runs. A
  // fixed year would turn into an adult's one day.
  await pickDate(page, /^Date Of Birth/, `${new Date().getFullYear() - 10}-05-17`);
  await save(page);
  await expect(page.getByText("Date of birth provided is less than 18 years old")).toBeVisible();
  await pickDate(page, /^Date Of Birth/, "1980-05-17");
  await save(page);
  // The summary hides the year and leaves month and day readable.
  await expect(section(page, "Personal Information")).toContainText("05/17/****");
});

test("a business edits its own data", async ({ app, page }) => {
  await app.openSignedIn("bruno");
  await openMonitoring(page);
  await expect(section(page, "Credit Bureau Information")).toContainText(/0104$/);
  // One locator stands for either section, so a count of zero proves that both are missing for a
  // business. The check before it has already waited for the page to be filled.
  await expect(section(page, "Address").or(section(page, "Social Media"))).toHaveCount(0);
  await openSection(page, "Additional Information");
  await input(page, /^COMPANY DOMAIN/).fill("bakery.test");
  await save(page);
  await expect(section(page, "Additional Information")).toContainText("bakery.test");
  await openSection(page, "Business Information");
  await input(page, /^BUSINESS NAME/).fill("Quarry Lane Café");
  await save(page);
  await expect(section(page, "Business Information")).toContainText(/Quarry Lane Café.*EIN\*{5}0104/);
});
