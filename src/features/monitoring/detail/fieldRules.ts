/*
 * Decides by a row's title how its form field behaves: which check its text gets, when it is
 * locked, whether it offers a list of states and where its text is stored. Each writer changes the
 * record it is given in place and relies on the nested objects that editableRecord fills in. Rows
 * that belong to a list, such as e-mail or passport, have no writer here, because their main value
 * is stored through their kind.
 */
import type { MonitoringRow } from "@/features/monitoring/MonitoringRow";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { FieldTypes } from "@/tables/FieldTypes";
import { isCountryCA, isCountryUS } from "@/utils/countries";
import { getFirstTwoCharacters } from "@/utils/getFirstTwoCharacters";
import type { EditableRecord } from "./editableRecord";

/**
 * What the form needs to know about one field. A rule without `lock` leaves the field open to
 * editing even when a value is stored.
 */
export interface FieldRule {
  /** Without one, any text passes. */
  type?: string;
  isOptional?: boolean;
  /** When it can't be edited: always, once it has a stored value, or while that value is masked. */
  lock?: "always" | "stored" | "masked";
  /**
   * Turns the field into a drop-down filled from the page's array of states.
   */
  isStateList?: boolean;
  /** The main value of a list is written by its kind. */
  write?: (record: EditableRecord, text: string) => unknown;
}

/** Whose address form and list of states the account gets. */
export const defaultCountry = () =>
  AccountStore.isSupportInternational ? AccountStore.country : MessageConstants.Common.countryUS;

/**
 * Follows defaultCountry, so for an account without international support the country in the store
 * plays no part.
 */
export const hasStateList = () => isCountryUS(defaultCountry()) || isCountryCA(defaultCountry());

type Write = NonNullable<FieldRule["write"]>;

/**
 * Called in two steps: the key is fixed when the rule is built, and the text arrives later with
 * the record. Object.assign is used because the section's values differ in type, which a plain
 * assignment by key wouldn't compile with.
 */
const personal =
  (key: keyof EditableRecord["personalInformation"], toStore = (text: string): unknown => text): Write =>
  ({ personalInformation }, text) =>
    Object.assign(personalInformation, { [key]: toStore(text) });

/**
 * Works in the same two steps. `toStore` converts the text first: a state picked from the list
 * goes through getFirstTwoCharacters, so "NY - New York" is stored as "NY".
 */
const addressPart =
  (key: keyof EditableRecord["addressInformation"], toStore = (text: string) => text): Write =>
  ({ addressInformation: section }, text) => {
    section[key] = toStore(text);
    // Any edit of an address part also sets the country to the account's; if the account has none,
    // the stored one stays.
    section["address-country"] = AccountStore.country || section["address-country"];
  };

/**
 * The table is built anew at each call, so its keys are the titles as they read at that moment,
 * and a row made with other titles finds no rule. If two titles have the same text, the later
 * entry wins. A phone row gets its check only while it has no stored value.
 */
export function fieldRuleOf({ title, value }: MonitoringRow): FieldRule {
  const { personalInfo, businessInfo, additionalInformation: additional, address } = MessageConstants.Vault.monitored;
  // An entry of the list may read "NY - New York".
  const listedState = { isStateList: true, write: addressPart("address-state", getFirstTwoCharacters) };
  // The business's e-mail and phone rows have the titles of the personal ones.
  const rules: Record<string, FieldRule> = {
    [personalInfo.fullName]: { lock: "always" },
    [personalInfo.email]: { type: FieldTypes.email, lock: "masked" },
    [personalInfo.phone]: { type: value ? undefined : FieldTypes.phoneNumber },
    [personalInfo.dateOfBirth]: { lock: "stored", write: personal("date-of-birth") },
    [personalInfo.ssn]: { type: FieldTypes.FullSSN, lock: "stored", write: personal("ssn") },
    [personalInfo.sin]: {
      type: FieldTypes.FullSIN,
      lock: "stored",
      isOptional: true,
      // Sets one key inside the existing object, so whatever else that object holds is kept.
      write: ({ personalInformation }, sin) => Object.assign(personalInformation["monitoring-sin"], { sin }),
    },
    [personalInfo.nid]: {
      type: FieldTypes.FullNID,
      lock: "stored",
      isOptional: true,
      write: ({ personalInformation }, nid) => Object.assign(personalInformation["monitoring-nid"], { nid }),
    },
    [businessInfo.businessName]: { write: personal("business-name") },
    [businessInfo.ein]: { type: FieldTypes.employeeIdNumber, write: personal("business-ein-number") },
    [additional.companyDomainName]: {
      type: FieldTypes.companyDomainName,
      isOptional: true,
      write: personal("company-domain"),
    },
    [additional.stateRegistryNumber]: {
      type: FieldTypes.stateRegistryNumber,
      isOptional: true,
      write: personal("business-state-registry-number"),
    },
    [address.street]: { type: FieldTypes.streetNumber, write: addressPart("address-street") },
    [address.secondaryStreet]: {
      type: FieldTypes.streetNumber,
      isOptional: true,
      write: addressPart("address-street2"),
    },
    [address.city]: { type: FieldTypes.city, write: addressPart("address-city") },
    [address.state]: { ...listedState, type: FieldTypes.state },
    [address.province]: listedState,
    [address.region]: { write: addressPart("address-state") },
    [address.zipCode]: { type: FieldTypes.zipCode, write: addressPart("address-code") },
    [address.postalCode]: { type: FieldTypes.postalCode, write: addressPart("address-code") },
    [additional.driverLicense]: {
      type: FieldTypes.driverLicense,
      isOptional: true,
      // The outer key is "drivers-licence" and the inner one "driver-licence"; they differ by one
      // letter.
      write: ({ additionalInformation }, text) =>
        Object.assign(additionalInformation["drivers-licence"], { "driver-licence": text }),
    },
    [additional.passport]: { type: FieldTypes.passport, lock: "masked", isOptional: true },
    [additional.medicalInsurance]: { type: FieldTypes.medicalId, lock: "masked", isOptional: true },
    [additional.motherMaidenName]: {
      type: FieldTypes.maidenName,
      isOptional: true,
      write: ({ additionalInformation }, text) =>
        Object.assign(additionalInformation["mother-maiden-name"], { "mother-maiden": text }),
    },
  };
  // A title without a rule gives a field that can be read but not edited.
  return rules[title] ?? { lock: "always" };
}
