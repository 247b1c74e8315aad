import { useEffect } from "react";
import { onBackButton } from "@/platform/backButton";
import { biometrics } from "@/platform/biometrics";
import { os } from "@/platform/os";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { NavigationService } from "@/services/NavigationService";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { LoginUtils } from "@/utils/LoginUtils";
import { openEnrolmentPrompt } from "./biometricPrompt";
import { keepBiometricChoice } from "./keepBiometricChoice";
import { useWhileOpen } from "./useWhileOpen";

const logTap = buttonTaps(AnalyticsCategories.BiometricLogin);
const { login: events } = AnalyticsEvents;
const { biometricsPageError, biometricsEnableError } = CrashContexts.login;

export function useBiometricAuthenticationLogic({ route }: PageProps<"BiometricAuthentication">) {
  const isFromCreatePin = route.params?.isFromCreatePin ?? false;
  const whileOpen = useWhileOpen();
  const { state, update } = useScreenState({ biometryType: "" });
  const { biometryType, finishedLoading } = state;

  const moveOn = () => {
    // Who left the app meanwhile enters the PIN first, and is led on from there.
    if (!NavigationService.isLocked()) LoginUtils.pushToNextScreen(isFromCreatePin);
  };

  const checkBiometric = useLatest(async () => {
    await attempt(
      biometricsPageError,
      async () => {
        const sensor = await biometrics.isSensorAvailable();
        await AuthenticationStore.setIsBiometricActionTaken(false);
        update({ biometryType: sensor, finishedLoading: Boolean(sensor) });
        if (!sensor) moveOn();
      },
      moveOn,
    );
  });
  useEffect(() => {
    inBackground(checkBiometric());
    const leaveBackButton = onBackButton(() => true); // There is nothing to go back to: "Not now" leads on.
    return () => {
      leaveBackButton();
      if (os === "android") biometrics.release();
    };
  }, []);

  /** A choice that can't be stored is told, and offered again. */
  const choose = async (label: string, store: () => Promise<unknown>) => {
    update({ finishedLoading: false });
    if (await attempt(label, store)) moveOn();
    else update({ finishedLoading: true });
  };

  const handleEnableBiometric = async () => {
    const { answer, gone } = openEnrolmentPrompt(biometryType);
    if (!(await attempt(biometricsEnableError, () => answer, silent))) return whileOpen(gone);
    await choose(biometricsEnableError, async () => {
      await whileOpen(gone);
      logTap(events.biometricsEnable);
      await keepBiometricChoice(false);
    });
  };

  const handleNotNowButton = () => {
    logTap(events.biometricsNotNow);
    return choose(biometricsPageError, () => AuthenticationStore.setIsBiometricActionTaken(true));
  };

  const handleDoNotAskAgainButton = () => {
    logTap(events.biometricsDoNotAskAgain);
    return choose(biometricsPageError, () => keepBiometricChoice(true));
  };

  return { biometryType, finishedLoading, handleEnableBiometric, handleNotNowButton, handleDoNotAskAgainButton };
}
