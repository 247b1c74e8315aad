import { useEffect, useRef, useState } from "react";
import { latestScanIn, useMobileDeviceApi } from "@/api/useMobileDeviceApi";
import { inBackground } from "@/screen/inBackground";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";
import { AccountStore } from "@/stores/AccountStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { isRisk } from "@/stores/mobileScan";

interface HeaderState {
  isScanAvailable: boolean;
  /** The latest scan of the phone found no risk. */
  isScanSuccess: boolean;
}

/** The first header of a sign-in asks for the latest scan; the others and later scans go by the store. */
export function useScreenHeaderLogic() {
  const api = useMobileDeviceApi();
  const { scanUpdates } = HtgScanStore;
  const [headerState, setHeaderState] = useState<HeaderState>({
    isScanAvailable: false,
    isScanSuccess: scanUpdates.isSuccess,
  });
  /** Without a scan there is no icon: the red one would tell of a risk that nobody has found. */
  const showScan = (isOffered: boolean) =>
    setHeaderState({ isScanAvailable: isOffered && scanUpdates.isKnown, isScanSuccess: scanUpdates.isSuccess });
  const isShown = useRef(false);

  const fetchLatestScan = async () => {
    const { mobileScanDetailsResponse } = await api.getMobileScanResult();
    // A header that is gone belongs to someone who has signed out.
    if (!isShown.current) return;
    AccountStore.isMobileScanApiCalled = true;
    const records = latestScanIn(mobileScanDetailsResponse ?? [])?.mobileScanResultResponse ?? [];
    // A scan that failed has no records, and one that has ended meanwhile is newer than this answer.
    if (records.length > 0 && !scanUpdates.isKnown) HtgScanStore.setLatestScan(!records.some(isRisk));
  };

  const handleInitialLoad = async () => {
    const isOffered = await HtgScanStore.isMobileScanPresent();
    if (isOffered && !AccountStore.isMobileScanApiCalled) await fetchLatestScan().catch(() => {}); // asked again later
    showScan(isOffered);
  };

  const check = useLatest(() => inBackground(handleInitialLoad));
  useEffect(() => {
    isShown.current = true;
    check();
    return () => {
      isShown.current = false;
    };
  }, []);
  useChange(scanUpdates, "isServiceUpdated", () => inBackground(handleInitialLoad));
  useChange(scanUpdates, "isUpdated", () => showScan(true));
  useChange(scanUpdates, "isKnown", showScan);

  return { headerState };
}
