import { VpnApi } from "@/api/VpnApi";
import { clock } from "@/platform/clock";
import { VPNModule } from "@/platform/modules/VPNModule";
import { os } from "@/platform/os";
import { VpnStore } from "@/stores/VpnStore";

/** Takes the VPN down for a user who logs out on iOS. Answers whether the logout may go on. */
export async function operationForVpnLogout() {
  try {
    if (!(await VpnStore.isVpnConnectedOnce.get())) return true;
    const wasConnected = await endBookkeeping();
    if (wasConnected) {
      await VPNModule.deactivateVpn();
      await clock.pause(10); // The client can't drop its configuration in the same moment.
      await VpnApi.insertSessionDetails(true);
    }
    return (await VPNModule.removeConfiguration()) && !(await VpnApi.removeVpnDevice()).hasError;
  } catch {
    return false;
  }
}

/** The same for a logout that nobody can refuse. The caller goes on whatever fails. */
export async function silentOperationForVpnLogout() {
  const wasConnected = await endBookkeeping();
  if (os === "ios") {
    if (wasConnected) await VpnApi.insertSessionDetails(true);
    if (!VpnStore.isVpnInitialized) await VPNModule.initializeVPNSDK();
    await VPNModule.removeConfiguration();
    await VpnApi.removeVpnDevice();
  } else if (wasConnected) {
    await VPNModule.deactivateVpn();
    await VpnApi.insertSessionDetailsForAndroid(true);
    await VpnApi.removeVpnDevice();
  }
}

/** Answers whether a connection was up. Without one on record, nobody who hears of its end reports it again. */
async function endBookkeeping() {
  const wasConnected = await VpnStore.isVpnConnected.get();
  if (wasConnected) await VpnStore.assignVpnConnect(false);
  return wasConnected;
}
