import { useState } from "react";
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
import { useHtgDeviceScan } from "./useHtgDeviceScan";

/** Android tells a network's name only while location is on. The scan follows either way. */
function performLocationOperation() {
  const { htgScan, Common } = MessageConstants;
  const texts = { message: htgScan.locationEnableMsg, accept: Common.ok.toUpperCase(), decline: Common.noThanks };
  return duringSystemDialog(() => locationServices.ask(texts)).catch(() => {});
}

/** The last of the checks after a sign-in or unlock: the phone's scan, and whether its popup is due. */
export function usePhoneScanCheck() {
  const { scanDeviceForHTG } = useHtgDeviceScan();
  const whileOpen = useWhileOpen();
  const [isScanVisible, setScanVisible] = useState(false);
  const [isScanGood, setScanGood] = useState(true);

  const scanDevice = async () => {
    // Nothing is asked over the PIN check; its end starts the checks anew.
    if (!(await HtgScanStore.isMobileScanPresent()) || !GlobalStore.scanDevice || NavigationService.isLocked()) return;
    GlobalStore.setScanDevice(false);
    HtgScanStore.setIsScanCompleted(false);
    if (os === "android" && VAZIdariz.isLinked()) await performLocationOperation();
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
