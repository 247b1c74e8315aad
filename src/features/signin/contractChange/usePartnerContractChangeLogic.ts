/*
 * Supplies the handlers for the contract change page: acknowledge the change, go on to payment, or
 * cancel the package. Acknowledging and cancelling both leave the page at once and let their
 * requests run in the background, while paying opens the next screen of the stack.
 */
import { AccountApi } from "@/api/AccountApi";
import { type ContractChangeDetails, useServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import {
  changePlan,
  getHeldPackage,
  isPartnerOfferOpen,
  notRefusedPlainly,
} from "@/features/billing/packages/packageChange";
import { attempt } from "@/screen/attempt";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { isPackageMonthly } from "@/utils/packages";

const { upgradeDowngradePackages } = CrashContexts.sideMenu.servicePage.servicePaymentPage;

export type ContractPackage = NonNullable<ContractChangeDetails["PackageInfo"]>;

/** `packageInfo` is there when the partner has stopped paying: the subscriber keeps or cancels that package. */
export function usePartnerContractChangeLogic(
  { navigation }: PageProps<"PartnerContractChange">,
  packageInfo?: ContractPackage,
) {
  const api = useServicesApi();

  const continueButtonTapped = () => {
    // Not awaited, so a slow or failed report does not hold the user on the page.
    inBackground(AccountApi.addMobileEvent(AppConstants.MobileEvents.contractReviewed));
    navigation.goBack();
  };

  const purchaseButtonTapped = () => {
    if (!packageInfo) return;
    // The flags tell the payment page which flow it was opened from; the package travels along as
    // a param.
    const params = { isPackageUpgradeDowngrade: true, isContractChangeFlow: true, packageDetails: packageInfo };
    navigation.navigate("ServicePayment", params);
  };

  const cancelPackage = async (given: ContractPackage) => {
    const account = await AccountStore.accountInfo.get();
    // Price and id come from the given package, the price by its billing period. Without a stored
    // account the membership number is sent as an empty string.
    const change = {
      PackageCode: given.PackageCode,
      PackageId: given.PackagId,
      PackagePrice: isPackageMonthly(given) ? given.PackagePrice : given.PackagePriceYearly,
      SubscriptionType: given.SubcriptionType,
      IronvaleId: account?._unifiedAccountInfo?.memberShipNumber ?? "",
      ChangeType: AppConstants.UpgradeDowngradeType.partnerCancelType,
    };
    const send = async () => notRefusedPlainly(await api.upgradeDowngradePackagesForContractChange(change));
    // Counts as cancelled only when no partner offer is open and no package is held. The second
    // request is made only if the first finds no open offer.
    const isCancelled = async () => !(await isPartnerOfferOpen(api)) && !(await getHeldPackage(api));
    await changePlan(api, upgradeDowngradePackages, send, isCancelled);
  };

  /** Leaves at once. Only a failure is told, over the screen below. */
  const cancelButtonTapped = () => {
    if (!packageInfo) return;
    inBackground(attempt(upgradeDowngradePackages, () => cancelPackage(packageInfo)));
    navigation.goBack();
  };

  return { continueButtonTapped, purchaseButtonTapped, cancelButtonTapped };
}
