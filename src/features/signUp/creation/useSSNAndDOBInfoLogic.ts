/*
 * Joins the identity form to the creation of the account and keeps the help dialog's visibility. A
 * submitted form logs the tap and then starts createAccount from useAccountCreation.
 */
import { useState } from "react";
import { logTap } from "@/features/signUp/signUpEvents";
import { useStepForm } from "@/features/signUp/step/useStepForm";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { contactViaPhone } from "@/utils/links";
import { identityFields, wantedNumber } from "./identityFields";
import { useAccountCreation } from "./useAccountCreation";

const events = AnalyticsEvents.signup;

export function useSSNAndDOBInfoLogic({ navigation }: PageProps<"SSNAndDOBInfo">) {
  const creation = useAccountCreation(navigation);
  const [showWhySSN, setShowWhySSN] = useState(false);
  const { partnerPhone } = RegistrationStore;

  const handleContinueButton = () => {
    logTap(events.ssnDOBContinue);
    // The promise is handed back, so whoever calls the handler can wait for the creation to end.
    return creation.createAccount();
  };

  return {
    form: useStepForm("identity", identityFields(), handleContinueButton),
    creation,
    partnerPhone,
    hasWhyLink: wantedNumber() === "SSNData",
    showWhySSN,
    handleWhySSNPressed() {
      logTap(events.whySSN);
      setShowWhySSN(true);
    },
    // The dialog is closed along with the call, so it no longer covers the step on return.
    handleWhySSNCall() {
      logTap(events.whySSNCall);
      contactViaPhone(partnerPhone);
      setShowWhySSN(false);
    },
    closeWhySSN: () => setShowWhySSN(false),
  };
}
