import { observable } from "mobx";
import { clock } from "@/platform/clock";
import { os } from "@/platform/os";
import { AccountStore } from "./AccountStore";
import { clearAll, PersistedValue, SecretValue } from "./PersistedValue";

class Store {
  /** The native client was initialised since the app started. */
  isVpnInitialized = false;
  readonly vpnUserName = new SecretValue("vpnUserName", "");
  readonly vpnPassword = new SecretValue("vpnPassword", "");
  readonly vpnUserToken = new SecretValue("vpnUserToken", "");
  readonly isVpnDeviceLimitExceed = new PersistedValue("isVpnDeviceLimitExceed", false);
  readonly isVpnConnected = new PersistedValue("isVpnConnected", false);
  /** Without it there is nothing to take down at logout. */
  readonly isVpnConnectedOnce = new PersistedValue("isVpnConnectedOnce", false);
  /** Android: the next connection starts its profile right away. */
  readonly isVpnAccountSetup = new PersistedValue("isVpnAccountSetup", false);
  readonly vpnStartDate = new PersistedValue<Date | string>("vpnStartDate", new Date(0));
  readonly vpnServerAddress = new PersistedValue("vpnServerAddress", "");
  readonly vpnIpAddress = new PersistedValue("vpnIpAddress", "");
  /** The back end knows that this device uses the VPN. */
  readonly vpnEntryActivated = new PersistedValue("vpnEntryActivated", false);
  readonly vpnDisclosureAccepted = new PersistedValue("vpnDisclosureAccepted", false);
  /** iOS: whether to connect on demand; an empty text until the user has chosen. */
  readonly iosVPNOptionSelectedValue = new PersistedValue<boolean | string>("iosVPNOptionSelectedValue", "");

  /** The VPN screen is open and handles the native events itself. */
  isVPNScreenLoaded = false;
  /** Android: a logout waits until the connection has ended; the two below tell what asked for it. */
  isLogOut = false;
  isFromUserToken = false;
  isFromPinValue = false;
  /** A box: the drawer watches its property, which follows `isVpnConnected`. */
  readonly vpnConnected = observable({ isVPNConnected: false });

  getVpnUserName() {
    return this.vpnUserName.get();
  }

  getVpnPassword() {
    return this.vpnPassword.get();
  }

  getVpnUserToken() {
    return this.vpnUserToken.get();
  }

  async assignVpnConnect(isConnected: boolean) {
    if (!(await this.isVpnConnectedOnce.get())) await this.isVpnConnectedOnce.set(true);
    await this.isVpnConnected.set(isConnected);
    this.vpnConnected.isVPNConnected = isConnected;
  }

  /** On iOS server and address stay until the next connection. */
  async clearValueForEndSession() {
    await this.assignVpnConnect(false);
    if (os === "android") await clearAll(this.vpnServerAddress, this.vpnIpAddress);
    await this.vpnStartDate.set(new Date(clock.now()));
  }

  async isVPNPresent() {
    return (await AccountStore.serviceSections.get()).showVPN;
  }

  /** On Android the native client stays initialised until the app ends. */
  async clear(isIOS: boolean) {
    if (isIOS) this.isVpnInitialized = false;
    try {
      await clearAll(
        this.vpnUserName,
        this.vpnPassword,
        this.vpnUserToken,
        this.isVpnDeviceLimitExceed,
        this.isVpnConnected,
        this.isVpnAccountSetup,
        this.vpnStartDate,
        this.vpnServerAddress,
        this.vpnIpAddress,
        this.vpnEntryActivated,
        this.vpnDisclosureAccepted,
        this.isVpnConnectedOnce,
        this.iosVPNOptionSelectedValue,
      );
    } finally {
      this.vpnConnected.isVPNConnected = false;
      this.isLogOut = false;
      this.isFromPinValue = false;
      this.isFromUserToken = false;
    }
  }
}

export const VpnStore = new Store();
