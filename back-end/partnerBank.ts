/*
 * Plays a bank at which users sign on with an authorization code. `bankDetails` gives the app its
 * client data and notes the way back in `world.bankRedirects`. The authorize page then offers the
 * customers, the signed-on page keeps a code in `world.bankCodes` and sends it to the app, and the
 * token page trades that code for tokens. `bankCustomer` finds the account behind such an identity
 * token.
 */
import { createCipheriv, createHash, randomBytes } from "node:crypto";
import { escapeHtml, json, page, redirect } from "./pages";
import type { PageRoutes, PublicCall, Settings } from "./route";
import { readToken, signToken } from "./tokens";
import { findAccount } from "./world";

const bankId = 428;
/** The app learns them enciphered, so that each start can have its own. */
const client = { id: `bank-${randomBytes(6).toString("hex")}`, secret: randomBytes(16).toString("hex") };

function encipher(text: string, { PARTNER_CIPHER_KEY, PARTNER_CIPHER_IV }: Settings) {
  // AES-128 in CBC mode needs a key and an initial vector of 16 bytes each; other lengths make
  // `createCipheriv` throw.
  const cipher = createCipheriv("aes-128-cbc", PARTNER_CIPHER_KEY, PARTNER_CIPHER_IV);
  return cipher.update(text, "utf8", "base64") + cipher.final("base64");
}

/** What the app needs to sign on at the bank. */
export function bankDetails({ origin, page, settings, world }: PublicCall) {
  // A browser comes back to the app's page, a phone through the client id as a scheme, which
  // app.config.js registers. Later steps compare this text exactly, closing slash included.
  const redirectTo = page ? `${page}/` : `${settings.CLIENT_ID}://oauthredirect`;
  world.bankRedirects.add(redirectTo);
  return {
    ClientId: encipher(client.id, settings),
    ClientSecret: encipher(client.secret, settings),
    Auth_Uri: `${origin}/bank/authorize`,
    Token_Uri: `${origin}/bank/token`,
    Redirect_Uri: redirectTo,
    PartnerId: [bankId],
    UserId: "household",
  };
}

/** Whose identity token of the bank this is. */
export const bankCustomer = ({ world }: PublicCall, idToken: string) =>
  findAccount(world, `${readToken(idToken)?.email ?? ""}`);

const refused = (reason: string) => page("Pellmont Bank", `<p>${escapeHtml(reason)}</p>`, 400);

export const bankPages: PageRoutes = {
  "/bank/authorize": ({ world, query }) => {
    if (query.get("client_id") !== client.id) return refused("The app that asks isn't known here.");
    if (!world.bankRedirects.has(query.get("redirect_uri") ?? ""))
      return refused("The way back to the app isn't known here.");
    const customers = world.accounts.filter(({ signsInBy }) => signsInBy === "partner bank");
    const buttons = customers.map(({ email, person }) => {
      // Passes the whole query on, so that state, challenge, nonce and way back reach the next
      // page along with the chosen customer.
      const address = `/bank/signed-on?${new URLSearchParams([...query, ["customer", email]])}`;
      return `<a class="button" href="${escapeHtml(address)}">Sign on as ${escapeHtml(person.firstName)}</a>`;
    });
    return page("Pellmont Bank", `<p>An invented bank: no password is asked.</p>${buttons.join("")}`);
  },

  "/bank/signed-on": ({ world, query }) => {
    const redirectTo = query.get("redirect_uri") ?? "";
    const account = findAccount(world, query.get("customer") ?? "");
    // Checks again what the first page checked, because this address can be opened directly. An
    // unknown customer has no `signsInBy` and is refused too.
    if (account?.signsInBy !== "partner bank" || !world.bankRedirects.has(redirectTo))
      return refused("Please start again from the app.");
    const code = randomBytes(12).toString("base64url");
    // Keeps what the token request will be measured against; the app sends the code back later, in
    // a separate call.
    world.bankCodes.set(code, {
      account,
      redirectTo,
      challenge: query.get("code_challenge"),
      nonce: query.get("nonce"),
    });
    return redirect(`${redirectTo}?${new URLSearchParams({ code, state: query.get("state") ?? "" })}`);
  },

  "/bank/token": ({ world, form, origin }) => {
    const signOn = world.bankCodes.get(form.code ?? "");
    // Removed before the checks, so a code is spent even by an attempt that fails.
    world.bankCodes.delete(form.code ?? "");
    const isClient = form.client_id === client.id && form.client_secret === client.secret;
    // The challenge sent at the start is the SHA-256 hash of the verifier in base64url, so hashing
    // the verifier must give the same text.
    const proof = createHash("sha256")
      .update(form.code_verifier ?? "")
      .digest("base64url");
    const isProven = !signOn?.challenge || signOn.challenge === proof;
    if (!signOn || !isClient || !isProven || form.redirect_uri !== signOn.redirectTo)
      return json({ error: "invalid_grant" }, 400);
    const { email } = signOn.account;
    // The nonce goes back only if one was sent, and lets the app tie the token to its own request.
    const identity = { iss: origin, aud: client.id, sub: email, email, ...(signOn.nonce && { nonce: signOn.nonce }) };
    return json({ access_token: signToken({ sub: email }, 600), id_token: signToken(identity, 600) });
  },
};
