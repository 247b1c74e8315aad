/*
 * Takes the app through what can stand between opening it and using it: changed terms or contract,
 * a missing identity number, missing security questions, no connection, a forced update, an
 * outage. A test sets up the back end first, with `change` for an account's state and `answer` for
 * one service's reply, and then signs in or unlocks. Leaving, coming back and entering the PIN
 * starts the checks anew, so that pair of steps recurs throughout. The outcome is read both from
 * the page and from the requests the back end has recorded, which show how often a thing was asked
 * or sent.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { alertDialog, choose, dialog, goBack } from "./controls";
import { createPin, enterPin, expectFrame, leaveAndComeBack, openDashboard, openTab, pinBox, signIn } from "./steps";
import { openTransactions, transactionRows } from "./transactionSteps";

/** Signed in, up to whatever the account has to settle first. */
async function enterApp(page: Page, name?: string) {
  // Stops without looking for the dashboard, because the callers expect a dialog or another page
  // to come first.
  await signIn(page, name);
  await createPin(page);
  await page.getByRole("link", { name: "not now" }).click();
}

/** The last field of the dialog for the identity number. */
async function submitBirthDate(page: Page) {
  // The number has to be filled in before this, since the last step submits the whole dialog. The
  // date is typed as 1990-12-31 and reaches the service as 12/31/1990.
  await dialog(page).getByText("MM/DD/YYYY").click();
  await page.getByTestId("date").fill("1990-12-31");
  await page.getByRole("button", { name: "Confirm" }).click();
  await dialog(page).getByRole("button", { name: "Submit" }).click();
}

test("new terms have to be accepted, once", async ({ app, page }) => {
  app.backEnd.change("nora", { hasNewTerms: true });
  await app.open();
  await enterApp(page);
  await expect(dialog(page)).toContainText("You may look at everything.");
  // Escape must not get round the terms: the next step still needs the dialog to be there.
  await page.keyboard.press("Escape");
  await dialog(page).getByRole("button", { name: "Accept & Continue" }).click();
  // The location notice uses the same dialog, so it has to be answered before the dialog can be
  // expected to go.
  await expect(dialog(page)).toContainText("we need permission to access your location");
  await dialog(page).getByRole("button", { name: "Ok" }).click();
  await expect(dialog(page)).toBeHidden();

  await leaveAndComeBack(page);
  await enterPin(page);
  await expectFrame(page);
  // Without this wait the two expectations below would prove little: one acceptance and no dialog
  // also hold while the second round of checks is still on its way to the terms.
  await expect.poll(() => app.backEnd.requests("GetContractChangeDetails")).toHaveLength(2); // the check after the terms
  expect(app.backEnd.requests("acceptTermsConditions")).toHaveLength(1);
  await expect(dialog(page)).toBeHidden();
});

test("terms that can't be drawn leave a way on, behind the PIN", async ({ app, page }) => {
  await app.openSignedIn();
  await leaveAndComeBack(page);
  app.backEnd.change("nora", { hasNewTerms: true });
  // Set only after the sign-in, so that just the replies from here on are altered. Requests other
  // than POST pass untouched.
  await page.route("**/*", async (route) => {
    if (route.request().method() !== "POST") return route.continue();
    const response = await route.fetch();
    // Puts 3000 unclosed tags, each nested in the one before, where the sentence stood. A reply
    // without that sentence stays as it was.
    const body = (await response.text()).replace("You may look at everything.", "<div>".repeat(3000));
    // Passing the fetched response along keeps its status and headers; only the body is replaced.
    await route.fulfill({ response, body });
  });
  await enterPin(page);
  const retry = page.getByRole("button", { name: "Try Again" });
  await expect(retry).toBeVisible();
  await leaveAndComeBack(page);
  // Waits for handlers still at work, so that none of them meddles with the replies to the next
  // unlock.
  await page.unrouteAll({ behavior: "wait" });
  app.backEnd.change("nora", { hasNewTerms: false });
  await enterPin(page);
  // The failed screen has outlasted the PIN check. With the new terms withdrawn, trying again
  // leads into the app.
  await retry.click();
  await expectFrame(page);
});

test.describe("a changed contract", () => {
  test("is shown with what came and went", async ({ app, page }) => {
    app.backEnd.change("nora", {
      contractChange: { status: "CHANGE_COMPLETE", added: ["SVC-EWS"], removed: ["SVC-VQ-CREDIT-LOCK"] },
    });
    await app.open({ os: "ios" });
    await enterApp(page);
    // The account holds only service codes, and the screen has to turn them into names: SVC-EWS is
    // expected as Financial Account Monitoring.
    await expect(page.getByLabel("Financial Account Monitoring, service added")).toBeVisible();
    await expect(page.getByLabel("Credit Lock, service removed")).toBeVisible();
    await page.getByRole("button", { name: "Continue" }).click();
    await expectFrame(page);
    const events = () => app.backEnd.requests("PrescribeMobileEvent");
    // Other events may be recorded too, so one match among them is enough. It is polled because
    // the event can arrive after the frame shows.
    await expect.poll(events).toContainEqual(expect.objectContaining({ EventName: "ZIZ_CONTRACT_CHANGE_REVIEWED" }));
  });

  test("that ends the partner's payments lets the subscriber go on at a price or cancel", async ({ app, page }) => {
    app.backEnd.change("nora", {
      contractChange: { status: "CANCELLATION_PAYMENT_CHANGE_PENDING", added: [], removed: [] },
    });
    // Makes the cancellation fail. The subscriber is still expected inside the app, with an alert,
    // and not held on the choice.
    app.backEnd.answer("UpgradeDowngradePackages", { body: { HasError: true, Errors: [] } });
    await app.open();
    await enterApp(page);
    await expect(page.getByRole("button", { name: "Continue at $24.95/month" })).toBeVisible();
    await page.getByRole("button", { name: "Cancel My Services" }).click();
    await expectFrame(page);
    await expect(alertDialog(page)).toContainText("Something went wrong. Please try again!");
    // Comparing the whole list also proves that the failed request was not repeated. The price
    // goes out as 24.95, without the currency sign on the button.
    expect(app.backEnd.requests("UpgradeDowngradePackages")).toEqual([
      expect.objectContaining({ ChangeType: "PARTNERCANCEL", PackagePrice: "24.95", SubscriptionType: "MONTHLY" }),
    ]);
  });
});

test("a missing identity number is asked for until it is taken, and the PIN check covers what was typed", async ({
  app,
  page,
}) => {
  app.backEnd.change("nora", { identityCheck: { number: "", birthDateKnown: false, state: "none" } });
  // Only the first enrolment is refused, and the refusal is a status in the body. The second
  // attempt gets the usual reply.
  app.backEnd.answer("EnrollUserInCSID", { body: { message: "No match", "status-code": "400" }, times: 1 });
  await app.open();
  await enterApp(page);
  const number = dialog(page).getByPlaceholder("Enter Social Security Number");
  const submit = dialog(page).getByRole("button", { name: "Submit" });
  // Eight digits, one too few. The dialog must complain and send nothing, which the list of
  // requests at the end confirms.
  await number.fill("66601000");
  await submit.click();
  await expect(dialog(page).getByText(/^\* /)).toBeVisible();
  await number.fill("666010001");

  // The number is left typed but not sent. It must be out of sight during the PIN check and still
  // in its field afterwards.
  await leaveAndComeBack(page);
  await expect(page.getByText("Hello Nora")).toBeVisible();
  await expect(number).toBeHidden();
  await enterPin(page);
  await expect(number).toHaveValue("666010001");

  await submitBirthDate(page);
  await expect(alertDialog(page)).toContainText("Something went wrong. Please try again!");
  await alertDialog(page).getByRole("button").click();
  // A refusal closes the dialog; it comes back with the next unlock, where the number is typed
  // afresh.
  await expect(number).toBeHidden();

  await leaveAndComeBack(page);
  await enterPin(page);
  await number.fill("666010001");
  await submitBirthDate(page);
  await expect(number).toBeHidden();
  const given = { SSN: "666010001", DOB: "12/31/1990", IsVQUser: true };
  // One entry for the refused attempt and one for the accepted one, with nothing sent for the
  // eight digits.
  expect(app.backEnd.requests("EnrollUserInCSID")).toEqual([given, given]);
});

test("missing security questions are chosen before the bureau's identity check", async ({ app, page }) => {
  await app.open();
  await enterApp(page, "ivy");
  // The keys are the beginnings of the test ids, so `first` leads to first_question_text_field and
  // to the field starting with first_ans_.
  const questions = {
    first: "What was the name of your first pet?",
    second: "In what city were you born?",
    third: "What is your favorite book?",
  };
  for (const [place, question] of Object.entries(questions)) {
    await choose(page.getByTestId(`${place}_question_text_field`), question);
    await page.getByTestId(new RegExp(`^${place}_ans_`)).fill("Lantern");
    // The app is locked once, after the second answer. The first two are not filled in again, so
    // they have to survive the PIN check for the save to go through.
    if (place !== "second") continue;
    await leaveAndComeBack(page);
    await enterPin(page);
  }
  await page.getByTestId("question_ans_save_button").click();
  await expect(page.getByText("Verify your identity for your Veltrum service.")).toBeVisible();
});

test("without a connection a screen says so, and shows itself again when it is back", async ({ app, page }) => {
  await app.open();
  await openDashboard(page);
  // The function runs in the browser and can't see the test's variables, so the value is handed
  // over as an argument.
  const connect = (isConnected: boolean) =>
    page.evaluate((isConnected) => device.reachability.change({ isConnected }), isConnected);
  const notice = page.getByText("No Internet Connection");
  await connect(false);
  await expect(notice).toBeVisible();
  // Trying again while still offline must leave the notice up; below, the returning connection
  // removes it without a press.
  await page.getByRole("button", { name: "Retry" }).click();
  await expect(notice).toBeVisible();
  await connect(true);
  await expect(notice).toBeHidden();
});

test.describe("an app that may not run", () => {
  // Each brand has its own store page. The patterns are tied to the end of the address only.
  for (const [brand, store] of [
    ["bwd", /ios\/brightward$/],
    ["corvaneBusiness", /ios\/business-suite$/],
  ] as const) {
    test(`because it is too old leads to its store, ${brand}`, async ({ app, page }) => {
      const ForceUpdateMessage = "Version 9 brings a safer sign-in.";
      const mobileAppVersions = ["ANDROID", "IOS"].map((OS) => ({ OS, ForceUpdateVersion: "9.0", ForceUpdateMessage }));
      app.backEnd.answer("GetMobileAppVersion", { body: { IsSuccess: true, mobileAppVersions } });
      await app.open({ brand, os: "ios" });
      await expect(dialog(page)).toContainText(ForceUpdateMessage);
      await dialog(page).getByRole("button", { name: "Update Now" }).click();
      // Takes the first argument of each recorded call, which is compared with the store's
      // address.
      const opened = () => page.evaluate(() => device.links.calls.map(({ arguments: given }) => given[0]));
      await expect.poll(opened).toContainEqual(expect.stringMatching(store));
      // A visit to the store without an update changes nothing, so the dialog has to be there on
      // return.
      await leaveAndComeBack(page);
      await expect(dialog(page)).toContainText("Update Needed");
    });
  }

  test("is told so over the PIN check too", async ({ app, page }) => {
    await app.open();
    await openDashboard(page);
    // With no reply about versions the app still goes on to the PIN check, which is the state this
    // test needs. The reply set further down is then met on coming back.
    app.backEnd.answer("GetMobileAppVersion", { drop: true });
    await page.reload();
    await expect(pinBox(page)).toBeVisible();
    const mobileAppVersions = [{ OS: "ANDROID", ForceUpdateVersion: "9.0", ForceUpdateMessage: "" }];
    app.backEnd.answer("GetMobileAppVersion", { body: { IsSuccess: true, mobileAppVersions } });
    await leaveAndComeBack(page);
    await expect(dialog(page)).toContainText("Update Needed");
  });

  test("because of an announced outage opens again after it", async ({ app, page }) => {
    app.backEnd.answer("GetMobileAppVersion", { status: 404 });
    // This page stays in place for the whole test. What ends the outage is the version service
    // answering again, so the marker counts only while that service fails.
    await page.route("**/__offline", (route) => route.fulfill({ body: "[[OFFLINE_MODE_ENABLED]]" }));
    await app.open();
    await expect(dialog(page)).toContainText("Maintenance DownTime");
    await dialog(page).getByRole("button", { name: "Ok" }).click();
    await leaveAndComeBack(page);
    await expect(dialog(page)).toContainText("Maintenance DownTime");
    // Without a second argument the service goes back to its usual reply.
    app.backEnd.answer("GetMobileAppVersion");
    await leaveAndComeBack(page);
    await expect(dialog(page)).toBeHidden();
    await openDashboard(page);

    // The same outage again, now with a subscriber who has a PIN: once it is over, the PIN check
    // leads back into the app.
    app.backEnd.answer("GetMobileAppVersion", { status: 404 });
    await page.reload();
    await expect(dialog(page)).toContainText("Maintenance DownTime");
    app.backEnd.answer("GetMobileAppVersion");
    await leaveAndComeBack(page);
    await enterPin(page);
    await expectFrame(page);
  });
});

test.describe("the checks after an unlock", () => {
  const numberDialog = (page: Page) => page.getByPlaceholder("Enter Social Security Number");

  test("come to their end when the page on which they began is left at once", async ({ app, page }) => {
    await app.openSignedIn();
    // The scan data is sent at the end of a round of checks, so its count tells how many rounds
    // have finished.
    const scans = () => app.backEnd.requests("SaveMobileScanData").length;
    await expect.poll(scans).toBe(1);
    await openTransactions(page);
    await expect(transactionRows(page).first()).toBeVisible();
    await leaveAndComeBack(page);
    // Holds the terms check for 1.5 seconds, so that going back leaves the page while the round is
    // still running.
    app.backEnd.answer("getPartnerLatestTermsConditions", { delay: 1500 });
    await enterPin(page);
    await goBack(page);
    await expect.poll(scans).toBe(2);
  });

  test("ask once when a tapped notification leads to another tab", async ({ app, page }) => {
    app.backEnd.change("nora", {
      identityCheck: { number: "", birthDateKnown: true, state: "none" },
      hasNewTerms: true,
    });
    await app.openSignedIn();
    await expect(dialog(page)).toContainText("You may look at everything.");
    // All in one call, so the tap comes while the app is in the background and its target is
    // already waiting when the app turns active.
    await page.evaluate(async () => {
      device.appState.change("background");
      await device.localNotifications.post({ id: "system", title: "New alert", message: "", channelId: "", data: {} });
      device.localNotifications.tap("system");
      device.appState.change("active");
    });
    await enterPin(page);
    await dialog(page).getByRole("button", { name: "Accept & Continue" }).click();
    await numberDialog(page).fill("666010001");
    await submitBirthDate(page);
    await expect(dialog(page)).toBeHidden();
    // Visiting both tabs gives a second set of questions, begun on the other one, the chance to
    // show itself.
    await openTab(page, "Credit");
    await openTab(page, "Home");
    await expect(dialog(page)).toBeHidden();
    expect(app.backEnd.requests("acceptTermsConditions")).toHaveLength(1);
    expect(app.backEnd.requests("EnrollUserInCSID")).toHaveLength(1);
  });

  test("drop what an earlier unlock has asked for", async ({ app, page }) => {
    await app.openLocked();
    // A reply that would bring up the page of security questions. It is given once and four
    // seconds late, so it belongs to the first unlock alone.
    const missing = { securityQuestions: [{ id: 1, question: "Street?" }], selectedSecurityQuestion: [] };
    app.backEnd.answer("get-security-questions", { body: missing, delay: 4000, times: 1 });
    await enterPin(page);
    const asked = () => app.backEnd.requests("get-security-questions");
    // The request has to be out before the app is left, or the second unlock would receive the
    // late reply.
    await expect.poll(asked).toHaveLength(1);
    await leaveAndComeBack(page);
    await enterPin(page);
    await expect.poll(() => app.backEnd.requests("SaveMobileScanData")).toHaveLength(1);
    // The late reply was asked for before this wait began, so it has arrived by the end of it.
    // Only then does the missing page mean anything.
    await page.waitForTimeout(4000);
    await expect(page.getByTestId("question_ans_save_button")).toHaveCount(0);
    await expectFrame(page);
  });

  test("don't ask for an identity number of which the service has said nothing", async ({ app, page }) => {
    app.backEnd.answer("validateAuthentication", { status: 500 });
    await app.openSignedIn();
    // The round has to be over first, because a count of zero would also hold before the dialog
    // had its chance.
    await expect.poll(() => app.backEnd.requests("SaveMobileScanData")).toHaveLength(1);
    await expect(numberDialog(page)).toHaveCount(0);
  });
});
