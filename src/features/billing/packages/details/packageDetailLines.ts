import { ConfigService } from "@/config/ConfigService";
import type { ShownPrice } from "@/features/billing/packages/PriceLine";
import type { ChosenPackage } from "@/features/billing/packages/packagePrices";
import { amountOf } from "@/features/billing/packages/packagePrices";
import { MessageConstants } from "@/i18n/MessageConstants";
import { dollars } from "@/utils/dollars";
import { isPackageMonthly } from "@/utils/packages";

/** Only a monthly plan shows a price: its own, else the yearly one. */
export function activePlanPrice(item: ChosenPackage): ShownPrice | undefined {
  if (!isPackageMonthly(item)) return undefined;
  const { month, year } = MessageConstants.manageAccount.service;
  const isStruck = ConfigService.isCorvaneBusinessApp() && item.IsVSK;
  const [monthly, yearly] = [amountOf(item.PackagePrice), amountOf(item.PackagePriceYearly)];
  if (monthly) return { amount: dollars(monthly), period: month, isStruck };
  return yearly ? { amount: dollars(yearly), period: year, isStruck } : undefined;
}

export const featureLines = ({ ProductFeatures, Products = [] }: ChosenPackage) =>
  ProductFeatures?.length ? ProductFeatures : [...new Set(Products?.map(({ DisplayName }) => DisplayName))];
