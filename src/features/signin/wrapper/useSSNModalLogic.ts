import { useEffect } from "react";
import type { IdentityNumberRecord } from "@/api/useCreditMonitoringApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { keyboard } from "@/platform/keyboard";
import { os } from "@/platform/os";
import { useFormFields } from "@/screen/useFormFields";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { isAgeLessThan18 } from "@/utils/dates";
import { identityNumberFields } from "./identityNumberFields";

export interface IdentityNumberProps {
  /** Asks for the number twice. */
  showConfirmSSN?: boolean;
  /** With `showConfirmSSN`: asks for the Canadian number. */
  showSINFlow?: boolean;
  /** Closes the dialog when it is done. */
  SSNFlowCompleted: (record: IdentityNumberRecord) => Promise<unknown>;
}

export function useSSNModalLogic({
  showConfirmSSN = false,
  showSINFlow = false,
  SSNFlowCompleted,
}: IdentityNumberProps) {
  const { state, update, run } = useScreenState({
    keyboardShown: false,
    /** The PIN check takes the fields away for a while. */
    typed: {} as Record<number, string>,
  });
  const fields = identityNumberFields({
    isTypedTwice: showConfirmSSN,
    isCanadian: showSINFlow,
    isBirthDateRequired: AccountStore.isSSNDOBRequired,
  });

  useEffect(() => {
    if (os !== "android") return;
    const ends = [
      keyboard.onShow(() => update({ keyboardShown: true })),
      keyboard.onHide(() => update({ keyboardShown: false })),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [update]);

  const complete = async (values: string[]) => {
    const record: IdentityNumberRecord = { SSN: "", DOB: "", IsVQUser: false };
    for (const [row, { holds }] of fields.entries()) {
      if (holds !== "confirmation") record[holds] = values[row] ?? "";
    }
    await run(CrashContexts.dashboard.submitSSN, () => SSNFlowCompleted(record));
  };

  const isValid = (field: TextFieldHandle, row: number) => {
    if (!field.validate()) return false;
    const error = errorOf(row, field.getValue());
    if (error) field.showCustomErrorMessage(error);
    return !error;
  };

  const errorOf = (row: number, value: string) => {
    const holds = fields[row]?.holds;
    if (holds === "DOB" && isAgeLessThan18(value)) return MessageConstants.ssn.invalidDobText;
    if (holds === "confirmation" && value !== form.valueOf(row - 1))
      return MessageConstants.Enrollment.register.ssnDoNotMatch;
    return "";
  };
  const form = useFormFields(complete, isValid);

  return {
    fields,
    typed: state.typed,
    handleTyping: (row: number, text: string) => update(({ typed }) => ({ typed: { ...typed, [row]: text } })),
    processing: state.processing,
    keyboardShown: state.keyboardShown,
    fieldRef: form.fieldRef,
    handleContinueButton: form.submit,
    handleTextInputSubmitButton: form.handleReturnKey,
  };
}
