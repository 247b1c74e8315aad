import { AccountApi } from "@/api/AccountApi";
import { type ContractChangeDetails, useServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { isPackageMonthly } from "@/utils/packages";

export type ContractPackage = NonNullable<ContractChangeDetails["PackageInfo"]>;

/** `packageInfo` is there when the partner has stopped paying: the subscriber keeps or cancels that package. */
export function usePartnerContractChangeLogic(
  { navigation }: PageProps<"PartnerContractChange">,
  packageInfo?: ContractPackage,
) {
  const { upgradeDowngradePackagesForContractChange } = useServicesApi();

  const continueButtonTapped = () => {
    inBackground(AccountApi.addMobileEvent(AppConstants.MobileEvents.contractReviewed));
    navigation.goBack();
  };

  const purchaseButtonTapped = () => {
    if (!packageInfo) return;
    const params = { isPackageUpgradeDowngrade: true, isContractChangeFlow: true, packageDetails: packageInfo };
    navigation.navigate("ServicePayment", params);
  };

  const cancelPackage = async (given: ContractPackage) => {
    const account = await AccountStore.accountInfo.get();
    const change = {
      PackageCode: given.PackageCode,
      PackageId: given.PackagId,
      PackagePrice: isPackageMonthly(given) ? given.PackagePrice : given.PackagePriceYearly,
      SubscriptionType: given.SubcriptionType,
      IronvaleId: account?._unifiedAccountInfo?.memberShipNumber ?? "",
      ChangeType: AppConstants.UpgradeDowngradeType.partnerCancelType,
    };
    notRefused(await upgradeDowngradePackagesForContractChange(change));
  };

  /** Leaves at once. Only a failure is told, over the screen below. */
  const cancelButtonTapped = () => {
    if (!packageInfo) return;
    const { upgradeDowngradePackages } = CrashContexts.sideMenu.servicePage.servicePaymentPage;
    const tellFailure = () => showAlertWithoutTitle(MessageConstants.Common.error);
    inBackground(attempt(upgradeDowngradePackages, () => cancelPackage(packageInfo), tellFailure));
    navigation.goBack();
  };

  return { continueButtonTapped, purchaseButtonTapped, cancelButtonTapped };
}
