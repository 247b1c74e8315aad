import { LoadedPage } from "@/features/page/LoadedPage";
import { MonitoredSections } from "./MonitoredSections";
import { useBusinessMonitoringVaultLogic } from "./useBusinessMonitoringVaultLogic";

export function BusinessMonitoringVaultPage() {
  const { monitoringState: state, onRefresh, ...logic } = useBusinessMonitoringVaultLogic();
  return (
    <LoadedPage state={state} onRetry={onRefresh}>
      <MonitoredSections {...logic} />
    </LoadedPage>
  );
}
