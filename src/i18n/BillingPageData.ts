/*
 * Describes the payment and address inputs as lists of field descriptors. Each form is cut into
 * parts that a page can place separately: three for a card, three for a bank transfer, then
 * street, city with state and ZIP, and phone. Titles and placeholders come from MessageConstants,
 * the labels for screen readers from AccessibilityConstants, and the card's own fields from
 * cardFields. Everything is read inside the builder, so one build holds texts of one language.
 */
import { FieldTypes } from "@/tables/FieldTypes";
import { AccessibilityConstants } from "./AccessibilityConstants";
import { cardFields } from "./cardFields";
import type { FieldDescriptor } from "./FieldDescriptor";
import { localisedTable } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";

/**
 * Shared defaults, spread first in a row so that what the row sets afterwards wins. "as const"
 * keeps the literal types; without it keyboardType would widen to string and no longer fit
 * FieldDescriptor.
 */
const typed = { keyboardType: "default", returnType: "next", required: true } as const;
const digits = { keyboardType: "numeric", returnType: "done", required: true } as const;

/** The fields of a payment by card or by bank transfer (EFT), and of the billing address. */
export const BillingPageData = localisedTable(() => {
  const { Common, Enrollment } = MessageConstants;
  const { payment } = Enrollment;
  const { paymentMethod: bank, accountInfo: address, registrationInfo } = AccessibilityConstants.signUp;
  const card = cardFields();
  // This one object opens both the card form and the bank transfer form. A change made to it in
  // place would show in both lists, so copy it before altering it for one of them.
  const paymentMethod: FieldDescriptor = {
    ...typed,
    title: MessageConstants.manageAccount.billing.paymentMethod,
    type: "default",
    maxLength: 16,
    isDropDown: true,
  };

  const PaymentFieldDataPartOne: FieldDescriptor[] = [paymentMethod, card.cardType];
  const PaymentFieldDataPartTwo: FieldDescriptor[] = [card.nameOnCard, card.cardNumber];
  const PaymentFieldDataPartThree: FieldDescriptor[] = [card.expirationDate, card.securityCode];

  // The account type overrides the "next" it gets from the defaults with "done". That works only
  // because returnType stands after the spread.
  const EFTDataPartOne: FieldDescriptor[] = [
    paymentMethod,
    {
      ...typed,
      title: payment.accountType,
      type: "default",
      returnType: "done",
      maxLength: 100,
      isDropDown: true,
      accessibilityLabel: bank.accountTypeTextField,
    },
  ];
  // The number row takes the numeric defaults, the name row the text ones. Both are required
  // through the spread, though neither row says so.
  const EFTDataPartTwo: FieldDescriptor[] = [
    {
      ...typed,
      title: payment.accountName,
      placeholder: payment.accountName,
      type: "NameOnAccount",
      maxLength: 30,
      accessibilityLabel: bank.accountNameTextField,
    },
    {
      ...digits,
      title: payment.accountNumber,
      placeholder: payment.accountNumber,
      type: "AccountNumber",
      maxLength: 17,
      accessibilityLabel: bank.accountNumberTextField,
    },
  ];
  const EFTDataPartThree: FieldDescriptor[] = [
    {
      ...digits,
      title: payment.routingNumber,
      placeholder: payment.routingNumber,
      type: FieldTypes.RoutingNumber,
      maxLength: 30,
      isDropDown: true,
      accessibilityLabel: bank.routingNumberTextField,
    },
    {
      ...typed,
      title: payment.bankName,
      placeholder: payment.bankName,
      type: "BankName",
      maxLength: 30,
      isDropDown: true,
      accessibilityLabel: bank.bankNameTextField,
    },
  ];

  // The second address line turns the spread's required: true into false, so it may stay empty. It
  // has no title of its own and relies on its placeholder.
  const AddressData: FieldDescriptor[] = [
    {
      ...typed,
      title: Common.address,
      placeholder: Enrollment.streetNameNumber,
      type: FieldTypes.streetNumber,
      maxLength: 100,
      accessibilityLabel: address.streetNameNumberTextField,
    },
    {
      ...typed,
      placeholder: Enrollment.addressLineOptional,
      type: "default",
      required: false,
      maxLength: 100,
      accessibilityLabel: address.optionalAddressLineTextField,
    },
  ];
  // City, state and ZIP in that order. The state is a drop-down but brings no options; whoever
  // renders the form has to supply them.
  const CityStateData: FieldDescriptor[] = [
    {
      ...typed,
      title: Enrollment.city,
      placeholder: Enrollment.city,
      type: FieldTypes.city,
      maxLength: 30,
      accessibilityLabel: address.cityTextField,
    },
    {
      ...typed,
      title: Enrollment.state,
      type: FieldTypes.state,
      maxLength: 30,
      isDropDown: true,
      accessibilityLabel: address.stateTextField,
    },
    {
      ...digits,
      title: Enrollment.zip,
      placeholder: Enrollment.zip,
      type: FieldTypes.zipCode,
      maxLength: 10,
      accessibilityLabel: address.zipCodeTextField,
    },
  ];
  // No maxLength is set, so the descriptor itself puts no limit on the length of a phone number.
  const PhoneData: FieldDescriptor[] = [
    {
      ...digits,
      title: Enrollment.phoneNumber,
      placeholder: Enrollment.phoneNumber,
      type: FieldTypes.phoneNumber,
      accessibilityLabel: registrationInfo.phoneNumberTextField,
    },
  ];

  return {
    PaymentFieldDataPartOne,
    PaymentFieldDataPartTwo,
    PaymentFieldDataPartThree,
    EFTDataPartOne,
    EFTDataPartTwo,
    EFTDataPartThree,
    AddressData,
    CityStateData,
    PhoneData,
  };
});
