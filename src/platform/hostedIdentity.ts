import { applicationId } from "expo-application";
import { openAuthSessionAsync } from "expo-web-browser";
import { authorizeByCode } from "./authorizationCode";
import { http } from "./http";
import { os } from "./os";
import { systemBrowser } from "./signOnBrowser";

export interface WebSignOn {
  scope: string;
  brand: string;
  email: string;
  supportPhone: string;
  logo: string;
  /** The page shares no sign-in with the browser, where the system offers that. */
  ephemeralSession: boolean;
}

export interface IdentityClient {
  /** Fails when the user closes the page. */
  authorize(options: WebSignOn): Promise<{ idToken: string }>;
  /** Ends the sign-in that the service remembers in the browser. */
  clearSession(): Promise<void>;
}

interface Discovery {
  authorization_endpoint: string;
  token_endpoint: string;
  end_session_endpoint?: string;
}

/** Milliseconds that the service has to tell its addresses. */
const longestWait = { forSignIn: 6000, forSignOut: 3000 };

/** The client of a hosted identity service, which must know "APP-ID://DOMAIN/callback" as an address of the app. */
export function hostedIdentity(domain: string, clientId: string): IdentityClient {
  const redirectUrl = `${applicationId}://${domain}/callback`;
  const discover = async (longest: number) => {
    const answer = await http.request(`https://${domain}/.well-known/openid-configuration`, { longest });
    if (answer.status !== 200) throw new Error(`The identity service answered with ${answer.status}`);
    return (await answer.json()) as Discovery;
  };
  return {
    async authorize({ scope, ephemeralSession, ...additionalParameters }) {
      const addresses = await discover(longestWait.forSignIn);
      const { authorization_endpoint: authorizationEndpoint, token_endpoint: tokenEndpoint } = addresses;
      const serviceConfiguration = { authorizationEndpoint, tokenEndpoint };
      // Android has no private pages: the service is told to ask for the password, whoever the browser still knows.
      const asked =
        ephemeralSession && os === "android" ? { ...additionalParameters, prompt: "login" } : additionalParameters;
      return authorizeByCode(
        { serviceConfiguration, clientId, redirectUrl, scopes: scope.split(" "), additionalParameters: asked },
        systemBrowser({ isPrivate: ephemeralSession }),
      );
    },

    async clearSession() {
      if (os === "ios") return; // its private pages leave nothing behind
      // Later no page may open by itself: the phone may be signed out already, and somebody about to sign in.
      const { end_session_endpoint } = await discover(longestWait.forSignOut);
      if (!end_session_endpoint) throw new Error("The identity service offers no sign-out");
      const asked = new URLSearchParams({ client_id: clientId, post_logout_redirect_uri: redirectUrl });
      await openAuthSessionAsync(`${end_session_endpoint}?${asked}`, redirectUrl);
    },
  };
}
