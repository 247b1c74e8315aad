/*
 * Describes the inputs of sign-up as separate lists for person, phone, country, business and date
 * of birth. The function person makes the name and e-mail rows for both brands, and the first
 * brand's list adds test ids to copies of them. Since forms read values back by position,
 * reordering or inserting a row means changing the forms that use the list.
 */
import { os } from "@/platform/os";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { FieldTypes } from "@/tables/FieldTypes";
import { AccessibilityConstants } from "./AccessibilityConstants";
import type { FieldDescriptor } from "./FieldDescriptor";
import { localisedTable } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";

/**
 * "as const" keeps "default" and "next" as literals, which FieldDescriptor demands. Nothing here
 * makes a row required; each row says so itself.
 */
const typed = { keyboardType: "default", returnType: "next" } as const;

/** First name, last name, e-mail. */
const person = (title: string): [FieldDescriptor, FieldDescriptor, FieldDescriptor] => {
  // Read at each call rather than once for the module, so the rows get the texts of the build that
  // asks for them.
  const { firstNamePlaceholder, lastNamePlaceholder, emailAddress } = MessageConstants.Enrollment;
  return [
    { ...typed, title, placeholder: firstNamePlaceholder, type: FieldTypes.firstName, required: true, maxLength: 30 },
    { ...typed, placeholder: lastNamePlaceholder, type: FieldTypes.lastName, required: true, maxLength: 30 },
    {
      placeholder: emailAddress,
      type: FieldTypes.loginEmail,
      keyboardType: "email-address",
      returnType: "next",
      autoCapitalize: "none",
      required: true,
      maxLength: 100,
    },
  ];
};

/** The fields of sign-up. Forms read the values back by position. */
export const RegistrationPageData = localisedTable(() => {
  const { Enrollment, Common, Vault } = MessageConstants;
  const { registrationInfo, SSN_DOB } = AccessibilityConstants.signUp;
  const testIds = AutomationTestIds.registration;

  // The return type of person is a tuple, so these three are known to exist. Each is spread into a
  // new object below, with its test id added.
  const [firstName, lastName, email] = person(Enrollment.firstContactInformationPageTitle);
  const InfoData: FieldDescriptor[] = [
    { ...firstName, testID: testIds.firstNameTextField },
    { ...lastName, testID: testIds.lastNameTextField },
    { ...email, testID: testIds.emailTextField },
  ];
  // Takes the rows as they come, with another heading over the first name and without test ids.
  const BWDInfoData: FieldDescriptor[] = person(Enrollment.subTitle);
  // "numbers-and-punctuation" exists only on iOS in React Native, hence the separate choice for
  // Android.
  const PhoneData: FieldDescriptor[] = [
    {
      placeholder: Enrollment.mobileNumber,
      type: FieldTypes.phoneNumber,
      keyboardType: os === "android" ? "phone-pad" : "numbers-and-punctuation",
      returnType: "next",
      required: true,
      testID: testIds.mobileNumberTextField,
    },
  ];
  const CountryData: FieldDescriptor[] = [
    {
      ...typed,
      placeholder: Enrollment.selectCountry,
      type: FieldTypes.country,
      required: true,
      maxLength: 30,
      isDropDown: true,
      accessibilityLabel: registrationInfo.selectCountryTextField,
    },
  ];
  // Only the business name is required; domain and number of employees may stay empty. The domain
  // also turns off capitals and keeps the field's name out of its messages.
  const BusinessData: FieldDescriptor[] = [
    { ...typed, placeholder: Enrollment.businessName, type: FieldTypes.businessName, required: true, maxLength: 60 },
    {
      ...typed,
      placeholder: Enrollment.companyDomain,
      type: FieldTypes.companyDomainName,
      autoCapitalize: "none",
      showFullMessage: false,
    },
    {
      ...typed,
      placeholder: Common.numberOfEmployees,
      type: FieldTypes.numberOfEmployees,
      maxLength: 30,
      isDropDown: true,
      accessibilityLabel: registrationInfo.numberOfEmployeesDropdown,
    },
  ];
  // The pattern is itself a localised text, so the same picked day can become a different string
  // in another language. Code that parses the value has to use the same pattern.
  const DOBData: FieldDescriptor[] = [
    {
      ...typed,
      placeholder: Vault.lostWallet.add.license.dob,
      type: "text",
      required: true,
      isDatePicker: true,
      dateFormat: Common.dateFormat,
      accessibilityLabel: SSN_DOB.dobTextField,
      testID: testIds.dateOfBirthTextField,
    },
  ];
  return { InfoData, BWDInfoData, PhoneData, CountryData, BusinessData, DOBData };
});
