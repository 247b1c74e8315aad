import { clock } from "@/platform/clock";
import { VPNModule } from "@/platform/modules/VPNModule";
import { os } from "@/platform/os";
import { VpnManager } from "@/stores/VpnManager";
import { VpnStore } from "@/stores/VpnStore";
import { DeviceUtils } from "@/utils/DeviceUtils";
import { Api, gatewayHost } from "./Api";

export interface VpnAccountDetails {
  username: string;
  password: string;
  token: string;
  isDeviceLimitExceeded: boolean;
  hasError: boolean;
}

class Client extends Api {
  /** Stores the VPN account's credentials. `activate` reports that this device begins to use them. */
  getVpnAccountDetails = async (activate: boolean, networkName: string) => {
    const DeviceId = await DeviceUtils.getDeviceVendorId();
    const answer = await this.internalPost<VpnAccountDetails>({
      endpoint: "corvane:api/MobileVPN/GetVPNAccountDetails",
      body: { DeviceId, Action: activate ? "ACTIVE" : "", SSID: networkName },
    });
    await VpnStore.vpnUserName.set(answer.username ?? "");
    await VpnStore.vpnPassword.set(answer.password ?? "");
    await VpnStore.vpnUserToken.set(answer.token ?? "");
    if (activate) await VpnStore.vpnEntryActivated.set(true);
    await VpnStore.isVpnDeviceLimitExceed.set(answer.isDeviceLimitExceeded ?? false);
    return answer;
  };

  removeVpnDevice = async () =>
    this.internalPost<{ hasError?: boolean }>({
      endpoint: "corvane:api/MobileVPN/RemoveVPNDevice",
      body: {
        DeviceId: await DeviceUtils.getDeviceVendorId(),
        Token: await VpnStore.getVpnUserToken(),
        VPNId: await VPNModule.getDeviceId(),
      },
    });

  /** The report of a connection's start or end, on iOS. */
  insertSessionDetails = async (hasEnded: boolean) => {
    const [isKnown, traffic] = (hasEnded && (await VPNModule.getUsageSession())) || [false, 0];
    return this.insertVpnSessionDetails(hasEnded, isKnown ? traffic : 0);
  };

  /** On Android the client tells the traffic later, by "VpnUsageStatus": whoever hears it reports the end. */
  insertSessionDetailsForAndroid = async (hasEnded: boolean) => {
    if (hasEnded) await VPNModule.getUsageSession(1);
    else await this.insertVpnSessionDetails(false, 0);
  };

  /** Before the connection's values are cleared. No times travel: the back end takes its own and the duration. */
  insertVpnSessionDetails = async (hasEnded: boolean, traffic: unknown) =>
    this.internalPost<unknown>({
      endpoint: "corvane:api/MobileVPN/InsertVPNSessionDetails",
      body: {
        NukeUserId: 0,
        DeviceId: await DeviceUtils.getDeviceVendorId(),
        SessionId: null,
        VirtualLoation: await VpnStore.vpnServerAddress.get(),
        VirtualIP: await VpnStore.vpnIpAddress.get(),
        Traffic: hasEnded ? traffic : 0,
        Savings: 0,
        AdsBlocked: null,
        StartTimestamp: null,
        EndTimestamp: null,
        Duration: hasEnded ? await VpnManager.getVpnDuration() : 0,
        SessionStatus: hasEnded ? "INACTIVE" : "ACTIVE",
      },
    });

  /** Takes the VPN down for a user who logs out on iOS. Answers whether the logout may go on. */
  operationForVpnLogout = async () => {
    try {
      if (!(await VpnStore.isVpnConnectedOnce.get())) return true;
      const wasConnected = await endBookkeeping();
      if (wasConnected) {
        await VPNModule.deactivateVpn();
        await clock.pause(10); // The client can't drop its configuration in the same moment.
        await this.insertSessionDetails(true);
      }
      return (await VPNModule.removeConfiguration()) && !(await this.removeVpnDevice()).hasError;
    } catch {
      return false;
    }
  };

  /** The same for a logout that nobody can refuse. The caller goes on whatever fails. */
  silentOperationForVpnLogout = async () => {
    const wasConnected = await endBookkeeping();
    if (os === "ios") {
      if (wasConnected) await this.insertSessionDetails(true);
      if (!VpnStore.isVpnInitialized) await VPNModule.initializeVPNSDK();
      await VPNModule.removeConfiguration();
      await this.removeVpnDevice();
    } else if (wasConnected) {
      await VPNModule.deactivateVpn();
      await this.insertSessionDetailsForAndroid(true);
      await this.removeVpnDevice();
    }
  };
}

/** Answers whether a connection was up. Without one on record, nobody who hears of its end reports it again. */
async function endBookkeeping() {
  const wasConnected = await VpnStore.isVpnConnected.get();
  if (wasConnected) await VpnStore.assignVpnConnect(false);
  return wasConnected;
}

export const VpnApi = new Client(gatewayHost);
