import { clock } from "@/platform/clock";
import type { Unsubscribe } from "@/platform/listeners";
import { attempt } from "@/screen/attempt";
import { type Notify, silent } from "@/screen/notify";

/** The connection that is up. */
export interface VpnSession {
  /** Seconds that it had lasted when it was shown. */
  duration: number;
  server: string;
  address: string;
}

export interface VpnScreenState {
  session?: VpnSession;
  showLoading: boolean;
  showConnectOnDemand: boolean;
  errorMessage: string;
}

/** What the screen asks of the platform's VPN client. No step fails: each ends its own failures. */
export interface VpnSteps {
  /** Follows the client's events. */
  listen(): Unsubscribe[];
  /** Each time the screen gains focus. */
  load(isFirstFocus: boolean): Promise<unknown>;
  /** iOS: `connectOnDemand` is what the user has just chosen. */
  connect(connectOnDemand?: boolean): Promise<unknown>;
  disconnect(): Promise<unknown>;
}

/** Milliseconds. The client answers by events, and any of them may fail to come. */
export const longestWait = 40_000;

/** The screen as the steps of a connection see it. */
export class VpnScreen {
  /** The user has switched on, and neither a connection nor a failure has come of it yet. */
  isSwitchingOn = false;
  private wait: object | undefined;

  constructor(readonly update: (changes: Partial<VpnScreenState>) => void) {}

  /** Answers false to a second tap, which came before the spinner had taken the switch's place. */
  beginSwitchOn() {
    if (this.isSwitchingOn) return false;
    this.isSwitchingOn = true;
    this.showSpinner();
    return true;
  }

  showSpinner() {
    if (this.wait) return;
    const wait = {};
    this.wait = wait;
    this.update({ showLoading: true });
    void clock.pause(longestWait).then(() => {
      if (this.wait === wait) this.hideSpinner();
    });
  }

  hideSpinner() {
    this.wait = undefined;
    this.isSwitchingOn = false;
    this.update({ showLoading: false });
  }

  showError(errorMessage: string) {
    this.hideSpinner();
    this.update({ errorMessage });
  }

  /** Like `attempt`. A failure also ends the wait. */
  async attempt(label: string, step: () => Promise<unknown>, notify: Notify = silent) {
    const wentThrough = await attempt(label, step, notify);
    if (!wentThrough) this.hideSpinner();
    return wentThrough;
  }
}
