import { jwtDecode } from "jwt-decode";
import { AppConstants } from "@/config/AppConstants";
import { clock } from "@/platform/clock";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { AnalyticsManager } from "./AnalyticsManager";
import { AuthApi } from "./AuthApi";

interface IdentityClaims {
  bwd_token?: string;
  bwd_user_id?: unknown;
  partner_id?: string;
}

const record = (error: unknown) => AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.login.refreshToken);

/** The second brand's token, when the identity token carries one for a subscriber of that brand. */
function readBwdToken(idToken: string | undefined) {
  if (!idToken) return undefined;
  try {
    const { bwd_token, bwd_user_id, partner_id } = jwtDecode<IdentityClaims>(idToken);
    const { bwdPartnerId, qrelPartnerId } = AppConstants.partnerID;
    const isOfBrand = partner_id === `${bwdPartnerId}` || partner_id === `${qrelPartnerId}`;
    return bwd_user_id && isOfBrand ? bwd_token : undefined;
  } catch {
    record(new Error("The claims of the identity token can't be read"));
    return undefined;
  }
}

class RefreshClient {
  /** Attempts since a caller last set it to 0. The fourth that fails is the last. */
  refreshCount = 0;
  private renewal: Promise<boolean> | undefined;

  /** Answers whether new tokens are stored. */
  refresh(fromBiometrics = false, email = ""): Promise<boolean> {
    if (fromBiometrics) return this.refreshForBiometrics(email);
    // A refresh token serves once: whoever asks while a renewal is under way shares its outcome.
    this.renewal ??= this.refreshSession().finally(() => {
      this.renewal = undefined;
    });
    return this.renewal;
  }

  private async refreshSession() {
    const session = await AuthenticationStore.accessToken.get();
    if (!session) return false; // A refresh token that a logout has left is for a biometric sign-in alone.
    do {
      const refreshToken = await AuthenticationStore.refreshToken.get();
      if (!refreshToken) return false;
      if (await this.renew(refreshToken, session)) return true;
      if (this.refreshCount > 3) return false;
      await clock.pause(500);
    } while ((await AuthenticationStore.accessToken.get()) === session);
    return !(await AuthenticationStore.isExpired());
  }

  /** One attempt: the stored refresh token may be another user's. */
  private async refreshForBiometrics(email: string) {
    const user = await AuthenticationStore.getUserBiometricDetails(email);
    if (!user?.refreshToken) return false;
    return this.renew(user.refreshToken, await AuthenticationStore.accessToken.get(), email);
  }

  private async renew(refreshToken: string, session: string, biometricEmail?: string) {
    const isSignedOut = AuthenticationStore.watchSignOut();
    this.refreshCount++;
    try {
      const answer = await AuthApi.getRefreshToken(refreshToken);
      if (answer.error) return false;
      // Whoever signed out or in meanwhile must not get the tokens of the user before.
      if ((await AuthenticationStore.accessToken.get()) !== session) {
        if (answer.refresh_token) await AuthenticationStore.replaceKeptRefreshToken(refreshToken, answer.refresh_token);
        return false;
      }
      const bwdToken = readBwdToken(answer.id_token);
      // First of all, since the old one is used up and the app may end at any moment.
      if (answer.refresh_token) {
        await AuthenticationStore.refreshToken.set(answer.refresh_token);
        if (biometricEmail !== undefined)
          await AuthenticationStore.updateRefreshTokenForBiometricsUser(biometricEmail, answer.refresh_token);
      }
      if (isSignedOut()) return false;
      // In one go, so that no logout comes between them.
      await Promise.all([
        AuthenticationStore.accessToken.set(answer.access_token),
        answer.id_token && AuthenticationStore.idToken.set(answer.id_token),
        bwdToken && AuthenticationStore.bwdAuthToken.set(bwdToken),
        AuthenticationStore.expiry.set(new Date(clock.now() + answer.expires_in * 1000)),
      ]);
      return true;
    } catch (error) {
      record(error);
      return false;
    }
  }
}

export const RefreshApi = new RefreshClient();
