import { StopMonitoringDialog } from "@/features/monitoring/monitoringDialogs";
import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import { MonitoredSections } from "./MonitoredSections";
import { useMonitoringVaultLogic } from "./useMonitoringVaultLogic";

export function MonitoringVaultPage() {
  const { monitoringState: state, socialAccount, ...logic } = useMonitoringVaultLogic();
  return (
    <BaseContainer finishedLoading={state.finishedLoading} hasError={state.hasError} errorMessage={state.errorText}>
      <MonitoredSections
        {...logic}
        refreshControl={<RefreshControl refreshing={state.isRefreshing} onRefresh={() => logic.onRefresh()} />}
      />
      <StopMonitoringDialog
        isVisible={socialAccount.isDeleteDialogVisible}
        question={MessageConstants.Vault.monitored.socialMedia.deleteSocialMedia}
        name={socialAccount.network}
        onCancel={logic.hideDeleteDialog}
        onConfirm={logic.handleSocialMediaDeleteTap}
      />
    </BaseContainer>
  );
}
