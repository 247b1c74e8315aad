import { clock } from "@/platform/clock";
import { VpnStore } from "./VpnStore";

/** The clock of the current connection. */
export const VpnManager = {
  /** Whole seconds. */
  async getVpnDuration() {
    const start = new Date(await VpnStore.vpnStartDate.get());
    return Math.floor((clock.now() - start.getTime()) / 1000);
  },

  /** "hh:mm:ss", with as many digits as the hours need. A clock that was set back shows zero. */
  secondsToHourMinSec(seconds: number) {
    const parts = [seconds / 3600, (seconds % 3600) / 60, seconds % 60];
    return parts.map((part) => `${Math.max(0, Math.floor(part))}`.padStart(2, "0")).join(":");
  },
};
