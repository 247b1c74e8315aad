import { type BackEnd, startBackEnd } from "@/../back-end/server";
import { buildSettings } from "@/platform/buildSettings";
import { http } from "@/platform/http";
import { TokenModule } from "@/platform/modules/TokenModule";
import { authorizeByCode, type SignOnBrowser } from "./authorizationCode";

let backEnd: BackEnd;
beforeAll(async () => {
  backEnd = await startBackEnd({ port: 0 });
});
afterAll(() => backEnd.close());

/** The bank's own sign-on, as the registration service describes it. */
async function bank() {
  const service = `${backEnd.url}/PublicAPIV3/RegistrationService/rest/enroll/GetEncryptedPellmontBankSSODetails`;
  const details = (await (await http.request(service)).json()) as Record<string, string>;
  const { PARTNER_CIPHER_KEY, PARTNER_CIPHER_IV } = buildSettings;
  const decipher = (text = "") => TokenModule.decrypt(text, PARTNER_CIPHER_KEY, PARTNER_CIPHER_IV);
  const {
    Auth_Uri: authorizationEndpoint = "",
    Token_Uri: tokenEndpoint = "",
    Redirect_Uri: redirectUrl = "",
  } = details;
  return {
    serviceConfiguration: { authorizationEndpoint, tokenEndpoint },
    clientId: await decipher(details.ClientId),
    clientSecret: await decipher(details.ClientSecret),
    redirectUrl,
    scopes: ["openid", "email"],
  };
}

/** A customer who presses the first button of the page. */
const customer: SignOnBrowser = async (url) => {
  const page = await (await fetch(url)).text();
  const [, button = ""] = page.match(/href="([^"]+)">Sign on/) ?? [];
  const back = await fetch(backEnd.url + button.replaceAll("&amp;", "&"), { redirect: "manual" });
  return back.headers.get("location") ?? "";
};

test("the code of a sign-on is exchanged for tokens", async () => {
  const result = await authorizeByCode(await bank(), customer);
  expect(result).toEqual({
    authorizationCode: expect.any(String),
    accessToken: expect.stringMatching(/\./),
    idToken: expect.stringMatching(/\./),
  });
});

test("an answer that another sign-on asked for is refused", async () => {
  const foreign: SignOnBrowser = async (...page) => (await customer(...page)).replace(/state=[^&]*/, "state=other");
  await expect(authorizeByCode(await bank(), foreign)).rejects.toMatchObject({ name: "StateMismatch" });
});

test("a refusal of either page is a failure", async () => {
  const denied: SignOnBrowser = async (url, redirectUrl) =>
    `${redirectUrl}?error=access_denied&state=${new URL(url).searchParams.get("state")}`;
  await expect(authorizeByCode(await bank(), denied)).rejects.toThrow("access_denied");
  const request = { ...(await bank()), clientSecret: "guessed" };
  await expect(authorizeByCode(request, customer)).rejects.toThrow("invalid_grant");
});
