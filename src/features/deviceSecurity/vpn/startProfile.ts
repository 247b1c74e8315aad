import { VPNModule } from "@/platform/modules/VPNModule";
import { GlobalStore } from "@/stores/GlobalStore";
import { longestWait } from "./VpnScreen";

/** Whether Android asks for consent to a VPN. Only an event tells the end of that. */
let isAsking = false;

/** Keeps the PIN check away while the system asks, but not for good. */
export function startProfile() {
  isAsking = true;
  GlobalStore.setIAPFlow(true, longestWait);
  return VPNModule.prepareStartProfile();
}

/** The dialog may take some more milliseconds to go. */
export function endConsent(timeToClose = 0) {
  // The flag may be up for somebody else's dialog.
  if (isAsking) GlobalStore.setIAPFlow(timeToClose > 0, timeToClose);
  isAsking = false;
}
