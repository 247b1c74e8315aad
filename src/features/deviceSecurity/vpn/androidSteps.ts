import { AnalyticsManager } from "@/api/AnalyticsManager";
import { VpnApi } from "@/api/VpnApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { type VPNEvents, VPNModule } from "@/platform/modules/VPNModule";
import { permissions } from "@/platform/permissions";
import { attempt } from "@/screen/attempt";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { inBackground } from "@/screen/inBackground";
import { alertUser, silent } from "@/screen/notify";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { VpnStore } from "@/stores/VpnStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { fetchVpnAccount } from "./fetchVpnAccount";
import { endConsent, startProfile } from "./startProfile";
import type { VpnConnection } from "./VpnConnection";
import type { VpnScreen, VpnSteps } from "./VpnScreen";

const labels = CrashContexts.sideMenu.vpnPage;

/** Asks for what the client lacks. */
async function hasPermissions() {
  let isGranted = false;
  const ask = async () => {
    const missing = (await VPNModule.checkPermissions()) ?? [];
    const answers = missing.length > 0 ? await duringSystemDialog(() => permissions.requestAll(missing)) : [];
    isGranted = missing.every((_name, index) => answers[index] === "granted");
  };
  await attempt(labels.androidPermissions, ask, silent);
  return isGranted;
}

/** Android sets the account up once, has the device activated, and then starts a profile with the user's consent. */
export function androidSteps(screen: VpnScreen, connection: VpnConnection): VpnSteps {
  /** Counts the ends that the client has told, also those of a connection that wasn't on record yet. */
  let stops = 0;
  /** The client was asked for the traffic of a connection that has ended, and hasn't answered yet. */
  let isTrafficDue = false;

  const loadAccount = async (activate: boolean) => {
    const step = async () => {
      const { isDeviceLimitExceeded, isUsable } = await fetchVpnAccount(activate, await VPNModule.getSSID());
      if (isDeviceLimitExceeded) return screen.showError(MessageConstants.VPN.deviceLimitMessage);
      if (!isUsable) return screen.showError(MessageConstants.VPN.authenticationError);
      if (!activate) return screen.hideSpinner();
      await VpnStore.isVpnAccountSetup.set(true);
      await startProfile();
    };
    // An activation is part of a switch-on, for which the user is waiting.
    if (!(await screen.attempt(labels.vpnAccountDetails, step, activate ? alertUser : silent))) endConsent();
  };

  const load = async (isFirstFocus: boolean) => {
    if (isFirstFocus) screen.showSpinner();
    await connection.show();
    if (!isFirstFocus) return;
    // The back end may admit the device by now.
    const isAccountDue = (await VpnStore.isVpnDeviceLimitExceed.get()) || !(await VpnStore.getVpnUserToken());
    if (isAccountDue) await loadAccount(false);
    else screen.hideSpinner();
  };

  const connect = async () => {
    if (await VpnStore.isVpnDeviceLimitExceed.get()) return screen.showError(MessageConstants.VPN.deviceLimitMessage);
    if (await connection.show()) return;
    if (!(await hasPermissions())) return screen.showError(MessageConstants.VPN.permissionError);
    if (!screen.beginSwitchOn()) return;
    if (await VpnStore.isVpnAccountSetup.get()) return startProfile();
    await VPNModule.setupVPNAccount(await VpnStore.getVpnUserName(), await VpnStore.getVpnPassword());
  };

  const start = async () => {
    const stopsBefore = stops;
    // The connection is up, also when the client can't say where it leads.
    let [address, server] = ["", ""];
    const readPlace = async () => {
      address = await VPNModule.getIpAddress();
      server = await VPNModule.getServerName();
    };
    await attempt(labels.vpnStart, readPlace, silent);
    if (stops !== stopsBefore) {
      screen.hideSpinner();
      await VPNModule.deactivateVpn();
    } else if (await connection.begin(server, address)) VpnApi.insertSessionDetailsForAndroid(false).catch(() => {});
  };

  /** Off the record first: the answer about the traffic may come at once, and its handler clears the record. */
  const stop = async () => {
    stops += 1;
    if (!(await connection.end())) return;
    isTrafficDue = true;
    const askedForTraffic = VpnApi.insertSessionDetailsForAndroid(true);
    inBackground(VPNModule.deactivateVpn());
    screen.hideSpinner();
    await askedForTraffic;
  };

  const handleApiStatus = async ({ state }: VPNEvents["VpnApiStatus"]) => {
    if (state === "VPN_READY_TO_ACTIVATE") await loadAccount(true);
    if (state === "VPN_NOT_READY_TO_ACTIVATE") screen.showError(MessageConstants.VPN.authenticationError);
  };

  /** A state that only tells of the network, secure or not, leaves the spinner to its time limit. */
  const handleNetworkState = async ({ state }: VPNEvents["VpnNetworkState"]) => {
    endConsent(state === "VPN_NETWORK_STATE_ACTIVATED" ? 0 : 1000);
    if (state === "VPN_NETWORK_STATE_ACTIVATED") await screen.attempt(labels.vpnStart, start);
    if (state === "VPN_NETWORK_STATE_NO_PERMISSION") screen.showError(MessageConstants.VPN.permissionError);
    // The second alone when the tunnel drops by itself.
    if (["VPN_NETWORK_STATE_DEACTIVATING", "VPN_NETWORK_STATE_DISCONNECTED"].includes(state)) {
      await screen.attempt(labels.vpnStop, stop);
    }
  };

  const handleError = async ({ state, error }: VPNEvents["VpnMgrErrorType"]) => {
    AnalyticsManager.recordErrorOnCrashReport(new Error(error), labels.vpnError);
    endConsent();
    if (state === "ACCOUNT_ERROR_DEVICE_LIMIT_REACHED") screen.showError(MessageConstants.VPN.deviceLimitMessage);
    else screen.hideSpinner();
    await screen.attempt(labels.vpnStop, stop);
  };

  const handleUsage = async ({ state, list }: VPNEvents["VpnUsageStatus"]) => {
    endConsent();
    if (VpnStore.isLogOut) return; // which waits for a report of its own
    const isKnown = state === "VPN_USAGE_SUCCESS";
    // A logout that was tired of waiting has left nobody to report for.
    if ((!isKnown && state !== "VPN_USAGE_ERROR") || !(await AuthenticationStore.exists())) return;
    // An answer that the next connection has overtaken must not end that one.
    const isOvertaken = isTrafficDue && VpnStore.vpnConnected.isVPNConnected;
    isTrafficDue = false;
    if (isOvertaken) return;
    const report = async () => isKnown && VpnApi.insertVpnSessionDetails(true, list);
    await screen.attempt(labels.insertVpnDetails, () => connection.close(report));
  };

  const handleCancel = () => {
    screen.hideSpinner();
    endConsent(100);
  };

  return {
    listen: () => [
      VPNModule.on("VpnApiStatus", (event) => inBackground(handleApiStatus(event))),
      VPNModule.on("VpnNetworkState", (event) => inBackground(handleNetworkState(event))),
      VPNModule.on("VpnMgrErrorType", (event) => inBackground(handleError(event))),
      VPNModule.on("VpnUsageStatus", (event) => inBackground(handleUsage(event))),
      VPNModule.on("CancelVPN", handleCancel),
    ],
    load: (isFirstFocus) => screen.attempt(labels.vpnAccountDetails, () => load(isFirstFocus)),
    async connect() {
      if (!(await screen.attempt(labels.vpnStart, connect, alertUser))) endConsent();
    },
    async disconnect() {
      screen.showSpinner();
      await attempt(labels.deactivateVpn, stop, silent);
      screen.hideSpinner();
    },
  };
}
