import { act } from "@testing-library/react-native";
import { deviceRisk } from "@/platform/modules/deviceRisk";
import { riskLibrary } from "@/platform/modules/riskLibrary";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { defaultServiceSections } from "@/stores/accountRecords";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { TasBridge } from "./TasBridge";
import { usePhoneScanCheck } from "./usePhoneScanCheck";

const onAndroid = os === "android" ? test : test.skip;
const fails = () => Promise.reject(new Error("native"));
const sound = { "device.emulator": 0, "malware.any": 0, "os.rooted.hiders": 0, "os.rooted": 0 };

/** A library that finds `values`. Those of its functions that `answers` names behave otherwise. */
function playLibrary(values: Record<string, number>, answers: Record<string, () => Promise<object>> = {}) {
  const items = Object.entries(values).map(([name, value]) => ({
    name,
    value,
    lastCalculated: "77",
    additionalData: "",
  }));
  const library = riskLibrary(async () => items);
  deviceRisk.call = async (name, ...given) => ({
    ...(await ((answers[name] ?? answers[`${given[1]}`])?.() ?? library.call(name, ...given))),
  });
}

async function scan() {
  GlobalStore.setScanDevice(true);
  const screen = await renderLogic(usePhoneScanCheck);
  await screen.act((logic) => logic.performHtgScan());
  return screen;
}
const found = () => HtgScanStore.currentRisks.map(({ scanElement, scanValue }) => `${scanElement} ${scanValue}`);
const called = ({ calls }: { calls: { name: string; arguments: unknown[] }[] }) =>
  calls.map(({ name, arguments: given }) => [name, ...given].join(" "));
const ownChecks = ["os.passcode_alert 0", ...(os === "android" ? ["network.wifi 0"] : [])];

beforeEach(async () => {
  device.reset();
  playLibrary(sound);
  gateway.answers({ SaveMobileScanData: { isSuccess: true } });
  await AccountStore.serviceSections.set({ ...defaultServiceSections, showHTG: true });
  await AccountStore.wifiScanEnable.set(true);
  await HtgScanStore.clear();
  HtgScanStore.isCheckPin = false;
  HtgScanStore.currentRisks = [];
});

test("a scan takes the library's steps in the platform's order, is sent and shows its popup, once", async () => {
  playLibrary(sound, { TasInitialize: async () => ({ tasResult: os === "ios" ? ["-9"] : -9 }) });
  device.VAZIdariz.isDevicePasscodeSet = async () => false;
  const screen = await scan();
  await screen.act((logic) => logic.performHtgScan());
  const steps = called(device.deviceRisk).filter((call) => /^call(?!.*Item)/.test(call));
  expect(steps.map((step) => step.replace("call Tas", "").replace(/ +/g, " "))).toEqual(
    os === "android"
      ? [
          "Initialize Ironvale 4 1",
          "DraRecalcRiskAssessment 2",
          "WaitForBackgroundOps 15000",
          "DraGetRiskAssessment",
          "DraReleaseRiskAssessment assessment",
        ]
      : ["Initialize Ironvale 0 1", "WaitForBackgroundOps 2000", "DraRecalcRiskAssessment 2", "DraGetRiskAssessment"],
  );
  const passcode = { scanHeader: "No Device Protection Detected", scanValue: 1000, lastCalculatedTimestamp: "77" };
  expect(gateway.requests("SaveMobileScanData")).toMatchObject([
    { mobileScanDataRequest: expect.arrayContaining([expect.objectContaining(passcode)]) },
  ]);
  expect(screen.logic).toMatchObject({ isScanVisible: true, isScanGood: false });
  expect([HtgScanStore.showHtgScanPopup, GlobalStore.isIAPFlow]).toEqual([false, false]);

  // The same result after the next unlock doesn't take away a popup that nobody has answered.
  GlobalStore.setScanDevice(true);
  await screen.act((logic) => logic.performHtgScan());
  expect(screen.logic.isScanVisible).toBe(true);
});

test.each([
  { values: { "os.rooted.hiders": 1000, "os.rooted": 0 }, stays: "os.rooted.hiders 1000", malwareOnIOS: true },
  { values: { "os.rooted.hiders": 0, "os.rooted": 1000 }, stays: "os.rooted 1000", malwareOnIOS: false },
  { values: { "os.rooted": 1000 }, stays: "os.rooted 1000", malwareOnIOS: false },
])("of $values the result keeps $stays", async ({ values, stays, malwareOnIOS }) => {
  playLibrary({ "malware.any": 5, "no.such.element": 1000, ...(values as object) });
  await scan();
  expect(found()).toEqual([...(os === "android" || malwareOnIOS ? ["malware.any 5"] : []), stays, ...ownChecks]);
});

test.each([
  ["its start", { TasInitialize: fails }],
  ["its background work", { TasWaitForBackgroundOps: async () => ({ tasResult: -7 }) }],
  ["its count", { TasDraGetRiskItemCount: fails }],
  ["every item", { TasDraGetRiskAssessmentItemByName: fails, TasDraGetRiskAssessmentItemByIndex: fails }],
])("a library that fails at %s gives an empty result and no verdict", async (_step, answers) => {
  playLibrary(sound, answers);
  const screen = await scan();
  expect(gateway.requests("SaveMobileScanData")).toMatchObject([{ mobileScanDataRequest: [] }]);
  expect([screen.logic.isScanVisible, HtgScanStore.scanUpdates.isKnown]).toEqual([false, false]);
  expect(telemetry.errors).toEqual([]);
});

test.each([
  ["can't be read", fails],
  ["has no value", async () => ({ tasResult: 0, name: "device.emulator", value: os === "ios" ? [""] : null })],
])("one item that %s leaves the others", async (_case, read) => {
  playLibrary(sound, { "device.emulator": read, 0: read });
  await scan();
  expect(found()).toEqual([...(os === "android" ? ["malware.any 0"] : []), "os.rooted 0", ...ownChecks]);
});

test("a slow library doesn't keep the PIN check away, and its result is dropped after a logout", async () => {
  let answer = (_result: object) => {};
  playLibrary(sound, { TasWaitForBackgroundOps: () => new Promise((resolve) => (answer = resolve)) });
  GlobalStore.setScanDevice(true);
  const screen = await renderLogic(usePhoneScanCheck);
  await screen.act((logic) => void logic.performHtgScan());
  expect(GlobalStore.isIAPFlow).toBe(false);
  await AuthenticationStore.clear();
  await screen.act(() => answer({ tasResult: 0 }));
  expect([found(), gateway.requests("SaveMobileScanData")]).toEqual([[], []]);
});

test("a scan waits for the one before it, but not for good", async () => {
  playLibrary(sound, { TasInitialize: () => new Promise(() => {}) });
  const screen = await renderLogic(usePhoneScanCheck);
  const unlock = () => {
    GlobalStore.setScanDevice(true);
    return screen.act((logic) => void logic.performHtgScan());
  };
  await unlock();
  playLibrary(sound);
  await unlock();
  await screen.act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(found()).toEqual([]);
  await screen.act(() => jest.advanceTimersByTimeAsync(5000));
  expect(found()).toContain("os.rooted 0");
});

test("the back end gets the results one after the other: the last one stays the latest", async () => {
  let answer = (_saved: object) => {};
  gateway.answers({ SaveMobileScanData: () => new Promise((resolve) => (answer = resolve)) });
  await scan();
  playLibrary({ ...sound, "os.rooted": 1000 });
  await scan();
  const rooted = () =>
    gateway.requests("SaveMobileScanData").map((body) => JSON.stringify(body).includes('"scanValue":1000'));
  expect(rooted()).toEqual([false]);
  await act(async () => answer({ isSuccess: false }));
  expect(rooted()).toEqual([false, false]);
  await act(async () => answer({ isSuccess: true }));
  expect(rooted()).toEqual([false, false, true]);
});

test("nothing is scanned under the PIN check or without the service", async () => {
  const isLocked = jest.spyOn(NavigationService, "isLocked").mockReturnValue(true);
  await scan();
  isLocked.mockReturnValue(false);
  await AccountStore.serviceSections.set(defaultServiceSections);
  await scan();
  expect([device.deviceRisk.calls, GlobalStore.scanDevice]).toEqual([[], true]);
});

onAndroid(
  "the questions come without a PIN check after them, and those of the Wi-Fi watch only when it is on",
  async () => {
    const flags: boolean[] = [];
    device.permissions.check = async () => false;
    device.permissions.request = async () => {
      flags.push(GlobalStore.isIAPFlow);
      return "denied";
    };
    const asked = () => called(device.permissions).filter((call) => call.startsWith("request"));
    await scan();
    const always = [
      "requestAll ACCESS_FINE_LOCATION,ACCESS_COARSE_LOCATION",
      "requestAll READ_PHONE_STATE,WRITE_EXTERNAL_STORAGE",
    ];
    expect(asked()).toEqual([always[0], "request ACCESS_BACKGROUND_LOCATION", always[1], "request POST_NOTIFICATIONS"]);
    expect(flags).toEqual([true, true]);

    // Before Android 9 the background needs no leave of its own.
    const levels = [];
    for (const level of [27, 28]) {
      device.deviceInfo.getApiLevel = async () => level;
      device.permissions.calls.length = 0;
      await scan();
      levels.push(asked());
    }
    expect(levels).toEqual([always, [always[0], "request ACCESS_BACKGROUND_LOCATION", always[1]]]);

    device.permissions.calls.length = 0;
    await AccountStore.wifiScanEnable.set(false);
    await scan();
    expect(asked()).toEqual(always);
    expect(called(device.VAZIdariz).filter((call) => call === "startService")).toHaveLength(3);
    expect(found()).toContain("network.wifi 0");

    device.permissions.calls.length = 0;
    device.VAZIdariz.isLinked = () => false;
    await scan();
    expect(asked()).toEqual(always.slice(1));
  },
);

const network = (ssid: string, isWifiEnabled: boolean, isWifiSecured: boolean) => async () =>
  JSON.stringify({ ssid, isWifiEnabled, isWifiSecured });

onAndroid.each([
  ["an open network", { scanWifi: network("Café", true, false) }, [[1000, "Café"]]],
  ["Wi-Fi switched off", { scanWifi: network("", false, true) }, [[0, "status: OFF"]]],
  ["no answer", { scanWifi: async () => undefined }, []],
  ["no JSON", { scanWifi: async () => "?" }, []],
  ["a watch that can't start", { startService: fails }, []],
  ["the same on an open network", { startService: fails, scanWifi: network("Café", true, false) }, [[1000, "Café"]]],
])("the Wi-Fi check with %s", async (_case, module, expected) => {
  Object.assign(device.VAZIdariz, module);
  await scan();
  const wifi = HtgScanStore.currentRisks.filter(({ scanElement }) => scanElement === "network.wifi");
  expect(wifi.map(({ scanValue, additionalData }) => [scanValue, additionalData])).toEqual(expected);
  expect(found()).toContain("os.passcode_alert 0");
});

test("the bridge names results, copies what an operation promises and answers nothing for a failure", async () => {
  expect([0, "0", -4, 99].map(TasBridge.tasResultToString)).toEqual([
    "success",
    "success",
    "dra item not found",
    "undefined error",
  ]);
  playLibrary(sound, { TasRaNotifyUserActivity: async () => ({ tasResult: 0, inner: "detail" }) });
  expect(await TasBridge.raNotifyUserActivity("session", "activity")).toEqual({ tasResult: 0 });
  expect(device.deviceRisk.calls.at(-1)?.arguments[3]).toBe(0);
  expect(await TasBridge.getDeviceKey()).toBeUndefined();
});
