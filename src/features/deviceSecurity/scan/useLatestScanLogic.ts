/*
 * Loads the records of one scan and opens the detail page of a tapped one. The scan comes from the
 * route if one was given, else from the risks that the store still holds unsaved, else from the
 * fetched history. Loading runs on focus and again when unsaved risks arrive.
 */
import { useNavigation } from "@react-navigation/native";
import { latestScanIn, useMobileDeviceApi } from "@/api/useMobileDeviceApi";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { HtgScanStore } from "@/stores/HtgScanStore";
import type { MobileScanRecord } from "@/stores/mobileScan";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { logScanTap } from "./logScanTap";

/** As a tab it has no route and shows the latest scan; as a page it shows the past one that it is given. */
export type LatestScanProps = Partial<Pick<PageProps<"LatestScan">, "route">>;

const label = CrashContexts.sideMenu.htgScanPage.mobileScanResult;

export function useLatestScanLogic({ route }: LatestScanProps) {
  const selectedScan = route?.params?.selectedScan;
  const navigation = useNavigation();
  const { getMobileScanResult } = useMobileDeviceApi();
  const { state, load } = useScreenState({ htgDetails: [] as MobileScanRecord[] });

  const findRecords = async () => {
    // Unsaved risks come before the request, so nothing is fetched while there are some. A past
    // scan from the route ignores them.
    if (!selectedScan && HtgScanStore.unsavedRisks.length > 0) return HtgScanStore.unsavedRisks;
    const scan = selectedScan ?? latestScanIn((await getMobileScanResult()).mobileScanDetailsResponse ?? []);
    return scan?.mobileScanResultResponse;
  };
  // A history without scans, or a scan without results, shows as an empty list; a failed request
  // rejects inside `load` instead.
  const initialLoad = () =>
    load(label, async (show) => show({ htgDetails: (await findRecords()) ?? [] }), { keepContent: true });
  useFocus(initialLoad);

  // Out of focus nothing needs loading here, since the next focus does it.
  useChange(HtgScanStore, "unsavedRisks", ({ length }) => {
    // Once it is saved, it stays on show.
    if (length > 0 && !selectedScan && navigation.isFocused()) void initialLoad();
  });

  const handleScanSelection = (scanDetail: MobileScanRecord) => {
    logScanTap("scanDetail");
    navigation.navigate("DetailScan", { scanDetail });
  };

  return { latestScanState: state, initialLoad, handleScanSelection };
}
