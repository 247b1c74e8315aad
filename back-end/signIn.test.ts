/*
 * Runs the sign-in routes end to end over HTTP: password and refresh grants, one-time codes,
 * password resets, the device limit, and sign-on through a partner bank or a hosted identity
 * service. One server is started for the whole run and shared by the tests. Each test obtains
 * tokens or keys from one route and passes them to the next, so the calls within a test depend on
 * their order. Sign-ins, resets and enrolments change the server's state, which is why it is reset
 * before every test.
 */
import { createDecipheriv } from "node:crypto";
import { readBuildSettings } from "../build-settings";
import { startBackEnd } from "./server";
import { testClient } from "./testClient";

let backEnd: Awaited<ReturnType<typeof startBackEnd>>;
let client: ReturnType<typeof testClient>;

beforeAll(async () => {
  // Port 0 lets the operating system pick a free port, so the client can only be built once the
  // server is up and its url is known.
  backEnd = await startBackEnd({ port: 0, checksMarks: true, today: "2024-03-15" });
  client = testClient(backEnd);
});
beforeEach(() => backEnd.reset());
afterAll(() => backEnd.close());

const registration = "/PublicAPIV3/RegistrationService/rest";
const checkEmail = async (Email: string) => (await client.post(`${registration}/ValidateIfEmailExist`, { Email })).body;
/**
 * Decodes the middle part of a token without checking the signature; whether a token is accepted
 * shows only when it is sent back to the server.
 */
const claimsOf = (token: string) => JSON.parse(Buffer.from(token.split(".")[1] ?? "", "base64url").toString());
const withPassword = (username: string, password = "Household-1") =>
  client.grant({ grant_type: "password", username, password });

test("from the e-mail address to the code", async () => {
  // The capital N differs from the address used for the grant below: letter case must not matter.
  expect(await checkEmail("Nora@household.example")).toMatchObject({ MobileAppToUse: "Corvane", PartnerId: 100 });
  const { body: tokens } = await withPassword("nora@household.example");
  // `issueTokens` writes the partner and the flags as text, hence "100" here against the number
  // 100 above.
  expect(claimsOf(tokens.access_token)).toMatchObject({ partner_id: "100", isPasswordExpired: "false" });

  const nora = client.gateway(tokens.access_token);
  const options = await nora("api/communication/get-communication-options");
  expect(options.body.communicationMethodList.map((one: { methodType: string }) => one.methodType)).toEqual([
    "EMAIL",
    "SMS",
    "Call",
  ]);
  const send = async () => (await nora("corvane:api/MFA/GenerateAndSendMFA", { MFAPreference: 1 })).body.mfaAuthToken;
  const enter = async (MFAAuthToken: string, SecureCode: string) =>
    (await nora("corvane:api/MFA/ValidateMFA", { MFAAuthToken, SecureCode })).body.isSuccess;
  const first = await send();
  const latest = await send();
  // The entries are awaited from top to bottom, so these are four tries in sequence: the older
  // token with the right code, the newer one with a wrong code, then the newer one with the right
  // code twice. A new code replaces the token before it, a wrong try leaves the token usable, and
  // a success uses it up.
  expect([
    await enter(first, client.codes.signIn),
    await enter(latest, "654321"),
    await enter(latest, client.codes.signIn),
    await enter(latest, client.codes.signIn),
  ]).toEqual([false, false, true, false]);
});

test("who may not sign in by password, and why", async () => {
  // Gives the description of a 400 and the bare status of anything else, so a granted sign-in
  // shows as 200.
  const refusal = async (name: string, password?: string) => {
    const { status, body } = await withPassword(name, password);
    return status === 400 ? body.error_description : status;
  };
  expect(await refusal("nora.household")).toBe(200);
  expect(await refusal("nora@household.example", "household-1")).toBe("Invalid credentials");
  // An unknown address and an account that doesn't sign in by password get the same text as a
  // wrong password.
  expect(await refusal("nobody@household.example")).toBe("Invalid credentials");
  expect(await refusal("petra@household.example")).toBe("Invalid credentials");
  // The password is the right one here: `accountBehind` compares it before the lock is looked at,
  // so a wrong one would give "Invalid credentials".
  expect(await refusal("lars@household.example")).toBe("UserLockedOut");
  // `grant` spreads these fields over its defaults, which replaces the secret. The client is
  // checked before the refresh token is looked up, so "x" plays no part.
  const stranger = await client.grant({ grant_type: "refresh_token", refresh_token: "x", client_secret: "wrong" });
  expect(stranger.body.error).toBe("invalid_client");
});

test("a refresh token serves once, also after a logout", async () => {
  const { body: tokens } = await withPassword("nora@household.example");
  const nora = client.gateway(tokens.access_token);
  await nora("corvane:api/accountInfo/MobileLogout");
  // The token hasn't reached its expiry; it is refused because the logout ended its session.
  expect((await nora("api/accountInfo/getAccountInformation")).status).toBe(401);
  const renew = () => client.grant({ grant_type: "refresh_token", refresh_token: tokens.refresh_token });
  // Both calls send the same refresh token, one after the other: the first takes it out of the
  // map, the second finds nothing.
  const [renewed, again] = [await renew(), await renew()];
  expect(again.status).toBe(400);
  expect((await client.gateway(renewed.body.access_token)("api/accountInfo/getAccountInformation")).status).toBe(200);
});

test("the second brand's accounts carry its token", async () => {
  const { body: tokens } = await withPassword("otis@household.example");
  expect(claimsOf(tokens.id_token)).toMatchObject({ partner_id: "536", bwd_token: expect.any(String) });
});

test("a forgotten password is reset once by a code that was sent", async () => {
  const Email = "remy@household.example";
  const validate = (PasswordResetCode: string) =>
    client.post(`${registration}/ValidatePasswordResetCode`, { Email, PasswordResetCode });
  // The code itself is the right one, but none has been requested yet, so it must be refused.
  expect((await validate(client.codes.signIn)).body.IsSuccess).toBe(false);
  await client.post(`${registration}/GeneratePasswordResetCode`, { Email });
  // The key comes back as `SUBR_PK` and is sent on as `SubrPK`; it is good for a single reset.
  const { SUBR_PK: SubrPK } = (await validate(client.codes.signIn)).body;
  const reset = (newPassword: string) => client.post(`${registration}/ResetPassword`, { newPassword, SubrPK });
  expect((await reset("Household-2")).body.IsSuccess).toBe(true);
  expect((await reset("Household-3")).body.IsSuccess).toBe(false);
  const { body: tokens } = await withPassword(Email, "Household-2");
  // The claim is "false" unless `passwordDue` is "expired", so the reset must not leave that mark
  // on the account.
  expect(claimsOf(tokens.access_token).isPasswordExpired).toBe("false");
  const elsewhere = await client.post(`${registration}/GeneratePasswordResetCode`, {
    Email: `${Email}IncorrectAppUsed`,
  });
  expect(elsewhere.body).toEqual({ IsSuccess: false, Errors: [expect.stringContaining("another app")] });
});

test("the device limit spares the devices that it counts", async () => {
  const dina = await client.signIn("dina");
  const isExceeded = async (DeviceVendorId: string) =>
    (await dina("corvane:api/accountInfo/IsMobileDeviceLimitExceeded", { DeviceVendorId })).body.isDeviceLimitExceed;
  // A device that isn't on the list yet is over the limit, while one already counted may go on
  // being used.
  expect(await isExceeded("new-phone")).toBe(true);
  expect(await isExceeded("other-device-1")).toBe(false);
});

describe("the partner bank", () => {
  const { PARTNER_CIPHER_KEY, PARTNER_CIPHER_IV } = readBuildSettings({}, {}) as Record<string, string>;
  const decipher = (text: string) => {
    // Key and IV are given as text, so each must come to exactly 16 bytes in UTF-8; AES-128-CBC
    // takes no other length.
    const cipher = createDecipheriv("aes-128-cbc", PARTNER_CIPHER_KEY ?? "", PARTNER_CIPHER_IV ?? "");
    return cipher.update(text, "base64", "utf8") + cipher.final("utf8");
  };
  const details = async () => {
    // The doubled slash before "enroll" stays in the requested path, as URL parsing doesn't
    // collapse it.
    const answer = await fetch(`${client.url}${registration}//enroll/GetEncryptedPellmontBankSSODetails`);
    const { ClientId, ClientSecret, ...others } = await answer.json();
    return { ...others, client_id: decipher(ClientId), client_secret: decipher(ClientSecret) };
  };

  test("signs its customer on, from the button to the tokens", async () => {
    const { Auth_Uri, Token_Uri, Redirect_Uri, client_id, client_secret } = await details();
    // The ampersand in the state has to survive the query string, the HTML of the page and the
    // redirect; a step that failed to escape it would cut the state to "st".
    const asked = new URLSearchParams({ client_id, redirect_uri: Redirect_Uri, state: "st&te", response_type: "code" });
    const page = await (await fetch(`${Auth_Uri}?${asked}`)).text();
    const [, button = ""] = page.match(/href="([^"]+)">Sign on as Petra/) ?? [];
    // The link was read from HTML, so its ampersands are turned back first. Without "manual",
    // `fetch` would follow the redirect and the `location` header would be lost.
    const back = await fetch(client.url + button.replaceAll("&amp;", "&"), { redirect: "manual" });
    const landing = new URL(back.headers.get("location") ?? "");
    expect(landing.href.startsWith(`${Redirect_Uri}?`)).toBe(true);
    expect(landing.searchParams.get("state")).toBe("st&te");

    const code = landing.searchParams.get("code") ?? "";
    const exchange = () =>
      fetch(Token_Uri, {
        method: "POST",
        body: new URLSearchParams({
          grant_type: "authorization_code",
          code,
          redirect_uri: Redirect_Uri,
          client_id,
          client_secret,
        }),
      });
    const { access_token: AccessToken, id_token: ID_Token } = await (await exchange()).json();
    // The first exchange used up the code, so the same form is now refused.
    expect((await exchange()).status).toBe(400);

    const request = { code, AccessToken, ID_Token, PartnerId: 428, UserId: "household" };
    const accepted = async () =>
      (await client.post(`${registration}/ValidateSSOTokenWithTnC`, request)).body.IsTnCAccepted;
    expect(await accepted()).toBe(false);
    // Enrolling records that the terms were accepted, which is why the same question is answered
    // differently before and after.
    await client.post("/PublicAPIV3/SSOService/rest/ValidateAndProcesSSOEnrollment", request);
    expect(await accepted()).toBe(true);

    const delegation = { grant_type: "delegation", sourcetype: "mobile", delegationtype: "sso" };
    // `accountBehind` compares `partnerid` with the account's partner as text, so both the token
    // and "428" have to fit.
    const signedOn = await client.grant({ ...delegation, token: ID_Token, partnerid: "428" });
    expect(claimsOf(signedOn.body.access_token).partner_id).toBe("428");
    // Swapping the last four characters keeps the signature's length, so the refusal comes from
    // comparing its content, not from the length check.
    const forged = `${ID_Token.slice(0, -4)}AAAA`;
    expect((await client.grant({ ...delegation, token: forged, partnerid: "428" })).status).toBe(400);
  });

  test("sends nobody to an address that the app never gave", async () => {
    const { client_id, Auth_Uri } = await details();
    const elsewhere = new URLSearchParams({ client_id, redirect_uri: "https://thief.example/" });
    expect((await fetch(`${Auth_Uri}?${elsewhere}`)).status).toBe(400);
    // Names the customer directly and skips the page with the button: the address must be checked
    // at this step too, not only when the page is asked for.
    const shortcut = new URLSearchParams([...elsewhere, ["customer", "petra@household.example"]]);
    expect((await fetch(`${client.url}/bank/signed-on?${shortcut}`, { redirect: "manual" })).status).toBe(400);
  });
});

test("the hosted identity service vouches for its own people alone", async () => {
  expect(await checkEmail("hugo@household.example")).toMatchObject({ ssoAuthType: "SSO", Errors: [] });
  const identity = (name: string) => fetch(`${client.url}/control/identity-token?email=${name}@household.example`);
  const { idToken } = await (await identity("hugo")).json();
  const delegation = { grant_type: "delegation", sourcetype: "mobile", delegationtype: "sso" };
  expect((await client.grant({ ...delegation, token: idToken, partnerid: "905" })).status).toBe(200);
  // Nora signs in by password, so no identity token is made out for her.
  expect((await identity("nora")).status).toBe(404);
});
