import { useFocus } from "@/screen/useFocus";
import { DashboardStore } from "@/stores/DashboardStore";

/** Loads at the first focus and after a change of package. Both tabs need the flag, so it is left as it is. */
export function useServicesReload(load: () => unknown) {
  useFocus((isFirst) => {
    if (isFirst || DashboardStore.updateServicesTab) load();
  });
}
