import type { AmountDetails } from "@/api/AccountApi";
import type { PackageInformationItem, PackagePricingEntry } from "@/api/useServicesApi";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { isPackageMonthly } from "@/utils/packages";

/** A package on its way to be bought. A partner's offer has few of the fields; only a business's has seats. */
export type ChosenPackage = Pick<
  PackageInformationItem,
  "PackagId" | "PackageCode" | "PackageName" | "SubcriptionType" | "PackagePrice" | "PackagePriceYearly"
> &
  Partial<Omit<PackageInformationItem, "Products"> & PackagePricingEntry> & { Products?: { DisplayName: string }[] };

export const toCents = (amount: number) => Number(amount.toFixed(2));

/** An empty text is 0, a missing amount is no number. */
export const amountOf = (given?: string | number | null) => Number(given ?? Number.NaN);

export const ownPriceText = (item: ChosenPackage) =>
  isPackageMonthly(item) ? item.PackagePrice : item.PackagePriceYearly;

/** The price of the period in which the package is billed, whatever the number of seats. */
export const ownPrice = (item: ChosenPackage) => amountOf(ownPriceText(item));

export function periodText(item: ChosenPackage) {
  const { month, year } = MessageConstants.manageAccount.service;
  return isPackageMonthly(item) ? month : year;
}

function listedPrice(item: ChosenPackage) {
  const isPricedBySeats = ConfigService.isCorvaneBusinessApp() && !item.IsVSK && (item.Price ?? "") !== "";
  return isPricedBySeats ? amountOf(item.Price) : ownPrice(item);
}

/** A package whose price is missing isn't a free one. */
export const hasPrice = (item: ChosenPackage) => !Number.isNaN(listedPrice(item));

/** What a change to the package costs before tax. */
export const getPackagePrice = (item: ChosenPackage) => toCents(listedPrice(item) || 0);

export const hasTax = (amounts?: AmountDetails): amounts is AmountDetails => amountOf(amounts?.tax) > 0;

/** The figures that the subscriber agrees to. Without tax there is only the new charge. */
export function getCostDetails(item: ChosenPackage, amounts?: AmountDetails) {
  const price = getPackagePrice(item);
  if (!hasTax(amounts)) return { cost: 0, tax: 0, newCharge: price };
  // The server's quote knows nothing of seats: it isn't what is charged when they set another price.
  const quote = price === toCents(ownPrice(item) || 0) ? amountOf(amounts.newCharge) : price;
  const cost = Number.isNaN(quote) ? price : quote;
  const tax = amountOf(amounts.tax);
  return { cost, tax, newCharge: cost + tax };
}
