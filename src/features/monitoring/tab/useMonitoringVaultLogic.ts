import { useEffect, useState } from "react";
import { VaultApi } from "@/api/VaultApi";
import { AppConstants } from "@/config/AppConstants";
import { logMonitoringTap } from "@/features/monitoring/logMonitoringTap";
import { MonitoringType } from "@/features/monitoring/MonitoringType";
import { getListForAdditionalInfo } from "@/features/monitoring/monitoringListBuilders";
import { useGetStartedRedirect } from "@/features/vault/useGetStartedRedirect";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { Refusal } from "@/screen/Refusal";
import { CrashContexts } from "@/tables/CrashContexts";
import { consumerSections } from "./tabSections";
import { useMonitoredAssets } from "./useMonitoredAssets";

const noAccount = { isDeleteDialogVisible: false, monitorId: "" as string | number, network: "" };

export function useMonitoringVaultLogic() {
  const { state, update, getMonitoringData, isCurrent, ...actions } = useMonitoredAssets({ countsHiddenIbans: true });
  const { monitoringObject, monitoringFields } = state;
  const [socialAccount, setSocialAccount] = useState(noAccount);

  const openAdditionalInformation = () => {
    const rows = getListForAdditionalInfo(monitoringObject?.asset.additionalInformation, monitoringFields);
    actions.showDetailPage(MonitoringType.AdditionInfo, rows);
  };
  const { monitoringIndex } = AppConstants.VaultIndex;
  const redirectForGetStarted = useGetStartedRedirect(monitoringIndex, openAdditionalInformation, isCurrent);
  useEffect(() => {
    if (monitoringObject) redirectForGetStarted();
  }, [monitoringObject, redirectForGetStarted]);

  const handleDeleteSocialMedia = (monitorId: string | number | undefined, network: string) => {
    if (!monitorId && monitorId !== 0) return;
    logMonitoringTap("deleteSocialMedia");
    setSocialAccount({ isDeleteDialogVisible: true, monitorId, network });
  };

  const hideDeleteDialog = () => setSocialAccount({ ...socialAccount, isDeleteDialogVisible: false });

  const handleSocialMediaDeleteTap = async () => {
    if (!socialAccount.isDeleteDialogVisible) return;
    hideDeleteDialog();
    update({ finishedLoading: false });
    const isDeleted = await attempt(CrashContexts.vault.deleteSocialMedia, async () => {
      const answer = await VaultApi.deleteSocialMediaAccount({ "monitor-id": socialAccount.monitorId });
      if (answer["status-code"] !== 200) throw new Refusal(MessageConstants.Common.error);
    });
    if (isDeleted) await getMonitoringData();
    else update({ finishedLoading: true });
  };

  return {
    ...actions,
    monitoringState: state,
    sections: consumerSections(state),
    socialAccount,
    handleDeleteSocialMedia,
    handleSocialMediaDeleteTap,
    hideDeleteDialog,
  };
}
