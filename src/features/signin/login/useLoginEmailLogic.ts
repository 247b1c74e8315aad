/*
 * Drives the page where the user types an e-mail address. A submission has the address checked,
 * tries the sensor for an enrolled user, and otherwise follows the road signInRoad picks: hosted
 * sign-on, password page or a message. The steps and the next page share their findings through
 * AuthenticationStore and RegistrationStore, so the flags are lowered before each submission. The
 * partner bank's link skips the typing and leads to its own page.
 */
import { type RefObject, useEffect } from "react";
import type { EmailCheckResult } from "@/api/RegisterApi";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { ConfigService } from "@/config/ConfigService";
import { useFocusOnOpening } from "@/features/signin/form/useFocusOnOpening";
import { openSignInPrompt } from "@/features/signin/pin/biometricPrompt";
import { useWhileOpen } from "@/features/signin/pin/useWhileOpen";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { biometrics } from "@/platform/biometrics";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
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
import { usePlatform } from "@/ui/theme/usePlatform";
import { LoginUtils } from "@/utils/LoginUtils";
import { signInRoad } from "./signInRoad";
import { useHostedSignOn } from "./useHostedSignOn";

const logTap = buttonTaps(AnalyticsCategories.Login);

export function useLoginEmailLogic(
  { navigation, route }: PageProps<"LoginEmail">,
  field: RefObject<TextFieldHandle | null>,
) {
  const { validateEmail, getPellmontBankSSODetails } = useEnrollmentApi();
  const { larkhavenAuthFlow } = useHostedSignOn();
  const { openUrl } = usePlatform();
  const whileOpen = useWhileOpen();
  const { state, update, run } = useScreenState({
    errorMessage: "",
    email: "",
    isRemember: false,
    showDeviceLimitExceed: false,
  });
  const showError = (errorMessage: string) => update({ errorMessage });

  // A stored address is shown only while the choice to remember it stands; otherwise the page
  // starts empty.
  const readRememberMe = useLatest(async () => {
    const isRemember = await GlobalStore.isRemember.get();
    update({ isRemember, email: isRemember ? await GlobalStore.email.get() : "" });
  });
  // Runs once for the life of the page. The cleanup closes a sensor prompt that is still open when
  // the page goes.
  useEffect(() => {
    inBackground(readRememberMe());
    return () => biometrics.release();
  }, []);

  const initiatePellmontSSOFlow = useLatest(() =>
    run(
      CrashContexts.ssoFlow.initiateSSO,
      async () => {
        // Raised before the request and lowered again on failure, so that a failed start isn't
        // taken for a flow under way.
        RegistrationStore.isSSOFlowInitiated = true;
        navigation.navigate("SSOPage", { ssoDetails: await getPellmontBankSSODetails() });
      },
      (message) => {
        RegistrationStore.isSSOFlowInitiated = false;
        showError(message);
      },
    ),
  );
  // The bank's link may be followed a second time while the page is open: that brings new parameters.
  const { params } = route;
  // Depends on the parameter object, not on the flag in it: a second link says true again, and
  // only the new object sets the effect off.
  useEffect(() => {
    if (params?.isPellmontFlow) void initiatePellmontSSOFlow();
  }, [params]);
  // Who comes by the bank's link has nothing to type, so the field isn't focused.
  useFocusOnOpening(navigation, () => {
    if (!params?.isPellmontFlow) field.current?.focus();
  });

  const handleSubmit = async () => {
    // These flags outlive the page. Without this, a second address with one partner would inherit
    // "several partners" from the first. It happens before the checks below, so a submission they
    // stop lowers the flags too.
    AuthenticationStore.incorrectApp = false;
    AuthenticationStore.isUserLinkedToMultiplePartners = false;
    AuthenticationStore.isUsername = false;
    AuthenticationStore.showDeviceLimitExceed = false;
    if (!LoginUtils.isInternetConnected() || !field.current?.validate()) return;
    RegistrationStore.email = field.current.getValue().trim();
    update({ email: RegistrationStore.email }); // the field takes it anew when the language changes
    logTap(AnalyticsEvents.login.email);
    // Taken before the request, so that it covers the whole wait. An answer that arrives after
    // isLeft has turned true is dropped.
    const isLeft = AuthenticationStore.watchSignOut();
    await run(
      CrashContexts.login.validateEmail,
      async () => {
        const answer = await validateEmail();
        if (isLeft()) return;
        // Only noted here, not acted on: an account of another app still goes on to the password
        // page. The flag has to be set before either kind of sign-in starts.
        AuthenticationStore.incorrectApp = signInRoad(answer).by === "wrongApp";
        if (!(await signInByBiometrics(answer))) await handleValidateEmailResponse(answer);
      },
      showError,
    );
    // The sign-in reports the device limit through the store alone, and a store doesn't render the
    // page. It is therefore copied into the state once the run is over.
    update({ showDeviceLimitExceed: AuthenticationStore.showDeviceLimitExceed });
  };

  /** Answers whether the user was recognised. Who wasn't signs in the ordinary way and needn't know why. */
  const signInByBiometrics = async (answer: EmailCheckResult) => {
    const { email } = RegistrationStore;
    // Enrolment is asked first, so that nobody else causes a token request. A refused token ends
    // the attempt before the sensor's prompt appears.
    if (!(await AuthenticationStore.isUserEnrolledInBiometrics(email))) return false;
    if (!(await AuthenticationService.authenticateViaRefreshToken(navigation, email))) return false;
    const isLeft = AuthenticationStore.watchSignOut();
    // The caller goes by what attempt makes of this. A throw counts as not recognised and leads on
    // to the password; a plain return counts as recognised, also the early one below, so that who
    // has left isn't sent to another page.
    return attempt(
      CrashContexts.login.biometricsEmailError,
      async () => {
        const biometryType = await biometrics.isSensorAvailable();
        const prompt = openSignInPrompt(biometryType);
        try {
          await prompt.answer;
        } catch (error) {
          // Waits for the refused prompt to disappear before the next page can open. The error is
          // thrown on afterwards, because attempt has to see the failure.
          await whileOpen(prompt.gone);
          throw error;
        }
        if (isLeft()) return;
        const isHostedSignOn = signInRoad(answer).by === "hostedSignOn";
        await AuthenticationService.handleTokenForBiometricsFlow(answer.PartnerId, isHostedSignOn);
      },
      silent,
    );
  };

  const handleValidateEmailResponse = async (answer: EmailCheckResult) => {
    const road = signInRoad(answer);
    // Thrown inside the run of handleSubmit, which hands the text to showError.
    if (road.by === "none") throw new Refusal(road.message);
    if (road.by === "hostedSignOn") return initiateLarkhavenSSOFlow(answer);
    // A wrong app has no road of its own here: it passes this line with false and goes on to the
    // password page.
    AuthenticationStore.isUserLinkedToMultiplePartners = road.by === "password" && road.hasSeveralPartners;
    AuthenticationStore.isUsername = answer.isUsername;
    AuthenticationStore.isRemember = state.isRemember; // saved once the password was right
    navigation.navigate("LoginPassword", { partnerId: answer.PartnerId, isPasswordExpired: false });
  };

  const initiateLarkhavenSSOFlow = async ({ SSO, PartnerId, PhoneNumber }: EmailCheckResult) => {
    const { email } = RegistrationStore;
    const isLeft = AuthenticationStore.watchSignOut();
    const { error, token } = await larkhavenAuthFlow({
      domain: SSO?.Auth_Uri ?? "",
      clientId: SSO?.ClientId ?? "",
      email,
      phone: PhoneNumber ?? "",
      logo: SSO?.LogoImageUrl ?? "",
    });
    if (isLeft()) return;
    // Compared with "" on purpose of the result's contract: undefined is a failure without a
    // description, and a test for a truthy error would let it through.
    if (error !== "") {
      navigation.goBack();
      logTap(AnalyticsEvents.login.auth0SSOloginFailed);
      return;
    }
    if (!token) return;
    // The flow lowered this flag before it opened the browser, so it is raised only once there is
    // a token.
    await AccountStore.isAuth0SSOUser.set(true);
    // Saved at once, unlike on the password road, since no password page follows that could do it.
    // Without the choice, an earlier address is overwritten with "".
    await GlobalStore.email.set(state.isRemember ? email : "");
    await GlobalStore.isRemember.set(state.isRemember);
    await AuthenticationService.authenticateSSOUser(token.idToken, PartnerId, navigation, true);
  };

  return {
    isMyCorvaneApp: ConfigService.isMyCorvaneApp(),
    emailPageState: state,
    setSelection: (isRemember: boolean) => update({ isRemember }),
    showUrl: openUrl,
    handleSignUp: () => navigation.navigate("SignUp", { screen: "SignUpLanding" }),
    handleSubmit,
    emptyErrorMessage: () => showError(""),
    // Lowers the store's flag along with the state, because the state is filled from the store
    // after a submission.
    hideDeviceLimit: () => {
      AuthenticationStore.showDeviceLimitExceed = false;
      update({ showDeviceLimitExceed: false });
    },
  };
}
