import { MessageConstants } from "@/i18n/MessageConstants";
import { buildSettings } from "@/platform/buildSettings";
import { os } from "@/platform/os";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { network } from "@/test/network";
import { handset } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";
import { enterCode, enterEmail, enterPassword } from "@/test/phone/signIn";
import { signOnAtBank } from "@/test/phone/signOnAtBank";

afterEach(() => jest.restoreAllMocks());

async function enterNewPassword() {
  await phone.type("new_password_textField", "Passw0rd!");
  await phone.type("confirm_password_textField", "Passw0rd!");
}

async function comeFromBank() {
  handset.signOn = signOnAtBank;
  await phone.openLink("https://link.example/pellmont");
  await phone.tap(MessageConstants.Common.agreeAndContinue);
}

/** The hosted service is as slow as the back end, which vouches for its user. */
function playIdentityService() {
  const service = "https://identity.larkhaven.example";
  const { fetch: ask } = globalThis;
  jest.spyOn(globalThis, "fetch").mockImplementation(async (url, request) => {
    if (!`${url}`.startsWith(service)) return ask(url, request);
    const user = `http://${buildSettings.LOCAL_BACK_END}/control/identity-token?email=hugo@household.example`;
    if (request?.method === "HEAD") return ask(user, request);
    const { idToken } = await (await ask(user)).json();
    const addresses = { authorization_endpoint: `${service}/authorize`, token_endpoint: `${service}/token` };
    return Response.json({ ...addresses, access_token: "hosted", id_token: idToken });
  });
  handset.signOn = async (page) => {
    const { searchParams } = new URL(page);
    return `${searchParams.get("redirect_uri")}?code=1&state=${searchParams.get("state")}`;
  };
}

/** From the landing page to the choice of a PIN. */
const ways: Record<string, () => Promise<unknown>> = {
  "a password and a code": async () => {
    await enterPassword();
    await enterCode();
  },
  "a password that has expired": async () => {
    await enterPassword("remy");
    await enterCode();
    await enterNewPassword();
    await phone.tap(MessageConstants.Common.save);
  },
  "a forgotten password": async () => {
    await enterEmail();
    await phone.tap(MessageConstants.Login.forgotPassword);
    await phone.tap("send_code_button");
    await phone.type(MessageConstants.ForgotPassword.verificationCodeTextField, "123456");
    await phone.tap("verify_code_button");
    await enterNewPassword();
    await phone.tap("reset_password_continue_button");
  },
  "the phone's sensor": async () => {
    const { refreshToken } = localBackEnd.returningUser("nora").stored;
    const entry = { email: "nora@household.example", enrolledInBiometrics: true, neverAskAgain: false, refreshToken };
    await AuthenticationStore.biometricsDetailsArray.set([entry]);
    await enterEmail();
    await enterCode();
  },
  "the partner bank": comeFromBank,
  ...(os === "ios" && {
    "the partner bank, in Chrome": async () => {
      handset.schemes.push("googlechromes", "googlechrome");
      await RegistrationStore.defaultBrowser.set("chrome");
      await comeFromBank();
    },
  }),
  "a hosted identity service": async () => {
    playIdentityService();
    await enterEmail("hugo");
  },
};

test.each(Object.entries(ways))("a sign-in by %s passes when each answer takes 50 seconds", async (_way, signIn) => {
  network.delay = 50_000;
  await phone.start();
  await signIn();
  expect(phone.page()).toBe("CreatePin");
  await phone.typePin("pin_value");
  await phone.typePin("pin_value_re_enter");
  expect(["BiometricAuthentication", "HomeLanding"]).toContain(phone.page());
  phone.takeErrors(); // the app went on before it knew the account
});
