import { applicationId } from "expo-application";
import { openAuthSessionAsync } from "expo-web-browser";
import { authorizeByCode } from "./authorizationCode";
import { clock } from "./clock";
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

/** Milliseconds that a sign-out waits for the service's addresses. */
const longestWait = 3000;
const tooLate = () => {
  throw new Error("The identity service took too long");
};

/** The client of a hosted identity service, which must know "APP-ID://DOMAIN/callback" as an address of the app. */
export function hostedIdentity(domain: string, clientId: string): IdentityClient {
  const redirectUrl = `${applicationId}://${domain}/callback`;
  const ask = async () => {
    const answer = await http.request(`https://${domain}/.well-known/openid-configuration`);
    if (answer.status !== 200) throw new Error(`The identity service answered with ${answer.status}`);
    return (await answer.json()) as Discovery;
  };
  let discovery: Promise<Discovery> | undefined;
  /** A sign-on begins with a sign-out, and goes on waiting for the same answer. */
  const discover = () => {
    discovery ??= ask().finally(() => {
      discovery = undefined;
    });
    return discovery;
  };
  return {
    async authorize({ scope, ephemeralSession, ...additionalParameters }) {
      const addresses = await discover();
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
      const { end_session_endpoint } = await Promise.race([discover(), clock.pause(longestWait).then(tooLate)]);
      if (!end_session_endpoint) throw new Error("The identity service offers no sign-out");
      const asked = new URLSearchParams({ client_id: clientId, post_logout_redirect_uri: redirectUrl });
      await openAuthSessionAsync(`${end_session_endpoint}?${asked}`, redirectUrl);
    },
  };
}
