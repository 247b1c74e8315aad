import { AppConstants } from "@/config/AppConstants";
import { AccountStore } from "@/stores/AccountStore";
import type { AccountInformation, PartnerDetails, ServiceSections, UserServices } from "@/stores/accountRecords";
import { BusinessStore } from "@/stores/BusinessStore";
import { CreditStore } from "@/stores/CreditStore";
import { AccountUtils } from "@/utils/AccountUtils";
import { latest } from "@/utils/changes";
import { AnalyticsManager } from "./AnalyticsManager";
import type { GatewayClient } from "./Api";
import { RegisterApi } from "./RegisterApi";

const partners = AppConstants.partnerID;
const partnersWithoutBilling = [
  partners.pelonixPartnerId,
  partners.nimbleGuardPartnerId,
  partners.ciphermoorPartnerId,
  partners.zelPartnerId,
  partners.summitKeyPartnerId,
  partners.tolvarPartnerID,
];

/** Run after the sections and after the services, whichever arrives last. */
export function copySectionSwitches({ credit, support }: ServiceSections) {
  CreditStore.isCreditSelectPresent = credit?.showCreditSelect ?? false;
  BusinessStore.isBusinessCyberClaimSupport = support?.showCyberClaimSupport ?? false;
  BusinessStore.isBusinessBreachFulfillmentSupport = support?.showBreachSupport ?? false;
  BusinessStore.isBusinessIncidentResponseForensics = support?.showIncidentResponse ?? false;
}

/** Stores and answers the active services. */
export async function requestServiceInfo(client: GatewayClient) {
  const endpoint = `${client.apiPrependValue}:api/userServices/Get-User-Active-Service-Details`;
  const isBWDUser = await AccountStore.isBwdUserLoggedIn();
  const answer = await latest(() => client.internalPost<UserServices>({ endpoint, body: { isBWDUser } }));
  const previousServices = await AccountStore.myServices.get();
  answer.userServiceDTO = answer.userServiceDTO.filter(({ active, serviceId }) => active && serviceId > 0);
  await AccountStore.isNoActiveServiceAccount.set(answer.userServiceDTO.length === 0);
  await AccountStore.myServices.set(answer);
  copySectionSwitches(await AccountStore.serviceSections.get());
  await AccountUtils.requiredStepsForServiceInfo(previousServices);
  AccountStore.noteLoaded("services");
  return answer;
}

/** Whether the answer is one: any account has some of the groups. */
const tellsSections = ({ alert, credit, support, vault }: ServiceSections) =>
  [alert, credit, support, vault].some((group) => group);

/** Stores and answers the switches; null after three attempts without an answer. */
export async function requestSections(client: GatewayClient) {
  const endpoint = "corvane:api/accountInfo/GetSectionsToDisplay";
  const request = { endpoint, body: { isBWDUser: await AccountStore.isBwdUserLoggedIn() } };
  let sections: ServiceSections | null = null;
  for (let attempts = 0; !sections && attempts < 3; attempts++) {
    const answer = await latest(() => client.internalPost<ServiceSections | null>(request)).catch(() => null);
    if (answer && tellsSections(answer)) sections = answer;
  }
  if (!sections) return null;
  await AccountStore.serviceSections.set(sections);
  copySectionSwitches(sections);
  AccountStore.noteLoaded("sections");
  return sections;
}

/**
 * Stores and answers the account's personal data. Then the app takes the account's region, which renews all texts, or
 * with `forCountryCode` the country's calling code; without `apply`, neither.
 */
export async function requestAccountInformation(client: GatewayClient, forCountryCode = false, apply = true) {
  const endpoint = "api/accountInfo/getAccountInformation";
  const answer = await latest(() => client.internalPost<AccountInformation>({ endpoint }));
  const account = answer._unifiedAccountInfo;
  // Read before anything is stored: an answer that lacks them replaces nothing.
  const language = account._languagePreference.displayName;
  const { firstName } = account._personalAccountInformation;
  await AccountStore.accountInfo.set(answer);
  await AccountStore.firstName.set(firstName);
  takeAccount(answer);
  await AccountStore.isSSOUser.set(account.isSSOUser);
  if (apply) await (forCountryCode ? applyCountryCode(account.country) : applyRegion(language));
  AccountStore.noteLoaded("account");
  return answer;
}

/** What the app's memory holds of the stored record. */
export function takeAccount({ _unifiedAccountInfo: account }: AccountInformation) {
  AccountStore.memberId = account.memberShipNumber;
  AnalyticsManager.setUserProperty();
  AccountStore.country = account.country;
  noteLanguage(account._languagePreference.displayName);
}

/** The same of the partner's record. One switch only ever goes on, until the logout. */
export function takePartner(partner: PartnerDetails) {
  AccountStore.partnerPhone = partner.restorationPhoneNumber ?? "";
  AccountStore.isSupportInternational = partner.hasInternationalization?.toLowerCase() === "true";
  AccountStore.isCorvaneBrand = partner.hasCorvaneBrand;
  if (partnersWithoutBilling.includes(partner.partnerId)) AccountStore.hideBilling = true;
}

export function noteLanguage(displayName: string) {
  AccountStore.isEnglishLanguageSelected = displayName === AppConstants.language.english.displayName;
  AccountStore.isFrenchLanguageSelected = displayName === AppConstants.language.french.displayName;
}

async function applyRegion(language: string) {
  const followsLanguage = AccountStore.isTranslateAvailable && (await AccountStore.isAccountLanguageChanged.get());
  if (followsLanguage) AccountUtils.setRegionBasedOnLanguage(language);
  else AccountUtils.setRegionBasedOnCountry();
}

export async function applyCountryCode(code: string) {
  if (!AccountStore.isSupportInternational || !code) {
    // Both outlive a logout: this account's numbers must not get the code of the one before.
    await AccountStore.takeRegion({ countryCallingCode: "+1", countryCode: "US" });
    return;
  }
  const { Country } = await RegisterApi.getCountryList();
  const country = Country.find(({ CountryCode }) => CountryCode === code);
  if (!country) return;
  const { CountryCallingCode, CountryCode } = country;
  await AccountStore.takeRegion({ countryCallingCode: `+${CountryCallingCode}`, countryCode: CountryCode });
}
