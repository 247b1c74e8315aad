import type { AmountDetails } from "@/api/AccountApi";
import { AccountApi } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import type { PaymentInfo } from "@/api/billingRequests";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { attempt } from "@/screen/attempt";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { AccountStore } from "@/stores/AccountStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { isPackageMonthly } from "@/utils/packages";
import { CommonServiceUtils } from "./CommonServiceUtils";
import type { ChosenPackage } from "./packagePrices";
import { getPackagePrice, hasTax } from "./packagePrices";

const labels = CrashContexts.sideMenu.servicePage;

/** Nothing when the request fails: a change goes on without tax. */
export async function fetchAmountDetails(paymentInfo: PaymentInfo | null, item: ChosenPackage) {
  const account = await AccountStore.accountInfo.get();
  const body = CommonServiceUtils.getPackageDetailsBody(paymentInfo, item, account, isPackageMonthly(item));
  if (!body) return undefined;
  try {
    return await AccountApi.getUpgradePackageAmountDetails(body);
  } catch (error) {
    AnalyticsManager.recordErrorOnCrashReport(error, labels.servicePaymentPage.amountDetails);
    return undefined;
  }
}

/** The body of a charge or a cancellation. Spelling and order of the keys are the server's. */
export async function upgradeDowngradeRequest(item: ChosenPackage, changeType: string, amounts?: AmountDetails) {
  const account = await AccountStore.accountInfo.get();
  const isCancellation = changeType === AppConstants.UpgradeDowngradeType.cancelChangeType;
  return {
    packageCode: item.PackageCode,
    packageId: item.PackagId,
    packagePrice: getPackagePrice(item),
    [isCancellation ? "SubscriptionType" : "subscriptionType"]: item.SubcriptionType,
    ironvaleId: account?._unifiedAccountInfo?.memberShipNumber ?? "",
    changeType,
    salesTax: hasTax(amounts) ? amounts.tax : "0",
    ...(ConfigService.isCorvaneBusinessApp() && {
      catalogPackageID: item.CatalogPackageID,
      featureID: item.FeatureID,
      licenseLimit: item.Featurevalue,
    }),
  };
}

/** Nobody waits for it. Without a choice it is the lowest band. */
export function postNumberOfEmployees(choice?: string) {
  const [lowest = ""] = AppConstants.numberOfEmployeeOptions;
  inBackground(attempt(labels.noOfEmployees, () => AccountApi.updateNumberOfEmployees(choice || lowest), silent));
}
