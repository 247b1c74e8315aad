import { openEnrolmentPrompt } from "@/features/signin/pin/biometricPrompt";
import { keepBiometricChoice } from "@/features/signin/pin/keepBiometricChoice";
import { useWhileOpen } from "@/features/signin/pin/useWhileOpen";
import { biometrics } from "@/platform/biometrics";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { LocalNotificationService } from "@/services/LocalNotificationService";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";

const logTap = buttonTaps(AnalyticsCategories.DeviceSecurity);
const events = AnalyticsEvents.DeviceSecurity.appSettings;
const { biometricError } = CrashContexts.sideMenu.AppSettings;

const readSettings = async () => ({
  /** Empty without a sensor that can be used. */
  biometryType: await biometrics.isSensorAvailable().catch(() => ""),
  isBiometricsOn: await AuthenticationStore.isUserEnrolledInBiometrics(),
  isWifiScanOffered: os === "android" && !(await AccountStore.isNoActiveServiceAccount.get()),
  isWifiScanOn: await AccountStore.wifiScanEnable.get(),
});

async function switchWifiScan(isOn: boolean) {
  await AccountStore.wifiScanEnable.set(isOn);
  if (!isOn) return VAZIdariz.cancelService();
  // The watch runs whatever the user answers.
  if (VAZIdariz.isLinked()) await LocalNotificationService.checkForAndroidNotificationPermission().catch(() => {});
  await VAZIdariz.startService();
}

/** A switch moves at once, and back when its change doesn't go through. Until then no other one moves. */
export function useAppSettingsLogic({ navigation }: PageProps<"AppSettingsLanding">) {
  const whileOpen = useWhileOpen();
  const { state, update, load, run } = useScreenState({
    biometryType: "",
    isBiometricsOn: false,
    isWifiScanOffered: false,
    isWifiScanOn: false,
  });

  const initialLoad = () => load(biometricError, async (show) => show(await readSettings()), { keepContent: true });
  useFocus(initialLoad);

  const enableBiometrics = async () => {
    const { answer, gone } = openEnrolmentPrompt(state.biometryType);
    if (!(await attempt(biometricError, () => answer, silent))) return update({ isBiometricsOn: false });
    await whileOpen(gone);
    await keepBiometricChoice(false);
  };

  const handleBiometricsSwitch = async (isOn: boolean) => {
    if (state.processing) return;
    logTap(isOn ? events.biometricEnable : events.biometricDisable);
    update({ isBiometricsOn: isOn });
    const change = isOn ? enableBiometrics : () => AuthenticationStore.removeUserFromBiometrics();
    if (!(await run(biometricError, change))) update({ isBiometricsOn: !isOn });
  };

  const handleWifiScanSwitch = async (isOn: boolean) => {
    if (state.processing) return;
    logTap(events.backgroundWifiScanTap);
    update({ isWifiScanOn: isOn });
    if (await run(undefined, () => switchWifiScan(isOn))) return;
    update({ isWifiScanOn: !isOn });
    inBackground(AccountStore.wifiScanEnable.set(!isOn));
  };

  const handleResetPinTap = () => {
    logTap(events.changeMobilePin);
    navigation.navigate("CheckPin", { isChangePin: true });
  };

  return {
    // A loader would lie over the phone's own prompt and questions.
    appSettingsState: { ...state, processing: false },
    initialLoad,
    handleBiometricsSwitch,
    handleWifiScanSwitch,
    handleResetPinTap,
  };
}
