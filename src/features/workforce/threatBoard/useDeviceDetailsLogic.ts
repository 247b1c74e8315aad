/*
 * Loads the details of one device for the details page. The route's parameters say which device
 * and period to ask for, and the answer goes into the screen state that the page reads;
 * `initialLoad` is returned too, so that the page can start the load again.
 */
import { HandsetThreatBoardApi, type ScannedDeviceDetails } from "@/api/HandsetThreatBoardApi";
import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import { useScreenState } from "@/screen/useScreenState";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { requiredList } from "@/utils/requiredList";

export function useDeviceDetailsLogic({ route }: PageProps<"HandsetThreatBoardDeviceDetails">) {
  const { period, deviceId, memberId } = route.params;
  const { state, load } = useScreenState<Partial<ScannedDeviceDetails>>({});

  const initialLoad = () =>
    load(CrashContexts.sideMenu.HandsetThreatBoardPage.getEmployeeScanDeviceDetails, async (show) => {
      const details = await HandsetThreatBoardApi.getDeviceDetails(...period, deviceId, memberId);
      // The list is checked before `show` gets anything, so an answer without `recentScans` ends
      // as an error and none of it is shown.
      show({ ...details, recentScans: requiredList(details.recentScans) });
    });
  useLoadUntilShown(state, initialLoad);

  return { deviceDetailsState: state, initialLoad };
}
