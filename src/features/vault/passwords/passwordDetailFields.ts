/*
 * Describes the five text fields of the password form: their order, titles, keyboards, limits and
 * spoken labels. The field names derive from the stored entries, so a renamed entry shows up here
 * as a type error.
 */
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import type { PasswordEntries } from "./SecurePasswordApi";

/**
 * The favourite is a flag, set by a star and not typed, so it is no field of the form.
 */
export type PasswordTexts = Omit<PasswordEntries, "favorite">;
export type PasswordFieldName = keyof PasswordTexts;

export const longestPassword = 64;

/** In the order of the form. */
export const passwordFieldNames: PasswordFieldName[] = [
  "websiteName",
  "websiteUsername",
  "websitePassword",
  "websiteUrl",
  "notes",
];

/** A keyboard that corrects would store what nobody typed. */
const literal = { autoCapitalize: "none", autoCorrectType: false } as const;

/**
 * A function, so that the texts are looked up at each call; a constant would keep those of the
 * moment of import. The `Record` type demands an entry for each field name, which the array of
 * names above doesn't.
 */
export function passwordDetailFields(): Record<PasswordFieldName, CustomTextFieldProps> {
  const texts = MessageConstants.Vault.vaultPassword;
  const spoken = AccessibilityConstants.Vault;
  return {
    websiteName: {
      title: texts.websiteName,
      type: "passwordName",
      required: true,
      returnType: "next",
      accessibilityLabel: spoken.websiteOrName,
    },
    websiteUsername: {
      ...literal,
      title: texts.usernameOrEmail,
      type: "passwordEmail",
      returnType: "next",
      accessibilityLabel: spoken.userNameOrEmail,
    },
    websitePassword: {
      ...literal,
      title: texts.password,
      type: "default",
      required: true,
      maxLength: longestPassword,
      returnType: "next",
      accessibilityLabel: spoken.password,
    },
    websiteUrl: {
      ...literal,
      title: texts.websiteUrl,
      type: "passwordURL",
      returnType: "next",
      accessibilityLabel: spoken.websiteUrl,
    },
    notes: {
      title: MessageConstants.Common.notes,
      type: "passwordNotes",
      multiline: true,
      returnType: "done",
      accessibilityLabel: spoken.notesTextFieldLabel,
    },
  };
}
