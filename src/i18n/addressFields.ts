/*
 * Builds the five address rows for a country. Street, second line and city are the same
 * everywhere, and the last two rows come from one of two pairs: state and ZIP, or province or
 * region and postal code. The texts are read at each call, so call it again after a change of
 * language or country.
 */
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { FieldTypes } from "@/tables/FieldTypes";
import { AccessibilityConstants } from "./AccessibilityConstants";
import type { FieldDescriptor } from "./FieldDescriptor";
import { MessageConstants } from "./MessageConstants";

/** Street, its second line, city, state or province or region, zip or postal code. */
export type AddressFields = [FieldDescriptor, FieldDescriptor, FieldDescriptor, FieldDescriptor, FieldDescriptor];

/**
 * The fields of an address in a country, given by its code. No country counts as the United States. There and in Canada
 * the state is a drop-down, whose options the form brings.
 */
export function addressFields(country: string): AddressFields {
  const spoken = AccessibilityConstants.signUp.accountInfo;
  const { Enrollment, Common } = MessageConstants;
  const testIds = AutomationTestIds.registration;
  const next = { returnType: "next", required: true } as const;
  const line = { ...next, type: FieldTypes.streetNumber, maxLength: 100 };
  const state = { ...next, type: FieldTypes.state, maxLength: 30, testID: testIds.stateTextField };
  const code = { returnType: "done", required: true, maxLength: 10, testID: testIds.zipTextField } as const;
  // Decides both the wording and the kind of the fourth row: a province to pick in Canada, a
  // region to type elsewhere outside the United States.
  const isCanadian = country === Common.countryCanada;

  // "as const" makes this a tuple of two. Without it the spread below would have no known length,
  // and the result wouldn't fit the five places of AddressFields.
  const CityStateData = [
    { ...state, placeholder: Enrollment.state, isDropDown: true, accessibilityLabel: spoken.stateTextField },
    {
      ...code,
      placeholder: Enrollment.zip,
      type: FieldTypes.zipCode,
      keyboardType: "numeric",
      accessibilityLabel: spoken.zipCodeTextField,
    },
  ] as const;
  // The postal code sets no numeric keyboard, because codes such as Canada's contain letters.
  const PostalStateData = [
    {
      ...state,
      placeholder: isCanadian ? Enrollment.province : Enrollment.region,
      isDropDown: isCanadian,
      accessibilityLabel: spoken.provinceTextField,
    },
    {
      ...code,
      placeholder: Enrollment.postal,
      type: FieldTypes.postalCode,
      accessibilityLabel: spoken.postalCodeTextField,
    },
  ] as const;

  // In the second line required: false follows the spread and so overrides the true in it. An
  // empty country takes the same pair as the United States.
  return [
    {
      ...line,
      placeholder: Enrollment.streetNameNumber,
      accessibilityLabel: spoken.streetNameNumberTextField,
      testID: testIds.streetNameNumberTextField,
    },
    {
      ...line,
      required: false,
      placeholder: Enrollment.addressLineOptional,
      accessibilityLabel: spoken.optionalAddressLineTextField,
      testID: testIds.addressOptionalTextField,
    },
    {
      ...next,
      placeholder: Enrollment.city,
      type: FieldTypes.city,
      maxLength: 30,
      accessibilityLabel: spoken.cityTextField,
      testID: testIds.cityTextField,
    },
    ...(country === "" || country === Common.countryUS ? CityStateData : PostalStateData),
  ];
}
