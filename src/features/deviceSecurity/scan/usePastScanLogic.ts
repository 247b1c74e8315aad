/*
 * Loads the scan history, leaves out the latest entry where the other tab already shows it, and
 * opens a chosen entry on the `LatestScan` page. Loading runs on focus, and again when either flag
 * of `scanUpdates` changes while the screen is in focus.
 */
import { useNavigation } from "@react-navigation/native";
import { latestScanIn, type MobileScanHistoryEntry, useMobileDeviceApi } from "@/api/useMobileDeviceApi";
import { Refusal } from "@/screen/Refusal";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { logScanTap } from "./logScanTap";

export function usePastScanLogic() {
  const navigation = useNavigation();
  const { getMobileScanResult } = useMobileDeviceApi();
  const { state, load } = useScreenState({ MobileScanDetails: [] as MobileScanHistoryEntry[] });

  /** All but the scan that the other tab shows. */
  const findScans = async () => {
    // That tab asks the same and records a failure.
    const history = await getMobileScanResult().catch(() => undefined);
    const scans = history?.mobileScanDetailsResponse ?? [];
    // A failed request leaves `history` undefined and is refused, as is a list that isn't an
    // array. A response that merely lacks the list counts as an empty history.
    if (!history || !Array.isArray(scans)) throw new Refusal();
    // While risks are unsaved the other tab shows those, so no entry is left out: of three saved
    // scans all three are listed, otherwise two.
    const latest = HtgScanStore.unsavedRisks.length > 0 ? undefined : latestScanIn(scans);
    // Compares by identity, so `latest` has to be the very object from `scans`; an equal copy
    // would stay in the list.
    return scans.filter((scan) => scan !== latest);
  };
  const initialLoad = () =>
    load(undefined, async (show) => show({ MobileScanDetails: await findScans() }), { keepContent: true });
  useFocus(initialLoad);
  const handleChange = () => {
    if (navigation.isFocused()) void initialLoad();
  };
  useChange(HtgScanStore.scanUpdates, "isUpdated", handleChange);
  useChange(HtgScanStore.scanUpdates, "isSaved", handleChange);

  const handleScanSelection = (selectedScan: MobileScanHistoryEntry) => {
    logScanTap("pastScanSelect");
    navigation.navigate("LatestScan", { selectedScan });
  };

  return { pastScanState: state, initialLoad, handleScanSelection };
}
