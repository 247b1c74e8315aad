/*
 * Turns the server's package list into what the consumer and business pages show: order, action
 * texts and price lines. Consumer packages are sorted by their own price, while business packages
 * are first joined with the price rows for one seat count. The price functions then make the lines
 * for a single package, where an empty array means that no price is shown. Apart from the
 * account's country settings, which decide on the credit notice, the results rest on the arguments
 * and the current texts.
 */
import { AnalyticsManager } from "@/api/AnalyticsManager";
import type { PackageInformationItem, PackageListResponse, PackagePricingEntry } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import type { ShownPrice } from "@/features/billing/packages/PriceLine";
import { amountOf, ownPrice, ownPriceText, periodText } from "@/features/billing/packages/packagePrices";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { creditScoreServiceList, creditScoreTrackerList } from "@/tables/CreditServiceLists";
import { isCountryUS } from "@/utils/countries";
import { dollars } from "@/utils/dollars";
import { isPackageMonthly } from "@/utils/packages";

/**
 * A package joined with its price row for one seat count, so Price and Featurevalue belong to that
 * count and the same package can occur once under each.
 */
export interface BusinessPackage extends PackageInformationItem, PackagePricingEntry {
  PartnerId: number;
  ActionButtonText: string;
  isPurchaseFlow: boolean;
}

export interface LicenseLimitEntry {
  /** The number of seats. */
  key: string;
  /** Its label. */
  value: string;
  /**
   * The cards for this count, already sorted; empty when preparing them failed.
   */
  packageList: BusinessPackage[];
}

/** A malformed package leaves a list without cards. */
export function preparedOr<List>(prepare: () => List, fallback: List) {
  try {
    // Has to run inside the try: callers pass a function, not a finished list, so that a throw
    // while sorting or joining is caught here.
    return prepare();
  } catch (error) {
    AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.sideMenu.servicePage.packages);
    return fallback;
  }
}

/** The active one first, then the dearest. */
function sortPackages<Item extends PackageInformationItem>(items: Item[], priceOf: (item: Item) => number) {
  // Sorts a copy, so the response keeps its order. A price that isn't a number makes the
  // difference NaN, which `|| 0` turns into a tie.
  return [...items].sort(
    (one, other) => Number(!!other.IsActive) - Number(!!one.IsActive) || priceOf(other) - priceOf(one) || 0,
  );
}

export function consumerPackages({ PackageInformation }: PackageListResponse) {
  const packageInformation = sortPackages(PackageInformation, ownPrice);
  const productNames = packageInformation.flatMap(({ Products }) => Products?.map(({ Name }) => Name) ?? []);
  const sellsCreditScore = productNames.some(
    (name) => creditScoreServiceList.includes(name) || creditScoreTrackerList.includes(name),
  );
  // The sort has put the active package first, so looking at this one is enough to tell whether
  // there is any.
  const [first] = packageInformation;
  return {
    packageInformation,
    // "0.00" is a price; only an empty text is none.
    activePrice: first?.IsActive && (ownPriceText(first) ?? "") !== "" ? ownPrice(first) : undefined,
    isCreditComplianceView:
      sellsCreditScore && (!AccountStore.isSupportInternational || isCountryUS(AccountStore.country)),
  };
}

/**
 * Compares seat prices with the active package's at the same count. Beside an active 20, an offer
 * at 100 is an upgrade and one at 9 a downgrade; at level prices the count decides between the
 * active and the keep text.
 */
function businessActionText(offer: PackagePricingEntry, active: PackagePricingEntry | undefined, seatsHeld: string) {
  const { service } = MessageConstants.manageAccount;
  if (!active) return service.purchasePackage;
  if (amountOf(offer.Price) > amountOf(active.Price)) return service.upgradePackage;
  if (amountOf(offer.Price) < amountOf(active.Price)) return service.downgradePlan;
  return offer.Featurevalue === seatsHeld ? MessageConstants.Common.activePackage : service.keepPackage;
}

/** The packages on offer for a number of seats, in the order shown. */
export function businessPackages(response: PackageListResponse, seats: string): BusinessPackage[] {
  const offers = (response.PackagePricringInformation ?? [])
    .filter(({ Featurevalue }) => Featurevalue === seats)
    .flatMap(({ CatalogPackageID, FeatureID, Featurevalue, Price }) => {
      // A price row without a package in the catalog is dropped. IsActive comes from the package,
      // so the account's own one is marked at every count it has a price for.
      const item = response.PackageInformation.find((other) => other.CatalogPackageID === CatalogPackageID);
      return item ? [{ ...item, FeatureID, Featurevalue, Price }] : [];
    });
  // Undefined when the account's package has no price at this count; all offers are then
  // purchases.
  const active = offers.find(({ IsActive }) => IsActive);
  // An empty subscription type falls back to monthly too, hence `||`.
  const packageList = offers.map((offer) => ({
    ...offer,
    SubcriptionType: offer.SubcriptionType || AppConstants.SubscriptionType.monthly,
    PartnerId: response.PartnerId,
    ActionButtonText: businessActionText(offer, active, response.LicenseLimit),
    isPurchaseFlow: !active,
  }));
  return sortPackages(packageList, (item) => (item.IsVSK ? ownPrice(item) : amountOf(item.Price)));
}

const free: ShownPrice = { amount: "$0" };

/** No line for an amount that the server left out. */
const priceLine = (item: PackageInformationItem, amount: number, isStruck = false): ShownPrice[] =>
  Number.isNaN(amount) ? [] : [{ amount: dollars(amount), period: periodText(item), isStruck }];

/**
 * The struck price before the offer, monthly or yearly to suit the package, and only when
 * ShowCrossOut is set.
 */
function regularPrice(item: PackageInformationItem) {
  const regular = isPackageMonthly(item) ? item.BasePackagePrice : item.BasePackagePriceYearly;
  return item.ShowCrossOut ? priceLine(item, amountOf(regular), true) : [];
}

export function consumerPrices(item: PackageInformationItem): ShownPrice[] {
  // NaN also passes this test, and priceLine then drops it, so a missing price leaves just the
  // regular one, if any.
  if (ownPrice(item) !== 0) return [...regularPrice(item), ...priceLine(item, ownPrice(item))];
  return item.IsRTP && !item.ShowCrossOut ? [free] : regularPrice(item);
}

export function businessPrices(item: BusinessPackage): ShownPrice[] {
  // Has to come before the seat price: a zero package with IsRTP reads $0 even if its Price is
  // 7.5. With neither flag set it goes on to show that Price.
  if (!item.ShowCrossOut && ownPrice(item) === 0) {
    if (item.IsRTP) return [free];
    if (item.IsVSK) return [];
  }
  // The package's own price is struck as well, so a regular 20 and an own price of 5 both appear
  // crossed out.
  if (item.IsVSK) return [...regularPrice(item), ...priceLine(item, ownPrice(item), true)];
  if (Number.isNaN(amountOf(item.Price))) return regularPrice(item);
  // Price goes in as sent, without rounding or padding.
  const [amount, period] = [`$${item.Price}`, periodText(item)];
  const accessibilityLabel = amount + AccessibilityConstants.Common.per + period;
  return [...regularPrice(item), { amount, period, accessibilityLabel }];
}
