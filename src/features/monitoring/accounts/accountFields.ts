/*
 * Describes the input fields of the form that adds a card or bank account. They are built by
 * functions, so the texts are read at each call and the IBAN variant can be chosen then.
 */
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import type { FieldDescriptor } from "@/i18n/FieldDescriptor";
import { MessageConstants } from "@/i18n/MessageConstants";
import { FieldTypes } from "@/tables/FieldTypes";

/**
 * Shared by the card and account number fields.
 */
const number = { required: true, keyboardType: "numeric" } as const;

export const CreditCardTextFieldsData = (): FieldDescriptor[] => [
  {
    ...number,
    title: MessageConstants.Vault.monitored.creditDebit.credit,
    type: FieldTypes.creditCard,
    returnType: "done",
    accessibilityLabel: AccessibilityConstants.Vault.credit,
  },
];

/** An IBAN has letters too. It borrows the rule of a passport number. */
const ibanEntry = {
  type: FieldTypes.passport,
  keyboardType: "default",
  autoCapitalize: "characters",
} as const;

/**
 * The IBAN entries come last to replace the numeric keyboard and the account rule. For a domestic
 * account, spreading `false` adds nothing.
 */
const accountNumber = (isIban: boolean): FieldDescriptor => ({
  ...number,
  title: MessageConstants.Vault.monitored.bankAccount.accountNumber,
  type: FieldTypes.bankAccount,
  returnType: "next",
  accessibilityLabel: AccessibilityConstants.Vault.accountNumberTextFieldLabel,
  ...(isIban && ibanEntry),
});

/**
 * For when the kind of account isn't asked.
 */
export const BankAccountTextFieldsData = (isIban: boolean) => [accountNumber(isIban)];

/**
 * The type comes first and the number second; the form's logic reaches the number by index 1, so
 * keep this order.
 */
export const IBankAccountTextFieldsData = (isIban: boolean): FieldDescriptor[] => [
  {
    title: MessageConstants.Vault.monitored.bankAccount.accountType,
    placeholder: MessageConstants.Vault.monitored.bankAccount.selectType,
    type: FieldTypes.accountType,
    required: true,
    isDropDown: true,
    accessibilityLabel: AccessibilityConstants.Vault.selectAccountTypeLabel,
  },
  { ...accountNumber(isIban), returnType: "done" },
];
