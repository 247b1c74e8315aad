/*
 * Takes a user who forgot the password through three steps: getting a code, checking it, and
 * setting a new password that signs the user in at once. Checking the code yields a subscriber
 * key, which the last step sends along with the new password. Requests go through run, and the
 * step moves on only when run answers that they went well. The device limit travels through
 * AuthenticationStore: it is cleared on mounting and copied into the page's state after the
 * sign-in.
 */
import { useEffect, useRef } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { AuthApi, SignInRefused } from "@/api/AuthApi";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { AppConstants } from "@/config/AppConstants";
import { useNewPasswordForm } from "@/features/signin/form/useNewPasswordForm";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { accepted } from "@/screen/accepted";
import { buttonTaps } from "@/screen/buttonTaps";
import { carryOut } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { Refusal } from "@/screen/Refusal";
import { useFormFields } from "@/screen/useFormFields";
import { useScreenState } from "@/screen/useScreenState";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { getMaskEmail } from "@/utils/masks";

const logTap = buttonTaps(AnalyticsCategories.Login);
const logResult = (event: string) => AnalyticsManager.logNormalEvent(AnalyticsCategories.ForgotPassword, event);

/**
 * Listed in the order they are walked. handleBackButton goes through them in reverse.
 */
type Step = "sendCode" | "enterCode" | "newPassword";

/** The other edition's account gets its code by its own app's rules. */
function identifierForCode(email: string) {
  if (!AuthenticationStore.incorrectApp) return email;
  const label = CrashContexts.login.forgotPasswordInvalidAppEmail;
  // Recorded while the identifier is put together, so before the request and whatever its outcome.
  // The address goes in masked.
  AnalyticsManager.recordErrorOnCrashReport(new Error(`${label} ${getMaskEmail(email, true)}`), label);
  return `${email}IncorrectAppUsed`;
}

export function useForgotPasswordLogic({ navigation }: PageProps<"ForgotPassword">) {
  const { generateOTP, validateOTP, resetPassword } = useEnrollmentApi();
  const { email } = RegistrationStore;
  // Written by verifyOTP and read by handlePasswordReset in a later render. Nothing drawn depends
  // on it, so a ref will do.
  const subscriberKey = useRef("");
  const { state, update, run } = useScreenState({
    step: "sendCode" as Step,
    trustedDevice: false,
    showDeviceLimitExceed: false,
  });

  useEffect(() => {
    // The store outlives the page. A flag left by an earlier sign-in would otherwise be read back
    // below as the result of this one.
    AuthenticationStore.showDeviceLimitExceed = false;
  }, []);

  const showVerificationCodeScreen = () => {
    logTap(AnalyticsEvents.forgotPassword.alreadyHaveVerificationCode);
    update({ step: "enterCode" });
  };

  const handleGenerateOTP = async () => {
    logTap(AnalyticsEvents.forgotPassword.sendVerificationCode);
    const send = async () => accepted(await generateOTP(identifierForCode(email)));
    if (await run(CrashContexts.forgotPassword.generateOTP, send)) showVerificationCodeScreen();
  };

  const verifyOTP = async ([code = ""]: string[]) => {
    logTap(AnalyticsEvents.forgotPassword.verifyCode);
    const verify = async () => {
      // Her own app still takes the code: it isn't used up here.
      if (AuthenticationStore.incorrectApp) throw new Refusal(MessageConstants.Login.incorrectAppMessage);
      const answer = await validateOTP(email, code);
      // Looks through the whole list for the one known message and answers with the app's own
      // text. Other refusals are left to accepted.
      if (!answer.IsSuccess && answer.Errors?.includes(AppConstants.forgotPassword.verificationCodeError))
        throw new Refusal(MessageConstants.ForgotPassword.verificationCodeError);
      // The key is stored before the step changes, so the password form doesn't open from here
      // without it.
      subscriberKey.current = accepted(answer).SUBR_PK;
    };
    if (await run(CrashContexts.forgotPassword.validateOTP, verify)) update({ step: "newPassword" });
  };

  const handlePasswordReset = ([newPassword = ""]: string[]) =>
    run(CrashContexts.forgotPassword.resetPassword, async () => {
      // Taken before the first request, so that a sign-out during the reset is noticed once it is
      // through.
      const isLeft = AuthenticationStore.watchSignOut();
      const { ResetSuccess, ResetFailure } = AnalyticsEvents.forgotPassword;
      const reset = async () => {
        const answer = await resetPassword(newPassword, subscriberKey.current);
        // Logs a failure only when the server says so. If the request throws, its outcome is
        // unknown and this line isn't reached.
        if (answer.IsSuccess === false) logResult(ResetFailure);
        return accepted(answer);
      };
      // A locked account never tells, and who forgot her password is often locked out. Sent twice, a new one does no harm.
      const isDone = () =>
        AuthApi.isPasswordOf(email, newPassword).catch((error) => {
          // A refused sign-in counts as an answer: not done. Other errors, such as a lost
          // connection, say nothing about the password and are passed on.
          if (error instanceof SignInRefused) return false;
          throw error;
        });
      const change = { record: `password of ${email}`, isDone, isApart: true };
      await carryOut(CrashContexts.forgotPassword.resetPassword, reset, change);
      logResult(ResetSuccess);
      // The password is already changed at this point. Only what follows is dropped: the trust,
      // the sign-in and the dialog.
      if (isLeft()) return;
      // The sign-in doesn't wait for the trust to be stored.
      inBackground(AuthenticationStore.setDeviceTrusted(state.trustedDevice));
      await AuthenticationService.authenticate(email, newPassword, false, navigation, true);
      for (const field of passwordForm.drawnFields()) field.setEmptyValue(); // the page stays open under the PIN's
      const { showDeviceLimitExceed } = AuthenticationStore;
      if (showDeviceLimitExceed)
        AnalyticsManager.logNormalEvent(AnalyticsCategories.Login, AnalyticsEvents.login.deviceLimitExceeded);
      update({ showDeviceLimitExceed });
    });
  // Row 1 is the repetition, compared with row 0. The handler given here uses passwordForm itself,
  // which works because it runs on a submit, long after this line has set the constant.
  const passwordForm = useNewPasswordForm(1, MessageConstants.ForgotPassword.passwordMisMatch, handlePasswordReset);

  const codeForm = useFormFields<TextFieldHandle>(verifyOTP);

  // With pop, an email page already in the stack is gone back to, and no second one is laid on
  // top.
  const showEmailPage = () => navigation.navigate("LoginEmail", undefined, { pop: true });
  const handleBackButton = () => {
    // From newPassword, three taps lead to enterCode, then sendCode, then the email page.
    if (state.step === "sendCode") showEmailPage();
    else update({ step: state.step === "newPassword" ? "enterCode" : "sendCode" });
  };

  return {
    email,
    isUsername: AuthenticationStore.isUsername,
    forgotPasswordState: state,
    handleGenerateOTP,
    showVerificationCodeScreen,
    codeForm,
    passwordForm,
    handleSwitchChange: (trustedDevice: boolean) => update({ trustedDevice }),
    handleBackButton,
    handleDeviceLimitDialogClick: () => {
      // The store's flag and the page's copy are cleared together, before the email page comes up.
      AuthenticationStore.showDeviceLimitExceed = false;
      update({ showDeviceLimitExceed: false });
      showEmailPage();
    },
  };
}
