import { AccessibilityConstants } from "./AccessibilityConstants";
import type { FieldDescriptor } from "./FieldDescriptor";
import { MessageConstants } from "./MessageConstants";

/** The fields of the bank account that pays. Most come filled in, so each has a title beside its placeholder. */
export function eftFields() {
  const { payment } = MessageConstants.Enrollment;
  const spoken = AccessibilityConstants.signUp.paymentMethod;
  const field = (name: string, accessibilityLabel: string, type = "default"): FieldDescriptor => ({
    title: name,
    placeholder: name,
    accessibilityLabel,
    type,
    required: true,
    returnType: "next",
  });
  return {
    nameOnAccount: field(payment.firstLastName, spoken.firstLastNameTextField, "firstLastBank"),
    bankName: { ...field(payment.bankName, spoken.bankNameTextField), required: false, disabled: true },
    routingNumber: field(payment.routingNumber, spoken.routingNumberTextField),
    accountNumber: field(payment.accountNumber, spoken.accountNumberTextField, "bankAccountNumber"),
    accountType: { ...field(payment.accountType, spoken.accountTypeTextField), returnType: "done" },
  } satisfies Record<string, FieldDescriptor>;
}

/** What stands in a field at first: the one option when the bank has preselected none. */
export const firstChoice = (selection: string | null | undefined, options: string[]) =>
  selection || (options.length === 1 ? (options[0] ?? "") : "");

/** How a field takes what the bank offers: several options as a drop-down, one as it is, none as free text. */
export const choiceAmong = (options: string[]) =>
  options.length > 1 ? { isDropDown: true, dropDownArray: options } : { disabled: options.length === 1 };
