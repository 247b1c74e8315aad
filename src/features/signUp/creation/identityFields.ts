/*
 * Builds the fields of the identity step from the plan's rules and the store's flags: a birth
 * date, an identity number with its confirmation, both or neither. wantedNumber picks the kind of
 * number, and that name is the key into the table of titles, rules and labels. A new kind
 * therefore needs an entry in both places.
 */
import { birthDateField } from "@/features/signUp/person/personFields";
import { asksForIdentityNumber } from "@/features/signUp/planRules";
import { into, repeats, type StepField } from "@/features/signUp/step/useStepForm";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { FieldTypes } from "@/tables/FieldTypes";

/** Which identity number the plan wants, if any. */
export function wantedNumber() {
  if (!asksForIdentityNumber()) return undefined;
  // Checked before displayFullSSN, so the SIN wins when both flags are set.
  if (RegistrationStore.showSIN) return "FullSINData";
  return RegistrationStore.displayFullSSN ? "FullSSNData" : "SSNData";
}

function numberAndConfirmation(wanted: NonNullable<ReturnType<typeof wantedNumber>>): StepField[] {
  const { Enrollment } = MessageConstants;
  const spoken = AccessibilityConstants.signUp.SSN_DOB;
  // The whole table is built and one entry taken by its key. The rules are shared by number and
  // confirmation, so both have the same length limit: 4 for SSNData, 9 for the other two. Only the
  // SIN may be left out.
  const { title, rules, number, confirmation } = {
    SSNData: {
      title: Enrollment.ssn,
      rules: { type: "ssn", required: true, maxLength: 4 },
      number: { placeholder: Enrollment.lastFourSSN, accessibilityLabel: spoken.lastFourSSNTextField },
      confirmation: {
        placeholder: Enrollment.confirmLastFourSSN,
        accessibilityLabel: spoken.confirmLastFourSSNTextField,
      },
    },
    FullSSNData: {
      title: Enrollment.ssn,
      rules: { type: FieldTypes.FullSSN, required: true, maxLength: 9, secure: true },
      number: { placeholder: Enrollment.fullSSN, accessibilityLabel: spoken.fullSSNTextField },
      confirmation: { placeholder: Enrollment.confirmFullSSN, accessibilityLabel: spoken.confirmFullSSNTextField },
    },
    FullSINData: {
      title: Enrollment.sin,
      rules: { type: FieldTypes.FullSIN, required: false, maxLength: 9, secure: true },
      number: { placeholder: Enrollment.sin, accessibilityLabel: spoken.sinTextField },
      confirmation: { placeholder: Enrollment.confirmSIN, accessibilityLabel: spoken.confirmSINTextField },
    },
  }[wanted];
  // Whatever the kind, the number is kept under ssn. The confirmation has no place in the store:
  // it exists only to be compared, and its context menu is hidden.
  return [
    { ...rules, ...number, title, keyboardType: "numeric", returnType: "next", keep: into("ssn") },
    {
      ...rules,
      ...confirmation,
      keyboardType: "numeric",
      returnType: "done",
      contextMenuHidden: true,
      errorOf: repeats(Enrollment.register.ssnDoNotMatch),
    },
  ];
}

export function identityFields(): StepField[] {
  const wanted = wantedNumber();
  const birthDate = birthDateField();
  // With displayDOB and displayFullSSN set, no SIN and a plan that asks for a number, this gives
  // three fields: birth date, number, confirmation. With nothing wanted the list is empty.
  return [
    ...(RegistrationStore.displayDOB ? [{ ...birthDate, title: birthDate.placeholder }] : []),
    ...(wanted ? numberAndConfirmation(wanted) : []),
  ];
}
