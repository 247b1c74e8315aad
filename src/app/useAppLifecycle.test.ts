/*
 * Runs the lifecycle hook against a simulated device and back end, and checks where a starting or
 * returning user is taken. `startApp` renders the hook and reports the navigation ready, `leave`
 * and `comeBack` send the app's state changes, and `opened` lists the pages opened since it was
 * last called. The stores outlive a test, so each one starts by clearing the session and the
 * flags. Where a test needs a certain moment, it holds back an answer and releases it by hand.
 */
import { AccountApi } from "@/api/AccountApi";
import { AppConstants } from "@/config/AppConstants";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { StorageService } from "@/stores/StorageService";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { showAlert } from "@/utils/dialogs";
import { isNewer, useAppLifecycle } from "./useAppLifecycle";

/**
 * An empty version requires nothing, since `isNewer` answers false for it.
 */
const versionRequired = (ForceUpdateVersion: string, OS = os === "ios" ? "IOS" : "ANDROID") => ({
  IsSuccess: true,
  mobileAppVersions: [{ OS, ForceUpdateVersion, ForceUpdateMessage: "Please update" }],
});
const hour = 3_600_000;

beforeEach(async () => {
  device.reset();
  device.reachability.change({ isConnected: true });
  // The hook lowers this flag once the back end has answered. Left down, it would keep the next
  // test from asking at all.
  GlobalStore.checkForceUpdate = true;
  GlobalStore.setIAPFlow(false);
  await AuthenticationStore.clear();
  await AccountStore.clear();
  gateway.answers({ GetMobileAppVersion: versionRequired("") });
});

/**
 * The default expiry lies an hour ahead, which keeps the token's renewal out of the tests that
 * aren't about it. A negative `expiresIn` gives a session that has already ended.
 */
async function signIn({ pin = "1234", expiresIn = hour } = {}) {
  await AuthenticationStore.accessToken.set("token");
  await AuthenticationStore.refreshToken.set("refresh");
  await AuthenticationStore.expiry.set(new Date(Date.now() + expiresIn));
  await AuthenticationStore.setAuthenticationPin(pin);
  await AuthenticationStore.setUserLoggedIn(true);
}

async function startApp() {
  const app = await renderLogic(useAppLifecycle);
  // Until this call the hook starts no check of its own, and a return opens no PIN check.
  await app.act(({ onReady }) => onReady());
  return app;
}
type App = Awaited<ReturnType<typeof startApp>>;

const leave = (app: App) => app.act(() => device.appState.change("background"));
const comeBack = (app: App) => app.act(() => device.appState.change("active"));

/** Where the user was taken since the last look, in order. */
function opened({ navigation }: App) {
  const names = navigation.navigate.mock.calls.map(([name]) => name);
  const resets = navigation.resetRoot.mock.calls.map(([{ routes }]) => routes[0].name);
  // Without the clearing, the next look would list the same pages again.
  navigation.navigate.mockClear();
  navigation.resetRoot.mockClear();
  return [...names, ...resets];
}

const isSignedIn = () => AuthenticationStore.exists();

test("a signed-in user is asked for the PIN at the start and at each return; nobody else is", async () => {
  const app = await startApp();
  expect(opened(app)).toEqual([]);
  await signIn();
  for (let returns = 0; returns < 2; returns += 1) {
    await leave(app);
    await comeBack(app);
    expect(opened(app)).toEqual(["CheckPin"]);
  }
  // The start and both returns check the version, but the first answer is kept for the whole run.
  expect(gateway.requests("GetMobileAppVersion")).toHaveLength(1);
});

test("a system dialog that covered the app asks for no PIN, also when it has closed by the return", async () => {
  await signIn();
  GlobalStore.setIAPFlow(true); // of a window that Android has closed
  const app = await startApp();
  expect(opened(app)).toEqual(["CheckPin"]);
  GlobalStore.setIAPFlow(true);
  await leave(app);
  // Both steps share one `act`, because the order is the point: the hook reads the flag while it
  // handles "active", before the caller lowers it.
  await app.act(() => {
    device.appState.change("active");
    GlobalStore.setIAPFlow(false); // what the dialog's caller does with the answer
  });
  expect(opened(app)).toEqual([]);
  await leave(app);
  await comeBack(app);
  expect(opened(app)).toEqual(["CheckPin"]);
});

describe("an expired session", () => {
  test("without a network waits behind the PIN", async () => {
    await signIn({ expiresIn: -hour });
    device.reachability.change({ isConnected: false });
    const app = await startApp();
    expect(opened(app)).toEqual(["CheckPin"]);
    // The renewal is tried only with a connection, so nothing can be refused and the session
    // stays.
    expect([await isSignedIn(), gateway.requests("connect/token")]).toEqual([true, []]);
  });

  test("is renewed unnoticed", async () => {
    await signIn({ expiresIn: -hour });
    gateway.answers({ "connect/token": { access_token: "new", refresh_token: "next", expires_in: 3600 } });
    const app = await startApp();
    expect(opened(app)).toEqual(["CheckPin"]);
    expect(await AuthenticationStore.accessToken.get()).toBe("new");
  });

  test("holds no alert back after the unlock while its renewal hangs", async () => {
    await signIn({ expiresIn: -hour });
    let renew = (_tokens: object) => {};
    gateway.answers({ "connect/token": () => new Promise((resolve) => (renew = resolve)) });
    // Rendered without `onReady`, so the only check is that of the return below. The PIN check
    // isn't opened by the hook here but put on top through `routes`.
    const app = await renderLogic(useAppLifecycle);
    const routes = [{ name: "DrawerMenu" }, { name: "CheckPin" }];
    Object.assign(app.navigation, { getRootState: () => ({ routes }) });
    await leave(app);
    await comeBack(app);
    await app.act(() => showAlert({ title: "Logout" }));
    expect([gateway.requests("connect/token").length, device.alert.open]).toEqual([1, []]);
    // Changes the very array that `getRootState` hands out, as if the user had unlocked.
    routes.pop();
    await app.act(({ onStateChange }) => onStateChange());
    // Taken while the renewal still hangs; after the next line the alert could have waited for it
    // unnoticed.
    const shown = device.alert.open.map(({ title }) => title);
    await app.act(() => renew({ access_token: "new", expires_in: 3600 }));
    expect(shown).toEqual(["Logout"]);
  });

  test.each([
    ["behind the PIN without a word", "CheckPin", []],
    ["at work with a word", "DrawerMenu", ["Your session has ended. Please log in again."]],
  ])("that is refused ends %s, on onboarding and without the server's logout", async (_case, page, told) => {
    await signIn({ expiresIn: -hour });
    // No check runs without `onReady`: it is the request below that meets the refusal.
    const app = await renderLogic(useAppLifecycle);
    Object.assign(app.navigation, { getRootState: () => ({ routes: [{ name: page }] }) });
    gateway.answers({ "connect/token": { error: "invalid_grant" } });
    AccountApi.postInBackground({ endpoint: "any" });
    await app.act(() => jest.advanceTimersByTimeAsync(3000));
    expect(opened(app)).toEqual(["OnboardingPage"]);
    expect([await isSignedIn(), gateway.requests("MobileLogout")]).toEqual([false, []]);
    expect(device.alert.open.map(({ message }) => message)).toEqual(told);
  });
});

// Each case leaves by another way: the empty PIN at the PIN check, the missing token before it,
// and the text that can't be parsed through an exception that the hook catches. The preparations
// are functions, so they run after `beforeEach` and not while the table is built.
test.each([
  ["a PIN", () => signIn({ pin: "" })],
  ["a token", () => signIn().then(() => AuthenticationStore.accessToken.clear())],
  ["readable data", () => signIn().then(() => StorageService.set("authenticationPin", "{"))],
])("a signed-in user without %s begins again on onboarding", async (_missing, prepare) => {
  await prepare();
  const app = await startApp();
  expect(opened(app)).toEqual(["OnboardingPage"]);
  expect([await isSignedIn(), await AuthenticationStore.getUserLoggedIn()]).toEqual([false, false]);
});

describe("the oldest version that may run", () => {
  // Digits count by value, so 5.10.0 is newer than 5.9.3, while 5.2.0 comes after 5.2 only because
  // it is longer.
  test.each([
    ["5.9.3", "5.9.3", false],
    ["5.10.0", "5.9.3", true],
    ["5.2", "5.2.0", false],
    ["5.2.0", "5.2", true],
    ["", "1.0", false],
  ])("%s, while %s is installed", (required, installed, isTooOld) => {
    expect(isNewer(required, installed)).toBe(isTooOld);
  });

  test("keeps an older one at the forced upgrade, however often the user leaves it", async () => {
    await signIn();
    gateway.answers({ GetMobileAppVersion: versionRequired("6.0.0") });
    device.deviceInfo.getVersion = () => "5.0.0";
    const app = await startApp();
    // Has to come before `opened`, which clears the calls.
    expect(app.navigation.navigate).toHaveBeenLastCalledWith("ForceUpgrade", { isForceUpgrade: true });
    // The PIN check comes first because the version is asked for only after it has opened.
    expect(opened(app)).toEqual(["CheckPin", "ForceUpgrade"]);
    await leave(app);
    await comeBack(app);
    // Once an upgrade is known to be required, a return goes straight to it and opens no PIN
    // check.
    expect(opened(app)).toEqual(["ForceUpgrade"]);
    expect(gateway.requests("GetMobileAppVersion")).toHaveLength(1);
  });

  // In both cases the late answer opens the upgrade, the PIN check then covers it, and the upgrade
  // has to open once more on top. In the second case the PIN check replaces the notice by a
  // dispatched action, which `opened` doesn't list, so only the last upgrade is expected.
  test.each([
    ["a return", undefined, ["CheckPin", "ForceUpgrade"]],
    ["a return to the notice of an outage", "ForceUpgrade", ["ForceUpgrade"]], // whose place the PIN check takes
  ])("holds also when the answer comes just as %s opens the PIN check", async (_what, name, last) => {
    await signIn();
    let arrive = (_answer: object) => {};
    gateway.answers({ GetMobileAppVersion: () => new Promise((resolve) => (arrive = resolve)) });
    device.deviceInfo.getVersion = () => "5.0.0";
    const app = await startApp();
    // Ends the wait for the version at once, so the return goes on to the PIN while the answer is
    // still open.
    device.clock.pause = async () => {};
    Object.assign(app.navigation, { getCurrentRoute: () => ({ name }) });
    // Reading the PIN is the last moment before the PIN check opens, so the answer is released
    // inside it.
    jest.spyOn(AuthenticationStore, "getAuthenticationPin").mockImplementationOnce(async () => {
      arrive(versionRequired("6.0.0"));
      await jest.advanceTimersByTimeAsync(100);
      return "1234";
    });
    await leave(app);
    await comeBack(app);
    expect(opened(app)).toEqual(["CheckPin", "ForceUpgrade", ...last]);
  });

  test("keeps nobody waiting whose network doesn't answer", async () => {
    await signIn();
    gateway.answers({ GetMobileAppVersion: () => new Promise(() => {}) });
    const app = await startApp();
    expect(opened(app)).toEqual(["CheckPin"]);
  });

  test("tells of no outage that a later check has found to be over", async () => {
    const outage = new Error(AppConstants.appDetails.forceUpdate.offlineModeEnabled);
    gateway.answers({ GetMobileAppVersion: () => Promise.reject(outage) });
    const app = await startApp();
    expect(opened(app)).toEqual(["ForceUpgrade"]);
    let fail = (_error: Error) => {};
    // The first return's request hangs and the second finds no outage. A failed request leaves the
    // flag up, so both returns really ask.
    for (const answer of [() => new Promise((_resolve, reject) => (fail = reject)), versionRequired("")]) {
      gateway.answers({ GetMobileAppVersion: answer });
      await leave(app);
      await comeBack(app);
    }
    // The failure belongs to a check that is no longer the latest, and so it opens no notice.
    await app.act(() => fail(outage));
    expect(opened(app)).toEqual([]);
  });

  test("is asked for again after a broken connection, but not after an answer that lacks this platform", async () => {
    gateway.answers({ GetMobileAppVersion: () => Promise.reject(new TypeError("Network request failed")) });
    const app = await startApp();
    gateway.answers({ GetMobileAppVersion: versionRequired("9", "OTHER") });
    for (let returns = 0; returns < 3; returns += 1) {
      await leave(app);
      await comeBack(app);
    }
    // One request failed at the start and one was answered at the first return. The answer without
    // this platform is recorded as an error too, but it counts as an answer, so the other two
    // returns don't ask.
    expect(gateway.requests("GetMobileAppVersion")).toHaveLength(2);
    expect(telemetry.errors.filter((label) => label === "Force Update")).toHaveLength(2);
    expect(opened(app)).toEqual([]);
  });
});

test("a return is told to the sign-on in another browser, and to the PIN check unless its prompt is open", async () => {
  const app = await startApp();
  const { checkPin } = GlobalStore;
  const { appAuth } = RegistrationStore;
  const signals = () => [appAuth.showAuthentication, checkPin.showAuthentication];
  // The values mean nothing by themselves; a flip is the signal. That is why the test compares
  // with what it found.
  const before = signals();
  RegistrationStore.isExternalSSOFlowInitiated = true;
  await leave(app);
  await comeBack(app);
  expect(signals()).toEqual(before.map((signal) => !signal));
  RegistrationStore.isExternalSSOFlowInitiated = false;
  checkPin.isAuthenticationInitiated = true;
  await leave(app);
  await comeBack(app);
  checkPin.isAuthenticationInitiated = false;
  // Unchanged since the first return: neither signal has flipped a second time.
  expect(signals()).toEqual(before.map((signal) => !signal));
});
