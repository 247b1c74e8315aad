import { useEffect, useRef, useState } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { useHostedSignOn } from "@/features/signin/login/useHostedSignOn";
import { useLogout } from "@/features/signin/session/useLogout";
import { MessageConstants } from "@/i18n/MessageConstants";
import { alert } from "@/platform/alert";
import { biometrics } from "@/platform/biometrics";
import { eventChannel } from "@/platform/eventChannel";
import { os } from "@/platform/os";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { useLatest } from "@/screen/useLatest";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { RouteNames } from "@/tables/RouteNames";

const logTap = buttonTaps(AnalyticsCategories.SideMenu);
const { logout: events } = AnalyticsEvents.manageAccount;
const { sideMenu: labels } = CrashContexts;

/**
 * Logout from the side drawer. iOS waits for the logout itself; on Android every logout announces its end, whichever
 * screen began it, and the drawer finishes each of them.
 */
export function useDrawerLogout() {
  const { logoutIOS, logoutAndroid } = useLogout();
  const { larkhavenLogoutFlow } = useHostedSignOn();
  const { validateEmail } = useEnrollmentApi();
  const [loaderVisible, setLoaderVisible] = useState(false);
  const [showSameEmailAlert, setShowSameEmailAlert] = useState(false);
  const [biometryType, setBiometryType] = useState("");
  const biometricUser = useRef("");

  const redirectToOnboarding = () => {
    GlobalStore.logOut.logOutSuccess = false;
    setLoaderVisible(false);
    NavigationService.resetRoute(RouteNames.OnboardingPage, { screen: RouteNames.Onboarding });
  };

  /** Another account of the same address can only be reached once biometric sign-in is off for it. */
  const isSharedAddress = async () => {
    try {
      const { SSO } = await validateEmail(biometricUser.current);
      return (SSO?.PartnerId?.length ?? 0) > 1;
    } catch {
      return false;
    }
  };
  const signsInByBiometrics = async () => (await AuthenticationStore.isUserEnrolledInBiometrics()) && !!biometryType;

  const finish = (isShared: boolean) => {
    if (!isShared) return redirectToOnboarding();
    GlobalStore.logOut.logOutSuccess = true;
    setLoaderVisible(false);
    setShowSameEmailAlert(true);
  };

  const handleLogOutForIOS = async () => {
    let isLoggedOut = false;
    const logout = async () => {
      isLoggedOut = await logoutIOS();
    };
    try {
      const [isShared] = await Promise.all([(await signsInByBiometrics()) && isSharedAddress(), logout()]);
      if (!isLoggedOut) return setLoaderVisible(false);
      finish(isShared);
    } catch (error) {
      AnalyticsManager.recordErrorOnCrashReport(error, labels.logoutIOS);
      if (isLoggedOut) redirectToOnboarding();
      else setLoaderVisible(false);
    }
  };

  const handleLogOutForAndroid = async (isLogOutSuccess: boolean) => {
    if (!isLogOutSuccess) return setLoaderVisible(false);
    try {
      finish((await signsInByBiometrics()) && (await isSharedAddress()));
    } catch (error) {
      AnalyticsManager.recordErrorOnCrashReport(error, labels.logoutAndroid);
      redirectToOnboarding();
    }
  };

  const handleLogoutYes = async () => {
    try {
      biometricUser.current = await AuthenticationStore.getUserValueForBiometrics();
      setLoaderVisible(true);
      logTap(events.logoutYes);
      if (os === "ios") return await handleLogOutForIOS();
      if (await AccountStore.isAuth0SSOUser.get()) await larkhavenLogoutFlow();
      await logoutAndroid(false, false);
    } catch (error) {
      AnalyticsManager.recordErrorOnCrashReport(error, labels.logout);
      setLoaderVisible(false);
    }
  };

  const logOutUserWithAlert = () =>
    alert({
      title: MessageConstants.Login.logout,
      message: MessageConstants.Login.logoutMessage,
      cancelable: false,
      buttons: [
        { text: MessageConstants.Common.no, style: "cancel", onPress: () => logTap(events.logoutCancel) },
        { text: MessageConstants.Common.yes, onPress: () => inBackground(handleLogoutYes) },
      ],
    });

  const handleSameEmailAlertTap = async (isYes: boolean) => {
    setShowSameEmailAlert(false);
    logTap(isYes ? events.multipleEmailYes : events.multipleEmailNo);
    if (isYes) {
      // The account is signed out already: a removal that fails keeps nobody here.
      await AuthenticationStore.removeUserFromBiometrics().catch((error: unknown) =>
        AnalyticsManager.recordErrorOnCrashReport(error, labels.multipleEmail),
      );
    }
    redirectToOnboarding();
  };

  const handleMount = useLatest(() => {
    biometrics
      .isSensorAvailable()
      .then(setBiometryType, (error: unknown) =>
        AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.login.biometricsPageError),
      );
  });
  const handleLogOutEvent = useLatest(({ isLogOutSuccess }: { isLogOutSuccess: boolean }) =>
    inBackground(handleLogOutForAndroid(isLogOutSuccess)),
  );
  useEffect(() => {
    handleMount();
    if (os === "ios") return;
    const stopListening = eventChannel.listen("LogOutUser", (event: { isLogOutSuccess: boolean }) =>
      handleLogOutEvent(event),
    );
    return () => {
      stopListening();
      biometrics.release();
    };
  }, []);

  return { loaderVisible, showSameEmailAlert, biometryType, logOutUserWithAlert, handleSameEmailAlertTap };
}
