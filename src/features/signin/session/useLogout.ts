import { AccountApi } from "@/api/AccountApi";
import { VpnApi } from "@/api/VpnApi";
import { AppConstants } from "@/config/AppConstants";
import { useHostedSignOn } from "@/features/signin/login/useHostedSignOn";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { eventChannel } from "@/platform/eventChannel";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { VPNModule } from "@/platform/modules/VPNModule";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { webPages } from "@/platform/webPages";
import { inBackground } from "@/screen/inBackground";
import { LocalNotificationService } from "@/services/LocalNotificationService";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { clearAll } from "@/stores/PersistedValue";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { VpnStore } from "@/stores/VpnStore";
import { RouteNames } from "@/tables/RouteNames";
import { AccountUtils } from "@/utils/AccountUtils";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { inTime } from "@/utils/inTime";
import { AuthenticationService } from "./AuthenticationService";
import { accountStores } from "./accountStores";

/**
 * Milliseconds after which the user hears that her logout doesn't go through, if the network itself hasn't told before. A
 * yes that comes later still ends it.
 */
const longestLogout = 60_000;

/** Milliseconds for the VPN, which is taken down with what the phone then forgets. */
const longestVpnFarewell = 3000;

/** The next user of the phone starts in English. */
function returnToEnglish() {
  I18nService.setRegionBasedOnLanguage(AppConstants.language.english.displayName);
  AccountUtils.reInitializeData();
}

/** Without the client there is nothing to take down. */
const hasVpn = async () => VPNModule.isLinked() && VpnStore.isVPNPresent();

/** Clears what belongs to the account, and answers whether all of it could be cleared. */
async function resetOnLogout() {
  // Raised by an unlock that this logout has overtaken, they would start the checks on a screen of nobody's.
  GlobalStore.setCheckUpdatedTermsCondition(false);
  GlobalStore.setScanDevice(false);
  // The first one reads what the others clear.
  const isCleared = await clearAll(AuthenticationService, ...accountStores).then(
    () => true,
    () => false,
  );
  RegistrationStore.clearPersonalData();
  // Of a notification that was tapped while something lay over the alerts: it would lead the next user to theirs.
  AccountStore.isNotificationTap = false;
  AccountStore.isWifiScanned = false;
  returnToEnglish();
  inBackground(() => LocalNotificationService.cancelAllLocalNotifications());
  inBackground(() => webPages.forget());
  inBackground(() => telemetry.forgetUser());
  if (os === "android") {
    GlobalStore.setIAPFlow(false);
    inBackground(() => VAZIdariz.cancelService());
  }
  return isCleared;
}

const openOnboarding = () => NavigationService.resetRoute(RouteNames.OnboardingPage, { screen: RouteNames.Onboarding });

async function resetOnLogoutAndNavigateToOnboarding() {
  await resetOnLogout();
  openOnboarding();
}

/** The server may have ended the session all the same: so the next request, a further logout's too, renews the token. */
function tellFailure() {
  inBackground(AuthenticationStore.expiry.set(new Date(0)));
  showAlertWithoutTitle(MessageConstants.Login.logoutFailed);
}

/** A user's own logout. Answers whether the drawer may leave to onboarding; else the user has been told why not. */
async function logoutIOS() {
  const isSignedOut = AuthenticationStore.watchSignOut();
  const leaveAccount = async () => {
    const isVpnDown = !(await hasVpn()) || (await VpnApi.operationForVpnLogout());
    return isVpnDown && !(await AccountApi.logOutUser());
  };
  const isAccountLeft = leaveAccount();
  try {
    if (await inTime(isAccountLeft, longestLogout)) {
      const isCleared = await resetOnLogout();
      // The account is signed out all the same: nobody stays in a frame that can't load anything.
      if (!isCleared) openOnboarding();
      return isCleared;
    }
  } catch {
    // The message below tells the user.
  }
  if (isSignedOut()) return false;
  const endLate = async (isLeft: boolean) => {
    if (isLeft && !isSignedOut()) await resetOnLogoutAndNavigateToOnboarding();
  };
  isAccountLeft.then(endLate).catch(() => {});
  tellFailure();
  return false;
}

/**
 * Of the user's own logout on Android, until she has heard how it has ended: tells whether something else has signed her
 * out meanwhile.
 */
let openLogout: (() => boolean) | undefined;

/** On Android the drawer hears how a user's own logout has ended, since a part of it may wait for the VPN. */
function announce(isLogOutSuccess: boolean) {
  openLogout = undefined;
  eventChannel.emit("LogOutUser", { isLogOutSuccess });
}

function keepSignedIn() {
  if (!openLogout || openLogout()) return;
  tellFailure();
  GlobalStore.setIAPFlow(false);
  announce(false);
}

/**
 * `isFromPin`: the PIN check forces the logout, which then ends on onboarding whatever fails.
 * `isFromUserToken`: the back end has ended the session already.
 */
async function logoutAndroid(isFromPin: boolean, isFromUserToken: boolean) {
  if (!isFromPin) {
    const logout = AuthenticationStore.watchSignOut();
    openLogout = logout;
    inBackground(clock.pause(longestLogout).then(() => openLogout === logout && keepSignedIn()));
  }
  try {
    if (!(await hasVpn())) await endSession(isFromPin, isFromUserToken);
    else if (await VpnStore.isVpnConnected.get()) await disconnectVpn(isFromPin, isFromUserToken);
    else await logoutForAndroid(isFromPin, isFromUserToken);
  } catch {
    if (isFromPin) await resetOnLogoutAndNavigateToOnboarding();
    else keepSignedIn();
  }
}

/** The logout goes on in `handleVPNConnectedLogoutForAndroid`, when the traffic is known or after the longest wait. */
async function disconnectVpn(isFromPin: boolean, isFromUserToken: boolean) {
  VpnStore.isFromPinValue = isFromPin;
  VpnStore.isFromUserToken = isFromUserToken;
  await VpnStore.assignVpnConnect(false);
  VpnStore.isLogOut = true;
  inBackground(VPNModule.deactivateVpn());
  inBackground(VpnApi.insertSessionDetailsForAndroid(true));
  inBackground(clock.pause(longestVpnFarewell).then(handleVPNConnectedLogoutForAndroid));
}

/** For whoever hears the VPN's usage report. Does nothing unless a logout waits for it. */
async function handleVPNConnectedLogoutForAndroid() {
  if (!VpnStore.isLogOut) return;
  VpnStore.isLogOut = false;
  await logoutForAndroid(VpnStore.isFromPinValue, VpnStore.isFromUserToken);
}

/** Takes the phone off the VPN account first. */
async function logoutForAndroid(isFromPin: boolean, isFromUserToken: boolean) {
  const isSignedOut = AuthenticationStore.watchSignOut();
  const removal = VpnApi.removeVpnDevice();
  const isRemoved = await (isFromPin ? inTime(removal, longestVpnFarewell) : removal).then(
    ({ hasError }) => !hasError,
    () => false,
  );
  if (!isRemoved && !isFromPin) return keepSignedIn();
  await endSession(isFromPin, isFromUserToken, isSignedOut);
  if (isRemoved) inBackground(VPNModule.unbindService());
}

async function endSession(
  isFromPin: boolean,
  isFromUserToken: boolean,
  isSignedOut = AuthenticationStore.watchSignOut(),
) {
  if (isFromPin) return endAtOnce(isFromUserToken, isSignedOut);
  const isRefused = !isFromUserToken && !isSignedOut() && (await AccountApi.logOutUser().catch(() => true));
  if (isSignedOut()) return;
  if (isRefused) return keepSignedIn();
  await resetOnLogout();
  announce(true);
}

/** On a bad network too: the back end hears of it while the phone is being cleared. */
async function endAtOnce(isFromUserToken: boolean, isSignedOut: () => boolean) {
  if (isSignedOut()) return;
  if (!isFromUserToken) await AccountApi.reportLogout().catch(() => {});
  await resetOnLogoutAndNavigateToOnboarding();
}

/** Ends the account's sign-in. Who asks for it decides on the road, and the road on where it ends. */
export function useLogout() {
  const { larkhavenLogoutFlow } = useHostedSignOn();

  /** Ends on onboarding whatever fails. */
  const logoutWithSilentApiCall = async (isFromUserToken: boolean) => {
    const isSignedOut = AuthenticationStore.watchSignOut();
    const isSignedOnInBrowser = os === "android" && (await AccountStore.isAuth0SSOUser.get().catch(() => false));
    const endVpn = async () => {
      if (await hasVpn()) await VpnApi.silentOperationForVpnLogout();
    };
    await inTime(endVpn(), longestVpnFarewell).catch(() => {});
    await endAtOnce(isFromUserToken, isSignedOut);
    if (isSignedOnInBrowser) await larkhavenLogoutFlow();
  };

  return {
    resetOnLogout,
    resetOnLogoutAndNavigateToOnboarding,
    logoutIOS,
    logoutAndroid,
    logoutForAndroid,
    handleVPNConnectedLogoutForAndroid,
    logoutWithSilentApiCall,
  };
}
