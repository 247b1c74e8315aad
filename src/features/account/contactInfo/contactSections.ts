import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { isPhoneNumberKept } from "@/features/account/accountRecord";
import { phoneNumberField } from "@/features/account/phoneNumberField";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { addressFields } from "@/i18n/addressFields";
import type { FieldDescriptor } from "@/i18n/FieldDescriptor";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RegistrationPageData } from "@/i18n/RegistrationPageData";
import { AccountStore } from "@/stores/AccountStore";
import type { UnifiedAccountInfo } from "@/stores/accountRecords";
import { FieldTypes } from "@/tables/FieldTypes";
import { type CountryList, getCountryCode, getCountryName } from "@/utils/countries";
import { getMaskEmail, getMaskedValue } from "@/utils/masks";
import { getPhoneNumberWithoutCountryCallingToDisplay } from "@/utils/nationalPhoneNumber";
import { withCallingCode } from "@/utils/phoneNumbers";

export const contactSectionNames = ["name", "address", "email", "phone"] as const;
export type ContactSectionName = (typeof contactSectionNames)[number];

/** What a form holds, by the names of its fields. */
export type ContactValues = Record<string, string>;

export interface ContactField extends FieldDescriptor {
  name: string;
  dropDownArray?: string[];
}

/** What the form of the address offers. `country` is a code, and empty where the partner offers no choice. */
export interface Places {
  country: string;
  countries: CountryList;
  states: string[];
}

interface ContactSection {
  /** The lines of its card. Empty ones are left out. */
  summary(account: UnifiedAccountInfo): string[];
  fields(places: Places): ContactField[];
  read(account: UnifiedAccountInfo, places: Places): ContactValues;
  /** `shown` is the record that the form was filled from, `account` the server's present one. */
  write(
    values: ContactValues,
    given: { account: UnifiedAccountInfo; shown: UnifiedAccountInfo; places: Places },
  ): Partial<UnifiedAccountInfo>;
}

const joined = (separator: string, ...parts: string[]) => parts.filter(Boolean).join(separator);

/** A filled field hides its placeholder, so that becomes its title. */
const titledField = (name: string, { placeholder, ...field }: FieldDescriptor = {}): ContactField => ({
  ...field,
  name,
  title: placeholder?.trim(),
  placeholder: field.isDropDown ? placeholder?.trim() : undefined,
});

function businessFields(): ContactField[] {
  const { businessName, fax, ein, numberOfEmployees } = MessageConstants.ContactInfo;
  const spoken = AccessibilityConstants.ManageAccount.contactInfo;
  const [nameField, , employeesField] = RegistrationPageData.BusinessData;
  const number = { keyboardType: "phone-pad", returnType: "next" } as const;
  return [
    { ...titledField("businessName", nameField), title: businessName },
    { ...number, name: "fax", title: fax, type: FieldTypes.fax, accessibilityLabel: spoken.faxTextField },
    {
      ...number,
      name: "ein",
      title: ein,
      type: FieldTypes.contactEmployeeIdNumber,
      accessibilityLabel: spoken.einTextField,
    },
    {
      ...titledField("numberOfEmployees", employeesField),
      title: numberOfEmployees,
      dropDownArray: [...AppConstants.numberOfEmployeeOptions],
    },
  ];
}

const name: ContactSection = {
  summary: ({ _personalAccountInformation: person, _businessInformation: business }) => [
    joined(" ", person.firstName, person.lastName),
    ConfigService.isCorvaneBusinessApp() ? business?.businessName : "",
  ],
  fields: () => [
    titledField("firstName", RegistrationPageData.InfoData[0]),
    titledField("lastName", RegistrationPageData.InfoData[1]),
    ...(ConfigService.isCorvaneBusinessApp() ? businessFields() : []),
  ],
  read: (account) => ({ ...account._personalAccountInformation, ...account._businessInformation }),
  write: ({ firstName = "", lastName = "", ...business }, { account }) => ({
    _personalAccountInformation: { ...account._personalAccountInformation, firstName, lastName },
    _businessInformation: { ...account._businessInformation, ...business },
  }),
};

const address: ContactSection = {
  summary: ({ address1, address2, city, state, zipCode, country }) => [
    address1,
    address2,
    joined(", ", city, joined(" ", state, zipCode), AccountStore.isSupportInternational ? country : ""),
  ],
  fields({ country, countries, states }) {
    const [street, secondLine, city, state, code] = addressFields(country);
    const countryField = {
      ...titledField("country", RegistrationPageData.CountryData[0]),
      title: MessageConstants.Enrollment.country,
      maxLength: undefined, // the names are the server's
      dropDownArray: countries.Country?.map(({ CountryName }) => CountryName),
    };
    return [
      ...(AccountStore.isSupportInternational ? [countryField] : []),
      titledField("address1", street),
      titledField("address2", secondLine),
      titledField("city", city),
      { ...titledField("state", state), ...(state.isDropDown && { dropDownArray: states }) },
      titledField("zipCode", code),
    ];
  },
  read: ({ address1, address2, city, state, zipCode }, { country, countries }) => ({
    country: getCountryName(countries, country),
    address1,
    address2,
    city,
    state,
    zipCode,
  }),
  write: ({ country, ...lines }, { places }) => ({
    ...lines,
    ...(country && { country: getCountryCode(places.countries, country) }),
  }),
};

const email: ContactSection = {
  summary: (account) => [getMaskEmail(account.email)],
  fields: () => [{ ...titledField("email", RegistrationPageData.InfoData[2]), returnType: "done" }],
  read: (account) => ({ email: account.email }),
  write: ({ email = "" }, { account }) => ({
    email,
    _personalAccountInformation: { ...account._personalAccountInformation, primaryEmail: email },
  }),
};

const phone: ContactSection = {
  summary: (account) => [getMaskedValue(getPhoneNumberWithoutCountryCallingToDisplay(account.phone))],
  fields() {
    const { phoneNumberTextField } = AccessibilityConstants.signUp.registrationInfo;
    return [{ ...phoneNumberField(MessageConstants.Enrollment.phoneNumber, phoneNumberTextField), name: "phone" }];
  },
  read: (account) => ({ phone: getPhoneNumberWithoutCountryCallingToDisplay(account.phone) }),
  write: ({ phone = "" }, { shown }) =>
    isPhoneNumberKept(phone, shown.phone) ? {} : { phone: withCallingCode(phone) },
};

/** Each card of the contact information with the form behind it. */
export const contactSections: Record<ContactSectionName, ContactSection> = { name, address, email, phone };
