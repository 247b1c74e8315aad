/*
 * Answers the forms sent to the token service: checks the fields and the client, finds the account
 * behind the grant, and issues an access, an id and a refresh token. Signing and reading share one
 * key, so `readToken` takes only what `signToken` made in this process. Issuing also records the
 * access token and the refresh token in the world's maps, which tie them to the account.
 */
import { createHmac, randomBytes, timingSafeEqual } from "node:crypto";
import { performance } from "node:perf_hooks";
import { type Account, findAccount, type World } from "./world";

/** Milliseconds by the machine's own clock: tests replace `Date` and the timers. */
export const now = () => performance.timeOrigin + performance.now();

/** Each start has its own: no token outlives the server. */
const signingKey = randomBytes(32);
const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString("base64url");
const signatureOf = (content: string) => createHmac("sha256", signingKey).update(content).digest("base64url");

export type Claims = Record<string, string | number | undefined>;

export function signToken(claims: Claims, seconds: number) {
  const issued = Math.floor(now() / 1000);
  // Without the random `jti`, two tokens with equal claims issued in the same second would be
  // identical and share one entry in `sessions`.
  const times = { iat: issued, exp: issued + seconds, jti: randomBytes(8).toString("hex") };
  // The times are spread last, so no claim passed in can replace `iat`, `exp` or `jti`.
  const content = `${encode({ alg: "HS256", typ: "JWT" })}.${encode({ ...claims, ...times })}`;
  return `${content}.${signatureOf(content)}`;
}

/** The claims of a token of ours that is still valid. */
export function readToken(token: string): Claims | undefined {
  const cut = token.lastIndexOf(".");
  const expected = Buffer.from(signatureOf(token.slice(0, cut)));
  const given = Buffer.from(token.slice(cut + 1));
  // `timingSafeEqual` throws when the lengths differ, so they are compared first. The claims are
  // parsed only after the signature has matched.
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const claims: Claims = JSON.parse(Buffer.from(token.split(".")[1] ?? "", "base64url").toString());
  // `exp` is in seconds, `now` in milliseconds. Without an `exp` the product is NaN, the
  // comparison fails and the token counts as expired.
  return Number(claims.exp) * 1000 > now() ? claims : undefined;
}

/** Clocks and networks differ: a token is still taken for a while after the app counts it as expired. */
const leeway = 10_000;

/** Starts a session and answers as the token service does. */
export function issueTokens({ sessions, refreshTokens }: World, account: Account) {
  const { partnerId, passwordDue, tokenLife } = account;
  const partner_id = `${partnerId}`;
  const isSecondBrand = partnerId === 536 || partnerId === 538;
  const brand = isSecondBrand ? { bwd_token: `brand-${account.memberId}`, bwd_user_id: account.memberId } : {};
  const password = {
    isPasswordExpired: `${passwordDue === "expired"}`,
    forcePasswordUpdate: `${passwordDue === "demanded"}`,
  };
  const access_token = signToken({ partner_id, ...brand, ...password }, tokenLife);
  const refresh_token = randomBytes(24).toString("base64url");
  // With a `tokenLife` of 300 the session ends after 310,000 ms, ten seconds later than the
  // token's own `exp`.
  sessions.set(access_token, { account, endsAt: now() + tokenLife * 1000 + leeway });
  refreshTokens.set(refresh_token, account);
  return {
    access_token,
    id_token: signToken({ ...brand, partner_id }, tokenLife),
    refresh_token,
    expires_in: tokenLife,
  };
}

const common = ["client_id", "client_secret", "scope", "grant_type"];
const fieldsOf: Record<string, string[]> = {
  password: [...common, "username", "password"],
  refresh_token: [...common, "refresh_token"],
  delegation: [...common, "token", "partnerid", "sourcetype", "delegationtype"],
};

export interface Client {
  id: string;
  secret: string;
}

const refused = (error: string, error_description: string) => ({ status: 400, body: { error, error_description } });

/** What the token service answers to a form. */
export function grantTokens(world: World, client: Client, form: Record<string, string>) {
  const fields = fieldsOf[form.grant_type ?? ""];
  if (!fields) return refused("unsupported_grant_type", "The grant type is unknown.");
  // A form must have exactly the fields of its grant type. A password form with "token" in place
  // of "username" is refused with "username, token": first what is missing, then what is unknown.
  const odd = [
    ...fields.filter((name) => !(name in form)),
    ...Object.keys(form).filter((name) => !fields.includes(name)),
  ];
  if (odd.length > 0) return refused("invalid_request", `Missing or unknown: ${odd.join(", ")}`);
  if (form.client_id !== client.id || form.client_secret !== client.secret)
    return refused("invalid_client", "The client is unknown or its secret is wrong.");

  const account = accountBehind(world, form);
  // For a password grant this is reached only with the right password; otherwise `accountBehind`
  // has already given undefined.
  if (account?.locked) return refused("invalid_grant", "UserLockedOut");
  if (!account) return refused("invalid_grant", "Invalid credentials");
  return { status: 200, body: issueTokens(world, account) };
}

function accountBehind(
  world: World,
  { grant_type, username = "", password, refresh_token = "", token = "", partnerid }: Record<string, string>,
) {
  if (grant_type === "password") {
    const account = findAccount(world, username);
    return account?.signsInBy === "password" && account.password === password ? account : undefined;
  }
  if (grant_type === "refresh_token") {
    const account = world.refreshTokens.get(refresh_token);
    // Removed as soon as it is looked up, so the token is spent even when the account turns out to
    // be locked.
    world.refreshTokens.delete(refresh_token);
    return account;
  }
  // What remains is the delegation grant: the account is found by the `email` claim of a token
  // that `readToken` accepts.
  const account = findAccount(world, `${readToken(token)?.email ?? ""}`);
  return `${account?.partnerId}` === partnerid ? account : undefined;
}
