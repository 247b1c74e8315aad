import { jwtDecode } from "jwt-decode";
import { AccountApi } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { AuthApi, type TokenResponse } from "@/api/AuthApi";
import { MfaApi } from "@/api/MfaApi";
import { RefreshApi } from "@/api/RefreshApi";
import { RegisterApi } from "@/api/RegisterApi";
import { SignedOutError } from "@/api/SignedOutError";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { signInRoad } from "@/features/signin/login/signInRoad";
import { readDeliveryOption } from "@/features/signin/mfa/deliveryMethods";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { permissions } from "@/platform/permissions";
import { notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { loadAccount } from "@/services/accountParts";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { clearAll } from "@/stores/PersistedValue";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { Navigation } from "@/tables/routes";
import { getDifferenceInDays } from "@/utils/dates";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { getMaskEmail } from "@/utils/masks";
import { requiredList } from "@/utils/requiredList";
import { accountStores } from "./accountStores";

/** The server writes the partner and the two flags as texts: "536", "True". */
interface AccessTokenClaims {
  partner_id: string;
  bwd_token?: string;
  bwd_user_id?: string;
  isPasswordExpired: string;
  forcePasswordUpdate: string;
}

/** Days that a device goes without a new verification code. */
const trustedFor = 90;

const logSignIn = buttonTaps(AnalyticsCategories.SSOLogin);
const record = (error: unknown, label: string) => AnalyticsManager.recordErrorOnCrashReport(error, label);
const isTrue = (claim: string): boolean => JSON.parse(claim.toLowerCase());

/** Every road into the signed-in state: from credentials to tokens, and on to the screen that comes next. */
class Service {
  /**
   * The credentials of a sign-in that must choose a new password. The screens on its road take them from here, like the
   * token below: route parameters would carry them into the navigation state.
   */
  email = "";
  password = "";
  /** Goes back with the verification code that was sent last. */
  mfaAuthToken = "";

  private navigation: Pick<Navigation, "navigate"> | undefined;
  private isLoginFlow = true;
  private isForcePasswordUpdateFlow = false;
  private partnerId = -1;

  hasToken() {
    return AuthenticationStore.exists();
  }

  isTokenExpired() {
    return AuthenticationStore.isExpired();
  }

  clear() {
    this.forgetCredentials();
    return AuthenticationStore.clear();
  }

  /** By password. `isLoginFlow`: from the password step, which shows a locked account and the device limit itself. */
  async authenticate(
    email: string,
    password: string,
    isLoginFlow: boolean,
    navigation: Pick<Navigation, "navigate">,
    checkDeviceLimit = false,
  ) {
    const maskedEmail = getMaskEmail(email, true);
    if (isLoginFlow && AuthenticationStore.incorrectApp) {
      await clock.pause(2000); // as long as a refusal takes
      showAlertWithoutTitle(MessageConstants.Login.invalidCredentials);
      const { invalidAppEmail } = CrashContexts.login;
      record(new Error(`${invalidAppEmail} ${maskedEmail}`), invalidAppEmail);
      return;
    }
    let hasToken = false;
    const isOver = this.begin(navigation, isLoginFlow);
    try {
      await forgetBrand();
      const answer = await AuthApi.validateLoginDetails(email, password, maskedEmail);
      if (isOver()) return;
      if (!(await this.handleToken(answer, isLoginFlow))) {
        logSignIn(AnalyticsEvents.login.failed);
        return;
      }
      hasToken = true;
      await forgetEarlierAccount(false);
      if (isOver()) return;
      if (isLoginFlow) {
        this.email = email;
        this.password = password;
        logSignIn(AnalyticsEvents.login.success);
        await this.handleLoginFlow(answer.access_token);
        return;
      }
      const claims = await this.askPermissionAndDecodeToken(answer.access_token);
      await this.handleBwdUser(claims);
      this.partnerId = Number(claims.partner_id);
      await (checkDeviceLimit ? this.checkDeviceLimitFlow() : this.showCreatePinScreen());
    } catch (error) {
      if (isOver()) return;
      record(error, CrashContexts.login.authenticateFlow);
      if (!isLoginFlow) this.showLoginEmailScreen();
      else if (hasToken) await this.showCreatePinScreen();
      else this.reportRefusal(error);
    } finally {
      if (!isOver() && !this.isForcePasswordUpdateFlow) this.password = "";
    }
  }

  /** With the identity token of a partner or of the hosted identity service. */
  async authenticateSSOUser(
    idToken: string,
    partnerId: number,
    navigation: Pick<Navigation, "navigate">,
    isHostedSignOn = false,
  ) {
    const isOver = this.begin(navigation, true);
    this.partnerId = partnerId;
    try {
      const isRefused = await belongsToOtherApp(idToken);
      if (isOver()) return;
      if (isRefused) {
        const { invalidAppEmail } = CrashContexts.login;
        record(new Error(invalidAppEmail), invalidAppEmail);
        logSignIn(AnalyticsEvents.login.ssoLoginFailed);
        showAlertWithoutTitle(MessageConstants.Login.incorrectAppMessage);
        this.showLoginEmailScreen();
        return;
      }
      await forgetBrand();
      const answer = await AuthApi.validatePellmontLoginDetails(idToken, partnerId);
      if (isOver()) return;
      if (!(await this.handleToken(answer, true))) {
        logSignIn(AnalyticsEvents.login.ssoLoginFailed);
        this.showLoginEmailScreen(); // the partner's page has nothing left to wait for
        return;
      }
      await forgetEarlierAccount(isHostedSignOn);
      if (isOver()) return;
      AccountStore.isFromPellmontLink = partnerId === AppConstants.partnerID.pellmontBankPartnerId;
      logSignIn(AnalyticsEvents.login.ssoLoginSuccess);
      await this.showCreatePinScreen(true);
    } catch (error) {
      if (isOver()) return;
      record(error, CrashContexts.ssoFlow.authenticate);
      logSignIn(AnalyticsEvents.login.ssoLoginFailed);
      showAlertWithoutTitle(MessageConstants.Common.error);
      this.showLoginEmailScreen();
    }
  }

  /** The first half of a biometric sign-in, before the prompt. Answers whether new tokens are stored. */
  async authenticateViaRefreshToken(navigation: Pick<Navigation, "navigate">, email: string) {
    const { BiometricLogin } = AnalyticsCategories;
    AnalyticsManager.logButtonActionEvent(BiometricLogin, AnalyticsEvents.login.biometricsRefreshSuccess);
    if (AuthenticationStore.incorrectApp) return false;
    const isOver = this.begin(navigation, true);
    try {
      await forgetBrand();
      if (await RefreshApi.refresh(true, email)) return true;
    } catch (error) {
      record(error, CrashContexts.login.biometricsRefreshError);
    }
    if (!isOver()) AuthenticationStore.beginSignIn(); // Tokens that come late sign nobody in: the password is asked for.
    return false;
  }

  /** The second half, once the user was recognised. Fails when the token's claims can't be read. */
  async handleTokenForBiometricsFlow(partnerId: number, isHostedSignOnUser: boolean) {
    this.partnerId = partnerId;
    const accessToken = await AuthenticationStore.accessToken.get();
    await GlobalStore.email.set(RegistrationStore.email);
    await GlobalStore.isRemember.set(true);
    AuthenticationStore.isBiometricFlowForLogin = true;
    await forgetEarlierAccount(isHostedSignOnUser);
    if (isHostedSignOnUser) {
      logSignIn(AnalyticsEvents.login.ssoLoginSuccess);
      await this.showCreatePinScreen(true);
      return;
    }
    this.email = RegistrationStore.email;
    await this.handleLoginFlow(accessToken, true, partnerId);
  }

  /** Answers whether the answer brought tokens, which are then stored. */
  async handleToken(answer: TokenResponse, showErrors: boolean) {
    if (answer.error) {
      if (showErrors) showAlertWithoutTitle(answer.error_description);
      else this.showLoginEmailScreen();
      return false;
    }
    try {
      await AuthenticationStore.accessToken.set(answer.access_token);
      await AuthenticationStore.refreshToken.set(answer.refresh_token ?? "");
      await AuthenticationStore.expiry.set(new Date(clock.now() + answer.expires_in * 1000));
      return true;
    } catch (error) {
      record(error, CrashContexts.login.handleToken);
      if (showErrors) showAlertWithoutTitle(MessageConstants.Common.error);
      else this.showLoginEmailScreen();
      return false;
    }
  }

  async handleLoginFlow(accessToken: string, isBiometric = false, partnerId = -1) {
    const claims = await this.askPermissionAndDecodeToken(accessToken);
    this.partnerId = Number(claims.partner_id);
    await this.handleBwdUser(claims, isBiometric);
    const isPasswordDue = isTrue(claims.isPasswordExpired) || isTrue(claims.forcePasswordUpdate);
    if (isPasswordDue && isBiometric) {
      this.showPasswordExpiredScreen(partnerId);
      return;
    }
    this.isForcePasswordUpdateFlow = isPasswordDue;
    await this.checkDeviceLimitFlow();
  }

  /** Android's question about the phone state stands at the start of every sign-in. Its answer changes nothing here. */
  async askPermissionAndDecodeToken(accessToken: string) {
    const isOver = AuthenticationStore.watchSignOut();
    if (os === "android" && VAZIdariz.isLinked()) {
      await duringSystemDialog(() => permissions.request("READ_PHONE_STATE")).catch((error) =>
        record(error, CrashContexts.login.loginPermission),
      );
    }
    if (isOver()) throw new SignedOutError();
    return jwtDecode<AccessTokenClaims>(accessToken);
  }

  /** A biometric sign-in has stored the brand's token with the others. */
  async handleBwdUser({ bwd_token, bwd_user_id, partner_id }: AccessTokenClaims, isBiometric = false) {
    const { bwdPartnerId, qrelPartnerId } = AppConstants.partnerID;
    const isOfBrand = [`${bwdPartnerId}`, `${qrelPartnerId}`].includes(partner_id);
    if (!bwd_token || !bwd_user_id || !isOfBrand) return;
    await AccountStore.isBWDUser.set(true);
    if (!isBiometric) await AuthenticationStore.bwdAuthToken.set(bwd_token);
  }

  /** At the limit no screen opens: the one that started the sign-in reads the flag and tells the user. */
  async checkDeviceLimitFlow() {
    const isAnswered = await attempt(CrashContexts.login.deviceLimit, async () => {
      const { isDeviceLimitExceed } = notRefused(await AccountApi.isDeviceLimitExceeded());
      AuthenticationStore.showDeviceLimitExceed = isDeviceLimitExceed;
    });
    if (isAnswered && !AuthenticationStore.showDeviceLimitExceed) await this.showCreatePinScreen();
  }

  async showCreatePinScreen(isSSOUser = false) {
    const isOver = AuthenticationStore.watchSignOut();
    AuthenticationStore.errorDescription = "";
    // The account's language or country decides on the texts.
    const account = loadAccount(["account", "partner", "languages"], { partnerId: this.partnerId });
    const isFromElsewhere = isSSOUser || !this.isLoginFlow;
    const isTrusted = async () =>
      (await AuthenticationStore.getDeviceTrustedWithEmail()) && !(await this.isMFATimeExceeded());
    if (!isFromElsewhere && !(await isTrusted())) return this.getCommunicationOptionsAndNavigate(account);
    await account;
    if (isOver()) return;
    const params = { isChangePin: false, isSSOUser };
    if (isFromElsewhere) {
      GlobalStore.rootNavigation?.navigate("Login", { screen: "CreatePin", params });
    } else if (this.isForcePasswordUpdateFlow) {
      this.navigation?.navigate("ChangePassword", { isLoginFlow: true, isForcePasswordUpdate: true });
    } else {
      this.navigation?.navigate("CreatePin", params);
    }
  }

  /** Whether the trust in this device has run out for the user. Its entry is gone then. */
  async isMFATimeExceeded() {
    const entries = await AuthenticationStore.trustedDeviceArray.get();
    const isOwn = ({ email }: { email: string }) => email === RegistrationStore.email;
    const trustedSince = entries.findLast(isOwn)?.mfaTimeStamp ?? 0;
    if (getDifferenceInDays(clock.now(), trustedSince) < trustedFor) return false;
    await AuthenticationStore.trustedDeviceArray.set(entries.filter((entry) => !isOwn(entry)));
    return true;
  }

  /** A single way to get the code is taken at once; else the user chooses. `account`: what the texts depend on. */
  async getCommunicationOptionsAndNavigate(account?: Promise<unknown>) {
    const isForcePasswordUpdate = this.isForcePasswordUpdateFlow;
    const isOver = AuthenticationStore.watchSignOut();
    await attempt(CrashContexts.login.commOptions, async () => {
      const [{ isSuccess, communicationMethodList }] = await Promise.all([MfaApi.getCommunicationOptions(), account]);
      if (isOver()) return;
      if (!isSuccess) {
        showAlertWithoutTitle(MessageConstants.Common.error);
        return;
      }
      const [option] = requiredList(communicationMethodList);
      if (!option || communicationMethodList.length > 1) {
        const params = { communicationList: communicationMethodList, error: "", isForcePasswordUpdate };
        this.navigation?.navigate("MFASelectDeliveryMethod", params);
        return;
      }
      const { preference, address } = readDeliveryOption(option);
      const { isSuccess: isSent, mfaAuthToken } = await MfaApi.generateSendMFA(preference);
      this.mfaAuthToken = mfaAuthToken;
      this.navigation?.navigate("VerifyMFACode", {
        preference,
        deliveryMethodValue: address,
        fromCommunicationOptions: false,
        isForcePasswordUpdate,
      });
      if (!isSent) showAlertWithoutTitle(MessageConstants.Common.error); // the code screen can send again
    });
  }

  /** Only the password can lead to a new one. */
  private showPasswordExpiredScreen(partnerId: number) {
    this.navigation?.navigate("LoginPassword", { partnerId, isPasswordExpired: true }, { pop: true });
  }

  /** The way to the e-mail step, also from outside the sign-in screens. */
  private showLoginEmailScreen() {
    this.navigation?.navigate("Login", { screen: "LoginEmail", pop: true }, { pop: true });
  }

  /** The password step has a text of its own for a locked account. */
  private reportRefusal(error: unknown) {
    if (AuthenticationStore.errorDescription === "UserLockedOut") return;
    const isRefused = error instanceof Error && error.message.startsWith("Login Failed ");
    showAlertWithoutTitle(isRefused ? MessageConstants.Login.invalidCredentials : MessageConstants.Common.error);
  }

  /** Answers how to tell that the sign-in is over: the user has left it, or another one has begun. */
  private begin(navigation: Pick<Navigation, "navigate">, isLoginFlow: boolean) {
    this.navigation = navigation;
    this.isLoginFlow = isLoginFlow;
    this.isForcePasswordUpdateFlow = false;
    this.forgetCredentials();
    AuthenticationStore.errorDescription = "";
    AuthenticationStore.showDeviceLimitExceed = false;
    AuthenticationStore.isBiometricFlowForLogin = false;
    return AuthenticationStore.beginSignIn();
  }

  private forgetCredentials() {
    this.email = "";
    this.password = "";
    this.mfaAuthToken = "";
  }
}

/**
 * The token may name somebody else than the address that was typed, and the service signs on whomever it names. The
 * consumers' apps let everybody in.
 */
async function belongsToOtherApp(idToken: string) {
  if (!ConfigService.isCorvaneBusinessApp()) return false;
  const { email } = jwtDecode<{ email?: string }>(idToken);
  return !!email && signInRoad(await RegisterApi.validateEmail(email)).by === "wrongApp";
}

async function forgetBrand() {
  await AccountStore.isBWDUser.set(false);
  await AuthenticationStore.bwdAuthToken.clear();
}

/**
 * A sign-in that was given up half-way leaves its account's data behind, and so does a logout when the app ends in the
 * middle of it. The new user's data may fail to arrive, so the old must be gone before.
 */
async function forgetEarlierAccount(isHostedSignOn: boolean) {
  const { isTranslateAvailable } = AccountStore; // the password step has just asked for it
  await clearAll(...accountStores);
  await AccountStore.isAuth0SSOUser.set(isHostedSignOn);
  await AccountStore.takeRegion({ isTranslateAvailable });
}

export const AuthenticationService = new Service();
