import { useState } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { biometrics } from "@/platform/biometrics";
import { pauseInFront } from "@/screen/pauseInFront";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { openUnlockPrompt } from "./biometricPrompt";
import { useWhileOpen } from "./useWhileOpen";

const { checkPinTouchId, checkPinAuthenticate } = CrashContexts.pin;

interface Outcomes {
  /** The prompt may still be closing: `promptGone` ends with it. */
  onRecognised: (promptGone: Promise<unknown>) => void;
  onPinNeeded: () => void;
}

/** Lets an enrolled user unlock with the phone's sensor in place of the PIN. */
export function useBiometricUnlock({ onRecognised, onPinNeeded }: Outcomes) {
  const whileOpen = useWhileOpen();
  const [isPromptOpen, setIsPromptOpen] = useState(false);
  const { checkPin } = GlobalStore;

  const findSensor = async () => {
    try {
      return await biometrics.isSensorAvailable();
    } catch (error) {
      AnalyticsManager.recordErrorOnCrashReport(error, checkPinTouchId);
      await whileOpen(pauseInFront(100));
      return "";
    }
  };

  const offerBiometrics = async () => {
    const isEnrolled = await AuthenticationStore.isUserEnrolledInBiometrics();
    if (!isEnrolled || checkPin.isAuthenticationInitiated || checkPin.isAuthenticationCancelled) return onPinNeeded();
    checkPin.isAuthenticationInitiated = true;
    const biometryType = await findSensor();
    if (!biometryType) {
      checkPin.isAuthenticationInitiated = false;
      return onPinNeeded();
    }
    setIsPromptOpen(true);
    const { answer, gone } = openUnlockPrompt(biometryType);
    try {
      await answer;
      onRecognised(gone);
      setIsPromptOpen(false);
      await whileOpen(gone);
    } catch (error) {
      setIsPromptOpen(false);
      AnalyticsManager.recordErrorOnCrashReport(error, checkPinAuthenticate);
      await whileOpen(gone);
      // Who wants to type the PIN isn't asked again before the next lock.
      checkPin.isAuthenticationCancelled = error instanceof Error && /UserCancel|UserFallback/.test(error.name);
      onPinNeeded();
    }
    checkPin.isAuthenticationInitiated = false;
  };

  return { isPromptOpen, offerBiometrics };
}
