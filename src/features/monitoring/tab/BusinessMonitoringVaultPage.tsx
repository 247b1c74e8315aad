import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import { MonitoredSections } from "./MonitoredSections";
import { useBusinessMonitoringVaultLogic } from "./useBusinessMonitoringVaultLogic";

export function BusinessMonitoringVaultPage() {
  const { monitoringState: state, ...logic } = useBusinessMonitoringVaultLogic();
  return (
    <BaseContainer finishedLoading={state.finishedLoading} hasError={state.hasError} errorMessage={state.errorText}>
      <MonitoredSections {...logic} />
    </BaseContainer>
  );
}
