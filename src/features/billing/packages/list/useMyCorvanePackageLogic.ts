/*
 * Prepares the consumer list once for each response and answers two questions about a package in
 * it: which action text it gets and what a tap on it opens. Both depend on the active package's
 * price, where undefined stands for no active package or one without a price.
 */
import { useMemo } from "react";
import type { PackageInformationItem } from "@/api/useServicesApi";
import { ownPrice } from "@/features/billing/packages/packagePrices";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PackageListPageProps } from "./PackageList";
import { consumerPackages, preparedOr } from "./packageLists";

/**
 * Stands in when a malformed package makes the preparation throw; it needs the same keys as
 * consumerPackages returns.
 */
const noPackages = { packageInformation: [], activePrice: undefined, isCreditComplianceView: false };

export function useMyCorvanePackageLogic({ navigation, response }: PackageListPageProps) {
  const { packageInformation, activePrice, isCreditComplianceView } = useMemo(
    () => preparedOr(() => consumerPackages(response), noPackages),
    [response],
  );
  const packageState = { packageInformation, partnerId: response.PartnerId, displayPrice: response.DisplayPrice };

  // The text is looked up at each call and not kept with the memoized packages, so a change of
  // language needs no new sorting.
  const getStatus = (item: PackageInformationItem) => {
    const { purchasePackage, upgradePackage, downgradePackage } = MessageConstants.manageAccount.service;
    if (item.IsActive) return MessageConstants.Common.activePackage;
    if (activePrice === undefined) return purchasePackage;
    // An equal price isn't an upgrade: beside an active 5, another package at 5 gets the downgrade
    // text.
    return activePrice < ownPrice(item) ? upgradePackage : downgradePackage;
  };

  const handlePackageTap = (packageInfo: PackageInformationItem) =>
    navigation.navigate("PackageDetails", {
      packageInfo,
      purchaseDone: false,
      isPurchaseFlow: activePrice === undefined,
      partnerId: packageState.partnerId,
      isCreditComplianceView,
      displayPrice: packageState.displayPrice,
    });

  return { packageState, isCreditComplianceView, getStatus, handlePackageTap };
}
