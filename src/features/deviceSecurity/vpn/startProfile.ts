import { clock } from "@/platform/clock";
import { VPNModule } from "@/platform/modules/VPNModule";
import { inBackground } from "@/screen/inBackground";
import { GlobalStore } from "@/stores/GlobalStore";
import { longestWait } from "./VpnScreen";

/** Android's question for consent to a VPN, whose end only an event tells. */
let consent: object | undefined;

/** Keeps the PIN check away while the system asks, but not for good. */
export function startProfile() {
  consent = {};
  GlobalStore.setIAPFlow(true);
  inBackground(endConsentAfter(longestWait));
  return VPNModule.prepareStartProfile();
}

export function endConsent() {
  // The flag may be up for somebody else's dialog.
  if (consent) GlobalStore.setIAPFlow(false);
  consent = undefined;
}

/** Not the question of a later switch-on. */
export async function endConsentAfter(milliseconds: number) {
  const asked = consent;
  await clock.pause(milliseconds);
  if (consent === asked) endConsent();
}
