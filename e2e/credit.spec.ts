/*
 * Follows subscribers of several accounts through the Credit tab: reading and refreshing scores,
 * bureaus that fail, and the identity check by passcode or by questions. The state of an account
 * is set on the back end before the app opens, and is sometimes changed midway to stand for
 * something that happened elsewhere. The helpers fill in one form each and leave the waiting for
 * its result to the test. Counts of recorded requests show what was fetched again and what was
 * not.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { button, dialog, text } from "./controls";
import { enterPin, leaveAndComeBack, openTab, passDisclosure, pinBox } from "./steps";

/**
 * The pattern at the end of the passcode test repeats this number literally, so the two have to
 * change together.
 */
const number = "666010005";
/**
 * In the order of the questions: `answer` takes the first for question 1, and so on to the fourth.
 */
const rightAnswers = ["Lantern Savings Card", "7 Quarry Lane", "$389", "Fairport"];
const wrongAnswers = Array(4).fill("None of these");

const scores = (page: Page) => page.getByTestId("credit_score_scroll_view");
/**
 * Unlike `button`, this isn't narrowed to the page on show, and the click fails if two buttons
 * match the name.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true }).click();

/**
 * For subscribers whose birth date isn't asked for. Where it is, the date has to be given before
 * the submit button, so those tests fill in the fields themselves.
 */
async function giveNumber(page: Page) {
  await page.getByTestId("ssn_text_field").fill(number);
  await page.getByTestId("confirm_ssn_text_field").fill(number);
  await page.getByTestId("submit_ssn_button").click();
}

/**
 * Only confirms the date; submitting the form is left to the caller.
 */
async function giveBirthDate(page: Page) {
  await dialog(page).getByText("MM/DD/YYYY").click();
  await page.getByTestId("date").fill("1990-12-31");
  await press(page, "Confirm");
}

async function answer(page: Page, answers: string[]) {
  for (const [index, name] of answers.entries()) {
    // Waiting for the heading keeps a choice from landing on the question before, which can offer
    // the same option, as None of these does. With four answers, indexes 0 to 2 press Next and
    // index 3 presses Submit.
    await expect(page.getByText(`Question ${index + 1} of 4`)).toBeVisible();
    await page.getByRole("radio", { name }).click();
    await press(page, index < answers.length - 1 ? "Next" : "Submit");
  }
}

test("the daily and the three-bureau scores show with their factors, and are refreshed", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  await openTab(page, "Credit");
  await expect(scores(page).getByLabel("Veltrum credit score, 742")).toBeVisible();
  await expect(scores(page)).toContainText("Lender View: Good");
  // The day is stored as year, month and day, joined by hyphens, and is shown with the month
  // first. The newest report is the last in the list.
  const [year, month, day] = app.backEnd.account("nora").credit.reports.at(-1)?.day.split("-") ?? [];
  await expect(scores(page)).toContainText(`Last Updated: ${month}/${day}/${year}`);
  await expect(scores(page)).toContainText("Insufficient credit experience");

  // Taken before the views and tabs are switched. The same count at the end proves that neither
  // the switching nor the refresh has fetched this data again.
  const asked = app.backEnd.requests("getCreditScoreData").length;
  await press(page, "double tap to see monthly 3B scores");
  await expect(scores(page).getByLabel(/credit score, \d+$/)).toHaveCount(3);
  await scores(page).getByRole("button", { name: "What’s Impacting Your Score" }).last().click();
  // The text may show once only: opening the factors of the last score must not open those of the
  // other two.
  await expect(scores(page).getByText("Insufficient credit experience")).toHaveCount(1);
  await press(page, "double tap to see daily 1B scores");
  await openTab(page, "Home");
  await openTab(page, "Credit");

  // Only the first refresh fails. After the alert is closed the same button works, and the score
  // goes from 742 to 746.
  app.backEnd.answer("refreshVQCreditReport", { status: 500, times: 1 });
  await scores(page).getByRole("button", { name: "Refresh Score" }).click();
  await page.getByRole("alertdialog").filter({ hasText: "Something went wrong" }).getByRole("button").click();
  await scores(page).getByRole("button", { name: "Refresh Score" }).click();
  await expect(scores(page).getByLabel("Veltrum credit score, 746")).toBeVisible();
  await expect(scores(page)).toContainText("Next Update Available:");
  expect(app.backEnd.requests("getCreditScoreData")).toHaveLength(asked);
});

test("a bureau that is down and a thin file have their own texts, and Try Again asks anew", async ({ app, page }) => {
  app.backEnd.change("nora", { credit: { trouble: "vq-down" } });
  await app.openSignedIn("nora", { os: "ios" });
  await openTab(page, "Credit");
  const tryAgain = button(page, "Try Again"); // the other tabs fail too, each in its own time
  await expect(text(page, "We encountered an error")).toBeVisible();
  // The page doesn't follow the change by itself; pressing the button is what fetches the new
  // state.
  app.backEnd.change("nora", { credit: { trouble: "vq-thin-error" } });
  await tryAgain.click();
  await expect(text(page, "There is not enough information on your credit file")).toBeVisible();
  app.backEnd.change("nora", { credit: { trouble: null } });
  await tryAgain.click();
  await expect(scores(page).getByLabel("Veltrum credit score, 742")).toBeVisible();
});

test("the second brand's subscriber refreshes three scores", async ({ app, page }) => {
  await app.openSignedIn("otis", { os: "ios" });
  await openTab(page, "Credit");
  await expect(scores(page).getByLabel(/credit score, \d+$/)).toHaveCount(3);
  // Checked after the scores have shown, since a tab that hasn't been drawn yet would also count
  // as zero.
  await expect(page.getByTestId("credit_past_report_tabbar")).toHaveCount(0);
  await scores(page).getByRole("button", { name: "Refresh Score" }).click();
  await expect(scores(page).getByLabel("Veltrum credit score, 746")).toBeVisible();
});

test("in Canada the check starts from the Credit tab, and the factors are in French", async ({ app, page }) => {
  app.backEnd.change("maelle", { identityCheck: { state: "not authenticated", by: "passcode" } });
  await app.openSignedIn("maelle", { os: "ios" });
  await openTab(page, "Crédit");
  await page.getByTestId("authenticate_button").click();
  await page.getByTestId("i_agree_button").click();
  await expect(dialog(page)).toContainText(/assurance sociale|NAS/);
  // Listing the fields doesn't wait for them, so the dialog's text has to be expected first. The
  // number goes into each field found.
  for (const field of await dialog(page).getByRole("textbox").all()) await field.fill("046454286");
  await page.getByTestId("submit_ssn_button").click();
  // Sending the code goes through this service too: the alert follows the button for the text
  // message, and a second press succeeds.
  app.backEnd.answer("verifyOTPAuthentication", { status: 500, times: 1 });
  await page.getByTestId("send_me_text_message_button").click();
  await page.getByRole("alertdialog").getByRole("button").click();
  await page.getByTestId("send_me_text_message_button").click();
  await page.getByTestId("enter_otp_textfield").fill("12345");
  await page.getByTestId("verify_otp_button").click();
  await page.getByTestId("verification_success_continue_button").click();
  await expect(scores(page)).toContainText("Expérience de crédit insuffisante");
});

test("a new subscriber gives her number and passes by passcode, and nothing of it is kept", async ({ app, page }) => {
  // Gives ivy the security questions of another account, so that the check for missing ones
  // doesn't come before the identity check.
  app.backEnd.change("ivy", { securityQuestions: app.backEnd.account("nora").securityQuestions });
  // With no disclosure accepted yet, the location notice is still to come, and is expected after
  // the identity check.
  await app.openSignedIn("ivy", {}, { permissionDisclosureAccepted: [] });
  await page.getByTestId("authenticate_button").click();
  await page.getByTestId("i_agree_button").click();
  await page.getByTestId("ssn_text_field").fill(number);
  await page.getByTestId("confirm_ssn_text_field").fill(number);
  await giveBirthDate(page);
  await page.getByTestId("submit_ssn_button").click();

  await page.getByTestId("send_me_text_message_button").click();
  const passcode = page.getByTestId("enter_otp_textfield");
  const verify = page.getByTestId("verify_otp_button");
  // Four digits are too few to verify. Two more are then typed at the end, and the field has to
  // stop at five.
  await passcode.fill("0000");
  await expect(verify).toBeDisabled();
  await passcode.pressSequentially("00");
  await expect(passcode).toHaveValue("00000");
  await verify.click();
  await expect(page.getByText("Attempt 2 of 3.")).toBeVisible();
  await page.getByRole("link", { name: "Send a New Code" }).click();
  await expect(page.getByText("Please check your phone for new passcode")).toBeVisible();

  // She reads the message, and presses Back by mistake.
  await leaveAndComeBack(page);
  // Neither the return nor the Back press may lose the page: the code is filled in next, with no
  // PIN or number asked for in between.
  await page.evaluate(() => device.backButton.press());
  await passcode.fill("12345");
  await verify.click();
  await page.getByTestId("verification_success_continue_button").click();
  await expect(dialog(page)).toContainText("we need permission to access your location");
  await passDisclosure(page);
  await openTab(page, "Credit");
  await expect(scores(page).getByLabel("Veltrum credit score, 742")).toBeVisible();

  // The list has to hold exactly one request, so the new code was sent without handing over the
  // number again. Further fields in the request are allowed.
  expect(app.backEnd.requests("getAuthQuestion")).toMatchObject([{ ssn: number, dob: "12/31/1990" }]);
  // Gathers the places where typed data could linger in the browser: storage, address, history
  // state and telemetry.
  const kept = await page.evaluate(() =>
    JSON.stringify([localStorage, location.href, history.state, device.telemetry]),
  );
  // The quotes around the passcode keep a longer number that happens to contain 12345 from
  // matching.
  expect(kept).not.toMatch(/666010005|12\/31\/1990|"12345"/);
});

test("who fails the questions and runs out of time is asked again, and at last locked out until the support helps", async ({
  app,
  page,
}) => {
  // One more try is left after a failed round. The time-out in the middle doesn't use it up: the
  // check ends for good only with the second set of wrong answers.
  app.backEnd.change("nora", { identityCheck: { state: "not authenticated", tries: 1 } });
  await app.openSignedIn("nora", { os: "ios" });
  await page.getByTestId("authenticate_button").click();
  await page.getByTestId("i_agree_button").click();
  await giveNumber(page);
  // No answer has been chosen yet, so there must be no way on.
  await expect(page.getByRole("button", { name: "Next" })).toBeDisabled();
  await answer(page, wrongAnswers);
  await expect(dialog(page)).toContainText("Verification Failed");
  await press(page, "Try Again");

  await giveNumber(page);
  await expect(page.getByText("Question 1 of 4")).toBeVisible();
  // The first question has to be up before the clock jumps, so that its time is already running.
  // The clock moves 120 seconds ahead and keeps ticking, because the offset is added to the
  // current time at each call.
  await page.evaluate(() => {
    device.clock.now = () => Date.now() + 120_000;
  });
  await expect(dialog(page)).toContainText("Time Out");
  // Hidden elements are included, because a timer merely covered by the dialog would otherwise
  // count as gone.
  await expect(page.getByRole("timer", { includeHidden: true })).toHaveCount(0);
  await leaveAndComeBack(page);
  await expect(pinBox(page)).toBeVisible();
  await enterPin(page);
  await page.getByTestId("authenticate_button").click();

  await giveNumber(page);
  await answer(page, wrongAnswers);
  await expect(page.getByRole("button", { name: "Call Support" })).toBeVisible();
  await press(page, "Dismiss");
  await openTab(page, "Credit");
  await expect(page.getByText("Too many failed attempts")).toBeVisible();
  // A list of patterns demands exactly these two tabs, in this order, so there is none for the
  // scores or reports.
  await expect(page.getByRole("tab")).toHaveText([/Verify My Identity/, /Freeze My Credit/]);

  app.backEnd.change("nora", { identityCheck: { state: "AUTHENTICATED" } }); // by phone
  // Coming back and unlocking is enough to pick up the new state; no new sign-in is needed.
  await leaveAndComeBack(page);
  await enterPin(page);
  await expect(scores(page).getByLabel("Veltrum credit score, 742")).toBeVisible();
});

test("questions passed from an alert open it at once the next time, and the Credit tab's data", async ({
  app,
  page,
}) => {
  app.backEnd.change("nora", { identityCheck: { state: "PENDING" } });
  await app.openSignedIn("nora", { os: "ios" });
  await openTab(page, "Credit");
  await expect(page.getByTestId("credit_l3_tabbar")).toBeVisible();
  await openTab(page, "Alerts");
  const creditAlert = page.getByRole("button", { name: /Your credit report has changed/ });
  await creditAlert.click();
  // Closing the dialog settles nothing: the next tap on the same alert has to ask again.
  await dialog(page).getByRole("button", { name: "Close" }).click();
  await creditAlert.click();
  await expect(dialog(page)).toContainText("we need to verify that you are, in fact, Nora");
  await leaveAndComeBack(page);
  // The question names the subscriber, so it must not show during the PIN check. After the PIN it
  // is still there to be answered.
  await expect(dialog(page)).toBeHidden();
  await enterPin(page);
  await press(page, "Verify Your Identity For Your Credit Service");
  await answer(page, rightAnswers);
  await page.getByTestId("verification_success_continue_button").click();
  // The alert's details are fetched without another tap, so passing the check leads on to the
  // alert that started it.
  await expect.poll(() => app.backEnd.requests("alerts/getAlertDetails").length).toBe(1);
  await press(page, "close");
  await creditAlert.click();
  // This time the tap fetches the details directly, with no question in between.
  await expect.poll(() => app.backEnd.requests("alerts/getAlertDetails").length).toBe(2);
  await press(page, "close");
  await openTab(page, "Credit");
  await expect(scores(page).getByLabel("Veltrum credit score, 742")).toBeVisible();
});

test("another bureau's subscriber gives only the missing number, and reads the report as a web page", async ({
  app,
  page,
}) => {
  app.backEnd.answer("validateAuthentication", { body: { "ssn-status": "REQUIRED" } });
  // Two failures, one for each call of `submitInVain`: first from the dashboard, then from the
  // Credit tab. The third submission goes through.
  app.backEnd.answer("EnrollUserInCSID", { status: 500, times: 2 });
  await app.openSignedIn("wren", { os: "ios" });
  const submit = async () => {
    await dialog(page).getByRole("textbox").first().fill(number);
    await giveBirthDate(page);
    await page.getByTestId("submit_ssn_button").click();
  };
  const submitInVain = async () => {
    await submit();
    await page.getByRole("alertdialog").getByRole("button").click();
  };
  await submitInVain(); // the dashboard asks first, and gives up
  await openTab(page, "Credit");
  await submitInVain();
  await openTab(page, "Home"); // the dialog holds nobody back
  await openTab(page, "Credit");
  await press(page, "Try Again");
  // After the check the past reports wait 15 seconds for the bureau.
  await page.evaluate(() => {
    // Caps each pause at half a second: 15000 milliseconds become 500, while a shorter one keeps
    // its length. It has to be in place before the submission that succeeds.
    device.clock.pause = (time) => new Promise((resolve) => setTimeout(resolve, Math.min(time, 500)));
  });
  await submit();
  await expect(scores(page).getByLabel("Veltrum credit score, 695")).toBeVisible();
  await expect(scores(page)).not.toContainText("Ranking");
  await page.getByTestId("credit_report_tabbar").click();
  await expect(page.frameLocator("iframe").getByText("Lantern Savings Card").first()).toBeVisible();
  await page.getByTestId("credit_past_report_tabbar").click();
  await page
    .getByRole("link", { name: /^Report Date/ })
    .nth(1)
    .click();
  await expect(page.getByRole("heading", { name: /^Report Date: \d/ })).toBeVisible();
  // The current report's frame can still be in the document beside this one, so the last frame is
  // taken.
  const pastReport = page.locator("iframe").last().contentFrame();
  await expect(pastReport.getByText("Quarry Auto Finance").first()).toBeVisible();
  // The account above has already been found in the frame, so the report is loaded and a count of
  // zero is a real absence.
  await expect(pastReport.getByText("Millpond Store Card")).toHaveCount(0); // opened since
});
