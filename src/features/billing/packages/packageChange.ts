import type { AmountDetails } from "@/api/AccountApi";
import { AccountApi } from "@/api/AccountApi";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import type { PaymentInfo } from "@/api/billingRequests";
import { SignedOutError } from "@/api/SignedOutError";
import type { PackageChangeResult, ServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { carryOut } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { AccountStore } from "@/stores/AccountStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { inTime } from "@/utils/inTime";
import { isPackageMonthly } from "@/utils/packages";
import { requiredList } from "@/utils/requiredList";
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

/** `notRefused` where the back end's reason isn't for the user. */
export function notRefusedPlainly(answer: PackageChangeResult) {
  notRefused(answer && { ...answer, errors: [] });
  return answer;
}

/** The active package as the back end holds it now, with its number of seats. */
export async function getHeldPackage(api: ServicesApi): Promise<ChosenPackage | undefined> {
  const { PackageInformation, LicenseLimit } = await api.getUpgradeDowngradePackages();
  const held = requiredList(PackageInformation).find(({ IsActive }) => IsActive);
  return held && { ...held, Featurevalue: LicenseLimit };
}

export const isSamePlan = (held: ChosenPackage, wanted: ChosenPackage) =>
  held.PackageCode === wanted.PackageCode &&
  isPackageMonthly(held) === isPackageMonthly(wanted) &&
  (!wanted.Featurevalue || `${held.Featurevalue}` === `${wanted.Featurevalue}`);

/**
 * Whether the subscriber still has to say what becomes of a plan that its partner no longer pays. She holds it until then,
 * so that the plan alone doesn't tell whether she has taken it over.
 */
export async function isPartnerOfferOpen(api: ServicesApi) {
  const { ContractStatus } = await api.getPartnerContractChange();
  if (ContractStatus === undefined) throw new Error("The answer doesn't tell how the contract stands");
  return ContractStatus === AppConstants.ContractStatus.cancel;
}

function outdateServices() {
  DashboardStore.areServicesOutdated = true;
  DashboardStore.updateServicesTab = true;
  DashboardStore.updatePackagesTab = true;
}

/** Milliseconds. A network that has stopped answering must not keep the thanks for an order away. */
const longestRefresh = 10_000;

/**
 * Every purchase, change and cancellation of a plan. Once it is made, the tabs and the side menu follow before anything
 * else does; of one that may have been made they are told later.
 */
export async function changePlan(
  api: ServicesApi,
  label: string,
  send: () => Promise<unknown>,
  isDone: () => Promise<boolean>,
) {
  try {
    await carryOut(label, send, { record: "plan", isDone, reload: outdateServices, isCostly: true });
  } catch (error) {
    if (!(error instanceof SignedOutError)) inBackground(api.handleOperationsPostUpgradeDowngrade());
    throw error;
  }
  await inTime(api.handleOperationsPostUpgradeDowngrade(), longestRefresh).catch(() => {});
}

/** Without a choice it is the lowest band. Answers whether the back end has it; nobody else hears of a failure. */
export function postNumberOfEmployees(choice?: string) {
  const [lowest = ""] = AppConstants.numberOfEmployeeOptions;
  const wanted = choice || lowest;
  const post = async () => {
    await carryOut(labels.noOfEmployees, () => AccountApi.updateNumberOfEmployees(wanted), {
      record: "number of employees",
      isDone: async () => {
        const { _unifiedAccountInfo } = await AccountApi.getPersonalInfoFromConsolidation(false, false);
        return _unifiedAccountInfo._businessInformation.numberOfEmployees === wanted;
      },
      reload: () => {
        AccountStore.reloadContactInfoPage = true;
      },
    });
    inBackground(AccountApi.getPersonalInfoFromConsolidation(false, false)); // the stored account tells whether to ask
  };
  return attempt(labels.noOfEmployees, post, silent);
}
