import type { FieldDescriptor } from "@/i18n/FieldDescriptor";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { FieldTypes } from "@/tables/FieldTypes";

export interface IdentityNumberField extends FieldDescriptor {
  holds: "SSN" | "confirmation" | "DOB";
}

/** `DOB` is asked for alone with a number that is typed once, and otherwise when the bureau wants it. */
export interface WantedNumbers {
  isTypedTwice: boolean;
  isCanadian: boolean;
  isBirthDateRequired: boolean;
}

/** What the subscriber has to give, from top to bottom. */
export function identityNumberFields(wanted: WantedNumbers): IdentityNumberField[] {
  const { ssn, Common, Enrollment, Validation } = MessageConstants;
  const { ssnTextField, confirmSSnTextField } = AutomationTestIds.credit.l3;
  const birthDate = {
    holds: "DOB",
    title: ssn.date,
    placeholder: Validation.dateFormat,
    type: "text",
    returnType: "done",
    required: true,
    isDatePicker: true,
    dateFormat: Common.dateFormat,
  } as const;
  const number = {
    holds: "SSN",
    title: ssn.socialSecurityNumber,
    placeholder: ssn.ssnPlaceholder,
    type: FieldTypes.FullSSN,
    keyboardType: "numeric",
    returnType: "done",
    required: true,
  } as const;
  if (!wanted.isTypedTwice) return [number, birthDate];

  const secured = { ...number, secure: true };
  if (wanted.isCanadian) {
    const { sin, confirmSIN } = Enrollment;
    const canadian = { ...secured, type: FieldTypes.FullSIN, required: false } as const;
    return [
      { ...canadian, title: sin, placeholder: sin, returnType: "next" },
      { ...canadian, holds: "confirmation", title: confirmSIN, placeholder: confirmSIN },
    ];
  }
  return [
    { ...secured, testID: ssnTextField },
    { ...secured, holds: "confirmation", title: ssn.confirmSocialSecurityNumber, testID: confirmSSnTextField },
    ...(wanted.isBirthDateRequired ? [birthDate] : []),
  ];
}
