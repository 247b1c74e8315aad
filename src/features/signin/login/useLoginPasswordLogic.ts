/*
 * Drives the page where the password is typed or replaced by the sensor. The address comes from
 * RegistrationStore, the partner and the expiry from the route. On opening it looks up the
 * languages and, unless the password has expired, the sensor. AuthenticationService does the
 * signing in and leaves its outcome in AuthenticationStore, so both handlers read the flags there
 * after the call and copy them into the page's state.
 */
import { type RefObject, useEffect } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { RegistrationApi } from "@/api/RegistrationApi";
import { AppConstants } from "@/config/AppConstants";
import { useFocusOnOpening } from "@/features/signin/form/useFocusOnOpening";
import { openSignInPrompt } from "@/features/signin/pin/biometricPrompt";
import { useWhileOpen } from "@/features/signin/pin/useWhileOpen";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { biometrics } from "@/platform/biometrics";
import { keyboard } from "@/platform/keyboard";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { AccountUtils } from "@/utils/AccountUtils";
import { LoginUtils } from "@/utils/LoginUtils";
import { openUrl } from "@/utils/links";

const { Login } = AnalyticsCategories;

/**
 * Put together when needed and not at import, so that it has the partner's phone number and the
 * wording of that moment.
 */
function lockedOutText() {
  const { lockedOutFirstPart, lockedOutSecondPart } = MessageConstants.Login;
  return lockedOutFirstPart + AppConstants.Contact.partnerPhone + lockedOutSecondPart;
}

export function useLoginPasswordLogic(
  { navigation, route }: PageProps<"LoginPassword">,
  field: RefObject<TextFieldHandle | null>,
) {
  const { partnerId, isPasswordExpired } = route.params;
  const whileOpen = useWhileOpen();
  const { state, update, run } = useScreenState({
    errorMessage: "",
    showDeviceLimitExceed: false,
    showForgotPasswordDialog: false,
    /** Of an enrolled user: "Face ID" and the like. */
    biometryType: "",
    showLanguageChangeOption: false,
    showLanguageActionSheet: false,
  });

  // An empty text means that the sensor isn't offered, be it that the user isn't enrolled or that
  // the phone can't name a sensor.
  const findBiometryType = async () => {
    if (!(await AuthenticationStore.isUserEnrolledInBiometrics(RegistrationStore.email))) return "";
    return biometrics.isSensorAvailable().catch(() => ""); // a phone without a sensor
  };

  const initialLoad = useLatest(async () => {
    // Left over from an earlier sign-in, the flag would otherwise bring up the limit on this page.
    AuthenticationStore.showDeviceLimitExceed = false;
    const findSensor = async () => update({ biometryType: await findBiometryType() });
    const { passwordInitialLoad } = CrashContexts.login;
    // The password can be typed before the languages are known.
    void attempt(passwordInitialLoad, () => RegistrationApi.getPartnerLanguage(partnerId), silent).then(() =>
      update({ showLanguageChangeOption: AccountStore.isTranslateAvailable }),
    );
    // An expired password has to be typed, so the sensor isn't even looked for.
    if (!isPasswordExpired) await run(passwordInitialLoad, findSensor, silent);
  });
  // Loads once for each opening of the page, and closes a prompt that is still open when the page
  // goes.
  useEffect(() => {
    void initialLoad();
    return () => biometrics.release();
  }, []);
  useFocusOnOpening(navigation, () => field.current?.focus());

  // The page stays open under the signed-in app, but the password doesn't.
  useEffect(() => navigation.addListener("blur", () => field.current?.setEmptyValue()), [navigation, field]);

  // Meant to follow a sign-in: it brings the store's flag to the page, also when it is down, and
  // logs the event only when it is up.
  const showDeviceLimit = () => {
    const { showDeviceLimitExceed } = AuthenticationStore;
    if (showDeviceLimitExceed) AnalyticsManager.logNormalEvent(Login, AnalyticsEvents.login.deviceLimitExceeded);
    update({ showDeviceLimitExceed });
  };

  // Who declines has an earlier address overwritten with "", so that it doesn't come back on the
  // e-mail page.
  const saveRememberMe = async () => {
    const { isRemember } = AuthenticationStore;
    await GlobalStore.email.set(isRemember ? RegistrationStore.email : "");
    await GlobalStore.isRemember.set(isRemember);
  };

  const handleLoginButton = async () => {
    if (!LoginUtils.isInternetConnected() || !field.current?.validate()) return;
    // Read before the sign-in starts, because navigating away empties the field.
    const password = field.current.getValue();
    // The service reports a lockout through this text. If the last try's were still there, a
    // successful sign-in would look locked out and wouldn't be remembered.
    AuthenticationStore.errorDescription = "";
    keyboard.dismiss();
    AnalyticsManager.logButtonActionEvent(Login, AnalyticsEvents.login.password);
    await run(CrashContexts.login.authenticate, async () => {
      // Stops waiting for the service through whileOpen, and passes the password on as an argument
      // rather than through a store.
      await whileOpen(AuthenticationService.authenticate(RegistrationStore.email, password, true, navigation));
      const { errorDescription, showDeviceLimitExceed } = AuthenticationStore;
      // A lockout is the one outcome explained on the page; any other clears the message.
      update({ errorMessage: errorDescription === "UserLockedOut" ? lockedOutText() : "" });
      // Both conditions are needed: at the device limit there is no error text, yet the user isn't
      // signed in and nothing may be saved.
      if (errorDescription === "" && !showDeviceLimitExceed) await saveRememberMe();
    });
    showDeviceLimit();
  };

  const handleLoginViaBiometrics = async () => {
    if (!LoginUtils.isInternetConnected()) return;
    await run(CrashContexts.login.biometricsPasswordRefreshError, async () => {
      // The token is renewed before the sensor is asked. If that fails, the refusal ends the run
      // and its text tells the user to type the password instead.
      if (!(await AuthenticationService.authenticateViaRefreshToken(navigation, RegistrationStore.email)))
        throw new Refusal(MessageConstants.Login.loginFailedBiometrics);
      // Taken before the prompt opens, so that a sign-in isn't completed for someone who left
      // while it was showing.
      const isLeft = AuthenticationStore.watchSignOut();
      const recognise = async () => {
        await openSignInPrompt(state.biometryType).answer;
        if (isLeft()) return;
        await AuthenticationService.handleTokenForBiometricsFlow(partnerId, false);
      };
      // A cancelled prompt is no error to show: the page stays as it is, and the password can
      // still be typed.
      await attempt(CrashContexts.login.biometricsPasswordError, recognise, silent);
    });
    showDeviceLimit();
  };

  const handleForgotPassword = () => {
    if (!LoginUtils.isInternetConnected()) return;
    // With several partners the page for a forgotten password isn't opened. The dialog leads to
    // the website instead.
    if (AuthenticationStore.isUserLinkedToMultiplePartners) return update({ showForgotPasswordDialog: true });
    AnalyticsManager.logNormalEvent(Login, AnalyticsEvents.login.forgotPassword);
    navigation.navigate("ForgotPassword");
  };
  const hideForgotPasswordDialog = () => update({ showForgotPasswordDialog: false });

  const handleLanguageActionSheetAction = (index: number) => {
    // Index 0 looks up entry -1, which is undefined, so the sheet just closes. Index 1 picks the
    // first language.
    const language = AppConstants.languageOptions[index - 1]; // the first choice cancels
    if (language) AccountUtils.setRegionBasedOnLanguage(language.label);
    update({ showLanguageActionSheet: false });
  };

  // The sensor is hidden here as well, since the expiry is read from the route at each render and
  // may differ from what held when the sensor was found.
  return {
    passwordState: { ...state, biometryType: isPasswordExpired ? "" : state.biometryType },
    handlePasswordValueChange: () => update({ errorMessage: "" }),
    handleLoginButton,
    handleLoginViaBiometrics,
    handleForgotPassword,
    hideForgotPasswordDialog,
    // Closes the dialog before the website opens, so that it isn't still there when the user
    // returns.
    openForgotPassword: () => {
      hideForgotPasswordDialog();
      openUrl(AppConstants.forgotPassword.goIronvale);
    },
    handleLanguageActionSheetDisplay: () => update({ showLanguageActionSheet: true }),
    handleLanguageActionSheetAction,
    // Both flags go down together; the store's would otherwise raise the message again at the next
    // copy.
    hideDeviceLimit: () => {
      AuthenticationStore.showDeviceLimitExceed = false;
      update({ showDeviceLimitExceed: false });
    },
  };
}
