/*
 * Runs the password reset logic without its page, against a local back end and a simulated device.
 * openPage renders the hook for an account, and openNewPasswordStep goes on from there through
 * sending and verifying a code. The tests then fill the rows of a form, call the handlers inside
 * act, and look at requests, alerts, navigation and the step. The stores outlive a single test, so
 * beforeEach resets the flag and the trusted devices that would leak into the next one.
 */
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import { useForgotPasswordLogic } from "./useForgotPasswordLogic";

const alerts = () => device.alert.open.map(({ message }) => message);

/**
 * The address has to be in the store before the hook renders, as the hook reads it from there
 * while rendering. The name becomes the part before the @ and so picks the account.
 */
async function openPage(name: string) {
  RegistrationStore.email = `${name}@household.example`;
  const screen = await renderLogic(useForgotPasswordLogic);
  // Takes the place of drawn fields: each value becomes a field registered under its index, so
  // values go in by row. Of two passwords, row 0 is the new one and row 1 its repetition. The
  // fields are returned for reading their error or what is left in them.
  const fill = (form: "codeForm" | "passwordForm", ...values: string[]) => {
    const fields = values.map(typedField);
    for (const [row, field] of fields.entries()) screen.logic[form].fieldRef(row)(field);
    return fields;
  };
  return { screen, fill };
}

async function openNewPasswordStep(name: string) {
  const page = await openPage(name);
  await page.screen.act((logic) => logic.handleGenerateOTP());
  page.fill("codeForm", "123456");
  await page.screen.act((logic) => logic.codeForm.submit());
  // If the way to this step breaks, a test ends here and not at a later check that would say less.
  expect(page.screen.logic.forgotPasswordState.step).toBe("newPassword");
  return page;
}

beforeEach(async () => {
  device.reset();
  // A pause taken through the clock ends at once, so no test waits for it in real time.
  device.clock.pause = async () => {};
  AuthenticationStore.incorrectApp = false;
  // Trust left by an earlier test would let the check of isEmailTrusted pass without the reset
  // having recorded it.
  await AuthenticationStore.trustedDeviceArray.clear();
});

test("the two passwords are compared exactly as typed", async () => {
  const { screen, fill } = await openNewPasswordStep("nora");
  // The two differ only in the trailing space. Trimming before the comparison would make them
  // equal, and the reset would be sent.
  const [, repetition] = fill("passwordForm", "Passw0rd! ", "Passw0rd!");
  await screen.act((logic) => logic.passwordForm.submit());
  expect(repetition?.error).toBe("Password do not match");
  expect(localBackEnd.requests("RegistrationService/rest/ResetPassword")).toEqual([]);
});

test("a new password signs the user in, trusts the device and stays nowhere", async () => {
  const { screen, fill } = await openNewPasswordStep("nora");
  await screen.act((logic) => logic.handleSwitchChange(true));
  const fields = fill("passwordForm", "Passw0rd! ", "Passw0rd! ");
  await screen.act((logic) => logic.passwordForm.submit());
  const params = { isChangePin: false, isSSOUser: false };
  // The whole list of calls is compared, so a second navigation would fail the test as well.
  expect(screen.navigation.navigate.mock.calls).toEqual([["Login", { screen: "CreatePin", params }]]);
  expect(await AuthenticationStore.isEmailTrusted()).toBe(true);
  expect(fields.map((field) => field.getValue())).toEqual(["", ""]);
});

test("a locked account can be given its new password again after an answer was lost", async () => {
  const { screen, fill } = await openNewPasswordStep("lars");
  // The 503 hides whether the reset took effect, and a sign-in refused because of the lock can't
  // settle it either.
  localBackEnd.answer("ResetPassword", { status: 503 });
  localBackEnd.answer("connect/token", {
    status: 400,
    body: { error: "invalid_grant", error_description: "UserLockedOut" },
  });
  for (const _try of [1, 2]) {
    fill("passwordForm", "Passw0rd!", "Passw0rd!");
    await screen.act((logic) => logic.passwordForm.submit());
  }
  // Two submits, two requests: the unclear end of the first doesn't hold back the second.
  expect(localBackEnd.requests("RegistrationService/rest/ResetPassword")).toHaveLength(2);
});

test("at the device limit the user hears of it, then starts again", async () => {
  const { screen, fill } = await openNewPasswordStep("dina");
  fill("passwordForm", "Passw0rd!", "Passw0rd!");
  await screen.act((logic) => logic.passwordForm.submit());
  expect(screen.logic.forgotPasswordState.showDeviceLimitExceed).toBe(true);
  expect(screen.navigation.navigate).not.toHaveBeenCalled();
  await screen.act((logic) => logic.handleDeviceLimitDialogClick());
  expect(screen.navigation.navigate.mock.calls).toEqual([["LoginEmail", undefined, { pop: true }]]);
});

test("an account of the other app is marked as such, recorded without its address, and gets no new password", async () => {
  AuthenticationStore.incorrectApp = true;
  const { screen, fill } = await openPage("bruno");
  await screen.act((logic) => logic.handleGenerateOTP());
  expect(localBackEnd.requests("GeneratePasswordResetCode")).toEqual([
    { Email: "bruno@household.exampleIncorrectAppUsed" },
  ]);
  expect(alerts()).toEqual(["This account belongs to another app. Please reset the password there."]);
  // Opens the code step directly, as a user does who already has her code.
  await screen.act((logic) => logic.showVerificationCodeScreen());
  fill("codeForm", "123456"); // got by her own app, which must still take it
  await screen.act((logic) => logic.codeForm.submit());
  // The first alert came from asking for the code, so slice(1) leaves what the submit added.
  expect(alerts().slice(1)).toEqual(["Your account belongs to another one of our apps. Please log in with that app."]);
  expect(localBackEnd.requests("ValidatePasswordResetCode")).toEqual([]);
  const [record] = device.telemetry.recorded;
  // Three of the five letters before the @ stay, and the first and last of the nine in
  // "household": "bruno" turns into "bru**".
  expect(String(record?.error)).toBe("Error: Forgot Password Invalid App Email bru**@h*******d.example");
});

// Each row holds the case's name, the answer's body and the alert it should lead to. In the first,
// the known message comes second in Errors, so looking only at the first entry would miss it.
test.each([
  [
    "that is wrong",
    { IsSuccess: false, Errors: ["Other", "Verification code is invalid or has expired."] },
    "Verification code is invalid or has expired.",
  ],
  ["refused for another reason", { IsSuccess: false, Errors: ["Too late"] }, "Too late"],
  ["refused without one", { IsSuccess: false }, "Something went wrong. Please try again!"],
])("a code %s can be typed again", async (_case, body, message) => {
  localBackEnd.answer("ValidatePasswordResetCode", { body });
  const { screen, fill } = await openPage("nora");
  await screen.act((logic) => logic.showVerificationCodeScreen());
  fill("codeForm", "654321");
  await screen.act((logic) => logic.codeForm.submit());
  expect([alerts(), screen.logic.forgotPasswordState.step]).toEqual([[message], "enterCode"]);
});

test("the header's button walks the steps back", async () => {
  const { screen } = await openNewPasswordStep("nora");
  const steps: string[] = [];
  // Three taps for two steps: the third one, at sendCode, opens the email page and leaves the step
  // as it is, hence the repeated entry.
  for (let taps = 0; taps < 3; taps += 1) {
    await screen.act((logic) => logic.handleBackButton());
    steps.push(screen.logic.forgotPasswordState.step);
  }
  expect(steps).toEqual(["enterCode", "sendCode", "sendCode"]);
  expect(screen.navigation.navigate.mock.calls).toEqual([["LoginEmail", undefined, { pop: true }]]);
});
