import { useRef, useState } from "react";
import { logOutcome } from "@/features/signUp/signUpEvents";
import { useStepForm } from "@/features/signUp/step/useStepForm";
import { storeBwdSignUp } from "@/features/signUp/storedBwdSignUp";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RegistrationPageData } from "@/i18n/RegistrationPageData";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { CorvaneRegisterApi } from "./CorvaneRegisterApi";
import { checkEmailIsFree } from "./personChecks";
import { nameAndEmailFields } from "./personFields";

const labels = CrashContexts.register;

/** `accessCode` is the provisional id of the typed code: with a user, the sign-up goes on under another one. */
async function createUser(typedCode: string, accessCode: string) {
  RegistrationStore.accessCode = accessCode;
  const user = await CorvaneRegisterApi.createBWDUser();
  if (!user.IsSuccess) {
    logOutcome(AnalyticsEvents.signup.bwdFailed);
    if (user.IsSuccess !== false) throw new Error("The creation of the user gave no result");
    throw new Refusal(MessageConstants.Enrollment.register.emailExists);
  }
  RegistrationStore.BWDUserID = user.UserID;
  RegistrationStore.accessCode = user.ProvisionalID;
  RegistrationStore.BWDOfferID = user.OfferID;
  RegistrationStore.BWDOrderID = user.OrderID;
  RegistrationStore.bwdOfferName = user.OfferName;
  RegistrationStore.lookUpData = JSON.stringify(user.ServiceDetails ?? []);
  // The user exists now: the sign-up goes on even if the phone can't keep it.
  await attempt(labels.createBWDUser, () => storeBwdSignUp(typedCode), silent);
}

export function useBWDRegisterLogic({ navigation, route }: PageProps<"BWDRegister">) {
  const { state, run } = useScreenState({});

  const [accessCode] = useState(RegistrationStore.accessCode);
  /** Whom the last user was created for. Who comes back from the plan goes on with the same one. */
  const createdFor = useRef("");

  const handleContinueButton = async (person: string[]) => {
    if (createdFor.current !== `${person}`) {
      if (!(await run(labels.validateEmail, checkEmailIsFree))) return;
      createdFor.current = "";
      if (!(await run(labels.createBWDUser, () => createUser(route.params.accessCode, accessCode)))) return;
      createdFor.current = `${person}`;
    }
    navigation.navigate("SubscriberServiceDetails");
  };

  const form = useStepForm("bwdUser", nameAndEmailFields(RegistrationPageData.BWDInfoData), handleContinueButton);
  return { processing: state.processing, form };
}
