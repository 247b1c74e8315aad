/*
 * Turns the sections of a monitoring record into the rows that the vault shows. Each builder takes
 * one section, returns no rows if it has nothing to show, and gives every row a title, a value and
 * flags for masking and for its kind. For most lists of numbers only watched items count, with the
 * main one ahead of the extras. The switches decide what is visible, either by leaving out the
 * whole list or through `isShow` on a row. Titles of addresses and the choice of identity numbers
 * also depend on AccountStore, so rows have to be built again when the account changes.
 */
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import type { MonitoringSection } from "@/stores/accountRecords";
import { isCountryCA, isCountryUS } from "@/utils/countries";
import {
  type AdditionalInformation,
  type AddressInformation,
  type MonitoredItem,
  type MonitoringAsset,
  type PersonalInformation,
  socialNetworks,
  type ValueKey,
} from "./MonitoringAsset";
import type { MonitoringRow } from "./MonitoringRow";

type Switches = Partial<MonitoringSection> | undefined;

const masked = { showMaskedValue: true };
const maskedOnLanding = { showMaskedValueOnLanding: true };

/**
 * A missing value becomes an empty string, so callers can test and show it without a null check.
 * The row is visible unless a caller spreads another `isShow` after it, and the label is left out
 * altogether when there is none.
 */
const row = (title: string, value: string | null | undefined, accessibilityLabel?: string): MonitoringRow => ({
  title,
  value: value ?? "",
  isShow: true,
  ...(accessibilityLabel && { accessibilityLabel }),
});

/**
 * A missing item or id gives empty strings, never undefined.
 */
const idsOf = (item?: MonitoredItem) => ({
  monitorId: item?.["monitor-id"] ?? "",
  recordId: item?.["record-id"] ?? "",
});

/**
 * The main item stays in front and the extras keep their order, which pickMain and shownLicence
 * rely on. The flag has to be exactly true: an item without it counts as unwatched. The result is
 * a new array, so changing it leaves the record alone.
 */
export const watched = (main: MonitoredItem | null | undefined, others?: MonitoredItem[]) =>
  [main, ...(others ?? [])].filter((item): item is MonitoredItem => item?.["is-monitored"] === true);

/**
 * The main licence if it is watched, otherwise the first watched one of the list, or undefined.
 */
export const shownLicence = (section?: AdditionalInformation) =>
  watched(section?.["drivers-licence"], section?.driverLicences)[0];

function emailRow(title: string, section: PersonalInformation): MonitoringRow {
  const label = AccessibilityConstants.Common.emailAddressTextFieldLabel;
  // Each extra address is copied with `showEmail` off, so all of them start hidden and the record
  // isn't touched.
  return {
    ...row(title, section["primary-email-address"]?.email, label),
    ...masked,
    isEmail: true,
    additionEmails: section["additional-emails-address"]?.map((item) => ({ ...item, showEmail: false })),
  };
}

const phoneRow = (title: string, section: PersonalInformation): MonitoringRow => ({
  ...row(title, section["primary-phone"]?.phone, AccessibilityConstants.Common.phoneNumberTextFieldLabel),
  ...maskedOnLanding,
  isPhone: true,
  additionPhone: section["additional-phone"],
});

/** Appends the identity numbers that are held, then that of the account's country if it is missing. */
function handleSSNField(rows: MonitoringRow[], section: PersonalInformation, switches: Switches) {
  const { personalInfo } = MessageConstants.Vault.monitored;
  const { countryUS, countryCanada } = MessageConstants.Common;
  const spoken = AccessibilityConstants.Common;
  // SSN and SIN share one switch; the national number has its own.
  const bySSNSwitch = { ...masked, isShow: !!switches?.showSSN };
  const ssn = { ...row(personalInfo.ssn, section.ssn, spoken.ssnTextFieldLabel), ...bySSNSwitch };
  const sin = { ...row(personalInfo.sin, section["monitoring-sin"]?.sin, spoken.sinTextFieldLabel), ...bySSNSwitch };
  const nid = {
    ...row(personalInfo.nid, section["monitoring-nid"]?.nid, spoken.nidTextFieldLabel),
    ...masked,
    isShow: !!switches?.showNationalId,
  };
  // Without international support the SSN row is there even when empty, and a SIN or national
  // number that is held gets no row.
  if (!AccountStore.isSupportInternational) return void rows.push(ssn);
  rows.push(...[ssn, sin, nid].filter(({ value }) => value));
  // A country other than the United States or Canada falls back to the national number.
  const own = { [countryUS]: ssn, [countryCanada]: sin }[AccountStore.country] ?? nid;
  // With country CA and only an SSN held, the rows are the SSN and an empty SIN to fill in. If the
  // SIN is held it is in the list already, and adding it again would show it twice.
  if (!own.value) rows.push(own);
}

export function getListForPersonalInformation(section: PersonalInformation | undefined, switches?: Switches) {
  // This switch governs the whole list; the ones below only set `isShow`, so a hidden row still
  // keeps its place.
  if (!section || !switches?.showPersonalInfo) return [];
  const { fullName, email, phone, dateOfBirth } = MessageConstants.Vault.monitored.personalInfo;
  const spoken = AccessibilityConstants.Common;
  const name = `${section["first-name"] ?? ""} ${section["last-name"] ?? ""}`;
  // The order matters: the identity numbers follow these four rows.
  const rows: MonitoringRow[] = [
    { ...row(fullName, name, spoken.fullNameTextFieldLabel), isShow: !!switches.showFullName },
    { ...emailRow(email, section), ...idsOf(section["primary-email-address"]), isShow: !!switches.showEmail },
    { ...phoneRow(phone, section), ...idsOf(section["primary-phone"]), isShow: !!switches.showPhone },
    {
      title: dateOfBirth,
      value: section["date-of-birth"],
      isDOB: true,
      isShow: !!switches.showDOB,
      accessibilityLabel: spoken.dobTextFieldLabel,
    },
  ];
  handleSSNField(rows, section, switches);
  return rows;
}

/** What the last two rows of an address are called in a country. */
export function stateAndCodeRows(country: string | undefined, state?: string, code?: string) {
  const { address } = MessageConstants.Vault.monitored;
  const spoken = AccessibilityConstants.Common;
  // Without international support the country isn't looked at: an address in CA still ends in
  // state and zip code.
  if (!AccountStore.isSupportInternational || isCountryUS(country)) {
    return {
      state: row(address.state, state, spoken.stateTextFieldLabel),
      code: row(address.zipCode, code, spoken.zipCodeTextFieldLabel),
    };
  }
  // Outside the United States the code has one name, while the other row is a province in Canada
  // and a region elsewhere: DE gives region and postal code.
  return {
    state: isCountryCA(country)
      ? row(address.province, state, spoken.provinceTextFieldLabel)
      : row(address.region, state, spoken.regionTextFieldLabel),
    code: row(address.postalCode, code, spoken.postalCodeTextFieldLabel),
  };
}

export function getListForAddress(section: AddressInformation | undefined, switches?: Switches) {
  if (!section || !switches?.showAddress) return [];
  const { street, secondaryStreet, city } = MessageConstants.Vault.monitored.address;
  const spoken = AccessibilityConstants.Common;
  const { state, code } = stateAndCodeRows(
    section["address-country"],
    section["address-state"],
    section["address-code"],
  );
  // State and code stay last, as the fourth and fifth rows, even if the address has no value for
  // them.
  return [
    row(street, section["address-street"], spoken.streetNameNumberTextFieldLabel),
    row(secondaryStreet, section["address-street2"], spoken.optionalAddressLineTextFieldLabel),
    row(city, section["address-city"], spoken.cityTextFieldLabel),
    state,
    code,
  ];
}

/** The first watched extra takes the place of a main value that is missing, unwatched or empty. */
function pickMain(key: ValueKey, stored: MonitoredItem | undefined, others: MonitoredItem[] | undefined) {
  // Filtering makes a new array, so the `shift` below takes the promoted item out of the extras
  // without changing the stored list.
  const extras = watched(undefined, others);
  const [watchedMain] = watched(stored);
  // With an unwatched main OLD1 and the extras OLD2 (unwatched), P and Q, the main value becomes P
  // and only Q remains as an extra. An empty main that is watched is still used when no extra can
  // replace it, which keeps its ids for the row.
  const main = watchedMain?.[key] ? watchedMain : (extras.shift() ?? watchedMain);
  const { monitorId, recordId } = idsOf(main);
  // The monitor id may arrive as a number and is turned into text, 123 into "123". The ids belong
  // to the item chosen, so a promoted extra brings its own.
  return {
    value: main?.[key],
    ids: { monitorId: `${monitorId}`, recordId },
    extras: extras.map((item) => ({ ...item, ...masked })),
  };
}

export function getListForAdditionalInfo(
  section: AdditionalInformation | undefined,
  switches?: Switches,
): MonitoringRow[] {
  // Unlike the personal and address lists, this one has no switch of its own: all four rows are
  // returned, and without switches all are hidden.
  if (!section) return [];
  const titles = MessageConstants.Vault.monitored.additionalInformation;
  const spoken = AccessibilityConstants.Vault;
  const passport = pickMain("passport", section["passport-primary"], section["additional-passports"]);
  const medicalId = pickMain("medical-id", section["medical-insurance"], section["additional-medicalids"]);
  return [
    {
      ...row(titles.driverLicense, shownLicence(section)?.["driver-licence"], spoken.driverLicenseLabel),
      ...maskedOnLanding,
      isShow: !!switches?.showDriversLicense,
    },
    {
      ...row(titles.passport, passport.value, spoken.passportNumberTextFieldLabel),
      ...passport.ids,
      ...masked,
      isPassport: true,
      additionalPassports: passport.extras,
      isShow: !!switches?.showPassport,
    },
    {
      ...row(titles.medicalInsurance, medicalId.value, spoken.medicalInsuranceLabel),
      ...medicalId.ids,
      ...masked,
      isMedicalInsurance: true,
      additionalInsurance: medicalId.extras,
      isShow: !!switches?.showMedical,
    },
    {
      ...row(titles.motherMaidenName, section["mother-maiden-name"]?.["mother-maiden"], spoken.motherMaidenNameLabel),
      ...maskedOnLanding,
      isShow: !!switches?.showMotherMaidenName,
    },
  ];
}

/**
 * `kind` is spread after the common flags and can override them. `isMonitored` is set without a
 * test, so callers must pass items that have gone through `watched`.
 */
const numberRows = (title: string, key: ValueKey, items: MonitoredItem[], kind?: Partial<MonitoringRow>) =>
  items.map(
    (item): MonitoringRow => ({
      ...row(title, item[key]),
      ...masked,
      ...kind,
      recordId: item["record-id"],
      monitorId: item["monitor-id"],
      isMonitored: true,
    }),
  );

export function getListForCreditDebit(section: MonitoringAsset["creditCardInformation"]) {
  const cards = watched(section?.["monitor-creditcard"], section?.["additional-creditcards"]);
  return numberRows(MessageConstants.Vault.monitored.creditDebit.credit, "credit-card", cards);
}

export function getListForBankAccount(
  bankSection: MonitoringAsset["bankAccountInformation"],
  ibanSection?: MonitoringAsset["ibanAccountInformation"],
) {
  // Domestic and IBAN accounts share the title and the value key "bank-account"; only the kind
  // flag tells their rows apart.
  const title = MessageConstants.Vault.monitored.bankAccount.bankAccount;
  // The list's key is spelled "additional-backaccounts" in the record and has to match it exactly.
  const domestic = watched(bankSection?.["monitor-bankaccount"], bankSection?.["additional-backaccounts"]);
  const ibans = watched(ibanSection?.["monitor-ibanaccount"], ibanSection?.["additional-ibanaccounts"]);
  return [
    ...numberRows(title, "bank-account", domestic, { isBankAccount: true }),
    ...numberRows(title, "bank-account", ibans, { isInternationalBankAccount: true }),
  ];
}

export function getListForSocialMedia(
  section: MonitoringAsset["socialMediaInformation"],
  switches?: Switches,
): MonitoringRow[] {
  if (!section || !switches?.showSocialMedia) return [];
  // Every network gets a row, also one that has no account: its value is then empty and it counts
  // as inactive.
  return socialNetworks.map((network) => ({
    ...row(MessageConstants.Vault.monitored.socialMedia[network], section[network]?.["account-information"]),
    isSocialMedia: true,
    logo: network,
    socialMediaId: section[network]?.id,
    isActive: section[network]?.active ?? false,
  }));
}

export function getListForBusinessInformation(section: PersonalInformation | undefined): MonitoringRow[] {
  if (!section) return [];
  const { businessName, email, phone, ein } = MessageConstants.Vault.monitored.businessInfo;
  const spoken = AccessibilityConstants.Vault;
  // Business rows know no switches, so they keep the `isShow: true` that `row` gives them. The
  // e-mail and phone rows carry no monitor or record ids here, unlike those for personal
  // information.
  return [
    row(businessName, section["business-name"], spoken.businessNameTextFieldLabel),
    emailRow(email, section),
    phoneRow(phone, section),
    { ...row(ein, section["business-ein-number"], spoken.einTextFieldLabel), ...maskedOnLanding },
  ];
}

export function getListForBusinessAdditionalInfo(section: PersonalInformation | undefined): MonitoringRow[] {
  if (!section) return [];
  const { companyDomainName, stateRegistryNumber } = MessageConstants.Vault.monitored.additionalInformation;
  const spoken = AccessibilityConstants.Vault;
  return [
    row(companyDomainName, section["company-domain"], spoken.companyDomainNameTextFieldLabel),
    {
      ...row(stateRegistryNumber, section["business-state-registry-number"], spoken.stateRegistryNumberTextFieldLabel),
      ...maskedOnLanding,
    },
  ];
}

export function getListForCreditBureau(section: PersonalInformation | undefined, provider: string) {
  if (!section) return [];
  const { creditBureau, creditSafe, dunBradstreet } = MessageConstants.Vault.monitored.businessInfo;
  // Only an exact match selects Creditsafe; any other provider, an empty one included, leads to
  // Dun & Bradstreet, even if a Creditsafe number is held.
  const [bureau, number] =
    provider === AppConstants.Dashboard.creditSafe
      ? [creditSafe, section["business-credit-safe-number"]]
      : [dunBradstreet, section["business-duns-number"]];
  // The separator is part of the bureau's text: "US-1" gives "Credit Safe - US-1". Without a
  // number that text stands alone, so the value isn't empty.
  return [row(creditBureau, `${bureau}${number ?? ""}`)];
}
