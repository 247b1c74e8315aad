import { jwtDecode } from "jwt-decode";
import { AppConstants } from "@/config/AppConstants";
import { clock } from "@/platform/clock";
import { http } from "@/platform/http";
import { Listeners } from "@/platform/listeners";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { AnalyticsManager } from "./AnalyticsManager";
import { AuthApi, SignInRefused } from "./AuthApi";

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

/**
 * On a silent network it answers no at once, so that the request that waits for it fails too and its user hears of it.
 * The tokens count later too, but the next request begins another renewal.
 */
function untilSilence(renewal: Promise<boolean>) {
  return new Promise<boolean>((resolve, reject) => {
    const stop = http.onSilence(() => resolve(false));
    renewal.finally(stop).then(resolve, reject);
  });
}

type Outcome = "renewed" | "refused" | "unanswered";

/** Attempts of one renewal, and the milliseconds after which it makes no further one. */
const mostAttempts = 4;
const longestRenewal = 10_000;

class RefreshClient {
  private renewal: Promise<boolean> | undefined;
  /** Attempts without an answer so far: any of them may have used up the refresh token, and bring the next one. */
  private openAttempts = 0;
  /** The refresh token that the service has refused: asking with it again is of no use. */
  private refusedToken: string | undefined;
  private readonly refusals = new Listeners<boolean>();

  /**
   * Answers whether new tokens are stored. A no tells nothing about the session: the network may be down. Who has to know
   * that it is over listens to `onRefusal`.
   */
  refresh(fromBiometrics = false, email = ""): Promise<boolean> {
    if (fromBiometrics) return untilSilence(this.refreshForBiometrics(email));
    // A refresh token serves once: whoever asks while a renewal is under way shares its outcome.
    this.renewal ??= untilSilence(this.refreshSession())
      .catch((error) => {
        record(error);
        return false;
      })
      .finally(() => {
        this.renewal = undefined;
      });
    return this.renewal;
  }

  /**
   * Tells each time that the session can't be renewed because the token service itself has refused: only a new sign-in
   * helps. `mayBeUsedUp`: an earlier answer was lost, and perhaps the next refresh token with it.
   */
  onRefusal(listener: (mayBeUsedUp: boolean) => void) {
    return this.refusals.add(listener);
  }

  private async refreshSession() {
    const session = await AuthenticationStore.accessToken.get();
    if (!session) return false; // A refresh token that a logout has left is for a biometric sign-in alone.
    const begun = clock.now();
    for (let attempts = 1; ; attempts += 1) {
      const refreshToken = await AuthenticationStore.refreshToken.get();
      const isUseless = !refreshToken || refreshToken === this.refusedToken;
      const outcome = isUseless ? "refused" : await this.renewSession(refreshToken, session);
      if (outcome === "renewed") return true;
      const isLast = isUseless || attempts === mostAttempts || clock.now() - begun > longestRenewal || http.isSilent();
      if (!isLast) await clock.pause(500);
      if ((await AuthenticationStore.accessToken.get()) !== session) return !(await AuthenticationStore.isExpired());
      if (!isLast) continue;
      if (outcome === "refused" && this.openAttempts === 0) {
        this.refusedToken = refreshToken;
        this.refusals.send(await AuthenticationStore.isRenewalOpen.get());
      }
      return false;
    }
  }

  /** The app may end before the answer comes: so it is noted first that one is awaited. */
  private async renewSession(refreshToken: string, session: string) {
    const { isRenewalOpen } = AuthenticationStore;
    const wasOpen = await isRenewalOpen.get();
    if (!wasOpen) isRenewalOpen.set(true).catch(record);
    this.openAttempts += 1;
    const outcome = await this.renew(refreshToken, session);
    this.openAttempts -= 1;
    if (outcome === "renewed" || (outcome === "refused" && !wasOpen)) isRenewalOpen.set(false).catch(record);
    return outcome;
  }

  /** One attempt: the stored refresh token may be another user's. */
  private async refreshForBiometrics(email: string) {
    const user = await AuthenticationStore.getUserBiometricDetails(email);
    if (!user?.refreshToken) return false;
    return (await this.renew(user.refreshToken, await AuthenticationStore.accessToken.get(), email)) === "renewed";
  }

  private async renew(refreshToken: string, session: string, biometricEmail?: string): Promise<Outcome> {
    const isSignedOut = AuthenticationStore.watchSignOut();
    try {
      const answer = await AuthApi.getRefreshToken(refreshToken);
      if (answer.error) return "refused";
      // Whoever signed out or in meanwhile must not get the tokens of the user before.
      if ((await AuthenticationStore.accessToken.get()) !== session) {
        if (answer.refresh_token) await AuthenticationStore.replaceKeptRefreshToken(refreshToken, answer.refresh_token);
        return "unanswered";
      }
      const bwdToken = readBwdToken(answer.id_token);
      // First of all, since the old one is used up and the app may end at any moment.
      const nextToken = answer.refresh_token || refreshToken;
      await AuthenticationStore.refreshToken.set(nextToken);
      if (biometricEmail !== undefined)
        await AuthenticationStore.updateRefreshTokenForBiometricsUser(biometricEmail, nextToken);
      if (isSignedOut()) return "unanswered";
      // In one go, so that no logout comes between them.
      await Promise.all([
        AuthenticationStore.accessToken.set(answer.access_token),
        answer.id_token && AuthenticationStore.idToken.set(answer.id_token),
        bwdToken && AuthenticationStore.bwdAuthToken.set(bwdToken),
        AuthenticationStore.expiry.set(new Date(clock.now() + answer.expires_in * 1000)),
      ]);
      return "renewed";
    } catch (error) {
      record(error);
      return error instanceof SignInRefused ? "refused" : "unanswered";
    }
  }
}

export const RefreshApi = new RefreshClient();
