/*
 * Follows one saved password through its whole life, then checks how the list and a single record
 * recover from failed loads. The generated password is random, so the test reads it from the form
 * and compares later requests, the clipboard and the stored record with that value. The helpers at
 * the top find fields by the start of their label and entries by a fixed set of names.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { button } from "./controls";
import { openTab } from "./steps";
import { openVaultSection, shownSection } from "./vaultSections";

/**
 * Labels are matched by their start, and the second locator drops anything that isn't a field,
 * such as a button with a similar label.
 */
const field = (page: Page, title: string) =>
  page.getByLabel(new RegExp(`^${title}`)).and(page.locator("input, textarea"));
/**
 * The four names she starts with and the one the test adds. An entry with another name would go
 * unnoticed by the counts and orders checked below.
 */
const names = (page: Page) =>
  page.getByText(/^(Lantern Savings|Millpond Stores|Quarry Fitness|Harbor Library|Arbor Post)$/);
const copied = (page: Page) => page.evaluate(() => device.clipboard.text);

const add = (page: Page) => shownSection(page).and(page.getByText("Add +")).click();

test.use({ permissions: ["clipboard-read", "clipboard-write"] });

test("a password is generated, added, found, copied, edited, starred and deleted", async ({ app, page }) => {
  await app.openSignedIn("nora");
  await openVaultSection(page, "Passwords");
  await expect(names(page)).toHaveText(["Lantern Savings", "Harbor Library", "Millpond Stores", "Quarry Fitness"]);
  await expect(page.getByLabel(", expired password icon")).toHaveCount(2);

  await add(page);
  await field(page, "WEBSITE").fill("Arbor Post");
  await field(page, "WEBSITE").press("Enter");
  // Typed to whatever has the focus, so this also proves that Enter moved on from the website to
  // the username.
  await page.keyboard.type("norahh");
  await button(page, "add").click();
  await expect(page.getByRole("alert")).toHaveText("* Field is required");
  // The refused form puts the focus on the one field left empty, and the next typing relies on it.
  await expect(field(page, "PASSWORD")).toBeFocused();
  await page.keyboard.type("DRAGON");
  await expect(page.getByText("Commonly Used")).toBeVisible();

  await button(page, "Generate Strong Password >").click();
  await button(page, "decrease value to generate new password").click();
  await page.getByRole("switch", { name: "Digits" }).click();
  await page.getByRole("switch", { name: "Symbols" }).click();
  // One tap down gives 29 characters. With digits and symbols off, letters of either case are all
  // that remains.
  await expect(field(page, "PASSWORD")).toHaveValue(/^[a-z]{29}$/i);
  await expect(field(page, "PASSWORD")).toHaveAttribute("type", "password");
  // Reading the value works although the field is masked.
  const password = await field(page, "PASSWORD").inputValue();
  await field(page, "NOTES").fill("one\ntwo");

  // Neither a lost connection nor a refusal costs what was typed.
  await page.context().setOffline(true);
  // The fields leave the page while offline, so their content and the focus have to be kept
  // elsewhere to come back below.
  await expect(page.getByRole("textbox")).toHaveCount(0);
  await page.context().setOffline(false);
  // The refusal is a normal response with `HasError` set, given once. The second "add" sends the
  // same entries and succeeds.
  app.backEnd.answer("setNewPassword", { body: { HasError: true }, times: 1 });
  await expect(field(page, "NOTES")).toHaveValue("one\ntwo");
  await expect(field(page, "NOTES")).toBeFocused();
  await button(page, "add").click();
  await page.getByRole("alertdialog").getByRole("button").click();
  await button(page, "add").click();
  await expect(names(page)).toHaveCount(5);
  const entries = {
    websiteName: "Arbor Post",
    websiteUsername: "norahh",
    websitePassword: password,
    notes: "one\ntwo",
  };
  // The last request is the accepted one. `toEqual` leaves no room for extra fields, and those
  // never touched go out as an empty address and no star.
  expect(app.backEnd.requests("setNewPassword").at(-1)).toEqual({ ...entries, websiteUrl: "", favorite: false });

  await page.getByPlaceholder("Search").first().fill("arbor p");
  await expect(names(page)).toHaveText(["Arbor Post"]);
  await names(page).click();
  // Only the first two letters show, but copying must yield the whole username.
  await expect(field(page, "USERNAME")).toHaveValue("no****");
  await button(page, "copy").first().click();
  expect(await copied(page)).toBe("norahh");
  await button(page, "copy").last().click();
  expect(await copied(page)).toBe(password);
  await button(page, "show password").last().click();
  await expect(field(page, "PASSWORD")).not.toHaveAttribute("type", "password");

  await button(page, "menu").click();
  await button(page, "Edit").click();
  await expect(field(page, "USERNAME")).toHaveValue("norahh");
  await field(page, "URL").fill("https://arbor.example");
  await button(page, "save").click();
  await expect(names(page)).toHaveCount(5);
  // The four earlier entries come first, so the slice holds the new one alone. Matching against a
  // list of one also shows that editing didn't store a second.
  expect(app.backEnd.account("nora").savedPasswords.slice(4)).toMatchObject([
    { ...entries, websiteUrl: "https://arbor.example" },
  ]);

  // The label gives the present state, not what the tap does: this stars the new entry, which then
  // moves to the top.
  await page.getByRole("button", { name: "unmark favorite" }).first().click();
  await expect(names(page).first()).toHaveText("Arbor Post");
  await names(page).first().click();
  await button(page, "menu").click();
  await button(page, "Delete").click();
  await button(page, "Yes, delete").click();
  await expect(names(page)).toHaveText(["Lantern Savings", "Harbor Library", "Millpond Stores", "Quarry Fitness"]);

  // The password must not have ended up in the address, the local storage or the telemetry.
  const traces = await page.evaluate(() => JSON.stringify([location.href, localStorage, device.telemetry]));
  expect(traces).not.toContain(password);
});

test("a failed list loads again at the next visit, a failed record leads back to it", async ({ app, page }) => {
  // The list fails just once, so the return to the vault finds it, whereas the record is left
  // failing.
  app.backEnd.answer("getPasswordList", { status: 500, times: 1 });
  app.backEnd.answer("getPasswordById", { status: 500 });
  await app.openSignedIn("nora", { os: "ios" });
  await openVaultSection(page, "Passwords");
  await expect(page.getByText("Something went wrong. Please try again!")).toBeVisible();
  // Leaving and returning is what loads the list again. No section is picked the second time, as
  // Passwords is still the open one.
  await openTab(page, "Home");
  await openTab(page, "Vault");
  await names(page).first().click();
  await page.getByRole("alertdialog").getByRole("button").click();
  await expect(page.getByText("Password Details")).toHaveCount(0);
  await expect(names(page).first()).toBeVisible();
});
