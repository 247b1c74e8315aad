/*
 * Runs the landing logic against a fake device and a fake back end, and checks what the screen
 * shows, what the native client was asked for and which session reports went out. The shared tests
 * run on both platforms and branch on os where the clients differ; the two groups at the end each
 * run on one platform and are skipped on the other. Stores and device outlive a test, so the setup
 * before each one puts them back. Time is faked as well: waiting fires timers, while setting the
 * system time moves only the clock.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import type { VPNEvents } from "@/platform/modules/VPNModule";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { VpnStore } from "@/stores/VpnStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useVpnLandingLogic } from "./useVpnLandingLogic";

/**
 * An account that lets a switch-on through. Tests spread it and spoil one or two fields.
 */
const account = { username: "nora", password: "tunnel", token: "token", isDeviceLimitExceeded: false, hasError: false };
const fails = () => Promise.reject(new Error("down"));
/**
 * Stands in for a native call that resolves but reports no event, so the logic is left waiting.
 */
const silence = async () => {};
const off = { vpnSelected: false, showLoading: false };
const on = { vpnSelected: true, showLoading: false };
/**
 * The part of the logic's result that shows an open error dialog with the named message.
 */
const text = (name: keyof typeof MessageConstants.VPN) => ({
  vpnErrorDialogState: { showErrorDialog: true, errorMessage: MessageConstants.VPN[name] },
});

const called = (name: string) => device.VPNModule.calls.filter((call) => call.name === name);
/**
 * The status of each session report in the order sent, so ["ACTIVE", "INACTIVE"] is one connection
 * from start to end.
 */
const reports = () =>
  (gateway.requests("InsertVPNSessionDetails") as { SessionStatus: string }[]).map((sent) => sent.SessionStatus);

async function open() {
  const screen = await renderLogic(useVpnLandingLogic);
  // The helpers are added to the screen object itself rather than to a copy, so screen.logic goes
  // on giving the latest result.
  return Object.assign(screen, {
    turn: (isOn: boolean) => screen.act((logic) => logic.handleVPNSwitchChange(isOn)),
    wait: (milliseconds: number) => screen.act(() => jest.advanceTimersByTimeAsync(milliseconds)),
    // Several events are reported in one act with no wait between them, so a later one can arrive
    // while the first is still being handled.
    hear: <Name extends keyof VPNEvents>(event: Name, ...told: VPNEvents[Name][]) =>
      screen.act(() => told.map((data) => device.VPNModule.report(event, data))),
  });
}

/**
 * Checks the connected state before handing the screen over, so a failed start shows up here and
 * not in a later expectation.
 */
async function openConnected() {
  const screen = await open();
  await screen.turn(true);
  expect(screen.logic).toMatchObject(on);
  return screen;
}

// The store is cleared before its values are set, or they would be lost again. The accepted
// disclosure matters because an open one holds back the error dialog, and the stored false spares
// iOS the on-demand question. The expiry lies 86,400,000 ms, one day, ahead.
beforeEach(async () => {
  await device.VPNModule.removeConfiguration();
  device.reset();
  GlobalStore.setIAPFlow(false);
  await VpnStore.clear(true);
  await VpnStore.vpnDisclosureAccepted.set(true);
  await VpnStore.iosVPNOptionSelectedValue.set(false);
  await AuthenticationStore.accessToken.set("access");
  await AuthenticationStore.expiry.set(new Date(Date.now() + 86_400_000));
  gateway.answers({ GetVPNAccountDetails: account, InsertVPNSessionDetails: {} });
});

test("a connection is activated once, counted by the phone's clock and reported at both ends", async () => {
  const screen = await openConnected();
  // The session is held back until the clock's first tick, one second after it was shown.
  expect(screen.logic.shownSession).toBeUndefined();
  await screen.wait(1000);
  const drawn = screen.logic;
  expect(drawn.shownSession).toMatchObject({ server: "New York", address: "198.51.100.7" });
  // The first tick came at 1 s. The clock then jumps by 60 s without firing a timer and the next
  // tick comes 1 s later, so the seconds read 1 + 60 + 1 = 62. Counting ticks would give 2.
  jest.setSystemTime(Date.now() + 60_000); // in the background, where no timer runs
  await screen.wait(1000);
  expect(drawn.vpnClock.seconds).toBe(62);
  // The very same object: the later tick changed the box of seconds without a new result from the
  // hook.
  expect(screen.logic).toBe(drawn);

  await screen.turn(false);
  expect(screen.logic).toMatchObject({ ...off, shownSession: undefined });
  expect(gateway.requests("InsertVPNSessionDetails")).toMatchObject([
    { SessionStatus: "ACTIVE", VirtualLoation: "New York", Duration: 0 },
    { SessionStatus: "INACTIVE", VirtualLoation: "New York", Duration: 62, Traffic: 1024 },
  ]);
  await screen.turn(true);
  expect(screen.logic).toMatchObject(on);
  // Two connections, yet only two account requests: one for the credentials and one for the
  // activation. The second connection needs neither.
  expect(gateway.requests("GetVPNAccountDetails")).toMatchObject([{ Action: "" }, { Action: "ACTIVE" }]);
  expect([GlobalStore.isIAPFlow, telemetry.errors]).toEqual([false, []]);
});

test("a connection that has outlived the app goes on from its start, and isn't reported again", async () => {
  // The record is written before the screen opens, as if an earlier run had left it. It began 3600
  // s ago, so the first tick shows 3601.
  await VpnStore.isVpnConnected.set(true);
  await VpnStore.vpnStartDate.set(new Date(Date.now() - 3_600_000));
  const screen = await open();
  await screen.wait(1000);
  expect(screen.logic).toMatchObject({ ...on, vpnClock: { seconds: 3601 } });
  expect(reports()).toEqual([]);
  // iOS hands over the credentials again, with true as the third argument because a connection is
  // on record. On Android no such call is expected.
  expect(called("authenticateVpnFor").map((call) => call.arguments)).toEqual(
    os === "ios" ? [["nora", "tunnel", true]] : [],
  );
});

test("reports that fail don't keep the connection from starting or ending", async () => {
  gateway.answers({ InsertVPNSessionDetails: fails });
  const screen = await openConnected();
  await screen.turn(false);
  expect(screen.logic).toMatchObject(off);
  expect(await VpnStore.isVpnConnected.get()).toBe(false);
  // On iOS the failed report rejects inside the attempt around each end, which gives one error for
  // the start and one for the stop. Android is expected to record one in all.
  expect(telemetry.errors).toEqual(os === "ios" ? ["VPN Start.", "VPN Stop."] : ["Insert Vpn Session Details."]);
});

test("the late answer to an end's report doesn't take the next connection off the record", async () => {
  const screen = await openConnected();
  // Keeps the resolver of the first end's report, so the test can choose when the answer comes.
  // Later reports are answered at once again.
  let answer = (_answer: object) => {};
  gateway.answers({ InsertVPNSessionDetails: () => new Promise((resolve) => (answer = resolve)) });
  await screen.turn(false);
  gateway.answers({ InsertVPNSessionDetails: {} });
  await screen.turn(true);
  // The old report is answered only now, with the second connection up. It must not clear the
  // record that now belongs to that one.
  await screen.act(() => answer({}));
  expect(screen.logic).toMatchObject(on);
  expect(await VpnStore.isVpnConnected.get()).toBe(true);
});

test("a client that never answers leaves neither the spinner nor the PIN check switched off", async () => {
  device.VPNModule.prepareStartProfile = silence;
  // The login is accepted but no "Connected" follows, so the spinner has nothing but the time
  // limit to end it.
  device.VPNModule.authenticateVpnFor = async () => [true];
  const screen = await open();
  await screen.turn(true);
  // With no connection on record these two states must not end the switch-on. Leaving the screen
  // and coming back loads it again, which must not take the spinner away either.
  await screen.hear("VpnStateChanged", { state: "DisConnected" }, { state: "Invalid" });
  await screen.navigation.blur();
  await screen.navigation.focus();
  // After 30 s the wait is still on, and after 40 s in all it must be over. The limit lies between
  // the two.
  await screen.wait(30_000);
  expect([screen.logic.showLoading, GlobalStore.isIAPFlow]).toEqual([true, os === "android"]);
  await screen.wait(10_000);
  expect(screen.logic).toMatchObject(off);
  expect(GlobalStore.isIAPFlow).toBe(false);
});

test("a double tap starts one connection", async () => {
  const screen = await open();
  // Both calls use the handler of one and the same render, so the second can't rely on a redraw to
  // hold it back.
  await screen.act((logic) => [true, true].map(logic.handleVPNSwitchChange));
  expect(screen.logic).toMatchObject(on);
  expect(called(os === "ios" ? "authenticateVpnFor" : "setupVPNAccount")).toHaveLength(1);
});

test("a client that fails at the switch says so", async () => {
  // With the account already set up, Android records this failure as "VPN Start."; without that,
  // the same failing call is recorded as "Load Vpn Account Details.", as a test further down
  // shows.
  await VpnStore.isVpnAccountSetup.set(true);
  device.VPNModule.prepareStartProfile = fails;
  device.VPNModule.initializeVPNSDK = fails;
  const screen = await open();
  await screen.turn(true);
  await screen.wait(100);
  expect(screen.logic).toMatchObject(off);
  expect(device.alert.open).toMatchObject([{ message: MessageConstants.Common.error }]);
  expect(telemetry.errors).toEqual([os === "ios" ? "VPN Connect On Demand" : "VPN Start."]);
  expect(GlobalStore.isIAPFlow).toBe(false);
});

// The empty answer has no error flag but no credentials either, and that alone makes it unusable.
// The second has a password but lacks the name.
test.each([[{}], [{ ...account, username: "", hasError: true }]])("the account %j starts nothing", async (answer) => {
  gateway.answers({ GetVPNAccountDetails: answer });
  const screen = await open();
  // Clears a message that opening may have left, so the one expected below has to come from the
  // switch-on.
  await screen.act((logic) => logic.handleErrorDialog());
  await screen.turn(true);
  expect(screen.logic).toMatchObject({ ...off, ...text("authenticationError") });
  expect([...called("prepareStartProfile"), ...called("authenticateVpnFor")]).toEqual([]);
});

test("a switch-off without a connection ends at once, and a closed screen leaves the events to the app", async () => {
  const screen = await open();
  await screen.turn(false);
  expect(screen.logic).toMatchObject(off);
  // Unmounting ends the subscriptions, so the events that follow must not lead to a report from
  // this screen.
  screen.unmount();
  await screen.hear("VpnStateChanged", { state: "Connected" });
  await screen.hear("VpnNetworkState", { state: "VPN_NETWORK_STATE_ACTIVATED" });
  expect([VpnStore.isVPNScreenLoaded, reports()]).toEqual([false, []]);
});

(os === "android" ? describe : describe.skip)("on Android", () => {
  test("the device limit blocks the switch until the back end admits the device", async () => {
    gateway.answers({ GetVPNAccountDetails: { ...account, isDeviceLimitExceeded: true } });
    const full = await open();
    await full.act((logic) => logic.handleErrorDialog());
    await full.turn(true);
    expect(full.logic).toMatchObject({ ...off, ...text("deviceLimitMessage") });
    // The limit is checked before the permissions, so the user isn't asked for what can't be used
    // yet.
    expect(called("checkPermissions")).toEqual([]);
    // Closed before the second screen opens, so that only one of them hears the client.
    full.unmount();
    gateway.answers({ GetVPNAccountDetails: account });
    await openConnected();
  });

  test("a permission that stays unanswered is refused", async () => {
    // Two permissions are wanted but only one answer comes back. The missing one has to count as a
    // refusal, even though every answer given is "granted".
    device.VPNModule.checkPermissions = async () => ["ONE", "TWO"];
    device.permissions.requestAll = async () => ["granted"];
    const screen = await open();
    await screen.turn(true);
    expect(screen.logic).toMatchObject({ ...off, ...text("permissionError") });
    expect(called("setupVPNAccount")).toEqual([]);
  });

  // Each row holds the event, its data, the milliseconds after which the PIN check must be back,
  // and the message shown, if there is one. The literal types let hear match each event with its
  // data.
  test.each([
    ["CancelVPN", undefined, 100, undefined],
    ["VpnNetworkState", { state: "VPN_NETWORK_STATE_NO_PERMISSION" }, 1000, "permissionError"],
    ["VpnMgrErrorType", { state: "ACCOUNT_ERROR_DEVICE_LIMIT_REACHED", error: "full" }, 0, "deviceLimitMessage"],
  ] as const)("%s ends the wait for the consent", async (event, data, delay, shown) => {
    device.VPNModule.prepareStartProfile = silence;
    const screen = await open();
    await screen.turn(true);
    await screen.hear(event, data);
    // A row without a message spreads undefined, which adds nothing to the expectation.
    expect(screen.logic).toMatchObject({ ...off, ...(shown && text(shown)) });
    await screen.wait(delay);
    expect(GlobalStore.isIAPFlow).toBe(false);
  });

  test("who leaves the consent unanswered is asked for the PIN hours later, though no timer has run", async () => {
    device.VPNModule.prepareStartProfile = silence;
    const screen = await open();
    await screen.turn(true);
    expect(GlobalStore.isIAPFlow).toBe(true);
    // Only the clock moves by three hours. The flag must therefore compare times when it is read,
    // since a timer would still be pending.
    jest.setSystemTime(Date.now() + 3 * 3_600_000);
    expect(GlobalStore.isIAPFlow).toBe(false);
  });

  test("an activation that fails says so, and leaves the switch off and the PIN check on", async () => {
    device.VPNModule.prepareStartProfile = fails;
    const screen = await open();
    await screen.turn(true);
    await screen.wait(100);
    expect(screen.logic).toMatchObject(off);
    expect(device.alert.open).toMatchObject([{ message: MessageConstants.Common.error }]);
    expect([GlobalStore.isIAPFlow, telemetry.errors]).toEqual([false, ["Load Vpn Account Details."]]);
  });

  test("an error takes the tunnel down without a dialog, and without a report when the traffic isn't known", async () => {
    const screen = await openConnected();
    // The usage query reports an error before it resolves, so the amount of traffic stays unknown
    // and no "INACTIVE" is expected.
    device.VPNModule.getUsageSession = async () =>
      void device.VPNModule.report("VpnUsageStatus", { state: "VPN_USAGE_ERROR", list: null });
    await screen.hear("VpnMgrErrorType", { state: "OTHER", error: "broken" });
    expect(screen.logic).toMatchObject({ ...off, vpnErrorDialogState: { showErrorDialog: false } });
    expect([called("deactivateVpn").length, reports(), telemetry.errors]).toEqual([1, ["ACTIVE"], ["VPN Error"]]);
  });

  test("the traffic of one connection, told late, doesn't show the next one as off", async () => {
    const screen = await openConnected();
    // The usage query stays silent, so the first connection ends without its traffic and its
    // closing report doesn't go out.
    device.VPNModule.getUsageSession = async () => undefined;
    await screen.turn(false);
    await screen.turn(true);
    // This answer belongs to the first connection but arrives during the second. It must neither
    // end that one nor send an "INACTIVE" for it.
    await screen.hear("VpnUsageStatus", { state: "VPN_USAGE_SUCCESS", list: 1024 });
    expect(screen.logic).toMatchObject(on);
    expect([await VpnStore.isVpnConnected.get(), reports()]).toEqual([true, ["ACTIVE", "ACTIVE"]]);
  });

  test.each(["VPN_NETWORK_STATE_DEACTIVATING", "VPN_NETWORK_STATE_DISCONNECTED"])(
    "after %s no connection is shown as up, not even one whose address wasn't known yet",
    async (end) => {
      const screen = await openConnected();
      await screen.hear("VpnNetworkState", { state: end });
      expect(screen.logic).toMatchObject(off);
      expect([VpnStore.vpnConnected.isVPNConnected, reports()]).toEqual([false, ["ACTIVE", "INACTIVE"]]);
      // The activation and its end arrive together, so the end comes before the address of the new
      // connection is known.
      await screen.hear("VpnNetworkState", { state: "VPN_NETWORK_STATE_ACTIVATED" }, { state: end });
      expect(screen.logic).toMatchObject(off);
    },
  );
});

(os === "ios" ? describe : describe.skip)("on iOS", () => {
  test("the first switch-on asks whether to connect on demand, and no is an answer too", async () => {
    // Takes back the answer given in the setup, so this switch-on is the first one.
    await VpnStore.iosVPNOptionSelectedValue.clear();
    const screen = await open();
    await screen.turn(true);
    expect(screen.logic).toMatchObject({ ...off, showConnectOnDemand: true });
    await screen.act((logic) => logic.handleConnectOnDemandDialog(false));
    await screen.turn(false);
    await screen.turn(true);
    expect(screen.logic).toMatchObject({ ...on, showConnectOnDemand: false });
    // The stored false is used for both connections, and the question isn't put a second time.
    expect(called("initializeVPNSDK").map((call) => call.arguments)).toEqual([[false], [false]]);
  });

  // Without a connection on record a "NetworkError" has no text of its own, so it ends the
  // switch-on without a dialog.
  test.each([
    ["ConnectionError", text("connectionIssue")],
    ["NetworkError", { vpnErrorDialogState: { showErrorDialog: false } }],
  ])("%s ends a switch-on", async (error, shown) => {
    device.VPNModule.authenticateVpnFor = async () => [true];
    const screen = await open();
    await screen.turn(true);
    await screen.hear("ErrorReceived", { error });
    expect(screen.logic).toMatchObject({ ...off, ...shown });
  });

  test("a state that comes twice is reported once, and a network error ends the connection with its text", async () => {
    const screen = await open();
    await screen.hear("VpnStateChanged", { state: "Connected" }, { state: "Connected" });
    // The same error does have a text while a connection is up, so the text must be chosen before
    // the connection is ended.
    await screen.hear("ErrorReceived", { error: "NetworkError" });
    expect(screen.logic).toMatchObject({ ...off, ...text("networkError") });
    expect(reports()).toEqual(["ACTIVE", "INACTIVE"]);
  });
});
