import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { addressFields } from "@/i18n/addressFields";
import type { FieldDescriptor } from "@/i18n/FieldDescriptor";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { UnifiedAccountInfo } from "@/stores/accountRecords";
import type { ProfileField } from "@/stores/BusinessStore";
import { FieldTypes } from "@/tables/FieldTypes";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import { getPhoneNumberWithoutCountryCallingToDisplay } from "@/utils/nationalPhoneNumber";

export interface BusinessField extends CustomTextFieldProps {
  /** Where `BusinessStore` keeps the value once it has passed. */
  storedAs?: ProfileField;
}

/** A business lies in the United States. Its fields have titles in the place of placeholders, and no limits. */
function nameAndAddress(states: string[]) {
  const titles = MessageConstants.Enrollment.register;
  const [street, , city, state, zipCode] = addressFields("");
  const withTitle = ({ type, accessibilityLabel, returnType, required, isDropDown }: FieldDescriptor, title: string) =>
    ({ title, type, accessibilityLabel, returnType, required, isDropDown }) satisfies BusinessField;
  const name: BusinessField = {
    title: MessageConstants.Common.businessName,
    type: FieldTypes.businessName,
    accessibilityLabel: AccessibilityConstants.Credit.businessName,
    returnType: "next",
    required: true,
  };
  return {
    name,
    street: withTitle(street, titles.street),
    city: withTitle(city, titles.city),
    state: { ...withTitle(state, titles.state), dropDownArray: states },
    zipCode: withTitle(zipCode, titles.zipCode),
  };
}

export function addBusinessFields(states: string[]): BusinessField[] {
  const { name, city, state } = nameAndAddress(states);
  return [name, city, state];
}

export function nameAddressBusinessFields(states: string[], account?: UnifiedAccountInfo): BusinessField[] {
  const { name, street, city, state, zipCode } = nameAndAddress(states);
  return [
    { ...name, storedAs: "businessName", valueToShow: account?._businessInformation?.businessName },
    { ...street, storedAs: "street", valueToShow: account?.address1 },
    { ...city, storedAs: "city", valueToShow: account?.city },
    { ...state, storedAs: "state", valueToShow: account?.state },
    { ...zipCode, storedAs: "zipCode", valueToShow: account?.zipCode },
  ];
}

/** The bureaus ask for different numbers. */
export function contactFields(isCreditSafeFlow: boolean, account?: UnifiedAccountInfo): BusinessField[] {
  const titles = MessageConstants.myBusiness.contactInfoBusiness;
  const { Credit: spoken, signUp } = AccessibilityConstants;
  const optional = (name: "website" | "fileNumber" | "ein" | "duns", type: string, storedAs: ProfileField) =>
    ({ title: titles[name], accessibilityLabel: spoken[name], type, storedAs, returnType: "next" }) as const;
  const numbers: BusinessField[] = isCreditSafeFlow
    ? [
        optional("fileNumber", FieldTypes.stateRegistryNumber, "chartFileNo"),
        { ...optional("ein", FieldTypes.employeeIdNumber, "empIdNo"), returnType: "done" },
      ]
    : [{ ...optional("duns", FieldTypes.dunsNumber, "duns"), returnType: "done" }];
  return [
    {
      title: titles.phoneNumber,
      accessibilityLabel: signUp.registrationInfo.phoneNumberTextField,
      type: FieldTypes.phoneNumber,
      keyboardType: "phone-pad",
      returnType: "next",
      required: true,
      storedAs: "phoneNumber",
      valueToShow: getPhoneNumberWithoutCountryCallingToDisplay(account?.phone),
    },
    {
      title: MessageConstants.Common.emailAddress,
      accessibilityLabel: signUp.registrationInfo.emailAddressTextField,
      type: FieldTypes.email,
      keyboardType: "email-address",
      returnType: "next",
      required: true,
      maxLength: 100,
      autoCapitalize: "none",
      storedAs: "emailAddress",
      valueToShow: account?.email,
    },
    { ...optional("website", FieldTypes.companyDomainName, "website"), autoCapitalize: "none" },
    ...numbers,
  ];
}
