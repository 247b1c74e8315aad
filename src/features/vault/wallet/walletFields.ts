import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import type { FieldDescriptor } from "@/i18n/FieldDescriptor";
import { MessageConstants } from "@/i18n/MessageConstants";
import { FieldTypes } from "@/tables/FieldTypes";
import { getPhoneNumberKeypad } from "@/utils/runningPlatform";
import { type CodeTable, type Conversion, codesOf, dateBy, suffixCode, suffixSelectionArray } from "./conversions";

/** One member of an item: its row in the form, and how the item's view shows it. */
export interface WalletField extends FieldDescriptor {
  member: string;
  title: string;
  dropDownArray?: string[];
  conversion?: Conversion;
  isDigitsOnly?: boolean;
  /** What the view hides until it is asked: all but the last four characters, or the year. */
  mask?: "lastFour" | "date";
}

type Details = Partial<WalletField>;

export const field = (member: string, title: string, accessibilityLabel: string, details?: Details): WalletField => ({
  member,
  title,
  accessibilityLabel,
  type: "text",
  keyboardType: "default",
  required: false,
  ...details,
});

/** A kind's rows, with their return keys. */
export const form = (...rows: WalletField[]) =>
  rows.map((row, index): WalletField => ({ ...row, returnType: index === rows.length - 1 ? "done" : "next" }));

export const choice = (placeholder: string, dropDownArray: string[]): Details => ({
  isDropDown: true,
  placeholder,
  dropDownArray,
});

export const codeChoice = (placeholder: string, table: CodeTable, otherwise?: string): Details => ({
  ...choice(
    placeholder,
    table.map(({ value }) => value),
  ),
  conversion: codesOf(table, otherwise),
});

/** The number that an item is known by. */
export const secretNumber = (type: string): Details => ({ type, required: true, mask: "lastFour" });

export const phoneNumber = (): Details => ({
  type: FieldTypes.phoneNumber,
  keyboardType: getPhoneNumberKeypad(),
  isDigitsOnly: true,
});

export function nameFields({ required = true, suffixMember = "suffix" } = {}) {
  const { Common, Vault } = MessageConstants;
  const spoken = AccessibilityConstants.signUp.registrationInfo;
  return [
    field("firstName", Common.firstName, spoken.firstNameTextFieldLabel, { type: FieldTypes.firstName, required }),
    field("middleName", Common.middleInitial, spoken.middleNameTextFieldLabel, { type: FieldTypes.middleName }),
    field("lastName", Common.lastName, spoken.lastNameTextFieldLabel, { type: FieldTypes.lastName, required }),
    field(suffixMember, Common.suffix, AccessibilityConstants.Vault.selectSuffixLabel, {
      ...choice(Vault.lostWallet.add.license.selectSuffix, suffixSelectionArray),
      conversion: suffixCode,
    }),
  ];
}

/** An open form keeps its pattern when the language changes. */
function date(placeholder: string): Details {
  const { dateFormat } = MessageConstants.Validation;
  return { isDatePicker: true, placeholder, dateFormat, conversion: dateBy(dateFormat) };
}

export const birthDate = (member: string, title: string, details?: Details) =>
  field(member, title, AccessibilityConstants.Vault.dobLabel, {
    ...date(MessageConstants.Vault.lostWallet.selectDOB),
    mask: "date",
    ...details,
  });

export const issueDate = (title: string) =>
  field(
    "issueDate",
    title,
    AccessibilityConstants.Vault.issueDobLabel,
    date(MessageConstants.Vault.lostWallet.selectIssueDate),
  );

export const expiryDate = (member: string, title: string) =>
  field(
    member,
    title,
    AccessibilityConstants.Vault.expirationDobLabel,
    date(MessageConstants.Vault.lostWallet.selectExpirationDate),
  );

export const notes = () =>
  field("notes", MessageConstants.Common.notes, AccessibilityConstants.Vault.notesTextFieldLabel);
