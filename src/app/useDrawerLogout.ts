/*
 * Signs the user out from the drawer and decides where that leads. After the confirmation the
 * account's biometric user is noted and the platform's logout runs. A success ends in onboarding
 * or, for an enrolled user whose address has several accounts, first in a question about switching
 * biometrics off. On iOS the result is the logout's return value; on Android it arrives as a
 * LogOutUser event. A refused logout just hides the loader and leaves the user where they were.
 */
import { useEffect, useRef } from "react";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { useHostedSignOn } from "@/features/signin/login/useHostedSignOn";
import { useLogout } from "@/features/signin/session/useLogout";
import { MessageConstants } from "@/i18n/MessageConstants";
import { biometrics } from "@/platform/biometrics";
import { eventChannel } from "@/platform/eventChannel";
import { os } from "@/platform/os";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { RouteNames } from "@/tables/RouteNames";
import { showAlert } from "@/utils/dialogs";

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
  const { state, update } = useScreenState({ showSameEmailAlert: false, biometryType: "" });
  const { processing: loaderVisible, showSameEmailAlert, biometryType } = state;
  const hideLoader = () => update({ processing: false });
  /** The logout forgets whose account it was. */
  const biometricUser = useRef("");

  const redirectToOnboarding = () => {
    GlobalStore.logOut.logOutSuccess = false;
    hideLoader();
    NavigationService.resetRoute(RouteNames.OnboardingPage, { screen: RouteNames.Onboarding });
  };

  /** Another account of the same address can only be reached once biometric sign-in is off for it. */
  const isSharedAddress = async () => {
    const answer = await validateEmail(biometricUser.current).catch(() => undefined);
    // ["100", "536"] has length 2 and counts as shared; a single id doesn't. A failed request or a
    // missing list counts as 0, so the logout goes on without the question.
    return (answer?.SSO?.PartnerId?.length ?? 0) > 1;
  };
  // biometryType is empty until a sensor has been found, so an enrolled user on a phone without
  // one isn't asked.
  const signsInByBiometrics = async () =>
    (await AuthenticationStore.isUserEnrolledInBiometrics(biometricUser.current)) && !!biometryType;

  const finish = (isShared: boolean) => {
    if (!isShared) return redirectToOnboarding();
    // The flag stays true while the question is open; redirectToOnboarding clears it on the way
    // out.
    GlobalStore.logOut.logOutSuccess = true;
    update({ processing: false, showSameEmailAlert: true });
  };

  const handleLogOutForIOS = async () => {
    // Kept outside the step so that the failure handler can tell a logout that failed from an
    // error that came after it.
    let isLoggedOut = false;
    const logout = async () => {
      isLoggedOut = await logoutIOS();
    };
    const step = async () => {
      // The enrolment is read to its end before logout() is called, since array elements are
      // evaluated in order. The address check, which catches its own failed request, then runs
      // side by side with the logout.
      const [isShared] = await Promise.all([(await signsInByBiometrics()) && isSharedAddress(), logout()]);
      if (isLoggedOut) finish(isShared);
      else hideLoader();
    };
    await attempt(labels.logoutIOS, step, () => (isLoggedOut ? redirectToOnboarding() : hideLoader()));
  };

  const handleLogOutForAndroid = async (isLogOutSuccess: boolean) => {
    if (!isLogOutSuccess) return hideLoader();
    const step = async () => finish((await signsInByBiometrics()) && (await isSharedAddress()));
    // The account is signed out by now, so an error in the checks leads to onboarding rather than
    // back to the drawer.
    await attempt(labels.logoutAndroid, step, redirectToOnboarding);
  };

  /** The loader outlasts the step: on Android it stays until the logout announces its end. */
  const handleLogoutYes = () => {
    const step = async () => {
      biometricUser.current = await AuthenticationStore.getUserValueForBiometrics();
      update({ processing: true });
      logTap(events.logoutYes);
      if (os === "ios") return handleLogOutForIOS();
      // The hosted session ends first. If that throws, logoutAndroid isn't reached and the loader
      // is hidden.
      if (await AccountStore.isAuth0SSOUser.get()) await larkhavenLogoutFlow();
      await logoutAndroid(false, false);
    };
    return attempt(labels.logout, step, hideLoader);
  };

  // The alert can't be dismissed by tapping beside it or going back, so closing it takes one of
  // the two answers. No changes nothing but the log.
  const logOutUserWithAlert = () =>
    showAlert({
      title: MessageConstants.Login.logout,
      message: MessageConstants.Login.logoutMessage,
      cancelable: false,
      buttons: [
        { text: MessageConstants.Common.no, style: "cancel", onPress: () => logTap(events.logoutCancel) },
        { text: MessageConstants.Common.yes, onPress: () => inBackground(handleLogoutYes) },
      ],
    });

  const handleSameEmailAlertTap = async (isYes: boolean) => {
    update({ showSameEmailAlert: false });
    logTap(isYes ? events.multipleEmailYes : events.multipleEmailNo);
    // The account is signed out already: a removal that fails keeps nobody here.
    const remove = () => AuthenticationStore.removeUserFromBiometrics(biometricUser.current);
    if (isYes) await attempt(labels.multipleEmail, remove, silent);
    redirectToOnboarding();
  };

  const handleMount = useLatest(() => {
    const findSensor = async () => update({ biometryType: await biometrics.isSensorAvailable() });
    void attempt(CrashContexts.login.biometricsPageError, findSensor, silent);
  });
  // The listener is attached once, at mount, before the sensor is known. useLatest lets it reach
  // the handler of the newest drawing, which sees the biometryType found since.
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
