import { type NavigationState, StackActions } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { RefreshApi } from "@/api/RefreshApi";
import { RegistrationApi } from "@/api/RegistrationApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { useLogout } from "@/features/signin/session/useLogout";
import { MessageConstants } from "@/i18n/MessageConstants";
import { appearance } from "@/platform/appearance";
import { appState } from "@/platform/appState";
import { clock } from "@/platform/clock";
import { deviceInfo } from "@/platform/deviceInfo";
import { os } from "@/platform/os";
import { reachability } from "@/platform/reachability";
import { attempt } from "@/screen/attempt";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { useLatest } from "@/screen/useLatest";
import { recallAccount } from "@/services/accountParts";
import { NavigationService } from "@/services/NavigationService";
import { NotificationManager } from "@/services/NotificationManager";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { DeviceStore } from "@/stores/DeviceStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { ThemeStore } from "@/stores/ThemeStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { RouteNames } from "@/tables/RouteNames";
import type { Destination } from "@/tables/routes";
import { showAlertWithoutTitle } from "@/utils/dialogs";

/** Milliseconds. A later answer that keeps the app from running shows over whatever is open by then. */
const longestWaitForVersion = 5000;

/** Where a starting or returning user goes: the forced upgrade, the maintenance notice, the PIN check or onboarding. */
export function useAppLifecycle() {
  const { resetOnLogout, logoutWithSilentApiCall, resetOnLogoutAndNavigateToOnboarding } = useLogout();
  const isNavigationReady = useRef(false);
  const isUpgradeRequired = useRef(false);
  const isEndingSession = useRef(false);
  const versionChecks = useRef(0);
  /** Those that don't know yet whether the PIN is due. */
  const undecidedChecks = useRef(new Set<() => void>());

  /** The PIN check opens a moment after the return: what was raised until then would lie over it. */
  const updateLock = () => {
    const mayBeDue = isAway(GlobalStore.applicationState) || undecidedChecks.current.size > 0;
    GlobalStore.checkPin.isLocked = NavigationService.isPinCheckOpen() || (mayBeDue && NavigationService.isFrameOpen());
    NavigationService.openAlerts(); // for a tap that had to wait
  };

  const openForceUpgrade = (isForceUpgrade: boolean) => openRootScreen("ForceUpgrade", { isForceUpgrade });

  /** Answers whether this version may go on. */
  const checkVersion = async () => {
    const thisCheck = ++versionChecks.current;
    try {
      if (GlobalStore.checkForceUpdate) isUpgradeRequired.current = await needsNewerApp();
      if (isUpgradeRequired.current) openForceUpgrade(true);
    } catch (error) {
      AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.login.forceUpdate);
      if (isAnnouncedOutage(error)) {
        // A later check may have found the outage over.
        if (thisCheck === versionChecks.current) openForceUpgrade(false);
        return false;
      }
    }
    return !isUpgradeRequired.current;
  };

  const checkForForceUpdate = async (isPinDue: boolean, onDecided: () => void) => {
    if (isUpgradeRequired.current) return openForceUpgrade(true);
    const wasOutage = isForceUpgradeShown();
    if (wasOutage && !(await Promise.race([checkVersion(), clock.pause(longestWaitForVersion).then(() => true)])))
      return;
    const isSignedIn = await validateAuthentication(isPinDue);
    // The PIN check opens without waiting for the network: who comes back has the account in view. A notice lies over it.
    if (!wasOutage || isUpgradeRequired.current) inBackground(checkVersion());
    // The notice has no way out of its own, and no PIN check was due that would have ended it.
    else if (isForceUpgradeShown()) NavigationService.closePage();
    if (isSignedIn && DeviceStore.internetConnection.isConnected && (await AuthenticationService.isTokenExpired())) {
      onDecided(); // On a slow network the renewal outlasts the unlock.
      await RefreshApi.refresh();
    }
  };

  /** Answers whether the user is still signed in. */
  const validateAuthentication = async (isPinDue: boolean) => {
    if (!(await AuthenticationStore.getUserLoggedIn())) return false;
    if (await AuthenticationService.hasToken()) return !isPinDue || checkForPIN();
    await resetOnLogoutAndNavigateToOnboarding();
    return false;
  };

  /** A page's request may find out too, long after the start. Who didn't expect it is told why she has to sign in. */
  const endRefusedSession = async (mayBeUsedUp: boolean) => {
    if (isEndingSession.current || appState.current() === "background") return; // The return asks again.
    isEndingSession.current = true;
    try {
      if (!(await AuthenticationStore.getUserLoggedIn())) return;
      const reason = mayBeUsedUp || !NavigationService.isPinCheckOpen() ? MessageConstants.Login.sessionEnded : "";
      await logoutWithSilentApiCall(true);
      if (reason) showAlertWithoutTitle(reason);
    } finally {
      isEndingSession.current = false;
    }
  };

  /** Answers as `validateAuthentication` does. */
  const checkForPIN = async () => {
    if (!isNavigationReady.current) return true;
    if (!(await AuthenticationStore.getAuthenticationPin())) {
      await resetOnLogout();
      NavigationService.resetRoute(RouteNames.OnboardingPage, { screen: RouteNames.Onboarding });
      return false;
    }
    await moveOldBiometricChoice();
    await attempt(CrashContexts.pin.languageRelatedOperations, recallAccount, silent);
    openRootScreen(RouteNames.CheckPin);
    return true;
  };

  /** A stored text that can't be read must not leave the user before a spinner: signing in again mends it. */
  const startChecks = (isPinDue = true) => {
    const onDecided = () => {
      undecidedChecks.current.delete(onDecided);
      updateLock();
    };
    undecidedChecks.current.add(onDecided);
    inBackground(async () => {
      try {
        await checkForForceUpdate(isPinDue, onDecided);
      } catch (error) {
        AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.login.refreshOnApp);
        // A locked phone keeps its secrets from an app that it starts in the background. The return checks again.
        if (appState.current() !== "background") await resetOnLogoutAndNavigateToOnboarding();
      } finally {
        onDecided();
      }
    });
  };

  const handleAppStateChange = (state: string) => {
    const previous = GlobalStore.applicationState;
    if (!previous) return;
    const { checkPin } = GlobalStore;
    if (isAway(previous) && state === "active") {
      if (RegistrationStore.isExternalSSOFlowInitiated) {
        RegistrationStore.appAuth.showAuthentication = !RegistrationStore.appAuth.showAuthentication;
      }
      if (!checkPin.isAuthenticationInitiated) checkPin.showAuthentication = !checkPin.showAuthentication;
      startChecks(!GlobalStore.isIAPFlow); // Only now: what covered the app is about to lower the flag.
    }
    GlobalStore.setApplicationState(state);
    updateLock();
  };

  const handleMount = useLatest(() => {
    GlobalStore.setFirstRun(true);
    GlobalStore.setApplicationState(appState.current());
    const unsubscribe = [
      appState.onChange(handleAppStateChange),
      reachability.onChange(({ isConnected }) => {
        DeviceStore.internetConnection.isConnected = isConnected ?? true;
      }),
      RefreshApi.onRefusal((mayBeUsedUp) => inBackground(endRefusedSession(mayBeUsedUp))),
    ];
    GlobalStore.setFirstRun(false);
    ThemeStore.currentMode = appearance.colorScheme() ?? "light";
    return () => {
      for (const end of unsubscribe) end();
    };
  });
  useEffect(() => handleMount(), []);

  const onReady = () => {
    isNavigationReady.current = true;
    GlobalStore.setIAPFlow(false); // Of a dialog that Android has ended together with the app's window.
    startChecks();
    inBackground(() => NotificationManager.initialOperation());
  };

  const onStateChange = (state?: NavigationState) => {
    updateLock();
    AnalyticsManager.setCurrentScreen(state);
  };

  return { onReady, onStateChange };
}

const isAway = (state: string) => /inactive|background/.test(state);

/**
 * The PIN check ends a notice. It returns to one that lies under the notice: two would both ask for the sensor. Or it
 * takes the notice's place: what the user was at has to lie right under it.
 */
function openRootScreen(...destination: Destination<"CheckPin" | "ForceUpgrade">) {
  const { rootNavigation } = GlobalStore;
  if (!rootNavigation) NavigationService.navigate(...destination);
  else if (destination[0] === "ForceUpgrade") rootNavigation.navigate(...destination);
  else if (NavigationService.isPinCheckOpen() || !isForceUpgradeShown())
    rootNavigation.navigate("CheckPin", undefined, { pop: true });
  else NavigationService.navigation?.dispatch(StackActions.replace("CheckPin"));
}

const isForceUpgradeShown = () => NavigationService.navigation?.getCurrentRoute()?.name === "ForceUpgrade";

/** Asks the back end for the oldest version that may still run. Once answered, it isn't asked again in this run. */
async function needsNewerApp() {
  const { forceUpdate } = AppConstants.appDetails;
  const appName = ConfigService.isBrightwardApp()
    ? forceUpdate.bwd
    : ConfigService.isCorvaneBusinessApp()
      ? forceUpdate.business
      : forceUpdate.corvane;
  const { IsSuccess, mobileAppVersions } = await RegistrationApi.getForceUpdateInfo(appName);
  GlobalStore.checkForceUpdate = false;
  if (!IsSuccess || !mobileAppVersions?.length) return false;
  const platformName = os === "ios" ? forceUpdate.iosOSName : forceUpdate.androidOSName;
  const ours = mobileAppVersions.find(({ OS }) => OS === platformName);
  if (!ours) throw new Error(`No minimum version for ${platformName}`);
  GlobalStore.forceUpdateMessage = ours.ForceUpdateMessage;
  GlobalStore.shouldUpdateApp = isNewer(ours.ForceUpdateVersion, deviceInfo.getVersion());
  return GlobalStore.shouldUpdateApp;
}

/** Runs of digits compare by their value, and a longer text comes after its own beginning: 5.2.0 after 5.2. */
export const isNewer = (required: string, installed: string) =>
  required !== "" && required.localeCompare(installed, undefined, { numeric: true, sensitivity: "base" }) > 0;

const isAnnouncedOutage = (error: unknown) =>
  error instanceof Error && error.message.includes(AppConstants.appDetails.forceUpdate.offlineModeEnabled);

/** Earlier versions kept one switch for the device where now each user has an entry. */
async function moveOldBiometricChoice() {
  if (GlobalStore.keepOldBiometricFlow || !(await AccountStore.useTouchId.get())) return;
  await AuthenticationStore.addUserInBiometrics();
  await AccountStore.useTouchId.set(false);
}
