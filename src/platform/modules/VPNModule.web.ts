/*
 * Plays the VPN client in the browser, with fixed answers and events in place of a tunnel.
 * Operations that change or ask for the connection go through `connect`, which keeps the state in
 * `connected` and reports it under the event name of the current `os`. All events travel through
 * one shared list of listeners, from which `on` picks those of its name.
 */
import { Listeners } from "@/platform/listeners";
import { os } from "@/platform/os";
import { scripted } from "@/platform/scripting/scripted";
import type { VPNClient, VPNEvents } from "./VPNModule";

const listeners = new Listeners<{ event: string; data: unknown }>();
const server = { location: "New York", ipAddress: "198.51.100.7" };
/** The local back end's account whose devices are all taken. On iOS only the client tells of that. */
const fullAccount = "vpn-dina";
let connected = false;

/** Plays an event of the client, after the call that led to it has ended. */
function report<Name extends keyof VPNEvents>(event: Name, data: VPNEvents[Name]) {
  // A listener added later in the same synchronous run still hears the event.
  queueMicrotask(() => listeners.send({ event, data }));
}

function connect(next: boolean) {
  connected = next;
  if (os === "ios")
    report("VpnStateChanged", connected ? { state: "Connected", ...server } : { state: "DisConnected" });
  else
    report("VpnNetworkState", { state: connected ? "VPN_NETWORK_STATE_ACTIVATED" : "VPN_NETWORK_STATE_DISCONNECTED" });
}

/** A VPN that connects at once. */
const client = scripted<VPNClient>("VPNModule", {
  isLinked: () => true,
  initializeVPNSDK: async () => true,
  deactivateVpn: async () => connect(false),
  getDeviceId: async () => "vpn-device",
  async getUsageSession() {
    if (os === "ios") return [true, 1024];
    report("VpnUsageStatus", { state: "VPN_USAGE_SUCCESS", list: 1024 });
  },
  checkPermissions: async () => null,
  setupVPNAccount: async () => report("VpnApiStatus", { state: "VPN_READY_TO_ACTIVATE" }),
  prepareStartProfile: async () => connect(true),
  getSSID: async () => "Home",
  getIpAddress: async () => server.ipAddress,
  getServerName: async () => server.location,
  generateDeviceID: async () => "android-vendor-0123456789",
  async unbindService() {},
  async authenticateVpnFor(userName) {
    // The refusal comes only as an event: the call still answers `[true]`, and `connected` stays
    // as it was.
    if (userName === fullAccount) report("ErrorReceived", { error: "DeviceLimitReachedError" });
    else connect(true);
    return [true];
  },
  // Passing the current value changes nothing; it only sends the state's event again.
  getVpnState: async () => connect(connected),
  async removeConfiguration() {
    // Set without `connect`, so no event tells of the removal.
    connected = false;
    return true;
  },
  on: (event, listener) =>
    listeners.add((sent) => {
      if (sent.event === event) (listener as (data: unknown) => void)(sent.data);
    }),
});

export const VPNModule = Object.assign(client, { report });
