import { AnalyticsManager } from "@/api/AnalyticsManager";
import { AppConstants } from "@/config/AppConstants";
import { hostedIdentity, type IdentityClient } from "@/platform/hostedIdentity";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { AccountStore } from "@/stores/AccountStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { CrashContexts } from "@/tables/CrashContexts";

export interface HostedSignOnRequest {
  /** The identity service's. */
  domain: string;
  clientId: string;
  email: string;
  /** For the service's page, as is the partner's logo. */
  phone: string;
  logo: string;
}

export interface HostedSignOnResult {
  /** "" after a success. A failure may come without a description. */
  error?: string;
  token?: { idToken: string };
}

/** Of the latest sign-on: the logout ends what that one left in the browser. */
let client: IdentityClient | undefined;

async function larkhavenAuthFlow({ domain, clientId, ...user }: HostedSignOnRequest): Promise<HostedSignOnResult> {
  const { authScope, authBrand } = AppConstants.Larkhaven;
  const { authFailed, logoutFailed } = CrashContexts.larkhavenSSOFlow;
  try {
    client = hostedIdentity(domain, clientId);
    // Of the last user. Nothing on the phone tells whether there was one. The page asks for the password all the same,
    // so a service that can't sign out keeps nobody out.
    await attempt(logoutFailed, client.clearSession, silent);
    await AccountStore.isAuth0SSOUser.set(false);
    const token = await client.authorize({
      scope: authScope,
      brand: authBrand,
      email: user.email,
      supportPhone: user.phone,
      logo: user.logo,
      ephemeralSession: true,
    });
    return { error: "", token };
  } catch (error) {
    AnalyticsManager.recordErrorOnCrashReport(error, authFailed);
    return { error: (error instanceof Error && error.message) || undefined };
  }
}

/** Leaves the system-dialog flag up, so that coming back from the browser doesn't ask for the PIN. */
async function larkhavenLogoutFlow() {
  GlobalStore.setIAPFlow(true);
  const clearSession = async () => {
    if (!client) throw new Error("No hosted sign-on since the app has started");
    await client.clearSession();
  };
  await attempt(CrashContexts.larkhavenSSOFlow.logoutFailed, clearSession, () => GlobalStore.setIAPFlow(false));
}

/** Sign-on at the identity service that some partners have their customers sign in at. */
export const useHostedSignOn = () => ({ larkhavenAuthFlow, larkhavenLogoutFlow });
