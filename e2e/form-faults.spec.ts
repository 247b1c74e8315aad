/*
 * Fills in the app's forms, makes the routes behind them answer wrongly one at a time, and checks
 * that the user is told and the typed text is still there. The common loop is in
 * sendDespiteFaults, which ends with a sound sending. That last sending opens the next page, so
 * the calls within a test form a chain and can't be reordered. Failures that the loop doesn't fit,
 * such as a page that loads its data on opening, are spoilt by hand between the calls.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./app";
import { breachRow, openBreaches, openBreachTab, searchBreaches } from "./breachSteps";
import { alertDialog, button, choose, chooseFromMenu, dialog, dismissAlert, onShow, text } from "./controls";
import { openMonitoring, openSection, save, section } from "./monitoringSteps";
import {
  answerQuestions,
  enterAddress,
  enterBirthDate,
  enterPassword,
  enterPerson,
  field,
  newPassword,
  shown,
} from "./signUpSteps";
import { expectSoundPage } from "./soundPage";
import { emptyAnswers, type Fault, spoil, spoilFromStart } from "./spoiledAnswers";
import { emailOf, enterEmail, openFromDrawer, password } from "./steps";
import { addDocuments, openVaultSection } from "./vaultSections";

test.use({ contextOptions: { reducedMotion: "reduce" } });
// Each fault costs a sending, a message and a way back, and a test goes through many of them in a
// row, so it gets two minutes.
test.describe.configure({ timeout: 120_000 });
test.beforeEach(({ page }) => spoilFromStart(page));

/** For a route that only ever says no: `{}` is its yes. */
const noAnswers: Fault[] = ["fails", "null"];
/** For a change: one shows that the real fields keep their text. The tests of the logic play the others. */
const oneFault: Fault[] = ["fails"];

/**
 * Only routes and by have to be given. Without the others, no text is expected to be kept, the
 * message has to match "went wrong", and an alert's button leads back.
 */
interface Sending {
  /** The routes that it asks, each with the faults that have to stop it. */
  routes: Record<string, Fault[]>;
  /** A button, or what else sends it. */
  by: Locator | (() => Promise<unknown>);
  /** What the fields still hold after a failure. */
  keeps?: string[];
  words?: RegExp;
  /** What leads from the message back to the form, if it isn't an alert's button. `null`: it stands in the form. */
  back?: Locator | null;
}

/** A loader or a closing dialog may hold the focus for a moment, and would swallow the text. */
const fillIn = (box: Locator, typed: string) =>
  expect(async () => {
    await box.fill(typed);
    // The text is read back because it can be lost after fill has returned. A difference throws,
    // and toPass then runs both lines again.
    expect(await box.inputValue()).toBe(typed);
  }).toPass();

/**
 * Reads the inputs that are shown, in document order. An empty one gives an empty text; other
 * kinds of field, such as a textarea, aren't covered.
 */
const typedTexts = (page: Page) =>
  onShow(page.locator("input")).evaluateAll((fields: HTMLInputElement[]) => fields.map(({ value }) => value));

/** Sends a form against each fault, which it has to tell of, and then against the sound back end. */
async function sendDespiteFaults(page: Page, sending: Sending) {
  // A default stands in for undefined, not for null. So a back of null stays null, and
  // back?.click() further down then does nothing.
  const { routes, by, keeps = [], words = /went wrong/, back = alertDialog(page).getByRole("button") } = sending;
  const send = typeof by === "function" ? by : () => by.click();
  // One route is spoilt with one fault per round, while the others stay sound. A failure is
  // therefore named by its pair, such as "ValidateIfEmailExist: fails".
  for (const [route, faults] of Object.entries(routes))
    for (const fault of faults) {
      const message = `${route}: ${fault}`;
      await spoil(page, [route], fault);
      await send();
      await expectSoundPage(page, route, words, message);
      // Lifted before the way back is taken, so that whatever the form loads on its return is
      // answered soundly.
      await spoil(page, []);
      await back?.click();
      // Looks for the kept texts among all the shown ones, in any order, so further fields don't
      // matter. With nothing in keeps it passes at once. It polls because the message may still be
      // closing.
      await expect.poll(() => typedTexts(page), { message }).toEqual(expect.arrayContaining(keeps));
    }
  // With the faults gone this one has to get through. The caller goes straight on with the page
  // that follows and must not send the form again.
  await send();
}

/**
 * Marks the end of the sign-in, of the password reset and of the paid sign-up: the box for a new
 * PIN comes after all three.
 */
const newPinBox = (page: Page) => page.getByTestId("pin_value").first();

test("faults are told and lose nothing: the sign-in", async ({ app, page }) => {
  await app.open({ os: "ios" });
  await page.getByTestId("login_button").click();
  await fillIn(shown(page, "email_textField"), emailOf("nora"));
  await sendDespiteFaults(page, {
    routes: { ValidateIfEmailExist: noAnswers },
    by: shown(page, "email_button"),
    keeps: [emailOf("nora")],
    back: null,
  });
  await fillIn(shown(page, "password_textField"), password);
  // A single button depends on three routes here. Each is spoilt in turn with the other two sound,
  // and the password has to survive them all.
  await sendDespiteFaults(page, {
    routes: {
      "connect/token": [...emptyAnswers, "values are records"],
      IsMobileDeviceLimitExceeded: noAnswers,
      "get-communication-options": [...emptyAnswers, "lists are texts"],
    },
    by: shown(page, "login_continue_button"),
    keeps: [password],
  });
  // Nothing is typed on this page, so there is nothing to keep. The message stands in the form,
  // and the same button is simply pressed again.
  await sendDespiteFaults(page, {
    routes: { GenerateAndSendMFA: emptyAnswers },
    by: shown(page, "mfa_delivery_continue_button"),
    back: null,
  });
  await fillIn(field(page, "Enter Code"), "123456");
  await sendDespiteFaults(page, {
    routes: { ValidateMFA: emptyAnswers },
    by: shown(page, "mfa_submit_button"),
    keeps: ["123456"],
  });
  await expect(newPinBox(page)).toBeVisible();
});

test("faults are told and lose nothing: a forgotten password", async ({ app, page }) => {
  await app.open({ os: "ios" });
  await enterEmail(page);
  await shown(page, "forgot_password_button").click();
  await sendDespiteFaults(page, {
    routes: { GeneratePasswordResetCode: emptyAnswers },
    by: shown(page, "send_code_button"),
  });
  await fillIn(field(page, "Enter Verification Code"), "123456");
  await sendDespiteFaults(page, {
    routes: { ValidatePasswordResetCode: emptyAnswers },
    by: shown(page, "verify_code_button"),
    keeps: ["123456"],
  });
  await fillIn(shown(page, "new_password_textField"), newPassword);
  await fillIn(shown(page, "confirm_password_textField"), newPassword);
  await sendDespiteFaults(page, {
    routes: { ResetPassword: oneFault },
    by: shown(page, "reset_password_continue_button"),
    keeps: [newPassword],
  });
  await expect(newPinBox(page)).toBeVisible();
});

test("faults are told and lose nothing: a paid sign-up", async ({ app, page }) => {
  await app.open({ os: "ios" });
  await page.getByTestId("signup_button").click();
  await fillIn(shown(page, "access_code_text_field"), "HOMEPAY");
  await sendDespiteFaults(page, {
    routes: { ValidateAccessCode: [...emptyAnswers, "values are records"], GetLookupSubscriberDetail: emptyAnswers },
    by: shown(page, "continue_button"),
    keeps: ["HOMEPAY"],
  });
  await shown(page, "subscription_service_continue_button").click();
  await enterPerson(page, emailOf("ines"));
  await enterBirthDate(page);
  // The routes of this button check the address and fetch the states for the next page. A fault in
  // either has to hold the user here with the name and email intact.
  await sendDespiteFaults(page, {
    routes: {
      ValidateEmailByPartner: emptyAnswers,
      ValidateIfEmailExist: noAnswers,
      GetStatesByCountry: [...emptyAnswers, "lists are texts"],
    },
    by: shown(page, "personal_info_one_continue_button"),
    keeps: ["Ines", emailOf("ines")],
  });
  await enterAddress(page);
  await shown(page, "contact_info_continue_button").click();
  await expect(page.getByRole("heading", { name: "Billing Address" })).toBeVisible();
  await sendDespiteFaults(page, {
    routes: { GetDefaultBillingInfo: [...emptyAnswers, "lists are texts"], GetTermsConditions: emptyAnswers },
    by: button(page, "Continue"),
  });
  // Typed only now, because this field belongs to the page that the sound sending above has
  // opened.
  await fillIn(field(page, "Account Number"), "55501234");
  await button(page, "Continue").click();
  await expect(page.getByRole("heading", { name: /^Confirm/ })).toBeVisible();
  await button(page, "Continue").click();

  // The questions are asked for when their page opens, not by a button on it. So the route is
  // spoilt before the password is sent, and the page comes up with its message.
  await spoil(page, ["GetSecurityQuestions"], "{}");
  await enterPassword(page);
  await expectSoundPage(page, "GetSecurityQuestions", /went wrong/, "the questions");
  // The page is already showing its failure, and its own Try Again button serves as the sender.
  // The loop replaces the fault set above with its own, and the last round loads the questions.
  await sendDespiteFaults(page, {
    routes: { GetSecurityQuestions: [...noAnswers, "lists are texts"] },
    by: button(page, "Try Again"),
    back: null,
  });
  await answerQuestions(page);
  await choose(shown(page, "delivery_method_text_field"), 0);
  await shown(page, "delivery_method_continue_button").click();
  await sendDespiteFaults(page, { routes: { SendMFA: emptyAnswers }, by: shown(page, "send_code_button") });
  // Waits for the page of the code before the last visible input is filled, as that input is found
  // by nothing but its place.
  await expect(shown(page, "submit_button")).toBeVisible();
  await fillIn(page.locator("input:visible").last(), "123456");
  await sendDespiteFaults(page, {
    routes: { ValidateMFA: emptyAnswers },
    by: shown(page, "submit_button"),
    keeps: ["123456"],
  });
  await expect(newPinBox(page)).toBeVisible();
});

test("faults are told and lose nothing: the second brand's sign-up", async ({ app, page }) => {
  await app.open({ os: "ios", brand: "bwd" });
  await page.getByTestId("signup_button").click();
  await fillIn(shown(page, "access_code_text_field"), "BRIGHT");
  await shown(page, "continue_button").click();
  await fillIn(field(page, "First Name"), "Ines");
  await fillIn(field(page, "Last Name"), "Calder");
  await fillIn(field(page, "Email Address"), emailOf("ines"));
  await sendDespiteFaults(page, {
    routes: { RegisterUserForBWDBreach: oneFault },
    by: button(page, "Continue"),
    keeps: ["Ines", emailOf("ines")],
  });
  await expect(shown(page, "subscription_service_continue_button")).toBeVisible();
});

test("faults are told and lose nothing: the identity check by passcode", async ({ app, page }) => {
  // Set before the sign-in, so that the app starts with the identity check still to be done, and
  // by passcode.
  app.backEnd.change("nora", { identityCheck: { state: "not authenticated", by: "passcode" } });
  await app.openSignedIn("nora", { os: "ios" });
  await page.getByTestId("authenticate_button").click();
  await page.getByTestId("i_agree_button").click();
  await sendDespiteFaults(page, {
    routes: { getAuthQuestion: [...emptyAnswers, "lists are texts"] },
    // A function, since both boxes have to be filled in afresh for each try. That is also why no
    // kept text is asked for.
    async by() {
      await fillIn(page.getByTestId("ssn_text_field"), "666010005");
      await fillIn(page.getByTestId("confirm_ssn_text_field"), "666010005");
      await page.getByTestId("submit_ssn_button").click();
    },
    words: /Try Again/,
    back: button(page, "Try Again"),
  });
  await sendDespiteFaults(page, {
    routes: { verifyOTPAuthentication: emptyAnswers }, // it also sends the passcode
    by: page.getByTestId("send_me_text_message_button"),
  });
  await sendDespiteFaults(page, {
    routes: { SendNewVQOTPCode: emptyAnswers },
    by: page.getByRole("link", { name: "Send a New Code" }),
  });
  // Shows that the sound sending at the end of the loop did ask for a new code, before one is
  // typed in.
  await expect(page.getByText("Please check your phone for new passcode")).toBeVisible();
  await fillIn(page.getByTestId("enter_otp_textfield"), "12345");
  await sendDespiteFaults(page, {
    routes: { verifyOTPAuthentication: ["{}"] }, // a failed call ends the try
    by: page.getByTestId("verify_otp_button"),
    keeps: ["12345"],
  });
  await expect(page.getByTestId("verification_success_continue_button")).toBeVisible();
});

test("faults are told and lose nothing: the account's settings", async ({ app, page }) => {
  const saveButton = button(page, /^save$/i);
  await app.openSignedIn("nora", { os: "ios" });
  await openFromDrawer(page, "Security Questions");
  await expect(shown(page, "question_ans_save_button")).toBeVisible();
  const answers = ["Sparrow", "Fairport", "Mini"];
  // The answers go in by position: the first into row 0, the third into row 2. The wait for the
  // save button above makes sure that the form is there.
  for (const [row, answer] of answers.entries()) await fillIn(onShow(page.locator("input")).nth(row), answer);
  await sendDespiteFaults(page, { routes: { "save-security-questions": oneFault }, by: saveButton, keeps: answers });
  // Leaves out the first letter, so that both "Saved" and "saved" match.
  await dismissAlert(page, "aved");

  await openFromDrawer(page, "Notification Preferences");
  await page.getByRole("checkbox", { name: /^APP/ }).uncheck();
  await sendDespiteFaults(page, {
    routes: { getAccountInformation: emptyAnswers }, // it saves the whole record
    by: saveButton,
  });
  await dismissAlert(page, "Preferences have been Saved");
  // The choice was made before the faults, so this shows that it outlived them and the saving.
  await expect(page.getByRole("checkbox", { name: /^APP/ })).not.toBeChecked();
});

test("faults are told and lose nothing: the breach search", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  await openBreaches(page);
  await openBreachTab(page, /^Search/);
  await sendDespiteFaults(page, {
    routes: { getPremiumSearchBreachesByName: [...emptyAnswers, "lists are texts"] },
    // The search is a step of typing and sending, not one button, so it is handed over as a
    // function.
    by: () => searchBreaches(page, "mill"),
    keeps: ["mill"],
    back: null,
  });
  await expect(breachRow(page, "Millrace Games")).toBeVisible();
});

test("faults are told and lose nothing: the monitored data and a document's name", async ({ app, page }) => {
  // Put into the back end before the sign-in, so that the file is there when the vault is opened.
  addDocuments(app.backEnd, ["deed.pdf"]);
  await app.openSignedIn("nora", { os: "ios" });
  await openMonitoring(page);
  await openSection(page, "Additional Information");
  await button(page, "Add Medical Id").click();
  await fillIn(field(page, "Enter Medical Id Number"), "M555501");
  // The message comes in a dialog here and not in an alert, so the way back has to be given.
  await sendDespiteFaults(page, {
    routes: { manageMonitoredAssets: oneFault },
    by: () => save(page),
    keeps: ["M555501"],
    back: dialog(page).getByRole("button"),
  });
  // The number is shown masked, with its last four characters left: M555501 becomes ***5501.
  await expect(section(page, "Additional Information")).toContainText("***5501");

  await openVaultSection(page, "Documents");
  await text(page, "deed.pdf").click();
  await chooseFromMenu(page, "Rename Document");
  await fillIn(dialog(page).getByRole("textbox"), "house");
  // Done by hand, because the way back to this form leads through the menu again and not just
  // through a button of the message.
  await spoil(page, ["UpdateSecureFiles"], "fails");
  await button(page, "Save").click();
  await dismissAlert(page, "Something Went wrong");
  await spoil(page, []);
  // The name isn't typed a second time. The heading "house" at the end can therefore appear only
  // if the dialog has kept the text from before the failure.
  await chooseFromMenu(page, "Rename Document");
  await button(page, "Save").click();
  await expect(page.getByRole("heading", { name: "house" })).toBeVisible();
});
