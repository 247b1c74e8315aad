import { useVpnLandingLogic } from "@/features/deviceSecurity/vpn/useVpnLandingLogic";
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import { eventChannel } from "@/platform/eventChannel";
import { http } from "@/platform/http";
import { os } from "@/platform/os";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { defaultServiceSections } from "@/stores/accountRecords";
import { GlobalStore } from "@/stores/GlobalStore";
import { VpnStore } from "@/stores/VpnStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useLogout } from "./useLogout";
import { useVpnEvents } from "./useVpnEvents";

const onAndroid = os === "android" ? test : test.skip;
const onIos = os === "ios" ? test : test.skip;
const agreed = { MobileLogout: { hasError: false }, RemoveVPNDevice: { hasError: false }, InsertVPNSessionDetails: {} };

let announced: boolean[] = [];
eventChannel.listen<{ isLogOutSuccess: boolean }>("LogOutUser", (event) => announced.push(event.isLogOutSuccess));

const isSignedIn = async () => (await AuthenticationStore.exists()) && (await AuthenticationStore.getUserLoggedIn());
const alerts = async () => {
  await jest.advanceTimersByTimeAsync(100);
  return device.alert.open.map(({ message }) => message);
};

/** A signed-in subscriber who has the VPN. */
async function openApp({ isVpnConnected = false } = {}) {
  await AuthenticationStore.accessToken.set("token");
  await AuthenticationStore.setAuthenticationPin("1234");
  await AuthenticationStore.setUserLoggedIn(true);
  await AccountStore.serviceSections.set({ ...defaultServiceSections, showVPN: true });
  await VpnStore.vpnPassword.set("secret");
  if (isVpnConnected) await VpnStore.assignVpnConnect(true);
  return renderLogic(() => ({ ...useLogout(), ...useVpnEvents() }));
}

beforeEach(() => {
  device.reset();
  announced = [];
  GlobalStore.setIAPFlow(false);
});

test("a store that can't be cleared keeps nothing else of the user", async () => {
  const { logic } = await openApp();
  jest.spyOn(AccountStore, "clear").mockRejectedValue(new Error("The device refuses to write"));
  expect(await logic.resetOnLogout()).toBe(false);
  expect([await isSignedIn(), await AuthenticationStore.getAuthenticationPin()]).toEqual([false, ""]);
  expect(await VpnStore.vpnPassword.get()).toBe("");
});

test("the silent logout too leaves English texts, and no checks for a screen to run", async () => {
  const { logic } = await openApp();
  I18nService.setRegionBasedOnLanguage("French");
  rebuildLocalisedTables();
  GlobalStore.setCheckUpdatedTermsCondition(true);
  GlobalStore.setScanDevice(true);
  await logic.logoutWithSilentApiCall(true);
  expect(MessageConstants.Common.yes).toBe("Yes");
  expect(GlobalStore).toMatchObject({ checkUpdatedTermsCondition: false, scanDevice: false });
});

test("a forced logout ends on onboarding without a network, and spares the server a token that it has ended", async () => {
  for (const isFromUserToken of [false, true]) {
    const { logic, navigation } = await openApp();
    await (os === "ios" ? logic.logoutWithSilentApiCall(isFromUserToken) : logic.logoutAndroid(true, isFromUserToken));
    const root = { routes: [{ name: "OnboardingPage", params: { screen: "Onboarding" } }] };
    expect(navigation.resetRoot).toHaveBeenCalledWith(expect.objectContaining(root));
    expect(await isSignedIn()).toBe(false);
  }
  expect(gateway.requests("MobileLogout")).toHaveLength(1);
});

test("a forced logout clears the phone on a network that swallows everything, and the server gets the old token", async () => {
  const swallowed = () => new Promise(() => {});
  gateway.answers({ MobileLogout: swallowed, RemoveVPNDevice: swallowed });
  const { logic, navigation } = await openApp();
  void (os === "ios" ? logic.logoutWithSilentApiCall(false) : logic.logoutAndroid(true, false));
  await jest.advanceTimersByTimeAsync(3000); // the VPN's share
  expect([await isSignedIn(), await AuthenticationStore.getAuthenticationPin()]).toEqual([false, ""]);
  expect(navigation.resetRoot).toHaveBeenCalledTimes(1);
  const sent = jest.mocked(http.request).mock.calls.find(([, request]) => request?.body?.includes("MobileLogout"));
  expect(sent?.[1]?.headers).toMatchObject({ Authorization: "Bearer token" });
});

test("a forced logout that a faster one has overtaken leaves the next user alone", async () => {
  let answerLate = (_answer: object) => {};
  gateway.answers({ ...agreed, RemoveVPNDevice: () => new Promise((resolve) => (answerLate = resolve)) });
  const screen = await openApp();
  await screen.act(({ logoutAndroid, logoutWithSilentApiCall }) => {
    void (os === "ios" ? logoutWithSilentApiCall(false) : logoutAndroid(true, false));
  });
  await screen.act((logic) => logic.resetOnLogoutAndNavigateToOnboarding());
  await openApp();
  await screen.act(() => answerLate({ hasError: false }));
  expect(await isSignedIn()).toBe(true);
  expect(gateway.requests("MobileLogout")).toEqual([]);
});

describe("the user's own logout", () => {
  beforeEach(() => {
    if (os === "ios") device.clock.pause = async () => {}; // there the logout itself waits for the VPN's client
  });

  test("waits a minute for a slow server, and a later yes still ends it", async () => {
    let answerLate = (_answer: object) => {};
    gateway.answers({ ...agreed, MobileLogout: () => new Promise((resolve) => (answerLate = resolve)) });
    const screen = await openApp();
    void (os === "ios" ? screen.logic.logoutIOS() : screen.logic.logoutAndroid(false, false));
    await jest.advanceTimersByTimeAsync(50_000);
    expect(await alerts()).toEqual([]);
    await jest.advanceTimersByTimeAsync(12_000);
    expect([await isSignedIn(), await alerts()]).toEqual([true, ["Not able to log out user"]]);
    await screen.act(() => answerLate({ hasError: false }));
    expect(await isSignedIn()).toBe(false);
  });

  onIos("goes through once the VPN is down and the server agrees", async () => {
    gateway.answers(agreed);
    const { logic } = await openApp({ isVpnConnected: true });
    expect(await logic.logoutIOS()).toBe(true);
    expect(await isSignedIn()).toBe(false);
    expect(gateway.requests("InsertVPNSessionDetails")).toMatchObject([{ Traffic: 1024, SessionStatus: "INACTIVE" }]);
  });

  onIos.each([
    ["the server refuses", { MobileLogout: { hasError: true } }],
    ["the phone stays on the VPN account", { RemoveVPNDevice: { hasError: true } }],
  ])("changes nothing when %s", async (_case, refusal) => {
    gateway.answers({ ...agreed, ...refusal });
    const { logic } = await openApp({ isVpnConnected: true });
    expect(await logic.logoutIOS()).toBe(false);
    expect([await isSignedIn(), await alerts()]).toEqual([true, ["Not able to log out user"]]);
  });

  onIos("leaves nobody in the frame of an account that is signed out, whatever stayed behind", async () => {
    gateway.answers(agreed);
    const { logic, navigation } = await openApp();
    jest.spyOn(AccountStore, "clear").mockRejectedValue(new Error("The device refuses to write"));
    expect(await logic.logoutIOS()).toBe(false);
    expect(navigation.resetRoot).toHaveBeenCalled();
  });

  onAndroid.each([
    ["the server refuses", { MobileLogout: { hasError: true } }],
    ["the phone stays on the VPN account", { RemoveVPNDevice: { hasError: true } }],
  ])("gives the drawer back when %s, and the next return asks for the PIN", async (_case, refusal) => {
    gateway.answers({ ...agreed, ...refusal });
    const { logic } = await openApp();
    GlobalStore.setIAPFlow(true);
    await logic.logoutAndroid(false, false);
    expect([await isSignedIn(), await alerts()]).toEqual([true, ["Not able to log out user"]]);
    expect([announced, GlobalStore.isIAPFlow]).toEqual([[false], false]);
  });
});

describe("a logout while the VPN is connected", () => {
  onAndroid.each([false, true])(
    "reports the session once, then leaves the VPN account and happens once; the VPN screen is open: %s",
    async (isVpnScreenOpen) => {
      let takeReport = (_answer: object) => {};
      gateway.answers({ ...agreed, InsertVPNSessionDetails: () => new Promise((resolve) => (takeReport = resolve)) });
      device.VPNModule.getUsageSession = async () => undefined;
      const screen = await openApp({ isVpnConnected: true });
      const vpnScreen = isVpnScreenOpen ? await renderLogic(useVpnLandingLogic) : undefined;
      const tellTraffic = (list: number) =>
        screen.act(() => device.VPNModule.report("VpnUsageStatus", { state: "VPN_USAGE_SUCCESS", list }));
      await screen.act((logic) => logic.addVpnEmitter());
      await screen.act((logic) => logic.logoutAndroid(false, false));
      await tellTraffic(77);
      expect([await isSignedIn(), gateway.requests("RemoveVPNDevice")]).toEqual([true, []]);
      await screen.act(() => takeReport({}));
      expect([await isSignedIn(), gateway.requests("RemoveVPNDevice").length]).toEqual([false, 1]);
      await tellTraffic(88);
      expect(announced).toEqual([true]);
      expect(gateway.requests("InsertVPNSessionDetails")).toMatchObject([{ Traffic: 77 }]);
      vpnScreen?.unmount();
    },
  );

  onAndroid.each([
    ["the user's own", false],
    ["a forced one", true],
  ])("goes on when the VPN never tells the traffic: %s", async (_asked, isForced) => {
    gateway.answers(agreed);
    device.VPNModule.getUsageSession = () => Promise.reject(new Error("The client is gone"));
    const { logic } = await openApp({ isVpnConnected: true });
    await logic.logoutAndroid(isForced, false);
    await jest.advanceTimersByTimeAsync(2000);
    expect(await isSignedIn()).toBe(true);
    await jest.advanceTimersByTimeAsync(1000);
    expect(await isSignedIn()).toBe(false);
  });
});

test("listening again replaces the listeners: one event is handled once", async () => {
  gateway.answers(agreed);
  const screen = await openApp({ isVpnConnected: os === "android" });
  await screen.act((logic) => logic.addVpnEmitter());
  await screen.act((logic) => logic.addVpnEmitter());
  if (os === "android") {
    await screen.act(() => device.VPNModule.report("VpnNetworkState", { state: "VPN_NETWORK_STATE_DISCONNECTED" }));
    expect(gateway.requests("InsertVPNSessionDetails")).toMatchObject([{ Traffic: 1024 }]);
  } else {
    await screen.act(() => device.VPNModule.report("ErrorReceived", { error: "WrongCredentialError" }));
    expect(await alerts()).toEqual(["Incorrect Credentials"]);
  }
});
