import { useNavigation } from "@react-navigation/native";
import { type MobileScanHistoryEntry, useMobileDeviceApi } from "@/api/useMobileDeviceApi";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { logScanTap } from "./logScanTap";

export function usePastScanLogic() {
  const navigation = useNavigation();
  const { getMobileScanResult } = useMobileDeviceApi();
  const { state, update } = useScreenState({ MobileScanDetails: [] as MobileScanHistoryEntry[] });

  const initialLoad = async () => {
    // The latest scan's tab asks the same and records a failure.
    const history = await getMobileScanResult().catch(() => undefined);
    const scans = history?.mobileScanDetailsResponse ?? [];
    const hasError = !history || !Array.isArray(scans);
    update({ MobileScanDetails: hasError ? [] : scans.slice(1), hasError, finishedLoading: true });
  };
  useFocus(initialLoad);

  const handleScanSelection = (selectedScan: MobileScanHistoryEntry) => {
    logScanTap("pastScanSelect");
    navigation.navigate("LatestScan", { selectedScan });
  };

  return { pastScanState: state, handleScanSelection };
}
