/*
 * Turns the screen's requests and the iOS client's events into the course of one connection. A
 * switch-on settles the on-demand choice, initializes the client and hands it the credentials.
 * From there the client's events take over: "Connected" opens the record, while "DisConnected",
 * "Invalid" or an error closes it. The flag isAuthenticated is shared by these steps and tells a
 * reload whether the client has already accepted a login from them.
 */
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { VpnApi } from "@/api/VpnApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { type VPNEvents, VPNModule } from "@/platform/modules/VPNModule";
import { attempt } from "@/screen/attempt";
import { inBackground } from "@/screen/inBackground";
import { alertUser, silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { VpnStore } from "@/stores/VpnStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { vpnErrorText } from "@/utils/vpnErrorText";
import { fetchVpnAccount } from "./fetchVpnAccount";
import type { VpnConnection } from "./VpnConnection";
import type { VpnScreen, VpnSteps } from "./VpnScreen";

const labels = CrashContexts.sideMenu.vpnPage;

/**
 * Gives the pair only when both parts are filled, so a name without a password counts as no
 * credentials.
 */
async function readCredentials() {
  const credentials = [await VpnStore.getVpnUserName(), await VpnStore.getVpnPassword()] as const;
  return credentials.every(Boolean) ? credentials : undefined;
}

/** Nothing until the user has chosen: false is a choice too. */
async function readChoice() {
  const stored = await VpnStore.iosVPNOptionSelectedValue.get();
  return typeof stored === "boolean" ? stored : undefined;
}

/** On iOS the client connects as soon as it has taken the credentials. */
export function iosSteps(screen: VpnScreen, connection: VpnConnection): VpnSteps {
  let isAuthenticated = false;

  const refuseAccount = () => screen.showError(MessageConstants.VPN.authenticationError);

  // A refused account shows its error here but doesn't throw, so the caller goes on and has to
  // look at the store itself.
  const checkAccount = (activate: boolean) => {
    const step = async () => (await fetchVpnAccount(activate, "")).isUsable || refuseAccount();
    return attempt(labels.vpnAccountDetails, step, silent);
  };

  const authenticate = async () => {
    // Lowered first, so that an early return or a rejected call below leaves no earlier login
    // standing.
    isAuthenticated = false;
    if (!(await readCredentials())) await checkAccount(false);
    // Read again because the check in between may have filled the store. What lies there now
    // decides, not the result of the check.
    const credentials = await readCredentials();
    if (!credentials) return refuseAccount();
    const [isAccepted] = await VPNModule.authenticateVpnFor(...credentials, await VpnStore.isVpnConnected.get());
    isAuthenticated = isAccepted === true;
    if (!(await VpnStore.vpnEntryActivated.get())) await checkAccount(true);
  };

  /** The spinner stays until the client tells its state. */
  const connectWith = async (connectOnDemand: boolean) => {
    VpnStore.isVpnInitialized = await VPNModule.initializeVPNSDK(connectOnDemand);
    if (!VpnStore.isVpnInitialized) throw new Refusal(MessageConstants.Common.error);
    await authenticate();
    // Without an accepted login no state can be counted on to take the spinner away, so it goes
    // here.
    if (!isAuthenticated) screen.hideSpinner();
  };

  const connect = async (chosen?: boolean) => {
    if (chosen !== undefined) await VpnStore.iosVPNOptionSelectedValue.set(chosen);
    const choice = await readChoice();
    if (choice === undefined) return screen.update({ showConnectOnDemand: true });
    // Of two quick taps only one gets past this point, so the client is started once.
    if (screen.beginSwitchOn()) await connectWith(choice);
  };

  /** A connection that has outlived the app's last run needs the credentials again. */
  const load = async () => {
    screen.showSpinner();
    const isConnected = await connection.show();
    // After a restart isAuthenticated is false, so a connection on record with a stored choice,
    // even false, goes on to a new login. In the other two cases it is enough to ask for the
    // state.
    if (!isConnected || isAuthenticated) await VPNModule.getVpnState();
    else if ((await readChoice()) !== undefined) await authenticate();
    else {
      await VpnStore.iosVPNOptionSelectedValue.set(false);
      await connectWith(false);
    }
    if (!screen.isSwitchingOn) screen.hideSpinner();
  };

  /** Without a connection on record a switch-on goes on: the client passes through "DisConnected" on its way. */
  const stop = () =>
    screen.attempt(labels.vpnStop, async () => {
      // A second "DisConnected" finds no connection to end and leaves here, without another
      // report.
      if (!(await connection.end())) return;
      inBackground(VPNModule.deactivateVpn());
      await connection.close(() => VpnApi.insertSessionDetails(true));
    });

  const handleState = async ({ state, location, ipAddress }: VPNEvents["VpnStateChanged"]) => {
    if (state === "DisConnected" || state === "Invalid") await stop();
    if (state !== "Connected") return;
    await screen.attempt(labels.vpnStart, async () => {
      // Only a connection that is new to the record is reported, so "Connected" told twice sends
      // one report.
      if (await connection.begin(location, ipAddress)) await VpnApi.insertSessionDetails(false);
    });
  };

  const handleError = async ({ error }: VPNEvents["ErrorReceived"]) => {
    AnalyticsManager.recordErrorOnCrashReport(new Error(error), labels.vpnError);
    const text = vpnErrorText(error); // before the connection ends: it decides on the text
    if (text) screen.showError(text);
    else screen.hideSpinner();
    await stop();
  };

  return {
    listen: () => [
      VPNModule.on("VpnStateChanged", (event) => inBackground(handleState(event))),
      VPNModule.on("ErrorReceived", (event) => inBackground(handleError(event))),
    ],
    load: () => screen.attempt(labels.vpnConnectOnDemand, load),
    connect: (chosen) => screen.attempt(labels.vpnConnectOnDemand, () => connect(chosen), alertUser),
    async disconnect() {
      screen.showSpinner();
      const deactivate = async () => {
        // Read before the deactivation, because the "DisConnected" it causes may change the record
        // meanwhile.
        const isConnected = await VpnStore.isVpnConnected.get();
        await VPNModule.deactivateVpn(); // the rest follows from "DisConnected"
        if (!isConnected) screen.hideSpinner();
      };
      // If the deactivation fails, "DisConnected" may not come, so the record is closed from here.
      if (!(await screen.attempt(labels.deactivateVpn, deactivate))) await stop();
    },
  };
}
