/*
 * Follows whole sign-ins on a phone that someone else used before, or whose user's address has
 * changed, and checks that the right account opens. What could get in the way is stored data, a
 * hosted page that still knows the last user, or an answer that comes late. The journeys end with
 * `createPin`, whose page and account address are compared with the expected ones. Where a test
 * needs control over the network or the sign-on page, it replaces `http.request` or
 * `handset.signOn`.
 */
import { inspect } from "node:util";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act } from "@testing-library/react-native";
import { Directory, File, Paths } from "expo-file-system";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { accountStores } from "@/features/signin/session/accountStores";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buildSettings } from "@/platform/buildSettings";
import { http } from "@/platform/http";
import { os } from "@/platform/os";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { handset, nativeEnds } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";
import { enterCode, enterEmail, enterPassword } from "@/test/phone/signIn";
import { signOnAtBank } from "@/test/phone/signOnAtBank";
import { fieldsOf } from "@/test/storeFields";

/**
 * Taken before any spy is set, so that the replacements can pass calls on to the real function.
 * Calling `http.request` inside them would call the replacement again, without end.
 */
const { request } = http;
afterEach(() => jest.restoreAllMocks());

const emailOf = (name: string) => `${name}@household.example`;

/** What the phone still holds, by the place where it lies. */
async function readPhone() {
  const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  const stores = [...accountStores, AuthenticationStore, RegistrationStore, GlobalStore, AuthenticationService];
  // Stored fields are left out because their contents are read from the storage itself; this adds
  // what lives only in memory.
  const fields = stores
    .flatMap((store) => fieldsOf(store))
    .filter(({ path, isStored }) => !isStored && path !== "rootNavigation");
  // `inspect` makes nested objects searchable as text. Its default depth of 2 would cut off deeper
  // values, and a trace there would go unnoticed.
  const held = await Promise.all(fields.map(async ({ path, read }) => [path, inspect(await read(), { depth: 9 })]));
  return [...entries, ...handset.secrets, ...held] as [string, string][];
}

/**
 * Logs the user out by way of a forgotten PIN: coming back to the app brings up the PIN page, and
 * the confirmed alert leads to the login button.
 */
async function forgetPin() {
  await phone.leaveAndComeBack();
  await phone.tap(MessageConstants.Pin.forgotPinTitle);
  await phone.answerAlert(MessageConstants.Pin.forgotPinMessage, "Yes");
  await phone.see("login_button");
}

/** Answers where that leads, and whose account it is. */
async function createPin() {
  await phone.typePin("pin_value");
  await phone.typePin("pin_value_re_enter");
  // The offer with "Not now" doesn't come up in every run, so it is declined only where it shows.
  if (phone.shows(/^Not now$/i)) await phone.tap(/^Not now$/i);
  return [phone.page(), (await AccountStore.accountInfo.get())._unifiedAccountInfo.email];
}

const dashboardOf = (name: string) => ["HomeLanding", emailOf(name)];

/**
 * The hosted service's page, which signs on again whoever it still knows, unless told to ask. Answers what was asked of it.
 */
function playIdentityService(lastUser: string, { signsOut = true, isSignOutClosed = false }) {
  const service = "https://identity.larkhaven.example";
  const asked: string[] = [];
  // The address that the service would sign on without asking. It changes as the app calls the
  // pages below, and the token is made out for whoever it holds then.
  let known = os === "ios" ? "" : lastUser; // there the page is a private one
  const answer = (body: object) => ({ status: 200, json: async () => body }) as Awaited<ReturnType<typeof request>>;
  // Plays only the service's configuration and token addresses; other requests go on to the real
  // function and reach the local back end.
  jest.spyOn(http, "request").mockImplementation(async (url, ...rest) => {
    if (url === `${service}/.well-known/openid-configuration`) {
      // Without `end_session` the configuration names no address for a sign-out, so the app can't
      // ask for one.
      const names = ["authorization", "token", ...(signsOut ? ["end_session"] : [])];
      return answer(Object.fromEntries(names.map((name) => [`${name}_endpoint`, `${service}/${name}`])));
    }
    if (url !== `${service}/token`) return request(url, ...rest);
    const token = await fetch(`http://${buildSettings.LOCAL_BACK_END}/control/identity-token?email=${known}`);
    const { idToken } = await token.json();
    return answer({ access_token: "hosted", id_token: idToken });
  });
  // Plays the hosted page as the app opens it and returns the address it ends on; undefined stands
  // for a page that was closed.
  handset.signOn = async (address) => {
    const { pathname, searchParams } = new URL(address);
    asked.push(pathname);
    // `known` stays as it was, so the service still remembers the last user after a closed
    // sign-out.
    if (pathname === "/end_session" && isSignOutClosed) return undefined;
    if (pathname === "/end_session") {
      known = "";
      return searchParams.get("post_logout_redirect_uri") ?? undefined;
    }
    // With the last user known and no `prompt=login`, the `email` in the request is ignored and
    // the last user is signed on again. Only with that prompt, or with nobody known, does the
    // requested address count.
    if (!known || searchParams.get("prompt") === "login") known = searchParams.get("email") ?? "";
    // `state` goes back unchanged, as the sign-on protocol demands, so that the app can match the
    // answer to its request.
    return `${searchParams.get("redirect_uri")}?code=1&state=${searchParams.get("state")}`;
  };
  return asked;
}

test("a logout leaves nothing of the user on the phone, and a tap that was waiting leads nobody anywhere", async () => {
  const emptyTray = jest.spyOn(nativeEnds.ExpoNotificationPresenter, "dismissAllNotificationsAsync");
  const { email, memberId, person } = localBackEnd.account("nora");
  await phone.start();
  await enterPassword("nora");
  await enterCode();
  expect(await createPin()).toEqual(dashboardOf("nora"));
  // Opens the tabs so that the app has loaded and kept as much about the user as these pages
  // bring.
  for (const tab of ["Alerts", "Credit", "Vault", "Support", "Home"]) await phone.tap(tab);
  const traces = [email, memberId, person.phone, person.lastName, await AuthenticationStore.accessToken.get()];
  // Gives the names of the places whose text contains at least one trace, not the text itself.
  const find = async () =>
    (await readPhone()).filter(([, text]) => traces.some((trace) => text?.includes(trace))).map(([place]) => place);
  // Proves that the search finds things while the user is signed in; otherwise the empty result
  // after the logout would say nothing.
  expect(await find()).toEqual(expect.arrayContaining(["accountInfo", "accessToken", "memberId"]));
  // Cookies and stored web pages lie outside what `readPhone` reads, so they are planted here and
  // checked separately.
  handset.cookies.push("report=nora");
  const storedPages = new Directory(Paths.cache, "WebView");
  storedPages.create();
  new File(storedPages, "report").write("Nora's credit report");

  await phone.leaveAndComeBack();
  const notification = { date: 1, request: { identifier: "1", content: { data: {} }, trigger: null } };
  const emitter: { emit(event: string, value: object): void } = nativeEnds.ExpoNotificationsEmitter;
  // The tap comes while the app waits for the PIN, so it can't be followed yet. The logout has to
  // drop it, or it would take the next user away from the dashboard.
  await act(async () => emitter.emit("onDidReceiveNotificationResponse", { actionIdentifier: "", notification }));
  await forgetPin();

  expect(emptyTray).toHaveBeenCalledTimes(1);
  // For her return: the disclosure that she accepted, and her switches of the phone scan.
  const kept = ["permissionDisclosureAccepted", "HtgScanNotification"];
  expect((await find()).filter((place) => !kept.includes(place))).toEqual([]);
  // The folder of stored pages is checked on Android only; on iOS the second value is false in any
  // case.
  expect([handset.cookies, os === "android" && storedPages.exists]).toEqual([[], false]);

  await enterPassword("zoe");
  await enterCode();
  // Reaching the plain dashboard also shows that the waiting tap was not carried out for the
  // second user.
  expect(await createPin()).toEqual(dashboardOf("zoe"));
});

// The last column lists the hosted pages expected on Android after the logout. On iOS it is the
// sign-on page alone, since nobody is known there to be signed out.
test.each([
  ["signs him out", {}, ["/end_session", "/authorization"]],
  ["has no sign-out", { signsOut: false }, ["/authorization"]],
  ["is closed while it signs him out", { isSignOutClosed: true }, ["/end_session", "/authorization"]],
])(
  "after a new start of the app, a hosted page that still knows the last user %s and signs the next one on",
  async (_how, service, pages) => {
    localBackEnd.change("zoe", { signsInBy: "hosted identity", partnerId: 905 });
    await phone.startSignedIn("hugo");
    const asked = playIdentityService(emailOf("hugo"), service);
    await forgetPin();
    phone.takeErrors(); // the logout doesn't know where he had signed on
    // Empties the very array that the played service writes to, so that only pages opened for the
    // next user are compared.
    asked.length = 0;
    await enterEmail("zoe");
    // Where the sign-out is lacking or closed, the service on Android still knows the last user.
    // The right account then opens only if the app asks with `prompt=login`.
    expect(await createPin()).toEqual(dashboardOf("zoe"));
    expect(asked).toEqual(os === "ios" ? ["/authorization"] : pages);
    phone.takeErrors(); // the sign-out that couldn't be
  },
);

test("after a change of her address, the login page offers the new one, and biometric sign-in leads to her account", async () => {
  const typed = "lind@household.example";
  const email = emailOf("nora");
  // The trust is stored under the old address, with the present time as its stamp.
  const TrustedDevice = [{ email, mfaTimeStamp: Date.now() }];
  await phone.startSignedIn("nora", { stored: { email, isRemember: true, TrustedDevice } });
  // Sets up biometric sign-in before the address changes, so what was saved then has to lead to
  // the account under its new address.
  await AuthenticationStore.addUserInBiometrics();
  await phone.openFromMenu("Contact Information");
  await phone.tap("Email");
  await phone.type(/^email/i, typed);
  await phone.tap("Save");
  await phone.tap("No, Close");
  await phone.openFromMenu("Logout");
  await phone.answerAlert(MessageConstants.Login.logoutMessage, "Yes");
  await phone.tap("login_button");
  expect(await phone.see("email_textField")).toHaveProp("value", typed);
  await phone.tap("email_button");
  // After the e-mail page the test types neither a password nor a code.
  expect(await createPin()).toEqual(["HomeLanding", typed]);
});

test("a code for a new password leads to the account that it was sent for", async () => {
  await phone.startSignedIn("nora");
  // Leaves a phone on which another user was signed in before, so an address kept from that
  // account would show up in the result.
  await forgetPin();
  await enterEmail("zoe");
  await phone.tap(MessageConstants.Login.forgotPassword);
  await phone.tap("send_code_button");
  await phone.type(MessageConstants.ForgotPassword.verificationCodeTextField, "123456");
  await phone.tap("verify_code_button");
  await phone.type("new_password_textField", "Passw0rd!");
  await phone.type("confirm_password_textField", "Passw0rd!");
  await phone.tap("reset_password_continue_button");
  expect(await createPin()).toEqual(dashboardOf("zoe"));
});

test("the partner bank's customer who has gone back doesn't come in place of the one who signs in after her", async () => {
  // The promise runs its function at once, so `arrive` is already the real release when the test
  // goes on; the empty function only satisfies the type checker until then.
  let arrive = () => {};
  const isLate = new Promise<void>((resolve) => (arrive = resolve));
  jest.spyOn(http, "request").mockImplementation(async (...call) => {
    const answer = await request(...call);
    // The back end has already answered here; only the delivery of the delegation answer is held
    // back until `arrive` is called. Other requests pass without delay.
    if (call[1]?.body?.includes("grant_type=delegation")) await isLate;
    return answer;
  });
  handset.signOn = signOnAtBank;
  await phone.start();
  await phone.openLink("https://link.example/pellmont");
  await phone.tap("Agree & Continue");
  expect(phone.page()).toBe("SSOPage");
  // Leaves the partner's page while its answer is still held, and then begins an ordinary sign-in
  // as another user.
  await phone.tap(AccessibilityConstants.Common.backButton);
  await phone.type("email_textField", emailOf("nora"));
  await phone.tap("email_button");
  await phone.type("password_textField", "Household-1");
  await phone.tap("login_continue_button");
  // Noted before the late answer is let through, so that any move it causes shows as a difference
  // below.
  const page = phone.page();
  arrive();
  await phone.settle();
  expect(phone.page()).toBe(page);
  await enterCode();
  // Looks at the account too: the late answer could have left the page alone and still replaced
  // whose data is loaded.
  expect(await createPin()).toEqual(dashboardOf("nora"));
});
