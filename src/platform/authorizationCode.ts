import { cryptography } from "@/platform/cryptography";
import { http } from "@/platform/http";

export interface AuthorizationRequest {
  serviceConfiguration: { authorizationEndpoint: string; tokenEndpoint: string };
  clientId: string;
  clientSecret?: string;
  redirectUrl: string;
  scopes: string[];
  /** For the sign-on page. */
  additionalParameters?: Record<string, string>;
  /** The page has led back to the app; the tokens may still take a while. */
  onReturn?: () => void;
}

export interface AuthorizationResult {
  authorizationCode: string;
  accessToken: string;
  idToken: string;
}

/** Shows the sign-on page and answers the address by which it came back. Fails when the user closes it. */
export type SignOnBrowser = (url: string, redirectUrl: string) => Promise<string>;

/** Why a sign-on ended without a result, by the error's name. */
export const signOnFailure = (name: string, message: string) => Object.assign(new Error(message), { name });

const urlSafe = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll("+", "-")
    .replaceAll("/", "_")
    .replaceAll("=", "");

/** The OAuth 2.0 authorization-code flow with state and PKCE. */
export async function authorizeByCode(request: AuthorizationRequest, browse: SignOnBrowser) {
  const { serviceConfiguration, clientId, redirectUrl, scopes, additionalParameters } = request;
  const { authorizationEndpoint } = serviceConfiguration;
  const state = urlSafe(cryptography.randomBytes(16));
  const verifier = urlSafe(cryptography.randomBytes(32));
  const asked = new URLSearchParams({
    ...additionalParameters,
    response_type: "code",
    client_id: clientId,
    redirect_uri: redirectUrl,
    scope: scopes.join(" "),
    state,
    code_challenge: urlSafe(await cryptography.sha256(verifier)),
    code_challenge_method: "S256",
  });
  const address = `${authorizationEndpoint}${authorizationEndpoint.includes("?") ? "&" : "?"}${asked}`;

  const [, query = ""] = (await browse(address, redirectUrl)).split(/[?#]/);
  request.onReturn?.();
  const answer = new URLSearchParams(query);
  if (answer.get("state") !== state) throw signOnFailure("StateMismatch", "The answer belongs to another sign-on");
  const code = answer.get("code");
  if (!code) throw signOnFailure("Refused", answer.get("error_description") ?? answer.get("error") ?? "No code came");
  return exchange(request, code, verifier);
}

async function exchange(request: AuthorizationRequest, code: string, verifier: string): Promise<AuthorizationResult> {
  const { serviceConfiguration, clientId, clientSecret, redirectUrl } = request;
  const headers: Record<string, string> = { "Content-Type": "application/x-www-form-urlencoded" };
  if (clientSecret)
    headers.Authorization = `Basic ${btoa(`${encodeURIComponent(clientId)}:${encodeURIComponent(clientSecret)}`)}`;
  const form = new URLSearchParams({
    grant_type: "authorization_code",
    code,
    redirect_uri: redirectUrl,
    code_verifier: verifier,
    ...(!clientSecret && { client_id: clientId }),
  });
  const answer = await http.request(serviceConfiguration.tokenEndpoint, {
    method: "POST",
    headers,
    body: form.toString(),
  });
  const tokens = (await answer.json()) as Record<string, string | undefined>;
  if (answer.status !== 200 || !tokens.access_token)
    throw signOnFailure("Refused", tokens.error_description ?? tokens.error ?? `Status ${answer.status}`);
  return { authorizationCode: code, accessToken: tokens.access_token, idToken: tokens.id_token ?? "" };
}
