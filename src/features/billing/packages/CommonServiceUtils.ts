/*
 * Gathers the billing address, the country of the account and the chosen package into the one
 * request body used for working out an amount.
 */
import type { UpgradePackageAmountRequest } from "@/api/AccountApi";
import type { PaymentInfo } from "@/api/billingRequests";
import { AppConstants } from "@/config/AppConstants";
import type { AccountInformation } from "@/stores/accountRecords";
import type { ChosenPackage } from "./packagePrices";
import { amountOf, toCents } from "./packagePrices";

export const CommonServiceUtils = {
  /** What the server needs to work out the tax. */
  getPackageDetailsBody(
    paymentInfo: PaymentInfo | null | undefined,
    packageInfo: ChosenPackage | null | undefined,
    accountInfo: AccountInformation | null,
    isMonthly: boolean,
  ): UpgradePackageAmountRequest | null {
    // Without a payment method or a package there is nothing to ask, so the caller must be ready
    // for null. A missing account doesn't stop the request; it only leaves the country empty.
    if (!paymentInfo || !packageInfo) return null;
    const address = paymentInfo.billingAddress;
    const { provisional, walkup } = AppConstants.EnrollmentType;
    // Missing parts of the address are sent as empty strings. The price is the monthly or the
    // yearly one, in cents, and counts as 0 when `amountOf` gives no usable number.
    return {
      street1: address?.address1 ?? "",
      street2: address?.address2 ?? "",
      city: address?.city ?? "",
      country: accountInfo?._unifiedAccountInfo?.country ?? "",
      region: address?.state?.selection ?? "",
      postalCode: address?.zipCode ?? "",
      packageCode: packageInfo.PackageCode,
      packagePrice: toCents(amountOf(isMonthly ? packageInfo.PackagePrice : packageInfo.PackagePriceYearly) || 0),
      subscriptionType: packageInfo.SubcriptionType,
      EnrollmentType: packageInfo.IsVSK ? provisional : walkup,
    };
  },
};
