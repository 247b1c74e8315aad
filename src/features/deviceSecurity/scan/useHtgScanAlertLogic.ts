/*
 * Drives the popup shown after a device scan: each of its two buttons logs the tap and closes the
 * popup, and one then opens the scan's result. It also tells the dialog when to change its height,
 * which takes both a language read from the account store in the background and the line count
 * that the view hands to `setTitleLines`.
 */
import { useEffect, useState } from "react";
import { AppConstants } from "@/config/AppConstants";
import { clock } from "@/platform/clock";
import { inBackground } from "@/screen/inBackground";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { RouteNames } from "@/tables/RouteNames";
import { logScanTap } from "./logScanTap";

export interface HtgScanAlertProps {
  /** The scan found no risk. */
  scanGood: boolean;
  /** Takes the popup away. */
  dismissScan: (isVisible: false) => void;
}

export function useHtgScanAlertLogic({ dismissScan }: HtgScanAlertProps) {
  const [longUIForFrench, setLongUIForFrench] = useState(false);
  const [titleLines, setTitleLines] = useState(1);

  useEffect(() => {
    inBackground(async () => {
      const language = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?._languagePreference;
      // With no account info or language on record this compares undefined with the English name,
      // so the flag is set as for any language but English.
      setLongUIForFrench(language?.displayName !== AppConstants.language.english.displayName);
    });
  }, []);

  const handleHtgDismissButton = () => {
    logScanTap("scanPopupDismiss");
    dismissScan(false);
  };

  const handleScanDetailsButton = () => {
    logScanTap("scanPopupViewDetail");
    dismissScan(false);
    // To the new result, also where an older one was left open.
    const params = { screen: "HandsetThreatGuardLanding", params: { tappedAt: clock.now() }, pop: true } as const;
    NavigationService.navigate("Drawer", { screen: RouteNames.Drawer.HandsetThreatGuard, params });
  };

  // Just two lines count: a title of one or three leaves the height alone.
  return {
    changeHeightOfDialog: longUIForFrench && titleLines === 2,
    setTitleLines,
    handleHtgDismissButton,
    handleScanDetailsButton,
  };
}
