import { useNavigation } from "@react-navigation/native";
import { useMobileDeviceApi } from "@/api/useMobileDeviceApi";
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

  /** Through `load`, so that an older answer doesn't replace the result of a scan that has just ended. */
  const showRecords = (find: () => Promise<MobileScanRecord[] | undefined>) =>
    load(label, async (show) => show({ htgDetails: (await find()) ?? [] }), { keepContent: true });

  const findRecords = async () => {
    const scan = selectedScan ?? (await getMobileScanResult()).mobileScanDetailsResponse?.[0];
    return scan?.mobileScanResultResponse;
  };
  useFocus(() => showRecords(findRecords));

  useChange(HtgScanStore.scanUpdates, "isUpdated", () => {
    if (!selectedScan && navigation.isFocused()) void showRecords(async () => HtgScanStore.currentRisks);
  });

  const handleScanSelection = (scanDetail: MobileScanRecord) => {
    logScanTap("scanDetail");
    navigation.navigate("DetailScan", { scanDetail });
  };

  return { latestScanState: state, handleScanSelection };
}
