import { when } from "mobx";
import { AccountApi } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { useMobileDeviceApi } from "@/api/useMobileDeviceApi";
import { AppConstants } from "@/config/AppConstants";
import { useVpnEvents } from "@/features/signin/session/useVpnEvents";
import { keyboard } from "@/platform/keyboard";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { permissions } from "@/platform/permissions";
import { attempt } from "@/screen/attempt";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { loadAccount } from "@/services/accountParts";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { LoginUtils } from "@/utils/LoginUtils";

const { pin: labels } = CrashContexts;

/** What ends a sign-in once the PIN is chosen. Leads on whatever fails. */
export function useSignInCompletion(isSSOUser: boolean) {
  const mobileDevice = useMobileDeviceApi();
  const { addVpnEmitter } = useVpnEvents();

  /** The phone tells more about itself once it may, so it is reported a second time. */
  const askForPhoneState = async () => {
    if (os === "ios" || !VAZIdariz.isLinked()) return;
    await duringSystemDialog(() => permissions.request("READ_PHONE_STATE"));
    inBackground(mobileDevice.saveDeviceInfo());
  };

  const prepareSecondBrand = async () => {
    if (!(await AccountStore.isBwdUserLoggedIn())) return;
    // A cancelled account has no services: they aren't asked for before the date is known.
    await attempt(labels.bwdCancellationStatus, storeCancellationDate, silent);
    inBackground(mobileDevice.saveDeviceTokenForBWD());
  };

  const setUp = async () => {
    await HtgScanStore.setHtgScanNotifications();
    inBackground(mobileDevice.saveDeviceInfo());
    await loadAccount(undefined, { beforeServices: prepareSecondBrand() });
    await reportSignIn(isSSOUser);
    AnalyticsManager.logButtonActionEvent(AnalyticsCategories.Settings, AnalyticsEvents.appSettings.createPin);
  };

  return async () => {
    const isSignedOut = AuthenticationStore.watchSignOut();
    keyboard.dismiss();
    inBackground(addVpnEmitter());
    inBackground(AuthenticationStore.setUserLoggedIn(true));
    inBackground(AuthenticationStore.setFromLoggedIn(true));
    GlobalStore.setCheckUpdatedTermsCondition(true);
    GlobalStore.setScanDevice(true);
    HtgScanStore.setIsCheckPin(false);
    inBackground(attempt(labels.saveDeviceAndroid, askForPhoneState, silent)); // It may never get an answer.
    await attempt(labels.createPinNextScreen, setUp, silent);
    // Who comes back from that question isn't asked for the PIN, but would be if the next screen had opened meanwhile.
    await when(() => GlobalStore.applicationState !== "background");
    if (!isSignedOut()) await openNextScreen();
  };
}

async function storeCancellationDate() {
  const { cancelDate } = await AccountApi.getUserCancellationStatus();
  if (cancelDate) await AccountStore.bwdCancellationDate.set(cancelDate);
}

async function reportSignIn(isSSOUser: boolean) {
  const { Login, SSOLogin } = AnalyticsCategories;
  const { login } = AnalyticsEvents;
  const { MobileEvents } = AppConstants;
  const report = (category: string, event: string, mobileEvent: string) => {
    AnalyticsManager.logButtonActionEvent(category, event);
    inBackground(AccountApi.addMobileEvent(mobileEvent));
  };
  if (AuthenticationStore.isBiometricFlowForLogin) {
    return report(SSOLogin, login.biometricLogin, MobileEvents.biometricLoggedIn);
  }
  if (!isSSOUser) return report(Login, login.normalLogin, MobileEvents.loggedIn);
  await AccountStore.isSSOUser.set(true);
  if (await AccountStore.isAuth0SSOUser.get()) report(SSOLogin, login.auth0SSOlogin, MobileEvents.auth0LoggedIn);
  else report(SSOLogin, login.pellmontSSOLogin, MobileEvents.ssoLoggedIn);
}

async function openNextScreen() {
  const isOfferDue =
    (await AuthenticationStore.isBiometricsScreenToBeShown()) && !(await AccountStore.isPellmontUserLoggedIn());
  if (!isOfferDue) await AuthenticationStore.setIsBiometricActionTaken(true);
  // Who left the app meanwhile has to enter the new PIN, and goes on from there, or has done so.
  if (NavigationService.isLocked() || NavigationService.isFrameOpen()) return;
  if (isOfferDue) GlobalStore.rootNavigation?.navigate("BiometricAuthentication", { isFromCreatePin: true });
  else LoginUtils.pushToNextScreen(true);
}
