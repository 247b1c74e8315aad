import { useEffect, useState } from "react";
import { VaultApi } from "@/api/VaultApi";
import { AppConstants } from "@/config/AppConstants";
import { logMonitoringTap } from "@/features/monitoring/logMonitoringTap";
import { MonitoringType } from "@/features/monitoring/MonitoringType";
import { getListForAdditionalInfo } from "@/features/monitoring/monitoringListBuilders";
import { monitoringChange } from "@/features/monitoring/saveAssets";
import { useGetStartedRedirect } from "@/features/vault/useGetStartedRedirect";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal, Unsaid } from "@/screen/Refusal";
import { CrashContexts } from "@/tables/CrashContexts";
import { getSocialMonitors } from "./readMonitoredAssets";
import { consumerSections } from "./tabSections";
import { useMonitoredAssets } from "./useMonitoredAssets";

const noAccount = { isDeleteDialogVisible: false, monitorId: "" as string | number, network: "" };

export function useMonitoringVaultLogic() {
  const { state, write, isCurrent, openSection, ...actions } = useMonitoredAssets({
    sectionsOf: consumerSections,
    countsHiddenIbans: true,
  });
  const { monitoringObject } = state;
  const [socialAccount, setSocialAccount] = useState(noAccount);

  const openAdditionalInformation = () =>
    openSection(MonitoringType.AdditionInfo, ({ monitoringObject, monitoringFields }) =>
      getListForAdditionalInfo(monitoringObject?.asset.additionalInformation, monitoringFields),
    );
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
    const { monitorId } = socialAccount;
    const disconnect = async () => {
      const { "status-code": status } = await VaultApi.deleteSocialMediaAccount({ "monitor-id": monitorId });
      if (status !== 200) throw new (status ? Refusal : Unsaid)(MessageConstants.Common.error);
    };
    await write(CrashContexts.vault.deleteSocialMedia, disconnect, {
      isDone: async () => !(await getSocialMonitors()).some(({ id }) => id === monitorId),
      ...monitoringChange,
    });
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
