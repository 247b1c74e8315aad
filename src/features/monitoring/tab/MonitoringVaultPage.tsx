import { StopMonitoringDialog } from "@/features/monitoring/monitoringDialogs";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import { MonitoredSections } from "./MonitoredSections";
import { useMonitoringVaultLogic } from "./useMonitoringVaultLogic";

export function MonitoringVaultPage() {
  const { monitoringState: state, socialAccount, ...logic } = useMonitoringVaultLogic();
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh}>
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
    </LoadedPage>
  );
}
