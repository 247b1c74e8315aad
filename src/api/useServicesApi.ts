import { AccountStore } from "@/stores/AccountStore";
import { BusinessStore } from "@/stores/BusinessStore";
import { CreditStore } from "@/stores/CreditStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { AccountUtils } from "@/utils/AccountUtils";
import { markChange } from "@/utils/changes";
import { AnalyticsManager } from "./AnalyticsManager";
import type { GatewayClient } from "./Api";
import { requestAccountInformation, requestSections, requestServiceInfo } from "./accountRequests";
import { SignedOutError } from "./SignedOutError";
import { useGatewayApi } from "./useApiClient";

export interface ChangedPassword {
  oldPassword: string;
  newPassword: string;
  confirmPassword: string;
  email?: string;
}

export interface ContractChangeDetails {
  /** One of `AppConstants.ContractStatus`; anything else means that nothing changed. */
  ContractStatus: string;
  AddedServiceList?: { DisplayName: string }[];
  RemovedServiceList?: { DisplayName: string }[];
  PackageInfo?: {
    PackageName: string;
    PackageCode: string;
    PackagId: string;
    SubcriptionType: string;
    BasePackagePrice: string;
    BasePackagePriceYearly: string;
    PackagePrice: string;
    PackagePriceYearly: string;
    Products: { DisplayName: string }[];
  };
}

export interface PackageInformationItem {
  PackagId: string;
  PackageCode: string;
  PackageName: string;
  CatalogPackageID: string;
  /** "MONTHLY" or "YEARLY". */
  SubcriptionType: string;
  PackagePrice: string;
  PackagePriceYearly: string;
  BasePackagePrice: string;
  BasePackagePriceYearly: string;
  PartnerName: string;
  BillingText: string;
  ShowCrossOut: boolean;
  IsRTP: boolean;
  IsVSK: boolean;
  IsActive: boolean;
  IsPackageCancel: boolean;
  /** `Name`: the service's code. */
  Products: { Name: string; DisplayName: string }[];
  ProductFeatures: string[];
}

/** What a package costs at one number of seats. */
export interface PackagePricingEntry {
  CatalogPackageID: string;
  FeatureID: string;
  /** The number of seats. */
  Featurevalue: string;
  Price: number | string;
}

export interface PackageListResponse {
  PackageInformation: PackageInformationItem[];
  PartnerId: number;
  DisplayPrice: boolean;
  /** Labels by number of seats, in the business edition. */
  smbLicenseLimits: Record<string, string> | null;
  LicenseLimit: string;
  ActiveAndPendingLicenseLimit: number | string;
  PackagePricringInformation: PackagePricingEntry[] | null;
}

/** The server answers in either spelling. */
export interface PackageChangeResult {
  hasError?: boolean;
  HasError?: boolean;
  errors: string[];
  BillingText?: string;
  billingText?: string;
}

/** A step whose failure must not undo what was reached before it. */
async function followUp(step: () => Promise<unknown>) {
  try {
    return (await step()) !== null;
  } catch (error) {
    if (error instanceof SignedOutError) return false;
    const { upgradeDowngradePackages } = CrashContexts.sideMenu.servicePage.servicePaymentPage;
    AnalyticsManager.recordErrorOnCrashReport(error, upgradeDowngradePackages);
    return false;
  }
}

const storedSections = () => AccountStore.serviceSections.get().then(JSON.stringify, () => "");

/** What was loaded or opened under the old package doesn't hold for the new one. */
async function leaveOldPackage() {
  CreditStore.forgetScoreAnswers();
  await BusinessStore.setCreditProvider();
  DashboardStore.packageChanges.count += 1;
  // The side menu may have followed the services before their switches were there.
  HtgScanStore.scanUpdates.isServiceUpdated = !HtgScanStore.scanUpdates.isServiceUpdated;
}

/** What the subscriber's services show, and the change of the package. */
export class ServicesApi {
  constructor(private readonly client: GatewayClient) {}

  getServiceInfo = () => requestServiceInfo(this.client);

  getPersonalInfoFromConsolidation = (forCountryCode?: boolean, apply?: boolean) =>
    requestAccountInformation(this.client, forCountryCode, apply);

  saveChangedPassword = ({ oldPassword, newPassword, confirmPassword, email }: ChangedPassword) => {
    const endpoint = "corvane:api/accountInfo/ChangePassword";
    const body = { currentPassword: oldPassword, newPassword, confirmPassword, ...(email && { email }) };
    return this.client.internalPost<{ isSuccess: boolean; hasError: boolean; errors: string[] }>({ endpoint, body });
  };

  getSectionsToDisplay = () => requestSections(this.client);

  getPartnerContractChange = () => {
    const route = "api/userServices/GetContractChangeDetails";
    return this.client.internalPost<ContractChangeDetails>({ endpoint: `corvane:${route}`, body: route });
  };

  getUpgradeDowngradePackages = async () =>
    this.client.internalPost<PackageListResponse>({
      endpoint: "corvane:api/userServices/get-packages-upgrade-downgrade",
      body: {
        isBWDUser: await AccountStore.isBwdUserLoggedIn(),
        languageIdForMobile: await AccountUtils.getLanguageIdForMobile(),
      },
    });

  upgradeDowngradePackages = (change: object) => {
    const endpoint = "corvane:api/userServices/UpgradeDowngradePackages";
    const body = { ...change, ClientApplication: "mob" };
    return this.client.internalPost<PackageChangeResult>({ endpoint, body });
  };

  upgradeDowngradePackagesForContractChange = (change: object) => this.upgradeDowngradePackages(change);

  /** After a change of the package: reads the services again and tells the tabs that show them. Never fails. */
  handleOperationsPostUpgradeDowngrade = async () => {
    const before = await storedSections();
    const areRead = await Promise.all([
      followUp(() => this.getSectionsToDisplay()),
      followUp(() => this.getServiceInfo()),
    ]);
    DashboardStore.areServicesOutdated = areRead.includes(false);
    await followUp(() => AccountUtils.setTabsByServiceAPIValue());
    VaultStore.isPackageUpdated = true;
    DashboardStore.updateServicesTab = true;
    DashboardStore.updatePackagesTab = true;
    if (AccountStore.showHomeTab) AccountStore.isGetStartedApiCall = true;
    if (CreditStore.showCreditTab) CreditStore.updateCreditTabs.updateCreditTabs = true;
    if (VaultStore.showVaultTab) {
      VaultStore.isVaultUpdated = true;
      VaultStore.isVaultTabNeedsToReload = true;
    }
    if ((await storedSections()) !== before) await followUp(leaveOldPackage);
    markChange();
  };
}

export const useServicesApi = () => useGatewayApi(ServicesApi);
