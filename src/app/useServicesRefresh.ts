import { useServicesApi } from "@/api/useServicesApi";
import { inBackground } from "@/screen/inBackground";
import { useFocus } from "@/screen/useFocus";
import { DashboardStore } from "@/stores/DashboardStore";

/** After a change of package whose services couldn't be read, the next page that is opened tries again. */
export function useServicesRefresh() {
  const { handleOperationsPostUpgradeDowngrade } = useServicesApi();
  useFocus(() => {
    if (DashboardStore.areServicesOutdated) inBackground(handleOperationsPostUpgradeDowngrade());
  });
}
