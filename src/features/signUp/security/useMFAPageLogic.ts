import { useEffect, useRef, useState } from "react";
import { RegisterMfaApi } from "@/api/RegisterMfaApi";
import { ConfigService } from "@/config/ConfigService";
import { useAccountCreation } from "@/features/signUp/creation/useAccountCreation";
import { asksForIdentityNumber } from "@/features/signUp/planRules";
import { logTap } from "@/features/signUp/signUpEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useFormFields } from "@/screen/useFormFields";
import { useScreenState } from "@/screen/useScreenState";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { type DeliveryMethod, deliveries, deliveryMethods, getMFARequest } from "./codeDelivery";

const labels = CrashContexts.register;
const events = AnalyticsEvents.signup;

/** The service's words for a wrong code. */
const wrongCode = "Invalid Secure or Hash code";
const triesForACode = 2;

export function useMFAPageLogic({ navigation }: PageProps<"MFAPage">) {
  const creation = useAccountCreation(navigation);
  const { state, update, run } = useScreenState({
    deliveryMethod: "email" as DeliveryMethod,
    /** The method is confirmed: the page shows where the code will go. */
    showPhone: false,
    showCode: false,
    /** The number in the phone field. */
    valueToDisplay: RegistrationStore.mobileNumber,
    /** Nothing while the field holds what the user typed. */
    codeValue: "" as string | undefined,
  });
  const [isSsnDobScreenAvailable] = useState(
    () => ConfigService.isBrightwardApp() && (RegistrationStore.displayDOB || asksForIdentityNumber()),
  );
  /** The last code that went out. A right one verifies this number, whatever the page shows by then. */
  const sent = useRef({ token: "", method: state.deliveryMethod, phoneNumber: "" });
  const failures = useRef(0);
  const mfaConstants = MessageConstants.Enrollment.mfa;

  useEffect(() => {
    if (os !== "android") return;
    const stopListening = VAZIdariz.onAuthOTP(({ otp }) => update({ codeValue: otp, showCode: true }));
    return () => void attempt(labels.validateMFAListener, async () => stopListening(), silent);
  }, [update]);

  const handleValueChange = (option: string) => {
    const deliveryMethod = deliveryMethods.find((method) => mfaConstants[method] === option);
    if (!deliveryMethod || deliveryMethod === state.deliveryMethod) return;
    update({ deliveryMethod, valueToDisplay: RegistrationStore.mobileNumber, showCode: false, codeValue: "" });
  };

  const handleContinueButton = () => update({ showPhone: true, showCode: false, codeValue: "" });

  const handleSendCodeButton = ([phoneNumber = ""]: string[]) =>
    run(labels.sendMFA, async () => {
      const method = state.deliveryMethod;
      logTap(deliveries[method].event);
      logTap(events.authSendCode);
      const { HasError, MFAAuthToken: token } = await RegisterMfaApi.sendMFA(getMFARequest(method, phoneNumber));
      if (HasError || !token) throw new Refusal(MessageConstants.Common.error);
      sent.current = { token, method, phoneNumber };
      update({ showCode: true, codeValue: "", valueToDisplay: phoneNumber });
    });

  const handleResendCodeButton = () => {
    logTap(events.authReSendCode);
    failures.current = 0;
    update({ showCode: false, codeValue: "" });
  };

  /** Answers what the user is told. */
  const handleErrorCondition = (reason?: string) => {
    failures.current += 1;
    if (failures.current < triesForACode)
      return reason === wrongCode ? mfaConstants.error : MessageConstants.Common.error;
    handleResendCodeButton();
    return MessageConstants.Login.attemptExceeded;
  };

  /** A request without an answer doesn't count as a try. */
  const validateMFACode = async (code: string) => {
    const { HasError, Errors } = await RegisterMfaApi.validateMFA(sent.current.token, code);
    if (HasError) throw new Refusal(handleErrorCondition(Errors?.[0]));
    if (HasError !== false) throw new Error("The check of the code gave no result");
    const { method, phoneNumber } = sent.current;
    RegistrationStore.isMFAVerified = false;
    if (method === "text") RegistrationStore.mfaSmsNumber = phoneNumber;
    if (method === "phone") RegistrationStore.mfaVoiceCallNumber = phoneNumber;
  };

  const handleSubmitButton = async ([code = ""]: string[]) => {
    if (!(await run(labels.validateMFA, () => validateMFACode(code)))) return;
    handleResendCodeButton();
    if (os === "android") VAZIdariz.unregisterBroadcastReceiver();
    if (!isSsnDobScreenAvailable) return creation.createAccount();
    logTap(events.authContinueTap);
    navigation.navigate("SignUp", { screen: "SSNAndDOBInfo" });
  };

  /** The first entry ends the system's offer of the texted code. Only that one redraws the page. */
  const mfaFieldUpdated = () => {
    if (state.deliveryMethod === "text") RegistrationStore.isMFAVerified = true;
    if (state.codeValue !== undefined) update({ codeValue: undefined });
  };

  return {
    mfaConstants,
    authenticationState: { ...state, processing: state.processing || creation.processing },
    isSsnDobScreenAvailable,
    creation,
    // Each stage is a form of one field. E-mail has none to check.
    methodForm: useFormFields(handleContinueButton),
    destinationForm: useFormFields(handleSendCodeButton),
    codeForm: useFormFields(handleSubmitButton),
    handleValueChange,
    mfaFieldUpdated,
    handleResendCodeButton,
  };
}

export type MFAPageLogic = ReturnType<typeof useMFAPageLogic>;
