/*
 * Builds the form rows for a person that several sign-up steps share, each writing to
 * RegistrationStore through into.
 */
import { into, type StepField } from "@/features/signUp/step/useStepForm";
import type { FieldDescriptor } from "@/i18n/FieldDescriptor";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RegistrationPageData } from "@/i18n/RegistrationPageData";
import { isAgeLessThan18 } from "@/utils/dates";

/**
 * Descriptors are matched by position: first name, last name, e-mail.
 */
export const nameAndEmailFields = ([firstName, lastName, email]: FieldDescriptor[]): StepField[] => [
  { ...firstName, keep: into("firstName") },
  { ...lastName, keep: into("lastName") },
  { ...email, keep: (address) => into("email")(address.trim()) },
];

export const birthDateField = (): StepField => ({
  ...RegistrationPageData.DOBData[0],
  isTitleNotCaps: true,
  // Gives the error text for anyone under 18 and false, meaning no error, otherwise.
  errorOf: (date) => isAgeLessThan18(date) && MessageConstants.ssn.invalidDobText,
  keep: into("dob"),
});
