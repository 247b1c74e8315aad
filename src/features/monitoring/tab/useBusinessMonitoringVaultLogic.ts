import { businessSections } from "./tabSections";
import { useMonitoredAssets } from "./useMonitoredAssets";

export function useBusinessMonitoringVaultLogic() {
  const { state, showDetailPage, onAddPress, onRefresh } = useMonitoredAssets({
    sectionsOf: businessSections,
    countsHiddenIbans: false,
  });
  return { monitoringState: state, sections: businessSections(state), showDetailPage, onAddPress, onRefresh };
}
