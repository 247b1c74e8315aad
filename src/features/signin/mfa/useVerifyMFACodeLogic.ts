/*
 * Takes a verification code from the field or a text message, has it checked, and leads on to a
 * new password or a new PIN. The code lies both in the field and in the state: the field's text is
 * what gets sent, the state drives the page. The token that belongs to the code is kept in
 * `AuthenticationService`, where `sendCode` puts it and `validateCode` reads it at each try.
 */
import { type RefObject, useEffect, useRef } from "react";
import { MfaApi } from "@/api/MfaApi";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { keyboard } from "@/platform/keyboard";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { Refusal } from "@/screen/Refusal";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { isAutoFillCode } from "@/utils/runningPlatform";
import { byTextMessage } from "./deliveryMethods";
import { noAnswer, sendCode } from "./sendCode";

const logTap = buttonTaps(AnalyticsCategories.Login);
/**
 * The first refusal only shows a message; the second ends the tries and leads back to the e-mail
 * page.
 */
const mostRefusals = 2;

export function useVerifyMFACodeLogic(
  { navigation, route }: PageProps<"VerifyMFACode">,
  field: RefObject<TextFieldHandle | null>,
) {
  const { preference, fromCommunicationOptions, isForcePasswordUpdate } = route.params;
  // A ref, since the count is never drawn. It isn't reset by a resend on this page.
  const refusals = useRef(0);
  const { state, update, run } = useScreenState({
    trustedDevice: false,
    secretCodeValue: "",
    /** The code of the first text message that came, on Android. */
    mfaCode: "",
  });
  const isTextMessage = preference === byTextMessage;

  // With "111111" already taken, a later "222222" is ignored until `forgetCode` has emptied
  // `mfaCode`. The listener below is registered only once, so it needs `useLatest` to see the
  // current state.
  const handleTextMessage = useLatest(({ otp }: { otp: string }) => {
    if (!state.mfaCode) update({ mfaCode: otp, secretCodeValue: otp });
  });
  useEffect(() => (os === "android" ? VAZIdariz.onAuthOTP((message) => handleTextMessage(message)) : undefined), []);

  // The page stays open under the signed-in app, but the code doesn't.
  const forgetCode = useLatest(() => {
    // Both places have to be emptied: the state alone would leave typed text in the field, the
    // field alone would leave the button enabled.
    field.current?.setEmptyValue();
    update({ secretCodeValue: "", mfaCode: "" });
  });
  useEffect(() => navigation.addListener("blur", () => forgetCode()), [navigation]);

  const mfaFieldUpdated = (secretCodeValue: string) => {
    update({ secretCodeValue });
    // Goes up with any change of the field and comes down after an accepted code, so it doesn't
    // tell that a code was accepted.
    if (isTextMessage) RegistrationStore.isMFAVerified = true;
  };

  /** A request without an answer doesn't count as a try. */
  const validateCode = async (SecureCode: string) => {
    const { attemptExceeded, mfaError } = MessageConstants.Login;
    const { mfaAuthToken: MFAAuthToken } = AuthenticationService;
    // `noAnswer` turns a failed request into undefined, which shows the general error below
    // without being counted. A `SignedOutError` is thrown on.
    const answer = await MfaApi.validateMFA({ MFAAuthToken, SecureCode }).catch(noAnswer);
    if (answer?.isSuccess) return;
    if (answer) refusals.current += 1;
    if (refusals.current === mostRefusals) {
      // Goes back to the e-mail page already in the stack rather than opening a second one. The
      // throw after it is still needed: it shows the message and keeps `handleContinue` from going
      // on.
      navigation.navigate("LoginEmail", {}, { pop: true });
      throw new Refusal(attemptExceeded);
    }
    throw new Refusal(answer?.hasError ? mfaError : MessageConstants.Common.error);
  };

  const handleContinue = async () => {
    if (!field.current?.validate()) return;
    const code = field.current.getValue();
    // A refusal ends here, so everything below happens only after the code was accepted.
    if (!(await run(CrashContexts.login.commOptions, () => validateCode(code)))) return;
    RegistrationStore.isMFAVerified = false;
    logTap(AnalyticsEvents.login.mfaSelectDeliveryContinue);
    inBackground(AuthenticationStore.setDeviceTrusted(state.trustedDevice));
    if (os === "android") VAZIdariz.unregisterBroadcastReceiver();
    keyboard.dismiss();
    if (isForcePasswordUpdate) navigation.navigate("ChangePassword", { isLoginFlow: true, isForcePasswordUpdate });
    else navigation.navigate("CreatePin", { isChangePin: false, isSSOUser: false });
  };

  const onResend = async () => {
    logTap(AnalyticsEvents.login.mfaResendCode);
    // A user who came from the delivery choice returns there and may pick another way; anyone else
    // gets a new code by the same way.
    if (fromCommunicationOptions) return navigation.goBack();
    forgetCode(); // at once: the new one may be here before the answer
    // If the sending fails, `run` shows the error, and the earlier token stays in place because
    // `sendCode` throws before it stores a new one.
    if (await run(CrashContexts.login.commOptions, () => sendCode(preference)))
      showAlertWithoutTitle(MessageConstants.Login.codeSent);
  };

  return {
    verificationCodeState: state,
    /** The keyboard offers the code of a text message until the user types. */
    isCodeOffered: isTextMessage && isAutoFillCode(MessageConstants.Enrollment.mfa.text),
    mfaFieldUpdated,
    handleContinue,
    onResend,
    handleSwitchChange: (trustedDevice: boolean) => {
      logTap(AnalyticsEvents.login.mfaRememberDevice);
      update({ trustedDevice });
    },
  };
}
