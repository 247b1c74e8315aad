import { useRef, useState } from "react";
import { useWhileOpen } from "@/features/signin/pin/useWhileOpen";
import { MessageConstants } from "@/i18n/MessageConstants";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { locationServices } from "@/platform/permissions";
import { attempt } from "@/screen/attempt";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { silent } from "@/screen/notify";
import { NavigationService } from "@/services/NavigationService";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { showAlert } from "@/utils/dialogs";
import { useHtgDeviceScan } from "./useHtgDeviceScan";

/** Android tells a network's name only while location is on. Ends whatever the user chooses. */
async function offerLocation() {
  if (GlobalStore.wasLocationAsked || (await locationServices.areOn())) return;
  GlobalStore.wasLocationAsked = true;
  const { htgScan, Common } = MessageConstants;
  const isAccepted = await new Promise<boolean>((resolve) => {
    const buttons = [
      { text: Common.noThanks, onPress: () => resolve(false) },
      { text: Common.ok.toUpperCase(), onPress: () => resolve(true) },
    ];
    showAlert({ message: htgScan.locationEnableMsg, buttons });
  });
  if (isAccepted) await duringSystemDialog(locationServices.openSettings);
}

/** The last of the checks after a sign-in or unlock: the phone's scan, and whether its popup is due. */
export function usePhoneScanCheck() {
  const { scanDeviceForHTG } = useHtgDeviceScan();
  const whileOpen = useWhileOpen();
  const [isScanVisible, setScanVisible] = useState(false);
  const [isScanGood, setScanGood] = useState(true);
  /** An unlock may ask for the next scan while the question of the last one is open. */
  const latest = useRef<object>(undefined);
  const locationOffer = useRef<Promise<void>>(undefined);

  const scanDevice = async () => {
    // Nothing is asked over the PIN check; its end starts the checks anew.
    if (!(await HtgScanStore.isMobileScanPresent()) || !GlobalStore.scanDevice || NavigationService.isLocked()) return;
    GlobalStore.setScanDevice(false);
    HtgScanStore.setIsScanCompleted(false);
    const thisScan = {};
    latest.current = thisScan;
    if (os === "android" && VAZIdariz.isLinked()) {
      locationOffer.current ??= offerLocation().catch(() => {});
      await locationOffer.current;
      locationOffer.current = undefined;
      if (latest.current !== thisScan) return;
    }
    await whileOpen(scanDeviceForHTG());
    if (!HtgScanStore.isScanCompleted || HtgScanStore.currentRisks.length === 0) return;
    // A popup that the PIN check has covered stays until it is answered.
    if (HtgScanStore.showHtgScanPopup) setScanVisible(true);
    setScanGood(HtgScanStore.isCurrentRiskSuccess);
    HtgScanStore.showHtgScanPopup = false;
  };

  return {
    isScanVisible,
    isScanGood,
    performHtgScan: () => attempt(CrashContexts.dashboard.scanDevice, scanDevice, silent),
    hideHtgScan: () => setScanVisible(false),
  };
}
