/*
 * Holds the state of the signed-in account in one shared instance, exported at the end. Persisted
 * values are read and written asynchronously, while plain fields last only as long as the app
 * runs. Arrived parts are recorded through `noteLoaded`, and `isCheckPinAPICalled` is derived from
 * that record. The questions about single services end in one lookup over the stored service list.
 * `memberId` has to be set before the disclosure methods run, because they pick entries by it.
 * `clear` empties what belongs to the sign-in and leaves a few values of the installation in
 * place.
 */
import { makeObservable, observable } from "mobx";
import { ConfigService } from "@/config/ConfigService";
import { randomBelow } from "@/platform/randomBelow";
import { familyIdrService, familyProtectionServices, ivxServiceIds } from "@/tables/ivxServiceIds";
import {
  type AndroidCampaignData,
  type CampaignData,
  defaultAccountInformation,
  defaultServiceSections,
  defaultUserServices,
  type GetStartedFlow,
  type PartnerDetails,
  type PermissionDisclosureEntry,
  type RetailerBrandingData,
  type ServiceSections,
  type UserServices,
} from "./accountRecords";
import { clearAll, PersistedValue } from "./PersistedValue";

/**
 * Stands in until `takeRegion` has stored something. Its type also fixes which keys `takeRegion`
 * accepts, and each key must be a field of the store under the same name.
 */
const unknownRegion = { isTranslateAvailable: false, countryCallingCode: "+1", countryCode: "US" };

const guidLength = 32;
const guidAlphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

const defaultBranding: RetailerBrandingData = {
  isFirstCall: true,
  isDarkImageExist: false,
  lightImageUrl: "",
  darkImageUrl: "",
  useRetailerLogo: false,
};

/** What the app has to know of the account. `languages`: whether its partner offers a choice of them. */
export const accountParts = ["account", "partner", "languages", "callingCode", "sections", "services"] as const;
/**
 * Derived from the list, so a part added there is accepted by `noteLoaded` and also awaited by
 * `isCheckPinAPICalled`.
 */
export type AccountPart = (typeof accountParts)[number];

/** The signed-in account, and what belongs to the installation rather than to one sign-in. */
class Store {
  /** Null for a second-brand account that was cancelled. */
  readonly myServices = new PersistedValue<UserServices | null>("myServices", defaultUserServices);
  readonly accountInfo = new PersistedValue("accountInfo", defaultAccountInformation);
  /** Can't be read before the partner's record has arrived: `getPartner` serves who can do without it. */
  readonly partnerDetails = new PersistedValue<PartnerDetails>("partnerDetail", null);
  readonly serviceSections = new PersistedValue<ServiceSections>("serviceSections", defaultServiceSections);
  readonly isNoActiveServiceAccount = new PersistedValue("isNoActiveServiceAccount", false);
  readonly firstName = new PersistedValue("firstName", "");
  readonly isSSOUser = new PersistedValue("isSSOUser", false);
  readonly isAuth0SSOUser = new PersistedValue("isAuth0SSOUser", false);
  readonly isBWDUser = new PersistedValue("isBWDUser", false);
  /** "M/D/YYYY hh:mm" */
  readonly bwdCancellationDate = new PersistedValue("bwdCancellationDate", "");
  readonly isAllowChangePassword = new PersistedValue("isAllowChangePassword", false);
  readonly retailerBrandingData = new PersistedValue("retailerBrandingData", defaultBranding);
  readonly useTouchId = new PersistedValue("useTouchId", false);
  /**
   * Not in the list that `clear` empties, so the choice outlasts a sign-out.
   */
  readonly wifiScanEnable = new PersistedValue("wifiScanEnable", true);
  /**
   * Also survives `clear`: the identifier stays the same when another user signs in.
   */
  readonly persistedAppGuid = new PersistedValue("persistedAppGuid", "");
  /** Can't be read before a campaign's link was opened. */
  readonly campaignData = new PersistedValue<CampaignData>("CampaignData", null);
  /**
   * One list for all members who have used this installation, told apart by `memberId`. `clear`
   * leaves it alone, so a returning member's acceptance is still found.
   */
  readonly permissionDisclosureArray = new PersistedValue<PermissionDisclosureEntry[]>(
    "permissionDisclosureAccepted",
    [],
  );
  readonly isAccountLanguageChanged = new PersistedValue("isAccountLanguageChanged", false);
  /** What the public services said of the account's region. It serves the next start until they answer again. */
  readonly region = new PersistedValue("accountRegion", unknownRegion);

  /**
   * Selects the member's own entries in `permissionDisclosureArray`, and goes into the campaign
   * data.
   */
  memberId = "";
  partnerPhone = "";
  isSupportInternational = false;
  isCorvaneBrand = false;
  hideBilling = false;
  country = "";
  countryCallingCode = "+1";
  countryCode = "US";
  isTranslateAvailable = false;
  isEnglishLanguageSelected = true;
  isFrenchLanguageSelected = false;
  showSupportTab = true;
  showHomeTab = true;
  appGuid = "";
  isFromPellmontLink = false;
  isNotificationTap = false;
  isWifiScanned = false;
  IsServiceChanged = false;
  /** What has arrived since the app started or the user signed in. The rest is asked for again, see `loadAccount`. */
  loadedParts: AccountPart[] = [];
  isSaveDeviceInfoApiCalled = false;
  isMobileScanApiCalled = false;
  educationRssData: { title: string; imageUrl: string; link: string }[] | undefined = undefined;

  isSSNCheckCompleted = false;
  isSSNDOBRequired = false;
  isL3FlowRequired = false;
  isL3FlowLocked = false;
  isValidAuthApiCalled = false;
  l3AuthProviderData: { isBWD?: boolean; isVQ?: boolean; isHalvorix?: boolean } | undefined = undefined;
  vqTrustedSessionId = "";

  isGetStartedApiCall = true;
  getStartedCompleted = false;
  getStartedFlows: GetStartedFlow[] = [];
  isGetStartedFirstInstance = true;
  isFromGetStarted = false;
  redirectToVaultForGetStarted = false;
  /** One of `AppConstants.VaultIndex`. */
  vaultIndexScreenForGetStarted = 0;

  isServiceTabNeedsToReload = false;
  isSupportTabNeedsToReload = false;
  reloadContactInfoPage = false;

  /**
   * Here and below, the object stays the same and only its property changes. Whoever observes it
   * keeps a valid reference.
   */
  readonly l3Complete = observable({ l3Complete: false });
  readonly disclosureDialog = observable({ isFirstCall: false });
  readonly ssoUser = observable({ isConvertToNormal: false });
  /** Only its changes count. */
  readonly updateTabHeaderLanguage = observable({ updateTabHeaderLanguage: false });

  constructor() {
    // MobX tracks just these two among the plain fields. A change to another one, such as
    // `loadedParts`, redraws nothing by itself.
    makeObservable(this, { showSupportTab: observable, isValidAuthApiCalled: observable });
  }

  /**
   * Storage is emptied first and the fields in memory afterwards, so until the storage step ends
   * `memberId` and the flags still show the old account. The `finally` resets them even if storage
   * fails, and the failure still reaches the caller.
   */
  async clear() {
    try {
      // A new persisted value that belongs to the sign-in must be added here, or the next user
      // inherits it. Left out on purpose of the sign-in's scope are the Wi-Fi setting, the
      // installation's identifier, the campaign and the disclosure entries.
      await clearAll(
        this.myServices,
        this.accountInfo,
        this.partnerDetails,
        this.useTouchId,
        this.firstName,
        this.isSSOUser,
        this.isAllowChangePassword,
        this.isBWDUser,
        this.bwdCancellationDate,
        this.isAuth0SSOUser,
        this.retailerBrandingData,
        this.serviceSections,
        this.isNoActiveServiceAccount,
        this.isAccountLanguageChanged,
        this.region,
      );
    } finally {
      this.memberId = "";
      this.isSupportInternational = false;
      this.isCorvaneBrand = false;
      this.hideBilling = false;
      this.country = "";
      this.isTranslateAvailable = false;
      this.isEnglishLanguageSelected = true;
      this.isFrenchLanguageSelected = false;
      this.showSupportTab = true;
      // With no part noted, `isCheckPinAPICalled` is false again for the next user.
      this.loadedParts = [];
      this.isSaveDeviceInfoApiCalled = false;
      this.isMobileScanApiCalled = false;
      this.educationRssData = undefined;
      this.isSSNCheckCompleted = false;
      this.isL3FlowRequired = false;
      this.isL3FlowLocked = false;
      this.isValidAuthApiCalled = false;
      this.l3AuthProviderData = undefined;
      this.vqTrustedSessionId = "";
      this.isGetStartedApiCall = true;
      this.getStartedCompleted = false;
      this.getStartedFlows = [];
      this.isGetStartedFirstInstance = true;
      this.isFromGetStarted = false;
      this.redirectToVaultForGetStarted = false;
      this.isServiceTabNeedsToReload = false;
      this.isSupportTabNeedsToReload = false;
      // Sets the property, since replacing the object would cut off its observers.
      this.ssoUser.isConvertToNormal = false;
    }
  }

  /**
   * A part noted twice counts once. The array is replaced instead of extended, so a reference
   * taken earlier keeps its old content.
   */
  noteLoaded(part: AccountPart) {
    if (!this.loadedParts.includes(part)) this.loadedParts = [...this.loadedParts, part];
  }

  /**
   * Computed from `loadedParts` on each read, so it can't disagree with it. The order of arrival
   * doesn't matter: with five of the six parts noted it is false, with the sixth it turns true.
   */
  get isCheckPinAPICalled() {
    return accountParts.every((part) => this.loadedParts.includes(part));
  }

  /**
   * Accepts a part of the region and stores the whole. If only `countryCode: "CA"` comes in on a
   * fresh store, the stored record is "CA" with "+1" and no translation. The fields change before
   * the write, so they hold the new values even when the write fails.
   */
  async takeRegion(known: Partial<typeof unknownRegion>) {
    Object.assign(this, known);
    const { isTranslateAvailable, countryCallingCode, countryCode } = this;
    await this.region.set({ isTranslateAvailable, countryCallingCode, countryCode });
  }

  /**
   * Turns each failure of the read into undefined, so a caller can't tell a record that has not
   * arrived from storage that could not be read.
   */
  getPartner(): Promise<PartnerDetails | undefined> {
    return this.partnerDetails.get().catch(() => undefined);
  }

  /** Names this installation in the registration service's routes. */
  async generateGUID() {
    const letters = Array.from({ length: guidLength }, () => guidAlphabet.charAt(randomBelow(guidAlphabet.length)));
    // Capitalising leaves 32 characters out of A to Z and 0 to 9. A further call replaces the
    // identifier stored before.
    await this.persistedAppGuid.set(letters.join("").toUpperCase());
  }

  async handleCampaignDataForAndroid(AppGuid: string, referrer: string): Promise<AndroidCampaignData> {
    // A key starts after "?" or "&", and its value runs to the next "&" or "#".
    // "?utm_source=mail&utm_term=" gives "mail" for the source and an empty term. Values are taken
    // as written, without decoding.
    const pairs = [...referrer.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, key, value]) => [key, value]);
    // When a key occurs twice the later value wins. One that is absent reads as undefined, which
    // the type makes callers of `given` reckon with.
    const given: Record<string, string | undefined> = Object.fromEntries(pairs);
    return {
      IronvaleId: this.memberId,
      CampaignName: given.utm_campaign,
      Content: given.utm_content,
      Source: given.utm_source,
      Medium: given.utm_medium,
      Term: given.utm_term,
      Gclid: given.anid,
      AppGuid,
    };
  }

  /**
   * The member's last entry in the list decides, and a member without an entry has not accepted.
   */
  async isMemberTrusted(entries: PermissionDisclosureEntry[]) {
    const own = entries.filter(({ memberId }) => memberId === this.memberId);
    return own.at(-1)?.permissionDisclosureAccepted ?? false;
  }

  async getDisclosureAcceptedWithMemberId() {
    return this.isMemberTrusted(await this.permissionDisclosureArray.get());
  }

  /** Nobody's acceptance is ever taken back. */
  async setDisclosureAccepted(isAccepted: boolean) {
    // A refusal writes nothing, and neither does a second acceptance, so the list gains no
    // duplicates from repeated calls.
    if (!isAccepted || (await this.getDisclosureAcceptedWithMemberId())) return;
    const entries = await this.permissionDisclosureArray.get();
    const accepted = { memberId: this.memberId, permissionDisclosureAccepted: true };
    await this.permissionDisclosureArray.set([...entries, accepted]);
  }

  async checkServicePresent(serviceCode: string) {
    return this.checkServicePresentWithoutWait(serviceCode, await this.myServices.get());
  }

  /**
   * Works on a list the caller has already read. Null services, or services without
   * `userServiceDTO`, count as holding nothing.
   */
  checkServicePresentWithoutWait(serviceCode: string, services: UserServices | null) {
    return services?.userServiceDTO?.some((service) => service.serviceCode === serviceCode) ?? false;
  }

  /**
   * Reads the services once for all the codes. One match is enough, and an empty list of codes
   * gives false.
   */
  async checkServicePresentForArray(serviceCodes: string[]) {
    const services = await this.myServices.get();
    return serviceCodes.some((code) => this.checkServicePresentWithoutWait(code, services));
  }

  /** The last of the codes that the account holds: callers put the stronger service behind the weaker one. */
  async compareToGetMatchingServiceCode(serviceCodes: string[]) {
    const services = await this.myServices.get();
    // The order is that of `serviceCodes`, not of the account. For ["A", "B"] an account with both
    // gets "B", one with "A" alone gets "A", and one with neither gets an empty string.
    return serviceCodes.filter((code) => this.checkServicePresentWithoutWait(code, services)).at(-1) ?? "";
  }

  checkFamilyIDRViewAvailable() {
    return this.checkServicePresentForArray(familyIdrService);
  }

  checkIfFamilyUsersNeedToBeValidated() {
    return this.checkServicePresentForArray(familyProtectionServices);
  }

  /** Whether a dark-web service must hear of a new language. */
  checkIfFourIQServiceAvailable() {
    const { dwm, darkWebMonitoring, historicalDarkWebScan, phishingBotnet } = ivxServiceIds;
    return this.checkServicePresentForArray([dwm, darkWebMonitoring, historicalDarkWebScan, phishingBotnet]);
  }

  isBusinessDarkWebMonitoringServicePresent() {
    return this.checkServicePresent(ivxServiceIds.businessDarkWebMonitoring);
  }

  /**
   * The checks go from the app's edition over the service to the account, and stop at the first
   * that fails. Only an empty string asks for the number: when the business information is absent,
   * the comparison with undefined is false.
   */
  async isNoOfEmployeesPopupToBeShown() {
    if (!ConfigService.isCorvaneBusinessApp()) return false;
    if (!(await this.isBusinessDarkWebMonitoringServicePresent())) return false;
    const accountInfo = await this.accountInfo.get();
    return accountInfo?._unifiedAccountInfo?._businessInformation?.numberOfEmployees === "";
  }

  /**
   * Sections without a `support` group count as not offering it.
   */
  async isCyberClaimSupportServicePresent() {
    const { support } = await this.serviceSections.get();
    return support?.showCyberClaimSupport ?? false;
  }

  isBwdUserLoggedIn() {
    return this.isBWDUser.get();
  }

  /** Whether the account signed on at the partner bank. */
  async isPellmontUserLoggedIn() {
    // `isSSOUser` alone is not enough: with both flags set the answer is false. The sign-out in
    // `AuthenticationStore` relies on this to decide about the refresh token.
    return (await this.isSSOUser.get()) && !(await this.isAuth0SSOUser.get());
  }
}

export const AccountStore = new Store();
