/*
 * Runs the sign-in service against a local back end and judges each attempt by the pages it opens,
 * the alerts, the requests sent and what is left in the stores. There are three ways in: signIn
 * goes by the password, signInAgain by a stored refresh token and signOn by a hosted identity
 * token. The name passed in picks an account, and with it the obstacle it meets, such as a lock,
 * an expired password or the device limit. Several tests run two sign-ins in a row on purpose,
 * because the stores outlive an attempt and the second user must not inherit from the first.
 */
import { AuthApi, type TokenResponse } from "@/api/AuthApi";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { hostedIdentity, type WebSignOn } from "@/platform/hostedIdentity";
import { http } from "@/platform/http";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { VpnStore } from "@/stores/VpnStore";
import { localBackEnd } from "@/test/localBackEnd";
import { network } from "@/test/network";
import { AuthenticationService } from "./AuthenticationService";

const day = 86_400_000;
const password = "Household-1";
/**
 * One mock serves both as the navigation handed to the service and as the root navigation, so a
 * page is noticed whichever way it is opened.
 */
const navigate = jest.fn();
const emailOf = (name: string) => `${name}@household.example`;
/**
 * Gives the name and parameters of the last page opened, or undefined if there was none.
 */
const opened = () => navigate.mock.calls.at(-1)?.slice(0, 2);
/**
 * Looked up at each call, because beforeEach puts a new spy in place for each test and a kept
 * reference would go stale.
 */
const sent = () => http.request as jest.Mock;
/**
 * Taken while the module loads, before any spy is set. A mock of http.request can therefore call
 * it without calling itself.
 */
const { request } = http;

async function alerts() {
  // Gives a delayed alert time to open, so that an empty list means there was none and not merely
  // none yet.
  await jest.advanceTimersByTimeAsync(100);
  return device.alert.open.map(({ message }) => message);
}

/** From the password step, unless told otherwise. */
function signIn(name: string, { isLoginFlow = true, typed = password, checkDeviceLimit = false } = {}) {
  RegistrationStore.email = emailOf(name);
  return AuthenticationService.authenticate(emailOf(name), typed, isLoginFlow, { navigate }, checkDeviceLimit);
}

/**
 * Replaces the whole list, so this is the only trusted entry afterwards.
 */
const trustDevice = (name: string, days: number) =>
  AuthenticationStore.trustedDeviceArray.set([{ email: emailOf(name), mfaTimeStamp: Date.now() - days * day }]);

async function enrolInBiometrics(name: string) {
  // A real sign-in supplies a refresh token that the back end will accept. The session is cleared
  // at the end, so that only the enrolment remains.
  const { refresh_token: refreshToken } = await localBackEnd.signIn(name);
  const entry = { email: emailOf(name), enrolledInBiometrics: true, neverAskAgain: false, refreshToken };
  await AuthenticationStore.biometricsDetailsArray.set([entry]);
  await AuthenticationStore.clear();
}

beforeEach(async () => {
  device.reset();
  navigate.mockReset();
  // Has to come before the new spy, which it would otherwise remove. It also takes off the spies
  // that single tests set on other objects.
  jest.restoreAllMocks();
  jest.spyOn(http, "request");
  GlobalStore.rootNavigation = { navigate } as never;
  // Some tests leave this true, and every later sign-in would be refused as coming from the wrong
  // app.
  AuthenticationStore.incorrectApp = false;
  await AuthenticationStore.trustedDeviceArray.clear();
});

// Trust ends at exactly 90 days: 89.9 days is 2.4 hours short of that and still skips the code.
// The last column counts the entries left for the user, so an expired entry is also expected to be
// removed.
test.each([
  [0, "MFASelectDeliveryMethod", 0],
  [89.9, "CreatePin", 1],
  [90, "MFASelectDeliveryMethod", 0],
])("a device trusted %d days ago leads to %s", async (days, screen, entriesLeft) => {
  await trustDevice(days === 0 ? "Nora" : "nora", days); // an address in another spelling is another user
  await signIn("nora");
  expect(opened()?.[0]).toBe(screen);
  const entries = await AuthenticationStore.trustedDeviceArray.get();
  expect(entries.filter(({ email }) => email === emailOf("nora"))).toHaveLength(entriesLeft);
});

describe("with one way to get the code", () => {
  const route = "get-communication-options";
  const options = (methodType: string, recepientAddress: string) => ({
    body: { isSuccess: true, communicationMethodList: [{ methodType, recepientAddress }] },
  });

  // An address is masked but keeps its length: "nora" becomes three letters and a star,
  // "household" keeps its first and last letter around seven stars, and a number of ten digits
  // shows its last four.
  test.each([
    ["EMAIL", "nora@household.example", 0, "nor*@h*******d.example"],
    ["SMS", "5855550101", 1, "******0101"],
    ["Call", "5855550101", 3, "******0101"],
  ])("by %s it is sent at once", async (method, address, preference, deliveryMethodValue) => {
    localBackEnd.answer(route, options(method, address));
    await signIn("nora");
    expect(localBackEnd.requests("GenerateAndSendMFA")).toEqual([{ MFAPreference: preference }]);
    expect(opened()).toEqual(["VerifyMFACode", expect.objectContaining({ preference, deliveryMethodValue })]);
  });

  test("a code that wasn't sent can be asked for again", async () => {
    localBackEnd.answer(route, options("SMS", "5855550101"));
    // The sending fails, yet the code page must open along with the alert, since a new code is
    // asked for there.
    localBackEnd.answer("GenerateAndSendMFA", { body: { isSuccess: false } });
    await signIn("nora");
    expect([opened()?.[0], await alerts()]).toEqual(["VerifyMFACode", ["Something went wrong. Please try again!"]]);
  });
});

describe("a sign-in that fails", () => {
  // An undefined message stands for no alert at all. In neither case may a page open.
  test.each([
    ["for a wrong password", "nora", "wrong", "Incorrect user name or password."],
    ["for a locked account, which the password step explains", "lars", password, undefined],
  ])("%s", async (_case, name, typed, message) => {
    await signIn(name, { typed });
    expect([await alerts(), navigate.mock.calls]).toEqual([message ? [message] : [], []]);
  });

  test("for want of a token service says so, also after a locked account", async () => {
    // The locked account raises no alert here. It goes first to show that its silence doesn't
    // carry over to the next failure.
    await signIn("lars");
    localBackEnd.answer("connect/token", { drop: true });
    await signIn("nora");
    expect(await alerts()).toEqual(["Something went wrong. Please try again!"]);
  });

  test("for an answer without a token lets nobody in, also on a trusted device", async () => {
    await trustDevice("nora", 1);
    // The request succeeds but brings no token. As trust in the device would skip the code, the
    // missing token has to be noticed on its own.
    localBackEnd.answer("connect/token", { body: {} });
    await signIn("nora", { typed: "wrong" });
    expect([await alerts(), navigate.mock.calls]).toEqual([["Something went wrong. Please try again!"], []]);
  });

  test("is recorded with the address masked", async () => {
    await signIn("nora", { typed: "wrong" });
    AuthenticationStore.incorrectApp = true;
    // The sign-in is awaited before anybody moves the fake clock, so a real pause would never end.
    device.clock.pause = async () => {};
    await signIn("nora");
    expect(await alerts()).toHaveLength(2);
    const masked = expect.stringContaining("nor*@h*******d.example");
    expect(device.telemetry.recorded.map(({ error }) => `${error}`)).toEqual([masked, masked]);
  });

  test("in the wrong app asks for no token", async () => {
    AuthenticationStore.incorrectApp = true;
    device.clock.pause = async () => {};
    await signIn("nora");
    expect(await alerts()).toEqual(["Incorrect user name or password."]);
    // The refusal is decided on the phone, before anything is sent.
    expect(sent()).not.toHaveBeenCalled();
  });

  test("after a sign-up leads to the e-mail step", async () => {
    await signIn("nora", { isLoginFlow: false, typed: "wrong" });
    // With pop, the navigator goes back to an e-mail step that is already in the stack instead of
    // adding a second one.
    expect(opened()).toEqual(["Login", { screen: "LoginEmail", pop: true }]);
  });
});

describe("the device limit", () => {
  test("opens nothing and is told to the screen", async () => {
    await signIn("dina");
    expect([AuthenticationStore.showDeviceLimitExceed, navigate.mock.calls]).toEqual([true, []]);
    // The flag outlives the attempt, so the next sign-in has to take it back.
    await signIn("nora");
    expect(AuthenticationStore.showDeviceLimitExceed).toBe(false);
  });

  // A refusal arrives in a successful response and brings its own message, while a failed request
  // gets the general one. Both stop the sign-in, so a check that can't be made doesn't count as
  // passed.
  test.each([
    ["a refusal", { body: { HasError: true, Errors: ["This device is blocked."] } }, "This device is blocked."],
    ["a failure", { status: 500 }, "Something went wrong. Please try again!"],
  ])("%s of its check ends the sign-in", async (_case, answer, message) => {
    localBackEnd.answer("IsMobileDeviceLimitExceeded", answer);
    await signIn("nora");
    expect([await alerts(), navigate.mock.calls]).toEqual([[message], []]);
  });

  test("counts after a password reset, not after a sign-up", async () => {
    // Both calls are outside the login flow and differ only in checkDeviceLimit, which alone
    // decides whether the limit holds this user up.
    await signIn("dina", { isLoginFlow: false, checkDeviceLimit: true });
    expect(navigate).not.toHaveBeenCalled();
    await signIn("dina", { isLoginFlow: false });
    const params = { isChangePin: false, isSSOUser: false };
    expect(opened()).toEqual(["Login", { screen: "CreatePin", params }]);
  });
});

test.each([
  ["expired", "remy"],
  ["outdated", "milo"],
])("an %s password is changed after the code, and stands in no route", async (_why, name) => {
  await signIn(name);
  expect(opened()).toEqual(["VerifyMFACode", expect.objectContaining({ isForcePasswordUpdate: true })]);
  // On an untrusted device the code comes first and the route only carries the flag. Once the
  // device is trusted, the same sign-in goes straight to the change of password.
  await trustDevice(name, 1);
  await signIn(name);
  expect(opened()).toEqual(["ChangePassword", { isLoginFlow: true, isForcePasswordUpdate: true }]);
  expect(JSON.stringify(navigate.mock.calls)).not.toContain(password);
  // The password page gets the address and the password from the service, since the route
  // parameters mustn't hold them.
  expect([AuthenticationService.email, AuthenticationService.password]).toEqual([emailOf(name), password]);
});

describe("a biometric sign-in", () => {
  // Goes in two steps: the stored refresh token is exchanged first, and only if that worked are
  // the tokens acted on. The 100 is the partner's id, which turns up again in the route of the
  // expired password.
  const signInAgain = async (name: string) => {
    RegistrationStore.email = emailOf(name);
    const hasTokens = await AuthenticationService.authenticateViaRefreshToken({ navigate }, emailOf(name));
    if (hasTokens) await AuthenticationService.handleTokenForBiometricsFlow(100, false);
    return hasTokens;
  };

  test("asks for the code on an untrusted device, also after a password reset", async () => {
    await enrolInBiometrics("nora");
    // This sign-in passes without a code. It must not make the device trusted, or the biometric
    // one below would skip the code as well.
    await signIn("nora", { isLoginFlow: false, checkDeviceLimit: true });
    await AuthenticationStore.clear();
    expect([await signInAgain("nora"), opened()?.[0]]).toEqual([true, "MFASelectDeliveryMethod"]);
  });

  test("with an expired password goes by the password", async () => {
    await enrolInBiometrics("remy");
    await signInAgain("remy");
    expect(opened()).toEqual(["LoginPassword", { partnerId: 100, isPasswordExpired: true }]);
  });

  test("needs an enrolled user", async () => {
    // A usable token is in the store, but it belongs to another user, and ivy has no enrolment of
    // her own.
    await localBackEnd.signIn("nora"); // whose refresh token is stored
    expect(await signInAgain("ivy")).toBe(false);
  });

  test("is given up within ten seconds on a silent network, whose late tokens sign nobody in", async () => {
    await enrolInBiometrics("nora");
    let answer = (_tokens: TokenResponse) => {};
    // The exchange stays open until answer is called, so only the service's own time limit can end
    // the wait.
    jest.spyOn(AuthApi, "getRefreshToken").mockReturnValue(new Promise((resolve) => (answer = resolve)));
    network.isSwallowing = true;
    http.request("https://api.example/").catch(() => {}); // finds the network silent
    const end = signInAgain("nora");
    await jest.advanceTimersByTimeAsync(9500);
    // The network works again before the late tokens arrive. What keeps the user out is then the
    // abandoned attempt and not a lack of connection.
    network.isSwallowing = false;
    // If the sign-in were still pending, the plain string would win the race, and the test would
    // fail at once instead of hanging.
    expect(await Promise.race([end, "waiting"])).toBe(false);
    answer({ access_token: "late", refresh_token: "late", expires_in: 60 });
    await jest.advanceTimersByTimeAsync(1000);
    expect(await AuthenticationStore.exists()).toBe(false);
  });
});

describe("a sign-in that was given up at the code", () => {
  test("leaves the next user no token of its brand", async () => {
    await signIn("otis");
    expect(await AccountStore.isBWDUser.get()).toBe(true);
    // Forgets the first user's requests, which may rightly carry the header.
    sent().mockClear();
    await signIn("nora");
    // Without this, the loop below would also pass over an empty list.
    expect(sent().mock.calls.length).toBeGreaterThan(3);
    for (const [, request] of sent().mock.calls) expect(request?.headers).not.toHaveProperty("BWDAuthToken");
  });

  test("leaves the next user nothing of its account, even when the new account's data doesn't arrive", async () => {
    await signIn("nora");
    // Sets by hand what an earlier account could have left behind, because the sign-in above
    // doesn't produce these values itself.
    AccountStore.hideBilling = true; // as for some partners
    await AccountStore.isAuth0SSOUser.set(true);
    await VpnStore.vpnPassword.set("hers"); // of a logout that the app's end has cut short
    // With both requests failing, no new data can cover the old. The empty values below can only
    // come from clearing.
    for (const route of ["getAccountInformation", "getPartnerDetails"]) localBackEnd.answer(route, { status: 500 });
    await signIn("ivy");
    expect(opened()?.[0]).toMatch(/MFA/);
    const { _unifiedAccountInfo: account } = await AccountStore.accountInfo.get();
    expect([account.email, AccountStore.memberId, AccountStore.hideBilling]).toEqual(["", "", false]);
    expect([await AccountStore.isAuth0SSOUser.get(), await VpnStore.vpnPassword.get()]).toEqual([false, ""]);
  });
});

describe("the business app's sign-on with the identity token", () => {
  const checked = "ValidateIfEmailExist";
  const tokenOf = async (name: string) =>
    (await hostedIdentity("", "").authorize({ email: emailOf(name) } as WebSignOn)).idToken;
  const signOn = async (idToken: string) => {
    // Stays in force for the rest of the test, until beforeEach restores the mocks.
    jest.spyOn(ConfigService, "isCorvaneBusinessApp").mockReturnValue(true);
    const { partnerId } = localBackEnd.account("hugo");
    // No typed address is passed: the one that gets checked comes out of the identity token.
    await AuthenticationService.authenticateSSOUser(idToken, partnerId, { navigate }, true);
    return [opened()?.[1], await alerts(), await AuthenticationStore.exists()];
  };
  const emailStep = expect.objectContaining({ screen: "LoginEmail" });
  const { Login, Common } = MessageConstants;

  test.each([
    ["a consumer", () => {}, Login.incorrectAppMessage],
    ["somebody who can't be checked", () => localBackEnd.answer(checked, { status: 500 }), Common.error],
  ])("of %s signs nobody on, whatever address was typed", async (_who, prepare, message) => {
    prepare();
    expect(await signOn(await tokenOf("hugo"))).toEqual([emailStep, [message], false]);
    // The account is checked before the token is exchanged, so a refused user never gets as far as
    // this request.
    expect(localBackEnd.requests("connect/token")).toEqual([]);
  });

  test("of its own customer, of who belongs to no app, or without an address is left to the service", async () => {
    const pinScreen = expect.objectContaining({ screen: "CreatePin" });
    const idToken = await tokenOf("hugo");
    localBackEnd.change("hugo", { app: "CorvaneBusiness" });
    expect(await signOn(idToken)).toEqual([pinScreen, [], true]);
    // An empty answer names no app. That is not taken as a refusal, unlike the failed request in
    // the test above.
    localBackEnd.answer(checked, { body: {} });
    expect(await signOn(idToken)).toEqual([pinScreen, [], true]);
    // An identity token has three parts joined by dots. The middle one, with the claims, is
    // swapped for one that holds no address, so there is nothing to check beforehand.
    const [head, , signature] = idToken.split(".");
    await signOn([head, btoa(JSON.stringify({ sub: "hugo" })), signature].join("."));
    // One request for each of the three sign-ons shows that the last one was let through to the
    // service too.
    expect(localBackEnd.requests("connect/token")).toHaveLength(3);
  });
});

describe("an answer that comes after its sign-in was over", () => {
  /** A hosted sign-on whose token is on its way. Answers how to let it arrive. */
  async function beginSignOn(answer?: Parameters<typeof localBackEnd.answer>[1]) {
    const { email, partnerId } = localBackEnd.account("hugo");
    const { idToken } = await hostedIdentity("", "").authorize({ email } as WebSignOn);
    // Limited to one use, so that the next user's own token request is answered normally.
    if (answer) localBackEnd.answer("connect/token", { ...answer, times: 1 });
    let release = () => {};
    const isReleased = new Promise<void>((resolve) => (release = resolve));
    let isSent = () => {};
    const hasArrived = new Promise<void>((resolve) => (isSent = resolve));
    // Lets the back end do its work first, then holds the finished response. Only this one call is
    // delayed; the requests after it pass through the spy as usual.
    sent().mockImplementationOnce(async (...call: Parameters<typeof request>) => {
      const response = await request(...call);
      isSent();
      await isReleased;
      return response;
    });
    const end = AuthenticationService.authenticateSSOUser(idToken, partnerId, { navigate }, true);
    await hasArrived;
    // Hands back a function and not the promise itself: an async function would wait for a
    // returned promise, which can't end before release is called.
    return () => {
      release();
      return end;
    };
  }

  test.each([
    ["with tokens", undefined],
    ["with a refusal", { status: 400, body: { error_description: "Refused" } }],
  ])("%s leaves the next user at the code, with her own account", async (_case, answer) => {
    const arrive = await beginSignOn(answer);
    await signIn("nora");
    // Noted before the late answer arrives, to be compared with what is stored afterwards.
    const token = await AuthenticationStore.accessToken.get();
    await arrive();
    // The whole list is compared, so a page opened by the late answer would show up as a second
    // call.
    expect(navigate.mock.calls).toEqual([["MFASelectDeliveryMethod", expect.anything()]]);
    expect([await AuthenticationStore.accessToken.get(), await alerts()]).toEqual([token, []]);
    expect((await AccountStore.accountInfo.get())._unifiedAccountInfo.email).toBe(emailOf("nora"));
  });

  test("signs nobody in who has closed its page", async () => {
    const arrive = await beginSignOn();
    // Ends the attempt while its token is still under way. The tokens that then arrive must be
    // neither stored nor followed by a page.
    await AuthenticationStore.leaveSignIn();
    await arrive();
    expect([navigate.mock.calls, await AuthenticationStore.exists()]).toEqual([[], false]);
  });
});

test("no password and no token gets into records, events or the key-value store", async () => {
  await signIn("nora", { typed: "Secret-1" });
  await signIn("nora");
  // Makes a later step fail after tokens were issued, so that there are records from a time when a
  // token was at hand.
  localBackEnd.answer("get-communication-options", { status: 500 });
  await signIn("otis");
  const secrets = ["Secret-1", password, await AuthenticationStore.accessToken.get(), "brand-"];
  const { recorded, events, screens } = device.telemetry;
  // Errors are spelled out by hand, stack included, because JSON.stringify turns an Error into an
  // empty object and would hide a secret in its message.
  const records = recorded.map(({ error, label }) => `${label} ${error} ${(error as Error).stack}`);
  // Makes sure that failures were recorded at all; with no records the search below would prove
  // little.
  expect(records.length).toBeGreaterThan(1);
  const said = JSON.stringify([records, events, screens]);
  for (const secret of secrets) expect(said).not.toContain(secret);
});
