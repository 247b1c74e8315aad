/*
 * Drives the app's transactions area in a browser through three tests: paging and filtering,
 * managing linked banks, and setting alert limits. `start` signs Nora in for each of them. The
 * `backEnd` fixture plants a failing answer before the tap that should meet it, and shows
 * afterwards what was requested or stored. Functions given to `page.evaluate` run inside the
 * browser and work on its `device` object. Steps build on one another, so an account linked,
 * renamed or removed early on changes the rows and totals expected later.
 */
import type { Page } from "@playwright/test";
import { openAlert } from "./alertSteps";
import { type App, expect, type Phone, test } from "./app";
import { button, choose, dismissAlert, goBack, onShow } from "./controls";
import { openTab, passDisclosure } from "./steps";
import {
  accountRows,
  nearEndOfList,
  openAccounts,
  openPreference,
  openTransactions,
  transactionRows,
} from "./transactionSteps";

/**
 * The colon tells "Account:" from "Account Type:"; without it the shorter title would match both
 * rows.
 */
const filterRow = (page: Page, title: string) => onShow(page.getByRole("combobox")).filter({ hasText: `${title}:` });
/**
 * `exact` applies to string names only. A regular expression still matches anywhere in the heading
 * unless it is anchored.
 */
const heading = (page: Page, name: string | RegExp) => onShow(page.getByRole("heading", { name, exact: true }));
/**
 * `hasText` looks for a substring, so "$" is also a usable name: it picks the rows that show an
 * amount.
 */
const account = (page: Page, name: string) => accountRows(page).filter({ hasText: name });
/**
 * The widget sits in an iframe, which locators made from `page` don't look into.
 */
const widget = (page: Page) => page.getByTestId("connect_widget").contentFrame();
/**
 * Calls the back button of the `device` object, so nothing on the page is tapped. The test that
 * uses it signs in on Android.
 */
const pressBack = (page: Page) => page.evaluate(() => device.backButton.press());

async function start(app: App, phone: Phone = { os: "ios" }) {
  await app.openSignedIn("nora", phone);
  await passDisclosure(app.page);
  // Pauses of exactly 12 seconds end at once, while others keep their length. Both still resolve
  // through a timer, so the waiting code stays asynchronous. The replacement lives in the page and
  // would be lost on a reload.
  await app.page.evaluate(() => {
    device.clock.pause = (milliseconds) =>
      new Promise((resolve) => setTimeout(resolve, milliseconds === 12_000 ? 0 : milliseconds));
  });
}

test("the activity is paged and filtered, and an account's own filter takes the place of that one", async ({
  app,
  page,
  backEnd,
}) => {
  // A function, so that each call reads the requests made up to then.
  const requests = () => backEnd.requests("transaction-history") as Record<string, string>[];
  await start(app);
  // Only the first load fails, so "Try Again" meets the normal answer.
  backEnd.answer("transaction-history", { status: 500, times: 1 });
  await openTransactions(page);
  await button(page, "Try Again").waitFor();
  // A failed load must not pass for an empty list with a count of zero.
  await expect(heading(page, /\(0\)/)).toHaveCount(0);
  await button(page, "Try Again").click();
  await expect(heading(page, "Transactions (43)")).toBeVisible();
  await expect(transactionRows(page).first()).toHaveText(
    /^Quarry Lane BakeryFood & DiningEveryday Checking\d\d\/\d\d\/\d{4}- \$12\.40$/,
  );
  // Each round scrolls to the row that is last by then and gives the end text 200 ms to show. If
  // it doesn't, the next round starts at once and can bring in a further page.
  await expect(async () => {
    await nearEndOfList(transactionRows(page).last());
    await expect(page.getByText("No more results")).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });
  // 43 transactions in steps of ten need the offsets 0 to 40. The second "0" is the retry after
  // the failure. Exact equality also rules out a page being fetched twice.
  expect(requests().map(({ offset }) => offset)).toEqual(["0", "0", "10", "20", "30", "40"]);

  await button(page, "Filters").click();
  await expect(page.getByRole("combobox").last()).toBeDisabled();
  // No transaction fits this type and this account together, which brings up the empty state with
  // two filters counted.
  await choose(filterRow(page, "Account Type"), "CREDIT CARD");
  await choose(filterRow(page, "Account"), "Rainy Day Savings");
  await button(page, "apply").click();
  await expect(page.getByText("no transactions in your currently selected filter")).toBeVisible();
  await button(page, "Filters(2)").click();
  await page.getByText("Clear all (2)").click();
  await choose(filterRow(page, "Account"), "Lantern Card");
  // Both clicks run within one browser call, like a hasty double tap. Two Playwright clicks would
  // each wait for the button to be ready, leaving the app time to react in between.
  await button(page, "apply").evaluate((apply: HTMLElement) => {
    for (const _tap of [1, 2]) apply.click();
  });
  await expect(heading(page, "Transactions (18)")).toBeVisible();

  await openAccounts(page);
  await account(page, "Everyday Checking").click();
  // 25 here and 18 for Lantern Card make up the 43. The card's filter, just applied to the
  // activity, must not narrow this account's list.
  await expect(heading(page, "Transactions (25)")).toBeVisible();
  await button(page, "Filters").click();
  // With the account already given, just the year and the month are left to choose.
  await expect(page.getByRole("combobox")).toHaveCount(2);
  // Options are picked by their form, four digits and a capitalised word, so the test doesn't
  // depend on the date it runs on.
  await choose(filterRow(page, "Year"), /^\d{4}$/);
  await choose(filterRow(page, "Month"), /^[A-Z][a-z]+$/);
  await button(page, "apply").click();
  await expect(button(page, "Filters (2)")).toBeVisible();
  // One digit is all that is asked for, as the number depends on the month that was picked.
  await expect(heading(page, /^Transactions \(\d\)$/)).toBeVisible();
  await expect(onShow(page.getByText("Loading ..."))).toHaveCount(0);

  await goBack(page);
  // The full 18 show that the year and month chosen for the other account didn't come along.
  await account(page, "Lantern Card").click();
  await expect(heading(page, "Transactions (18)")).toBeVisible();
  await goBack(page);
  await page.getByRole("tab", { name: "Activity" }).click();
  // The total is back at 43, so neither the account's filters nor the earlier Lantern Card filter
  // still applies to the activity.
  await expect(heading(page, "Transactions (43)")).toBeVisible();
  await expect(button(page, "Filters")).toBeVisible();
});

test("banks are linked, reconnected, renamed and removed", async ({ app, page, backEnd }) => {
  await start(app, { os: "android" });
  await openTransactions(page);
  await openAccounts(page);
  // A list of patterns also checks the number of rows and their order. The last account shows its
  // state where the others show a balance.
  await expect(accountRows(page)).toHaveText([
    /Everyday Checking\$2,418\.73/,
    /\$10,250\.00/,
    /\$-412\.09/,
    /Disconnected/,
  ]);

  await button(page, "add account").click();
  // Notes the address on `window` instead of opening it, so the test can read it and nothing
  // leaves the page.
  await page.evaluate(() => {
    device.links.open = async (url) => void Object.assign(window, { openedOutside: url });
  });
  await widget(page).getByRole("button", { name: "Sign in at the bank's own site" }).click();
  await expect.poll(() => page.evaluate("window.openedOutside")).toMatch(/\/bank-site$/);
  const links = () =>
    page.evaluate(
      () =>
        device.telemetry.events.filter(({ parameters }) => parameters?.Action === "TransactionsNewAccountAdded").length,
    );
  // Two reports of success arrive together, a window message and a dynamic link. They must end in
  // one added account, not two.
  await page.evaluate(() => {
    // From the app's own window, not the widget's.
    postMessage(`com.corvane.stage.mx://connect/stepChange?metadata={"current":"connected"}`, "*");
    device.dynamicLinks.open("com.corvane.stage.mx://oauth_complete?status=success&member_guid=M1");
  });
  await expect.poll(() => backEnd.account("nora").finances.institutions).toHaveLength(4);
  await expect.poll(links).toBe(1);
  await goBack(page);
  await expect(account(page, "Harbor Checking")).toContainText("$780.40");
  // Asked again because the poll above stops at the first 1 and would miss a second event that
  // came later.
  expect(await links()).toBe(1);

  await account(page, "Old Checking").click();
  await button(page, "reconnect account").click();
  await widget(page).getByRole("button", { name: "Reconnect your bank" }).click();
  // False means that none of her accounts is disconnected any more, not just this one.
  await expect.poll(() => backEnd.account("nora").finances.bankAccounts.some((one) => one.isDisconnected)).toBe(false);
  await pressBack(page);
  await expect(account(page, "Old Checking")).toContainText("$61.20");

  // The empty body comes without an error status, yet must be reported as a failure. The name
  // stays in the field, so Enter alone sends it again.
  backEnd.answer("account-nickname", { body: {}, times: 1 });
  await account(page, "Everyday Checking").click();
  // The year set here is what must not show up on Lantern Card further down.
  await button(page, "Filters").click();
  await choose(filterRow(page, "Year"), /^\d{4}$/);
  await button(page, "apply").click();
  await expect(button(page, "Filters (1)")).toBeVisible();
  await button(page, "Edit").click();
  await expect(page.getByText("5601", { exact: true })).toBeVisible();
  await page.getByTestId("nickname_field").fill("Household");
  await button(page, /^save/i).click();
  await dismissAlert(page, "Something went wrong");
  await page.getByTestId("nickname_field").press("Enter");
  await expect(account(page, "Household")).toBeVisible();
  await account(page, "Lantern Card").click();
  await expect(heading(page, "Transactions (18)")).toBeVisible();
  await expect(button(page, "Filters")).toBeVisible();
  await goBack(page);

  await openPreference(page, /Delete accounts/);
  await button(page, "delete financial institution").first().click();
  await expect(page.getByTestId("dialog")).toContainText("delete Lantern Savings?");
  await button(page, "Yes, delete").click();
  // Deleting the institution takes two of the five accounts with it, the renamed one among them.
  await expect(accountRows(page)).toHaveText(["Lantern Card", "Old Checking", "Harbor Checking"]);
  await goBack(page);
  // Every remaining row shows an amount, including the one that was disconnected at the start.
  await expect(account(page, "$")).toHaveCount(3);
  await page.getByRole("tab", { name: "Activity" }).click();
  // The 25 of the deleted checking account are gone and Lantern Card keeps its 18. The other two
  // come from the accounts reconnected or linked during the test.
  await expect(heading(page, "Transactions (20)")).toBeVisible();
});

test("an alert leads to the accounts, where limits are set for all of them and for one", async ({
  app,
  page,
  backEnd,
}) => {
  const types = page.getByTestId("alert_preference_row");
  const limits = page.getByTestId("limit_row");
  const amount = page.getByTestId("alert_limit_field");
  // Locators are looked up anew at each use, so this one stands for whichever switch is on show at
  // that step.
  const theSwitch = onShow(page.getByRole("switch"));
  await start(app);
  await openTab(page, "Alerts");
  await openAlert(page, "A purchase over your limit");
  await page.getByRole("link", { name: "Transactions page." }).click();
  await openPreference(page, /Set alert preferences/);
  await expect(types).toHaveText([/PurchasesOn/, /DepositsOff/, /WithdrawalsOff/]);

  await types.first().click();
  await limits.click();
  // A thousands separator is refused as input, although the app puts one in when it shows the
  // saved 1234.5 as $1,234.50.
  await amount.fill("1,000");
  await button(page, "Save").click();
  await expect(page.getByText("* Enter valid number")).toBeVisible();
  await amount.fill("1234.5");
  await amount.press("Enter");
  await expect(limits).toHaveText([/Purchases Limit\$1,234\.50/]);

  await page.getByRole("radio", { name: "Specific Accounts" }).click();
  await limits.filter({ hasText: "Lantern Card" }).click();
  await theSwitch.click();
  await amount.fill("500");
  await button(page, "Save").click();
  // One row for each account, and only the one that was switched on has a limit. It is the third,
  // hence `nth(2)` below.
  await expect(limits).toHaveText([/Off/, /Off/, /Lantern Card\$500\.00/, /Off/]);

  // Until the dialog has gone, `theSwitch` could still find the switch inside it.
  await expect(page.getByRole("dialog")).toHaveCount(0);
  // The refused change must be undone on screen, with the switch on and the limit kept. The second
  // tap meets the normal answer and goes through.
  backEnd.answer("setAlertPreferences", { status: 500, times: 1 });
  await theSwitch.click();
  await dismissAlert(page, "Something went wrong");
  await expect(theSwitch).toBeChecked();
  await expect(limits.nth(2)).toContainText("$500.00");
  await theSwitch.click();
  await dismissAlert(page, "updated successfully");
  await expect(types).toHaveText([/Off/, /Off/, /Off/]);

  await goBack(page);
  await goBack(page);
  await openTransactions(page);
  // The area opens on the activity again, although the accounts were the last thing used in it.
  await expect(page.getByRole("tab", { name: "Activity" })).toHaveAttribute("aria-selected", "true");
});
