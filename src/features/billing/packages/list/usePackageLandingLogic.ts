/*
 * Loads the package list for the landing page and decides which of the two lists it opens. An
 * answer without packages becomes a message with the partner's phone number, and a raised flag in
 * DashboardStore makes the list load again.
 */
import type { PackageListResponse } from "@/api/useServicesApi";
import { useServicesApi } from "@/api/useServicesApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { NothingToShow } from "@/screen/Refusal";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { CrashContexts } from "@/tables/CrashContexts";

export function usePackageLandingLogic() {
  const { getUpgradeDowngradePackages } = useServicesApi();
  const { state, load } = useScreenState({
    response: undefined as PackageListResponse | undefined,
    showBusinessPage: false,
  });

  const loadPackages = () =>
    load(CrashContexts.sideMenu.servicePage.packages, async (show) => {
      const response = await getUpgradeDowngradePackages();
      // Covers a null answer, a missing list and an empty one. Throwing here skips `show`, so the
      // list pages aren't handed an empty answer.
      if (!response?.PackageInformation?.length)
        throw new NothingToShow(
          MessageConstants.manageAccount.service.noPackageText + (AccountStore.partnerPhone ?? ""),
        );
      show({ response, showBusinessPage: !!response.smbLicenseLimits });
    });
  // Reloads on focus after the flag was raised, and doubles as the page's retry.
  const initialLoad = useReload(DashboardStore, "updatePackagesTab", loadPackages);

  return { landingState: state, initialLoad };
}
