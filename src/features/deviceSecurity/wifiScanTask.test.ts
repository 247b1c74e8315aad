/*
 * Feeds events to the Wi-Fi task and checks the three places where they leave a trace: the calls
 * to the native service, the local notifications and the records sent to the back end. The setup
 * signs a subscriber in with the scan present and switched on, so each test takes away only what
 * it is about.
 */
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { defaultServiceSections } from "@/stores/accountRecords";
import { gateway } from "@/test/gateway";
import { type WifiScanEvent, wifiScanTask } from "./wifiScanTask";

const onAndroid = os === "android" ? test : test.skip;
const unsecured: WifiScanEvent = { eventName: "createData", SSID: "Café", isWIFISecured: false, isWifiEnabled: true };

/** Answers what the native service was asked for, in order. */
async function run(event: WifiScanEvent) {
  // Emptied in place, so the answer covers this one event while the fake keeps its array.
  device.VAZIdariz.calls.length = 0;
  await wifiScanTask(event);
  // The record is sent in the background after the task has returned, so it gets 10 ms to go out.
  await jest.advanceTimersByTimeAsync(10);
  return device.VAZIdariz.calls.map(({ name }) => name).filter((name) => name !== "getConstants");
}
const sent = () => gateway.requests("SaveMobileScanData");
const shown = () => device.localNotifications.shown;

beforeEach(async () => {
  device.reset();
  gateway.answers({ SaveMobileScanData: {} });
  await AuthenticationStore.setUserLoggedIn(true);
  await AccountStore.serviceSections.set({ ...defaultServiceSections, showHTG: true });
  await AccountStore.wifiScanEnable.set(true);
});

onAndroid("the watch runs for a signed-in subscriber who has the scan and wants it", async () => {
  const start = { eventName: "StartAlert" };
  expect(await run(start)).toEqual(["startAlert", "stopEventService"]);
  const ends = ["cancelService", "stopEventService"];
  await AccountStore.wifiScanEnable.set(false);
  expect(await run(start)).toEqual(ends);
  await AccountStore.wifiScanEnable.set(true);
  await AccountStore.serviceSections.set({ ...defaultServiceSections, showHTG: false });
  expect(await run(start)).toEqual(ends);
  await AuthenticationStore.setUserLoggedIn(false);
  // Without a sign-in even a report of an open network is dropped, so there is neither a
  // notification nor a record.
  expect(await run(unsecured)).toEqual(ends);
  expect([shown(), sent()]).toEqual([[], []]);
});

onAndroid("an open network is told to the user and to the back end, a secured one to the back end alone", async () => {
  expect(await run(unsecured)).toEqual(["stopEventService"]);
  expect(shown()).toMatchObject([{ title: "Unsecured WiFi - Café", data: { isWIFIScanned: true } }]);
  await run({ ...unsecured, SSID: "", isWIFISecured: true, isWifiEnabled: false });
  // Still the one from the open network: the secured one added none.
  expect(shown()).toHaveLength(1);
  const records = JSON.stringify(sent());
  expect(sent()).toHaveLength(2);
  expect(records).toMatch(/"scanElement":"network.wifi".*"additionalData":"Café".*"scanValue":1000/);
  // With Wi-Fi off the record carries the status in place of a name and scores 0, against 1000 for
  // the open network.
  expect(records).toMatch(/"additionalData":"status: OFF".*"scanValue":0/);
});

onAndroid("failures of the native service and of the task are recorded and stop nothing else", async () => {
  await run({ eventName: "AndroidNativeError" });
  // Throws at once instead of rejecting, and the task must catch that too.
  device.VAZIdariz.startAlert = () => {
    throw new Error("no service");
  };
  await run({ eventName: "StartAlert" });
  // The first entry was reported by the native service; the second is the task's own catch.
  expect(telemetry.errors).toEqual(["AndroidNativeError", "headlesstask"]);
});

(os === "ios" ? test : test.skip)("iOS has no such watch", async () => {
  expect(await run(unsecured)).toEqual([]);
});
