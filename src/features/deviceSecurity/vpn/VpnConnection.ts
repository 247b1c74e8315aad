import { clock } from "@/platform/clock";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { VpnManager } from "@/stores/VpnManager";
import { VpnStore } from "@/stores/VpnStore";
import type { VpnScreen } from "./VpnScreen";

/** The record of the connection, in the store and on the screen alike. */
export class VpnConnection {
  private latestChange: Promise<unknown> = Promise.resolve();
  private starts = 0;

  constructor(private readonly screen: VpnScreen) {}

  /** Shows what is on record, and answers whether that is a connection. */
  show() {
    return this.inTurn(() => this.showRecord());
  }

  /** Records that a connection is up. Answers whether it is a new one, whose start is to be reported. */
  begin(server?: string, address?: string) {
    return this.inTurn(async () => {
      if (server) await VpnStore.vpnServerAddress.set(server);
      if (address) await VpnStore.vpnIpAddress.set(address);
      const isNew = !(await VpnStore.isVpnConnected.get());
      if (isNew) {
        this.starts += 1;
        await VpnStore.vpnStartDate.set(new Date(clock.now()));
        await VpnStore.assignVpnConnect(true);
      }
      await this.showRecord();
      this.screen.hideSpinner();
      return isNew;
    });
  }

  /** Answers whether a connection was on record. Its values stay for the report of its end. */
  end() {
    return this.inTurn(async () => {
      const wasConnected = await VpnStore.isVpnConnected.get();
      if (wasConnected) await VpnStore.assignVpnConnect(false);
      this.screen.update({ session: undefined });
      return wasConnected;
    });
  }

  /** Clears the values after `report`, unless they belong to the next connection by then, or to nobody. */
  async close(report: () => Promise<unknown>) {
    const { starts } = this;
    const isSignedOut = AuthenticationStore.watchSignOut();
    try {
      await report();
    } finally {
      await this.inTurn(async () => {
        if (starts !== this.starts || isSignedOut()) return;
        await VpnStore.clearValueForEndSession();
        this.screen.update({ session: undefined });
        if (!this.screen.isSwitchingOn) this.screen.hideSpinner();
      });
    }
  }

  private async showRecord() {
    if (!(await VpnStore.isVpnConnected.get())) {
      this.screen.update({ session: undefined });
      return false;
    }
    // A connection outlives the app's run, the box that others watch doesn't.
    if (!VpnStore.vpnConnected.isVPNConnected) await VpnStore.assignVpnConnect(true);
    const session = {
      duration: await VpnManager.getVpnDuration(),
      server: await VpnStore.vpnServerAddress.get(),
      address: await VpnStore.vpnIpAddress.get(),
    };
    this.screen.update({ session });
    return true;
  }

  /** Events come faster than the store answers: each change sees the one before it whole. */
  private inTurn<Result>(change: () => Promise<Result>) {
    const changed = this.latestChange.then(change, change);
    this.latestChange = changed;
    return changed;
  }
}
