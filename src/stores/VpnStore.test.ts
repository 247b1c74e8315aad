import { clock } from "@/platform/clock";
import { os } from "@/platform/os";
import { VpnManager } from "./VpnManager";
import { VpnStore } from "./VpnStore";

test("the connection's clock", () => {
  const texts = {
    0: "00:00:00",
    59: "00:00:59",
    3599: "00:59:59",
    3600: "01:00:00",
    86399: "23:59:59",
    360000: "100:00:00",
    [-5000]: "00:00:00",
    61.9: "00:01:01",
  };
  for (const [seconds, text] of Object.entries(texts)) {
    expect(VpnManager.secondsToHourMinSec(Number(seconds))).toBe(text);
  }
});

test("the end of a connection starts the clock anew, and on Android drops the server", async () => {
  await VpnStore.assignVpnConnect(true);
  await VpnStore.vpnServerAddress.set("Oslo");
  clock.now = () => 5000;
  expect(await VpnManager.getVpnDuration()).toBe(5);
  await VpnStore.clearValueForEndSession();
  clock.now = () => 7999;
  expect(await VpnManager.getVpnDuration()).toBe(2);
  expect(VpnStore.vpnConnected.isVPNConnected).toBe(false);
  expect([await VpnStore.isVpnConnected.get(), await VpnStore.isVpnConnectedOnce.get()]).toEqual([false, true]);
  expect(await VpnStore.vpnServerAddress.get()).toBe(os === "ios" ? "Oslo" : "");
});
