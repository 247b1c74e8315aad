import { VpnApi } from "@/api/VpnApi";
import { clock } from "@/platform/clock";
import { deviceInfo } from "@/platform/deviceInfo";
import { type VPNEvents, VPNModule } from "@/platform/modules/VPNModule";
import { os } from "@/platform/os";
import { inBackground } from "@/screen/inBackground";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { VpnStore } from "@/stores/VpnStore";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { vpnErrorText } from "@/utils/vpnErrorText";
import { useLogout } from "./useLogout";

/** One set of listeners for the whole app, so that no event is handled twice. */
let stopListening = () => {};

/** Keeps the record of VPN connections while the VPN screen, which keeps it itself, isn't there. */
export function useVpnEvents() {
  const { handleVPNConnectedLogoutForAndroid } = useLogout();

  const handleUsage = async ({ state, list }: VPNEvents["VpnUsageStatus"]) => {
    // The phone leaves the VPN account right after a logout's report, which the VPN screen therefore leaves to this one.
    const isOwnReport = VpnStore.isLogOut || !VpnStore.isVPNScreenLoaded;
    // A logout that was tired of waiting has left nobody to report for.
    if (isOwnReport && (await AuthenticationStore.exists())) {
      if (state === "VPN_USAGE_SUCCESS") await VpnApi.insertVpnSessionDetails(true, list).catch(() => {});
      await VpnStore.clearValueForEndSession();
    }
    await handleVPNConnectedLogoutForAndroid();
  };

  /** Listens anew. An emulator has no VPN. */
  const addVpnEmitter = async () => {
    if (await deviceInfo.isEmulator()) return;
    stopListening();
    const listeners =
      os === "ios"
        ? [
            VPNModule.on("VpnStateChanged", (event) => inBackground(handleIosState(event))),
            VPNModule.on("ErrorReceived", ({ error }) => showIosError(error)),
          ]
        : [
            VPNModule.on("VpnNetworkState", ({ state }) => inBackground(handleAndroidState(state))),
            VPNModule.on("VpnMgrErrorType", ({ state }) => inBackground(handleAndroidState(state))),
            VPNModule.on("VpnUsageStatus", (event) => inBackground(handleUsage(event))),
          ];
    stopListening = () => {
      for (const stop of listeners) stop();
    };
  };

  return { addVpnEmitter };
}

async function handleIosState({ state, location, ipAddress }: VPNEvents["VpnStateChanged"]) {
  if (VpnStore.isVPNScreenLoaded) return;
  const wasConnected = await VpnStore.isVpnConnected.get();
  if (state === "Connected" && !wasConnected) {
    await VpnStore.vpnStartDate.set(new Date(clock.now()));
    await VpnStore.vpnServerAddress.set(location ?? "");
    await VpnStore.vpnIpAddress.set(ipAddress ?? "");
    await VpnStore.assignVpnConnect(true);
    await VpnApi.insertSessionDetails(false);
  }
  if (["DisConnected", "Invalid"].includes(state) && wasConnected) {
    await VpnStore.assignVpnConnect(false);
    inBackground(VPNModule.deactivateVpn());
    await VpnApi.insertSessionDetails(true).catch(() => {});
    await VpnStore.clearValueForEndSession();
  }
}

function showIosError(error: string) {
  const text = VpnStore.isVPNScreenLoaded ? undefined : vpnErrorText(error);
  if (text) showAlertWithoutTitle(text);
}

const permissionRevoked = "VPN_CONNECT_ERROR_PERMISSION_REVOKED";
const connectionEnds = ["VPN_NETWORK_STATE_DEACTIVATING", "VPN_NETWORK_STATE_DISCONNECTED", permissionRevoked];

/** The end is reported once the client has told the traffic. */
async function handleAndroidState(state: string) {
  if (VpnStore.isVPNScreenLoaded || !connectionEnds.includes(state) || !(await VpnStore.isVpnConnected.get())) return;
  inBackground(VpnApi.insertSessionDetailsForAndroid(true));
  await VpnStore.assignVpnConnect(false);
  if (state === permissionRevoked) await VPNModule.deactivateVpn();
}
