/*
 * Shows the consumer packages as cards, with the credit notice above them when the hook asks for
 * it. The hook sorts the packages and decides their action texts, and PackageList draws the
 * result.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { CreditComplianceView } from "@/ui/views/CreditComplianceView";
import type { PackageCard, PackageListPageProps } from "./PackageList";
import { PackageList } from "./PackageList";
import { consumerPrices } from "./packageLists";
import { useMyCorvanePackageLogic } from "./useMyCorvanePackageLogic";

export function MyCorvanePackagePage(props: PackageListPageProps) {
  const { packageState, isCreditComplianceView, getStatus, handlePackageTap } = useMyCorvanePackageLogic(props);
  const { downgradePackage } = MessageConstants.manageAccount.service;
  // Prices are left out altogether unless the response sets DisplayPrice. The look follows the
  // action text, so a package no dearer than the active one is "plain" and a purchase is "gain".
  const cards = packageState.packageInformation.map(
    (item): PackageCard => ({
      item,
      action: getStatus(item),
      look: item.IsActive ? "active" : getStatus(item) === downgradePackage ? "plain" : "gain",
      isActionBold: true,
      prices: packageState.displayPrice ? consumerPrices(item) : [],
      onPress: () => handlePackageTap(item),
    }),
  );
  return (
    <PackageList cards={cards} partnerId={packageState.partnerId}>
      {isCreditComplianceView && <CreditComplianceView />}
    </PackageList>
  );
}
