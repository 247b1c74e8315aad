/*
 * Walks through signing in with a password and a code, and through the ways it can fail or be
 * replaced: wrong entries, a locked account, too many devices, and an expired, forgotten or
 * changed password. Small helpers fill one form each and leave the result to the test, so the same
 * step serves for success and refusal. Successful paths end at the PIN or go on to the app's
 * frame. The back end's list of requests shows what was really sent.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { alertDialog, dialog, dismissAlert } from "./controls";
import { createPin, emailOf, enterCode, enterEmail, expectFrame, logOut, password, signIn } from "./steps";

const newPassword = "Lantern-22!";

/**
 * Does the first two steps of a sign-in, email and password, and presses continue without
 * expecting an outcome. Tests give another account or a wrong password to reach the refusals.
 */
async function enterPassword(page: Page, name = "nora", typed = password) {
  await enterEmail(page, name);
  await page.getByTestId("password_textField").fill(typed);
  await page.getByTestId("login_continue_button").click();
}
const codeField = (page: Page) => page.getByPlaceholder("Enter Code");
async function submitCode(page: Page, code: string) {
  await codeField(page).fill(code);
  await page.getByTestId("mfa_submit_button").click();
}
/**
 * The first field gets the new password in any case; a different repetition is how a test produces
 * a mismatch.
 */
async function enterNewPassword(page: Page, repetition = newPassword) {
  await page.getByTestId("new_password_textField").fill(newPassword);
  await page.getByTestId("confirm_password_textField").fill(repetition);
}
const firstPinBox = (page: Page) => page.getByTestId("pin_value").first();

test("a password and a code lead to the PIN, and on a trusted device the password alone", async ({ app, page }) => {
  await app.open({ os: "ios" });
  await enterPassword(page, "nora", "wrong");
  await dismissAlert(page, "Incorrect user name or password.");
  await page.getByLabel("show password").click();
  await expect(page.getByTestId("password_textField")).toHaveAttribute("type", "text");
  await page.getByTestId("password_textField").fill(password);
  // The Enter key has to submit the form as the continue button does.
  await page.keyboard.press("Enter");

  await page.getByText("Text Message:").click();
  await page.getByTestId("mfa_delivery_continue_button").click();
  await expect(page.getByText("******0151 to continue.")).toBeVisible();
  await page.getByRole("link", { name: "resend code" }).click(); // back to the choice, which stays as it was
  await expect(page.getByRole("radio", { name: /Text Message/ })).toBeChecked();
  await page.getByTestId("mfa_delivery_continue_button").click();
  // The switch marks the device as trusted, and has to be set before the code is submitted. The
  // second half of the test depends on it.
  await page.getByRole("switch").click();
  await submitCode(page, "123456");
  await expect(firstPinBox(page)).toBeVisible();
  // Two requests, because the code was asked for again, and both with the same choice, since the
  // radio button had kept it.
  expect(app.backEnd.requests("GenerateAndSendMFA")).toEqual([{ MFAPreference: 1 }, { MFAPreference: 1 }]);

  // A new start signs in with the password and arrives at the PIN directly, without the choice of
  // delivery or a code.
  await page.reload();
  await enterPassword(page);
  await expect(firstPinBox(page)).toBeVisible();
});

test("a code is refused once; the second time the sign-in starts again", async ({ app, page }) => {
  // With a single way to receive codes there is nothing to choose, so the code field follows the
  // password directly.
  app.backEnd.change("nora", { codesBy: ["SMS"] });
  await app.open();
  await enterPassword(page);
  // Resending stays on this page and reports success, unlike with several ways, where the link
  // leads back to the choice.
  await page.getByRole("link", { name: "resend code" }).click();
  await dismissAlert(page, "Code Resent Successfully");
  await submitCode(page, "111111");
  await dismissAlert(page, "Your Temporary Verification Code is incorrect");
  // The second refusal ends the attempt: the message differs from the first one and the email
  // field is back, so the sign-in begins from its first step.
  await submitCode(page, "222222");
  await dismissAlert(page, "You have exceeded maximum limit for entering verification code.");
  await expect(page.getByTestId("email_textField")).toBeVisible();
});

test("Android fills in the code of the text message", async ({ app, page }) => {
  app.backEnd.change("nora", { codesBy: ["SMS"] });
  await app.open();
  await enterPassword(page);
  await expect(codeField(page)).toBeVisible();
  // Delivers the code through the fake phone. The field is filled but not submitted, so the button
  // still has to be pressed.
  await page.evaluate(() => device.VAZIdariz.receiveCode("123456"));
  await expect(codeField(page)).toHaveValue("123456");
  await page.getByTestId("mfa_submit_button").click();
  await expect(firstPinBox(page)).toBeVisible();
});

test("a locked account learns why and whom to call", async ({ app, page }) => {
  await app.open();
  await enterPassword(page, "lars");
  const explanation = page.getByText("Your account has been temporarily disabled");
  await expect(explanation).toBeVisible();
  // The reason stands in the page itself and not in an alert, so it remains readable while the
  // customer calls.
  await expect(alertDialog(page)).toBeHidden();
  await page.getByRole("link", { name: "having trouble? call customer support" }).click();
  // Reads the links the app asked the phone to open. It is polled because the call may follow the
  // click with a delay, and exactly one link, a telephone number, is expected.
  const called = () => page.evaluate(() => device.links.calls.map((call) => `${call.arguments[0]}`));
  await expect.poll(called).toEqual([expect.stringMatching(/^tel:/)]);
  // Typing another password removes the explanation, which belonged to the refused attempt.
  await page.getByTestId("password_textField").fill("other");
  await expect(explanation).toBeHidden();
});

test("the device limit keeps a sixth device out", async ({ app, page }) => {
  await app.open({ os: "ios" });
  await enterPassword(page, "dina");
  await expect(dialog(page)).toContainText("Maximum Device Limit");
  await dialog(page).getByRole("button", { name: "Close" }).click();
  // After the notice is closed the password form is still there, so the user has not got past it.
  await expect(page.getByTestId("login_continue_button")).toBeVisible();
});

test("an expired password is replaced before the PIN", async ({ app, page }) => {
  await app.open();
  await enterPassword(page, "remy");
  // The code is still needed with an expired password; the form for a new one comes between the
  // code and the PIN.
  await enterCode(page);
  await expect(page.getByRole("heading", { name: "Update Your Password" })).toBeVisible();
  await enterNewPassword(page);
  await page.getByRole("button", { name: "Save" }).click();
  await createPin(page);
  await page.getByText("Not now").click();
  await expectFrame(page);
  // The old password is sent along from the sign-in, as the user is not asked to type it again on
  // this form. The list also proves that a single request was made.
  expect(app.backEnd.requests("accountInfo/ChangePassword")).toEqual([
    { currentPassword: password, newPassword, confirmPassword: newPassword, email: emailOf("remy") },
  ]);
});

test("a forgotten password is replaced", async ({ app, page }) => {
  await app.open({ os: "ios" });
  await enterEmail(page);
  await page.getByTestId("forgot_password_button").click();
  await page.getByTestId("send_code_button").click();
  const code = page.getByPlaceholder("Enter Verification Code");
  // A wrong code is refused, and the same field then takes the right one without a new code being
  // sent.
  await code.fill("654321");
  await page.getByTestId("verify_code_button").click();
  await dismissAlert(page, "Verification code is invalid or has expired.");
  await code.fill("123456");
  await page.keyboard.press("Enter");

  // The repetition differs by one trailing space, so spaces must count and not be trimmed away
  // before the comparison.
  await enterNewPassword(page, `${newPassword} `);
  await page.getByTestId("reset_password_continue_button").click();
  await expect(page.getByText("Password do not match")).toBeVisible();
  // The mismatch is found in the app. No request has left it, so the old password is still in
  // force at this point.
  expect(app.backEnd.requests("rest/ResetPassword")).toEqual([]);
  await enterNewPassword(page);
  await page.getByTestId("reset_password_continue_button").click();
  await createPin(page);
  await page.getByText("Not now").click();
  await expectFrame(page);
});

test("the password is changed in the account's settings", async ({ app, page }) => {
  await app.open();
  await signIn(page);
  await createPin(page);
  await page.getByText("Not now").click();
  await dialog(page).getByRole("button", { name: "Ok" }).click(); // else the disclosure may open over the form
  await page.getByRole("button", { name: "Menu Icon" }).click();
  await page.getByText("Account Password").click();
  const current = page.getByRole("textbox", { name: "Current Password" });
  // The current password is wrong at first. After the refusal just this field is filled again, so
  // the form has to keep the new password and its repetition.
  await current.fill("wrong");
  await enterNewPassword(page);
  await page.getByRole("button", { name: "Save" }).click();
  await dismissAlert(page, "The current password is wrong.");
  await current.fill(password);
  await page.getByRole("button", { name: "Save" }).click();
  await dismissAlert(page, "Your password has been changed successfully.");
  await expectFrame(page);

  await logOut(page);
  await enterPassword(page, "nora", newPassword);
  // The choice of delivery comes after an accepted password, so reaching it proves that the new
  // one works after the logout.
  await expect(page.getByTestId("mfa_delivery_continue_button")).toBeVisible();
});
