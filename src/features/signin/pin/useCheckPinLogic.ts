import { useEffect, useRef, useState } from "react";
import { AccountApi } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { useMobileDeviceApi } from "@/api/useMobileDeviceApi";
import { useCardPreload } from "@/features/home/cards/useDashboardCards";
import { useHostedSignOn } from "@/features/signin/login/useHostedSignOn";
import { useLogout } from "@/features/signin/session/useLogout";
import { useVpnEvents } from "@/features/signin/session/useVpnEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { alert } from "@/platform/alert";
import { appState } from "@/platform/appState";
import { clock } from "@/platform/clock";
import { keyboard } from "@/platform/keyboard";
import { os } from "@/platform/os";
import { attempt } from "@/screen/attempt";
import { inBackground } from "@/screen/inBackground";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { loadAccount } from "@/services/accountParts";
import { NavigationService } from "@/services/NavigationService";
import { getImageDataFromPartnerDetails } from "@/services/partnerBranding";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import type { RetailerBrandingData } from "@/stores/accountRecords";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { LoginUtils } from "@/utils/LoginUtils";
import { type PinRowHandle, pinLength } from "./PinRow";
import { useBiometricUnlock } from "./useBiometricUnlock";
import { usePinCover } from "./usePinCover";
import { useWhileOpen } from "./useWhileOpen";

const mostWrongPins = 3;
const noEntry = { digits: "", isWrong: false };

export function useCheckPinLogic({ navigation, route }: PageProps<"CheckPin">) {
  const isChangePin = route.params?.isChangePin ?? false;
  const { logoutAndroid, logoutWithSilentApiCall, resetOnLogoutAndNavigateToOnboarding } = useLogout();
  const { larkhavenLogoutFlow } = useHostedSignOn();
  const { addVpnEmitter } = useVpnEvents();
  const preloadCards = useCardPreload();
  const mobileDevice = useMobileDeviceApi();
  const whileOpen = useWhileOpen();

  const pinRow = useRef<PinRowHandle>(null);
  const [entry, setEntry] = useState(noEntry);
  const latest = useRef(entry); // keys may come faster than the screen redraws
  const isBlocked = useRef(false);
  const isLoggingOut = useRef(false);
  const [isSignedOut] = useState(() => AuthenticationStore.watchSignOut());
  /** Counts the locks: an unlocking that the user has left the app from is none. */
  const lock = useRef(0);

  const { state, update } = useScreenState({
    isLoaded: false,
    firstName: "",
    partnerLogo: undefined as RetailerBrandingData | undefined,
  });
  const { processing, finishedLoading, isLoaded, firstName, partnerLogo } = state;

  const showEntry = (next: typeof noEntry) => {
    latest.current = next;
    setEntry(next);
  };

  const clearEntry = () => {
    isBlocked.current = false;
    showEntry(noEntry);
  };

  const logOutUser = async (isTokenInvalid: boolean) => {
    if (isLoggingOut.current) return;
    isLoggingOut.current = true;
    if (os === "ios") return logoutWithSilentApiCall(isTokenInvalid);
    const isSignedOnInBrowser = await AccountStore.isAuth0SSOUser.get().catch(() => false);
    await logoutAndroid(true, isTokenInvalid);
    if (isSignedOnInBrowser) await larkhavenLogoutFlow(); // after the phone: its page stays until somebody closes it
  };

  // This page's own alerts go straight to the phone: `showAlert` would wait for the unlock.
  const handleLimitReached = () => {
    const { wrongAttempts, loginAgain } = MessageConstants.Pin;
    const attempts = `${mostWrongPins} ${wrongAttempts}`;
    const showSpinner = () => update({ processing: true });
    alert({
      title: attempts,
      message: `${loginAgain} ${attempts}`,
      buttons: [{ text: MessageConstants.Common.ok, onPress: showSpinner }],
    });
    inBackground(logOutUser(false));
  };

  const reportPhone = async () => {
    if (AccountStore.isSaveDeviceInfoApiCalled) return;
    AccountStore.isSaveDeviceInfoApiCalled = true;
    inBackground(mobileDevice.saveDeviceInfo());
    if (await AccountStore.isBwdUserLoggedIn()) await mobileDevice.saveDeviceTokenForBWD();
  };

  const openNextScreen = async () => {
    if (NavigationService.isFormUnderLock()) {
      // The checks would begin anew, over answers just typed, a card just scanned or a charge under way.
      GlobalStore.setCheckUpdatedTermsCondition(false);
      return navigation.pop();
    }
    const isOfferDue =
      !(await AuthenticationStore.isBiometricActionTaken.get()) &&
      !(await AuthenticationStore.isUserEnrolledInBiometrics()) &&
      !(await AccountStore.isPellmontUserLoggedIn());
    // The way on would take a notice away that has come meanwhile. The return that ends it asks again.
    if (!navigation.isFocused()) return update({ processing: false });
    if (isOfferDue) return navigation.replace("BiometricAuthentication", { isFromCreatePin: false });
    navigation.popToTop(); // Nobody else can take this page away.
    LoginUtils.pushToNextScreen(false);
  };

  /** By this page's logout or by another's: the sensor may still answer when the page has gone. */
  const isSignInOver = () => isLoggingOut.current || isSignedOut();

  const unlock = async (promptGone?: Promise<unknown>) => {
    if (isSignInOver()) return;
    const unlocked = lock.current;
    update({ processing: true });
    keyboard.dismiss();
    inBackground(AuthenticationStore.wrongPins.set(0));
    inBackground(reportPhone());
    inBackground(AuthenticationStore.setUserLoggedIn(true));
    inBackground(AuthenticationStore.setFromLoggedIn(false));
    GlobalStore.setScanDevice(true);
    GlobalStore.setCheckUpdatedTermsCondition(true);
    GlobalStore.checkPin.isAuthenticationCancelled = false;
    if (NavigationService.isFrameOpen()) AlertStore.isAlertDetailUpdated = true; // at a start they have just been read
    const account = loadAccount();
    // What lies under the lock stays as it is, and follows what arrives.
    await whileOpen(Promise.all([NavigationService.isFrameOpen() || account, promptGone]));
    if (lock.current !== unlocked || appState.current() === "background" || isSignInOver()) return;
    const { saveDeviceInfo: label } = CrashContexts.sideMenu.mobilePinPage;
    await attempt(label, openNextScreen, () => update({ processing: false }));
  };

  const { isPromptOpen, offerBiometrics } = useBiometricUnlock({
    onRecognised: (promptGone) => inBackground(unlock(promptGone)),
    onPinNeeded: () => pinRow.current?.focus(),
  });

  const handleWrongPin = async (digits: string) => {
    // Counted before the user hears of it: ending the app gives no new tries.
    const wrongPins = isChangePin ? 0 : await AuthenticationStore.countWrongPin();
    isBlocked.current = !isChangePin;
    const wrongEntry = { digits, isWrong: true };
    showEntry(wrongEntry);
    if (wrongPins >= mostWrongPins) return handleLimitReached();
    await whileOpen(clock.pause(1000));
    if (latest.current === wrongEntry) clearEntry();
  };

  const handlePinEntered = async (digits: string) => {
    isBlocked.current = true;
    if (digits !== (await AuthenticationStore.getAuthenticationPin())) return handleWrongPin(digits);
    clearEntry();
    if (isChangePin) navigation.navigate("CreatePin", { isChangePin: true });
    else await unlock();
  };

  const handleDigit = (digit: string) => {
    if (isBlocked.current) return;
    const digits = latest.current.isWrong ? digit : latest.current.digits + digit;
    showEntry({ digits, isWrong: false });
    if (digits.length === pinLength) inBackground(handlePinEntered(digits));
  };

  const handleBackspace = () => {
    if (!isBlocked.current) showEntry({ digits: latest.current.digits.slice(0, -1), isWrong: false });
  };

  const forgotYourPin = () => {
    const { forgotPin, forgotPinMessage } = MessageConstants.Pin;
    const handleYes = () => {
      update({ processing: true });
      inBackground(logOutUser(false));
    };
    alert({
      title: forgotPin,
      message: forgotPinMessage,
      buttons: [
        { text: MessageConstants.Common.no, style: "cancel" },
        { text: MessageConstants.Common.yes, onPress: handleYes },
      ],
    });
  };

  /** What needs no PIN is asked for while it is typed. */
  const prepareApp = async () => {
    if (isChangePin) return;
    await loadAccount();
    if (isSignInOver() || !NavigationService.isPinCheckOpen() || NavigationService.isFrameOpen()) return;
    AlertStore.isAlertDetailUpdated = true;
    preloadCards();
  };

  /** Without an answer the PIN is asked for all the same, and the stores tell the rest. */
  const initialLoad = async () => {
    inBackground(HtgScanStore.setHtgScanNotifications());
    const [name, logo] = await Promise.all([
      AccountStore.firstName.get().catch(() => ""),
      AccountStore.retailerBrandingData.get().catch(() => undefined),
    ]);
    if (logo?.isFirstCall)
      inBackground(getImageDataFromPartnerDetails().then((partnerLogo) => update({ partnerLogo })));
    else update({ partnerLogo: logo });
    update({ firstName: name, finishedLoading: AccountStore.isCheckPinAPICalled });
    // A network that doesn't answer at all must not keep the PIN away.
    inBackground(whileOpen(clock.pause(3000)).then(() => update({ finishedLoading: true })));
    const isTokenValid = await AccountApi.userTokenValid().catch((error) => {
      AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.pin.checkPinLoad);
      return true;
    });
    if (!isTokenValid) return logOutUser(true);
    update({ finishedLoading: true, isLoaded: true });
  };

  usePinCover(isChangePin, isLoaded);

  const handleMount = useLatest(async () => {
    inBackground(addVpnEmitter());
    inBackground(initialLoad());
    inBackground(prepareApp());
    if (isChangePin) return;
    if ((await AuthenticationStore.wrongPins.get()) >= mostWrongPins) handleLimitReached();
    else await offerBiometrics();
  });
  useEffect(() => {
    const { checkPin } = GlobalStore;
    inBackground(handleMount());
    return () => {
      checkPin.isAuthenticationInitiated = false;
      checkPin.isAuthenticationCancelled = false;
    };
  }, []);

  useChange(GlobalStore.checkPin, "showAuthentication", () => {
    if (isChangePin || isLoggingOut.current) return;
    lock.current += 1;
    clearEntry();
    update({ processing: false });
    inBackground(prepareApp());
    if (navigation.isFocused()) inBackground(offerBiometrics());
  });

  // In the settings the page stays open behind other pages and the lock, and over the lock may lie a notice.
  useFocus((isFirst) => {
    if (isChangePin) clearEntry();
    else if (!isFirst) inBackground(offerBiometrics());
  });

  // A logout from the drawer that ended while this screen lay over it.
  useChange(GlobalStore.logOut, "logOutSuccess", (isLoggedOut) => {
    if (!isLoggedOut || !navigation.isFocused()) return;
    GlobalStore.logOut.logOutSuccess = false;
    inBackground(resetOnLogoutAndNavigateToOnboarding());
  });

  return {
    isChangePin,
    processing,
    finishedLoading,
    firstName,
    partnerLogo,
    isPromptOpen,
    pinRow,
    ...entry,
    handleDigit,
    handleBackspace,
    forgotYourPin,
  };
}
