/*
 * Builds the field lists for email addresses, Social Security numbers, family members, licenses,
 * passports, medical cards and other IDs. Small helpers supply the rows that several forms share,
 * and each form arranges them with its own fields in display order. Texts are looked up on each
 * call, and the family form also reads `AccountStore` at that moment, so a list reflects the
 * account as it was when built.
 */
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { FieldTypes } from "@/tables/FieldTypes";
import { CountryNames } from "./CountryNames";
import { codesOf, IsoCountryTable, stateCode, walletCodes } from "./conversions";
import {
  birthDate,
  choice,
  codeChoice,
  expiryDate,
  field,
  form,
  issueDate,
  nameFields,
  notes,
  phoneNumber,
  secretNumber,
} from "./walletFields";

/**
 * Shared by the email and the family form, which store the address under different members. The
 * row is required in both.
 */
const email = (member: string, title: string) =>
  field(member, title, AccessibilityConstants.Vault.emailTextFieldLabel, {
    type: FieldTypes.email,
    keyboardType: "email-address",
    required: true,
  });

/**
 * The license and passport forms pass their own titles, but the prompt and the two choices come
 * from the license texts for both.
 */
function sex(title: string) {
  const { selectGender, male, female } = MessageConstants.Vault.lostWallet.add.license;
  return field("sex", title, AccessibilityConstants.Vault.selectGenderLabel, choice(selectGender, [male, female]));
}

/**
 * A function, not a constant, so that the prompt is looked up when a form is built and each field
 * gets its own object.
 */
const countryChoice = () => choice(MessageConstants.Vault.lostWallet.add.license.selectCountry, CountryNames);

/**
 * The member is a dotted name, unlike the plain ones in the other forms. It must stay whole, as
 * `storedText` is given it as it stands.
 */
export const emailInfoData = () =>
  form(email("Asset.Email.FieldValue", MessageConstants.Vault.lostWallet.add.businessInfo.email));

export function ssnInfoData() {
  const { ssn } = MessageConstants.Vault.lostWallet.add.ssn;
  // `nameFields` returns several rows, hence the spread. They come first, so the number and the
  // notes follow the name.
  return form(
    ...nameFields(),
    field("ssn", ssn, AccessibilityConstants.Vault.ssnTextFieldLabel, secretNumber(FieldTypes.FullSSN)),
    notes(),
  );
}

/**
 * A family member's date of birth is stored as the form wrote it, and shown so in every language. Where the account can
 * change its language, the form writes an order that nobody misreads.
 */
const yearFirst = { dateFormat: "YYYY/MM/DD" };

export function familyInfoData() {
  const texts = MessageConstants.Vault.lostWallet.add.family;
  const spoken = AccessibilityConstants.Vault;
  // An explicit `conversion: undefined` is needed to override one set by `birthDate`; leaving the
  // key out would keep it. If translation isn't available, the spread of `false` adds nothing and
  // the date keeps its default format. Otherwise 3 February 2001 is written as "2001/02/03". The
  // SSN and the license number each set the "lastFour" mask themselves, so `viewRow` gives both a
  // masked form, and both normally share the `hideValue` flag in `WalletValue`.
  return form(
    field(
      "relationship",
      texts.relationship,
      spoken.selectRelationshipLabel,
      codeChoice(texts.selectRelationship, walletCodes.RelationshipTypes),
    ),
    ...nameFields({ suffixMember: "generationSuffix" }),
    birthDate("dob", texts.dob, { conversion: undefined, ...(AccountStore.isTranslateAvailable && yearFirst) }),
    field("ssn", texts.ssn, spoken.ssnTextFieldLabel, { type: FieldTypes.FullSSN, mask: "lastFour" }),
    field("driverLicenseNumber", texts.driverLicenseNumber, spoken.licenseNumberTextFieldLabel, {
      type: FieldTypes.license,
      mask: "lastFour",
    }),
    email("email", texts.email),
    notes(),
  );
}

export function licenseInfoData() {
  const texts = MessageConstants.Vault.lostWallet.add.license;
  const spoken = AccessibilityConstants.Vault;
  // The license state has the state type but isn't given choices here, unlike the bank's state.
  // Its `stateCode` conversion still shortens a typed "TX - Texas" to "TX" and leaves "Texas"
  // whole. The country is offered by name with no code conversion added, in contrast to the
  // passport's. `expiryDate` takes the member's name because it differs between forms:
  // `expirationDate` here, `expiryDate` for a passport.
  return form(
    ...nameFields(),
    sex(texts.sex),
    field("height", texts.height, spoken.heightTextFieldLabel),
    birthDate("dateOfBirth", texts.dob),
    field("address1", texts.address1, spoken.address1TextFieldLabel, { type: FieldTypes.streetNumber }),
    field("address2", texts.address2, spoken.address2TextFieldLabel, { type: FieldTypes.streetNumber }),
    field("driverLicenseState", texts.licenseState, spoken.licenseStateLabel, {
      type: FieldTypes.state,
      conversion: stateCode,
    }),
    field("country", texts.country, spoken.countryLabel, countryChoice()),
    field(
      "driverLicenseNumber",
      texts.licenseNumber,
      spoken.licenseNumberTextFieldLabel,
      secretNumber(FieldTypes.driverLicense),
    ),
    issueDate(texts.issueDob),
    expiryDate("expirationDate", texts.expirationDob),
    field("conditions", texts.condition, spoken.conditionTextFieldLabel),
    field("class", texts.class, spoken.classTextFieldLabel),
    notes(),
  );
}

export function passportInfoData() {
  const texts = MessageConstants.Vault.lostWallet.add.passport;
  const spoken = AccessibilityConstants.Vault;
  // The issuing country is shown by name and stored by code: "France" becomes "FR". `conversion`
  // must follow the spread of `countryChoice()` to win over one set there. The names in
  // `CountryNames` have to match the values in `IsoCountryTable` exactly. A name without a match
  // is stored as it is, `toShown` then finds no such code and returns undefined, and the item's
  // view leaves the row out.
  return form(
    ...nameFields(),
    sex(texts.sex),
    field(
      "passportType",
      texts.passportType,
      spoken.selectPassportTypeLabel,
      codeChoice(texts.selectPassportType, walletCodes.PassportTypes, texts.greenCardHolder),
    ),
    field(
      "passportNumber",
      texts.passportNumber,
      spoken.passportNumberTextFieldLabel,
      secretNumber(FieldTypes.passport),
    ),
    field("passportCode", texts.passportCode, spoken.passportCodeTextFieldLabel),
    field("issuingCountry", texts.country, spoken.countryLabel, {
      ...countryChoice(),
      conversion: codesOf(IsoCountryTable),
    }),
    field("nationality", texts.nationality, spoken.nationalityTextFieldLabel),
    birthDate("dateOfBirth", texts.dob),
    field("placeOfBirth", texts.placeDob, spoken.placeOfBirthTextFieldLabel),
    issueDate(texts.issueDob),
    expiryDate("expiryDate", texts.expirationDob),
    notes(),
  );
}

export function genericInfoData() {
  const texts = MessageConstants.Vault.lostWallet.add.generic;
  const spoken = AccessibilityConstants.Vault;
  // The name rows are made optional, while the kind of ID is required. The ID's number is stored
  // as `cardNumber` but has the license type, so the rule by which `inMembersCountry` changes
  // payment card numbers doesn't touch it.
  return form(
    ...nameFields({ required: false }),
    field("description", texts.description, spoken.descriptionTextFieldLabel),
    field("cardType", texts.idType, spoken.idTypeTextFieldLabel, { type: FieldTypes.cardType, required: true }),
    field("cardNumber", texts.idNumber, spoken.idNumberTextFieldLabel, secretNumber(FieldTypes.license)),
    issueDate(texts.issueDob),
    expiryDate("expirationDate", texts.expirationDob),
    notes(),
  );
}

export function medicalInfoData() {
  const texts = MessageConstants.Vault.lostWallet.add.medical;
  const spoken = AccessibilityConstants.Vault;
  // The member's name is a single field here, so `nameFields` isn't used. For the provider's
  // phone, `keyboardType` must come after the spread of `phoneNumber()`: it replaces the keypad
  // with the default keyboard and keeps the other phone settings.
  return form(
    field("cardType", texts.cardType, spoken.cardTypeTextFieldLabel, { required: true }),
    field("memberName", texts.memberName, spoken.memberNameTextFieldLabel, {
      type: FieldTypes.memberName,
      required: true,
    }),
    field("memberId", texts.memberId, spoken.memberIdTextFieldLabel, secretNumber(FieldTypes.medicalId)),
    field("providerName", texts.providerName, spoken.providerNameTextFieldLabel, { type: FieldTypes.memberName }),
    field("providerPhoneNumber", texts.providerPhone, spoken.providerPhoneTextFieldLabel, {
      ...phoneNumber(),
      keyboardType: "default",
    }),
    field("providerAddress", texts.providerAddress, spoken.providerAddressTextFieldLabel, {
      type: FieldTypes.providerAddress,
    }),
    issueDate(texts.issueDob),
    field("bin", texts.bin, spoken.binTextFieldLabel),
    field("group", texts.group, spoken.groupTextFieldLabel),
  );
}
