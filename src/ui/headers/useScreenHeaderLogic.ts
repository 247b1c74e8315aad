import { useEffect, useRef, useState } from "react";
import { useMobileDeviceApi } from "@/api/useMobileDeviceApi";
import { inBackground } from "@/screen/inBackground";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";
import { AccountStore } from "@/stores/AccountStore";
import { HtgScanStore } from "@/stores/HtgScanStore";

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
  const update = (changes: Partial<HeaderState>) => setHeaderState((state) => ({ ...state, ...changes }));
  const isShown = useRef(false);

  const fetchLatestScan = async () => {
    const { mobileScanDetailsResponse } = await api.getMobileScanResult();
    // A header that is gone belongs to someone who has signed out.
    if (!isShown.current) return;
    AccountStore.isMobileScanApiCalled = true;
    const [latest] = mobileScanDetailsResponse;
    const isScanSuccess = !!latest && !latest.mobileScanResultResponse.some(({ scanValue }) => scanValue > 0);
    if (latest) scanUpdates.isSuccess = isScanSuccess;
    update({ isScanAvailable: !!latest, isScanSuccess });
  };

  const handleInitialLoad = async () => {
    try {
      const isScanAvailable = await HtgScanStore.isMobileScanPresent();
      if (isScanAvailable && !AccountStore.isMobileScanApiCalled) await fetchLatestScan();
      else update({ isScanAvailable });
    } catch {
      update({ isScanAvailable: await HtgScanStore.isMobileScanPresent() });
    }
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
  useChange(scanUpdates, "isUpdated", () => update({ isScanAvailable: true, isScanSuccess: scanUpdates.isSuccess }));

  return { headerState };
}
