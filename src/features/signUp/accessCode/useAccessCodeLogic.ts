/*
 * Validates an access code, typed or brought by a link, and opens the sign-up step that fits it.
 * Both ways meet in handleValidateAccessCode, which first tries to restore a stored sign-up for
 * the code and asks the service only if there is none. The answer's details go into
 * RegistrationStore, where later steps read them.
 */
import { useEffect, useRef } from "react";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { restoreBwdSignUp } from "@/features/signUp/storedBwdSignUp";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { Refusal } from "@/screen/Refusal";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { Navigation } from "@/tables/routes";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { validate } from "@/ui/form/validate";
import { LoginUtils } from "@/utils/LoginUtils";

export interface AccessCodeProps {
  navigation: Navigation;
  /** A link has brought it: it is validated without a tap. */
  accessCode?: string;
}

const logTap = buttonTaps(AnalyticsCategories.Login);

function setSubscriberType() {
  const { business, consumer } = AppConstants.SubscriberType;
  RegistrationStore.subscriberType = ConfigService.isCorvaneBusinessApp() ? business : consumer;
}

export function useAccessCodeLogic({ navigation, accessCode = "" }: AccessCodeProps) {
  const { validateAccessCode } = useEnrollmentApi();
  const { state, run } = useScreenState({});

  // Failures leave by throwing a Refusal, so nothing after the failed check runs and the error
  // reaches the run call around it.
  const askService = async (code: string) => {
    const { Status, Description, ProvisonalId, BreachCodeType } = await validateAccessCode(code);
    if (Status !== "OK") {
      logTap(AnalyticsEvents.signup.accessCodeFailed);
      throw new Refusal(Description || MessageConstants.Common.error);
    }
    // The three clears come before the writes below: the other way round they could wipe what this
    // answer has just set.
    RegistrationStore.clear();
    RegistrationStore.clearPersonalData();
    RegistrationStore.clearPartnerPhone();
    RegistrationStore.accessCode = ProvisonalId;
    RegistrationStore.BreachCodeType = BreachCodeType;
    setSubscriberType();

    const { bwd, ivx } = AppConstants.BreachCodeType;
    // Each app takes one type of code: Brightwood's flag asks for bwd, every other app for ivx. An
    // ivx code in the Brightwood app is thus refused although the service answered OK.
    if (BreachCodeType !== (ConfigService.isBrightwardApp() ? bwd : ivx))
      throw new Refusal(MessageConstants.Enrollment.invalidAccessCode);
    if (BreachCodeType === bwd) return navigation.navigate("BWDRegister", { accessCode: code });
    // Past the return above the type is ivx, so an ID left by an earlier bwd sign-up must not
    // travel on with this one.
    RegistrationStore.BWDUserID = "";
    navigation.navigate("SubscriberServiceDetails");
  };

  const handleValidateAccessCode = useLatest(async (code: string) => {
    if (!LoginUtils.isInternetConnected()) return;
    await run(CrashContexts.register.accessCode, async () => {
      logTap(AnalyticsEvents.signup.accessCodeSubmitButtonTap);
      // A restored sign-up skips the service and its clears, since clearing would drop the data
      // just brought back. The subscriber type is still set here, because askService, which
      // otherwise sets it, isn't called.
      if (!(await restoreBwdSignUp(code))) return askService(code);
      setSubscriberType();
      navigation.navigate("SubscriberServiceDetails");
    });
  });

  // A link that arrives during a validation waits for its end.
  const validatedLink = useRef("");
  useEffect(() => {
    // The ref keeps one code from being sent twice: when processing ends the effect runs again,
    // finds the same code and stops. A different code that came meanwhile was turned away without
    // being recorded, so that same rerun now sends it.
    if (!accessCode || accessCode === validatedLink.current || state.processing) return;
    validatedLink.current = accessCode;
    void handleValidateAccessCode(accessCode);
  }, [accessCode, state.processing]);

  const handleAccessCode = async (field: TextFieldHandle | null) => {
    if (!field) return;
    // The service is asked only for a value the field itself accepts. Otherwise the message is the
    // one validate gives for null, or the common required text if it gives none, and the focus
    // returns to the field.
    if (field.validate()) return handleValidateAccessCode(field.getValue());
    field.showCustomErrorMessage(validate("accessCode", null) ?? MessageConstants.Common.required);
    field.focus();
  };

  return {
    processing: state.processing,
    /** Without a link's code the field keeps what was typed. */
    valueToDisplay: accessCode || undefined,
    handleAccessCode,
    handleLoginButton: () =>
      GlobalStore.rootNavigation?.navigate("Login", { screen: "LoginEmail", pop: true }, { pop: true }),
  };
}
