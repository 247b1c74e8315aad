/*
 * Tests the lost wallet from end to end: each kind of item, a scanned card, dates in both orders,
 * and what members with fewer sections or kinds see. Every test shapes an account or an answer in
 * the back end first, then acts on the page, and finally compares the requests or the stored
 * records with what was entered. The date tests matter most when changing forms, because a date is
 * shown in the member's order but stored with the month first.
 */
import type { Page } from "@playwright/test";
import { sectionsWith } from "../back-end/seed/services";
import { expect, test } from "./app";
import { button, choose, chooseFromMenu, dropDown, input, onShow, text } from "./controls";
import { enterPin, leaveAndComeBack, openTab } from "./steps";
import { openVaultSection } from "./vaultSections";
import { openItem, openWallet, pickDate, startItem } from "./walletSteps";

const save = (page: Page) => button(page, /^(save|enregistrer)$/i).click();

/**
 * Shared by three kinds on purpose, so that the search by number has to pick one of several
 * entries for the same person.
 */
const name = { "First Name": "Ada", "Last Name": "Quarry" };
/**
 * `typed` goes by the titles of text fields, `chosen` by the placeholders of lists. `line` is the
 * entry expected in the wallet: a name and the last four characters of the number, whatever they
 * are, so "12-34-56" ends in "4-56".
 */
const kinds: { kind: string; typed: Record<string, string>; chosen?: Record<string, string>; line: string }[] = [
  {
    kind: "Bank Account",
    typed: { "Financial Institution Name": "Mill & Pond", "Account Number": "12345678" },
    chosen: { "Select Type of Account": "Money Market", "Select Financial Institution State": "AK - Alaska" },
    line: "Mill & Pond - 5678",
  },
  {
    kind: "Social Security Card",
    typed: { ...name, "Social Security Number": "123456789" },
    line: "Ada Quarry - 6789",
  },
  { kind: "Driver's License", typed: { ...name, "License Number": "L55501" }, line: "Ada Quarry - 5501" },
  {
    kind: "Passport",
    typed: { ...name, "Passport Number": "X55502" },
    chosen: { "Select Country": "Canada" },
    line: "Ada Quarry - 5502",
  },
  { kind: "Id Card", typed: { "ID Type": "Badge", "ID Number": "B55503" }, line: "Badge - 5503" },
  { kind: "Combination", typed: { "Name of Item": "Safe", Combination: "12-34-56" }, line: "Safe - 4-56" },
  { kind: "Customer Rewards Card", typed: { "Card Name": "Harbor", "Card Number": "55504" }, line: "Harbor - 5504" },
  {
    kind: "Medical ID Card",
    typed: { "Card Type": "Dental", "Member Name": "Ada", "Member ID": "M55505" },
    line: "Ada - 5505",
  },
];

test("an item of every kind is added, and found by its name or its number", async ({ app, page }) => {
  // An empty wallet is needed for the "No Record Exists" text and the missing search field.
  app.backEnd.change("nora", { wallet: [] });
  await app.openSignedIn("nora");
  await page.getByText("Add the contents of your wallet").click();
  await expect(page.getByText("SELECT A CATEGORY")).toBeVisible();
  // The step on the home screen led straight to the categories. Back from there goes to the
  // wallet, not home.
  await button(page, "back").click();
  await expect(text(page, "No Record Exists")).toBeVisible();
  const search = onShow(page.getByPlaceholder("Search"));
  await expect(search).toHaveCount(0);
  for (const { kind, typed, chosen = {}, line } of kinds) {
    await startItem(page, kind);
    for (const [title, text] of Object.entries(typed)) await input(page, title).fill(text);
    for (const [placeholder, option] of Object.entries(chosen)) await choose(dropDown(page, placeholder), option);
    await save(page);
    // Waits for the list before the next item is begun. The lines all differ, so each finds a
    // single entry.
    await expect(page.getByText(line)).toBeVisible();
  }
  await search.fill("5502");
  // Three entries begin with this name, and the number leaves one.
  await expect(page.getByText(/^Ada Quarry/)).toHaveText(["Ada Quarry - 5502"]);
  await search.fill("mill");
  await expect(page.getByText("Mill & Pond - 5678")).toBeVisible();
});

test("a card is scanned, completed, viewed, edited and deleted, and nothing typed is lost on the way", async ({
  app,
  page,
}) => {
  await app.openSignedIn("nora", { os: "ios" });
  await openWallet(page);
  await openItem(page, "nora@household.example");
  await expect(page.getByRole("heading", { name: "Email" })).toBeVisible();
  // This kind of item can be viewed only, so there is no menu to edit or delete it.
  await expect(button(page, "menu")).toHaveCount(0);
  await button(page, "back").click();

  await startItem(page, "Credit Card");
  await save(page);
  await expect(page.getByRole("alert").filter({ hasText: /required/i })).toHaveCount(4);

  await input(page, "Card Name / Bank Name").fill("Harbor");
  await button(page, "SCAN YOUR CARD").click();
  await expect(input(page, "Card Number")).toHaveValue("4111111111111111");
  await choose(dropDown(page, "Select Card Category"), "Debit Card");
  const lastYear = `${new Date().getFullYear() + 10}`;
  // The list is found by the year it shows after the scan. The new year is counted from today, so
  // it stays within reach: in 2030 it would be 2040.
  await choose(dropDown(page, "2031"), lastYear);
  await input(page, "Cardholder Name").fill("Nora B. Household");
  // Losing the connection takes the form away. That its content survives is proved by the request
  // further down, as nothing is typed again.
  await page.evaluate(() => device.reachability.change({ isConnected: false }));
  await expect(button(page, "SCAN YOUR CARD")).toHaveCount(0);
  await page.evaluate(() => device.reachability.change({ isConnected: true }));

  // The refusal is a normal response whose own text must reach the user. The form stays open and
  // is saved a second time.
  app.backEnd.answer("addNewWalletItem", { body: { isSuccess: false, errors: ["Not today."] }, times: 1 });
  await save(page);
  await page.getByRole("alertdialog").filter({ hasText: "Not today." }).getByRole("button").click();
  await save(page);
  await openItem(page, "VISA - Harbor");
  // The month and the pin are never entered by the test, yet have to be in the request along with
  // what was typed.
  const card = {
    cardHolderName: "Nora B. Household",
    cardCategory: "DEBIT",
    expirationDate: `03/${lastYear}`,
    pin: "123",
  };
  // Index 1 is the second, accepted request; the first was refused. Fields not listed in `card`
  // are left unchecked.
  expect(app.backEnd.requests("addNewWalletItem")[1]).toMatchObject({
    "lost-wallet": { "lost-wallet-creditcard": card },
  });

  // Twelve of the sixteen digits are hidden.
  await expect(text(page, "************1111")).toBeVisible();
  await button(page, "show pin").click();
  await expect(page.getByText("123", { exact: true })).toBeVisible();
  await button(page, "show value").click();
  await leaveAndComeBack(page);
  await enterPin(page);
  await expect(text(page, "************1111")).toBeVisible(); // hidden before the app switcher's picture

  await chooseFromMenu(page, "Edit Item");
  await input(page, "Card Name / Bank Name").fill("Harbor Gold");
  await save(page);
  await openItem(page, "VISA - Harbor Gold");
  // A changed name must not cost the other fields, so the same card is expected again. The list of
  // one also shows that a single update was sent.
  expect(app.backEnd.requests("updateWalletItem")).toMatchObject([
    { "lost-wallet": { "lost-wallet-creditcard": card } },
  ]);

  await chooseFromMenu(page, "Delete Item");
  await button(page, "Yes, delete").click();
  await expect.poll(() => app.backEnd.requests("deleteWalletItem")).toHaveLength(1);
  await expect(page.getByText("VISA - Lantern Savings Card")).toBeVisible();
  await expect(page.getByText("VISA - Harbor Gold")).toHaveCount(0);
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, location.href, device.telemetry]));
  // Looks for the full number, twelve digits before 1111, in storage, address and telemetry. The
  // masked form doesn't match.
  expect(kept).not.toMatch(/\d{12}1111/);
});

test("a Canadian keeps a passport in French, with her own order of dates", async ({ app, page }) => {
  // The first load of the list fails. Leaving for the home screen and returning loads it again.
  app.backEnd.answer("getWalletItemList", { status: 500, body: {}, times: 1 });
  await app.openSignedIn("maelle", {}, { isAccountLanguageChanged: true });
  await openWallet(page);
  await expect(text(page, "Une erreur s’est produite")).toBeVisible();
  await openTab(page, "Accueil");
  await openWallet(page);

  await startItem(page, "Passeport");
  await input(page, "Prénom,").fill("Maëlle");
  // Anchored, because "Prénom," ends in the same letters.
  await input(page, /^Nom,/).fill("Foyer");
  await input(page, "Numéro de passeport").fill("X55502");
  // One date in three forms: picked as 1990-07-04, shown with the day first and the year hidden,
  // and stored as 07/04/1990.
  await pickDate(page, /date de naissance/i, "1990-07-04");
  await save(page);
  await openItem(page, "Maëlle Foyer - 5502");
  await expect(page.getByText("04/07/****")).toBeVisible();
  const [added] = app.backEnd.account("maelle").wallet;
  // A copy, so that the update below can't change what it is compared with.
  const stored = structuredClone(added?.record);
  expect(stored).toMatchObject({ dateOfBirth: "07/04/1990", passportType: "" });

  await chooseFromMenu(page, /^Modifier/);
  await expect(input(page, "Numéro de passeport")).toHaveValue("X55502");
  await save(page);
  await expect(page.getByText("Maëlle Foyer - 5502")).toBeVisible();
  // Saving without a change must send the record exactly as it was stored, the empty type
  // included. A date read in the wrong order would come out here as 04/07/1990.
  expect(app.backEnd.requests("updateWalletItem")).toEqual([{ "lost-wallet": { "lost-wallet-passport": stored } }]);
});

test("a date is stored as it was picked, also while the account can't be asked for", async ({ app, page }) => {
  await app.openSignedIn("nora", {}, { isAccountLanguageChanged: true }); // left behind by the user before her
  // Planted before the reload, so that the app starts again without an answer about the account.
  // The date must then still be shown and stored with the month first.
  app.backEnd.answer("getAccountInformation", { status: 500, body: {} });
  await page.reload();
  await enterPin(page);
  await openWallet(page);
  await startItem(page, "Passport");
  await input(page, "First Name").fill("Nora");
  await input(page, "Last Name").fill("Household");
  await input(page, "Passport Number").fill("X55502");
  await pickDate(page, /expiration date/i, "2031-03-04");
  await expect(page.getByText("03/04/2031")).toBeVisible();
  await save(page);
  await expect(text(page, "Nora Household - 5502")).toBeVisible();
  const stored = app.backEnd.account("nora").wallet.map(({ record }) => record.expiryDate);
  // Her other items are in the list too, so it is enough that one of them has this date.
  expect(stored).toContain("03/04/2031");
});

test("a new member's sections are empty, and a get-started step leads to its own", async ({ app, page }) => {
  const { securityQuestions, identityCheck } = app.backEnd.account("nora");
  // Given before she signs in, so the app meets her account with these two already in place.
  app.backEnd.change("ivy", { securityQuestions, identityCheck });
  await app.openSignedIn("ivy");
  for (const section of ["Passwords", "Lost Wallet", "Documents", "Images"]) {
    await openVaultSection(page, section);
    // Sections that aren't shown stay in the page and can hold the same text, so it has to be
    // within the visible area.
    await expect(text(page, "No Record Exists")).toBeInViewport();
  }
  await openTab(page, "Home");
  await page.getByText("Add the contents of your wallet").click();
  await expect(page.getByText("SELECT A CATEGORY")).toBeVisible();
  await button(page, "back").click();
  // The last section opened was Images, so it is the step that selected the wallet.
  await expect(page.getByRole("tab", { name: "Lost Wallet", selected: true })).toBeVisible();
});

test("a business chooses among five kinds", async ({ app, page }) => {
  await app.openSignedIn("bruno", { os: "ios" });
  await openWallet(page);
  await text(page, "Add +").click();
  await expect(page.getByRole("button", { name: /, right arrow$/ })).toContainText([
    "Bank Account",
    "Credit Card",
    "Passport",
    "Combination",
    "Customer Rewards Card",
  ]);
  // `toContainText` with a list accepts further elements between or after the expected ones, so
  // the number is checked separately.
  await expect(page.getByRole("button", { name: /, right arrow$/ })).toHaveCount(5);
});

test("without a section the vault leads to the services", async ({ app, page }) => {
  // The vault is on, but no section is. Instead of a list it then offers services, and a tap on
  // one leads to their screen.
  app.backEnd.answer("GetSectionsToDisplay", { body: sectionsWith(["useMobileApp", "vault.showVault"]) });
  await app.openSignedIn("nora");
  await openTab(page, "Vault");
  await button(page, "Purchase Recovery Concierge Premier").click();
  await expect(page.getByRole("heading", { name: "Services" })).toBeVisible();
});
