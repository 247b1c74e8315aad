import { useEffect, useRef } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import type { PartnerSSODetails, SSOValidationRequest } from "@/api/RegisterApi";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { AppConstants } from "@/config/AppConstants";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { AuthorizationResult } from "@/platform/authorizationCode";
import { clock } from "@/platform/clock";
import { TokenModule } from "@/platform/modules/TokenModule";
import { type OAuthRequest, oauth } from "@/platform/oauth";
import { os } from "@/platform/os";
import { buttonTaps } from "@/screen/buttonTaps";
import { carryOut } from "@/screen/carryOut";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { SSOApi } from "./SSOApi";

const { browsers, crashReportError } = AppConstants;
const { tncFailed, authFailed } = crashReportError.ssoFlow;
const scopes = ["openid", "email", "profile", "address", "phone", "ivx:subscription"];

const logTap = buttonTaps(AnalyticsCategories.Registration);

/** Signs a partner's customer on in a browser, then here with what the partner vouches for. */
export function useSSODetailsLogic({ navigation, route }: PageProps<"SSOPage">) {
  const { validateSSOTermsAndCondition, getPellmontTermsAndConditions } = useEnrollmentApi();
  const { state: ssoState, update } = useScreenState({ showTermsAndCondition: false, htmlContent: "" });
  /** What the partner's answer is sent to the back end as. Lives as long as the page and is stored nowhere. */
  const signOn = useRef<SSOValidationRequest>(undefined);
  /** Failed or left: whatever arrives later belongs to nobody. */
  const isOver = useRef(false);
  const details = route.params?.ssoDetails;

  const end = () => {
    isOver.current = true;
    RegistrationStore.isExternalSSOFlowInitiated = false;
    RegistrationStore.isSSOFlowInitiated = false;
  };

  const showErrorMessage = (error: unknown, label: string, message: string) => {
    if (isOver.current) return;
    end();
    AnalyticsManager.recordErrorOnCrashReport(error, label);
    showAlertWithoutTitle(message);
    navigation.goBack();
  };

  /** A step whose failure ends the sign-on. */
  const orGiveUp = (label: string, message: string, step: () => Promise<unknown>) =>
    step().catch((error) => showErrorMessage(error, label, message));

  const initiateAppAuthFlow = async () => {
    if (!details) {
      end();
      showAlertWithoutTitle(MessageConstants.Common.error);
      navigation.goBack();
      return;
    }
    const { authorizationFailed } = MessageConstants.SSO;
    await orGiveUp(authorizationFailed, authorizationFailed, async () => {
      const request = await authorizationRequest(details);
      if (os === "ios") await handleIosAppAuthFlow(request);
      else await authorizeUser(request, authorizationFailed);
    });
  };

  /** The system's own page knows Safari's sign-ins alone. Who signed on in Chrome before starts there. */
  const handleIosAppAuthFlow = async (request: OAuthRequest) => {
    const installed = await TokenModule.getSupportedBrowsers();
    const { safariAuthorizationFailed, chromeAuthorizationFailed } = MessageConstants.SSO;
    if (installed.length === 0) throw new Error("No browser for the sign-on");
    if (installed.length === 1) return authorizeUser(request, safariAuthorizationFailed);
    if ((await RegistrationStore.defaultBrowser.get()) !== browsers.chrome) {
      const isAnswered = await authorizeUser(request, safariAuthorizationFailed, true);
      if (isAnswered || isOver.current) return;
    }
    RegistrationStore.isExternalSSOFlowInitiated = true;
    const onReturn = () => {
      RegistrationStore.isExternalSSOFlowInitiated = false;
    };
    await authorizeUser({ ...request, iosCustomBrowser: "chrome", onReturn }, chromeAuthorizationFailed);
  };

  /** Answers whether the partner answered. After a `quiet` failure there is another browser to try. */
  const authorizeUser = async (request: OAuthRequest, label: string, quiet = false) => {
    let answer: AuthorizationResult;
    try {
      answer = await oauth.authorize(request);
    } catch (error) {
      if (quiet) AnalyticsManager.recordErrorOnCrashReport(error, label);
      else showErrorMessage(error, label, MessageConstants.SSO.authorizationFailed);
      return false;
    }
    if (isOver.current || !details) return true;
    if (!answer.idToken) {
      showErrorMessage(new Error("No identity token"), label, MessageConstants.SSO.authorizationFailed);
      return true;
    }
    signOn.current = {
      code: answer.authorizationCode,
      AccessToken: answer.accessToken,
      ID_Token: answer.idToken,
      PartnerId: details.PartnerId[0] ?? 0,
      UserId: details.UserId,
    };
    if (os === "ios") await rememberBrowser(request.iosCustomBrowser);
    await validateSSOTokenForTermsAndCondition(signOn.current);
    return true;
  };

  const validateSSOTokenForTermsAndCondition = async (request: SSOValidationRequest) => {
    const { validationFailed } = MessageConstants.SSO;
    await orGiveUp(validationFailed, validationFailed, async () => {
      const { IsSuccess, IsTnCAccepted } = await validateSSOTermsAndCondition(request);
      if (isOver.current) return;
      void (IsSuccess && IsTnCAccepted ? authenticateUser(request) : handleTermsAndCondition());
    });
  };

  const handleTermsAndCondition = async () => {
    const { termsError } = MessageConstants.Common;
    await orGiveUp(tncFailed, termsError, async () => {
      const { HasError, LegalDocuments } = await getPellmontTermsAndConditions();
      if (isOver.current) return;
      if (HasError) throw new Error("The terms were refused");
      const terms = LegalDocuments.find(({ Type }) => Type === "TermsAndConditions");
      if (!terms) throw new Error("No terms among the legal documents");
      // The list would otherwise lie within the paragraph before it.
      const htmlContent = terms.Value.replace("<br> <ul>", "</p><br><ul>");
      update({ showTermsAndCondition: true, htmlContent });
    });
  };

  const onAgreeAndContinue = () => {
    logTap(AnalyticsEvents.signup.ssoTermsAccepted);
    update({ showTermsAndCondition: false });
    if (signOn.current) void authenticateUser(signOn.current);
  };

  const authenticateUser = async (request: SSOValidationRequest) => {
    const isDone = async () => {
      const { IsSuccess, IsTnCAccepted } = await validateSSOTermsAndCondition(request);
      return IsSuccess && IsTnCAccepted;
    };
    await orGiveUp(authFailed, MessageConstants.SSO.validationFailed, async () => {
      await carryOut(authFailed, () => SSOApi.validateSSOToken(request), { isDone, isApart: true });
      if (isOver.current) return;
      await AuthenticationService.authenticateSSOUser(request.ID_Token, request.PartnerId, navigation);
    });
  };

  const handleMount = useLatest(() => {
    void initiateAppAuthFlow();
    return end;
  });
  useEffect(() => handleMount(), []);

  /** Chrome doesn't tell when the user leaves it unfinished: the app is back, and no answer follows. */
  useChange(RegistrationStore.appAuth, "showAuthentication", async () => {
    await clock.pause(1000);
    if (!RegistrationStore.isExternalSSOFlowInitiated) return;
    const { chromeAuthorizationFailed, authorizationFailed } = MessageConstants.SSO;
    const error = new Error(CrashContexts.appAuthFlow.authFailed);
    showErrorMessage(error, chromeAuthorizationFailed, authorizationFailed);
  });

  return { ssoState, onAgreeAndContinue };
}

/** The client's credentials are plain only here, on their way to the partner. */
async function authorizationRequest(details: PartnerSSODetails): Promise<OAuthRequest> {
  const { key, iv } = AppConstants.Encryption;
  return {
    serviceConfiguration: { authorizationEndpoint: details.Auth_Uri, tokenEndpoint: details.Token_Uri },
    clientId: await TokenModule.decrypt(details.ClientId, key, iv),
    clientSecret: await TokenModule.decrypt(details.ClientSecret, key, iv),
    redirectUrl: details.Redirect_Uri,
    scopes,
  };
}

async function rememberBrowser(customBrowser?: "chrome" | "safari") {
  const browserName = customBrowser ?? browsers.safari;
  await RegistrationStore.defaultBrowser.set(browserName);
  const { pellmontSSOLoginWithSafari, pellmontSSOLoginWithChrome } = AnalyticsEvents.login;
  const { safariAuthorizationSuccess, chromeAuthorizationSuccess } = MessageConstants.SSO;
  AnalyticsManager.logCustomEvent(
    browserName === browsers.safari ? pellmontSSOLoginWithSafari : pellmontSSOLoginWithChrome,
    { OS: os, browserName, message: customBrowser ? chromeAuthorizationSuccess : safariAuthorizationSuccess },
  );
}
