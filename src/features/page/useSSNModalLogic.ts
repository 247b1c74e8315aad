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
  /** By the rows: keeps what is typed for the next time that the dialog opens. */
  draft?: Record<number, string>;
  /** Closes the dialog when it is done. */
  SSNFlowCompleted: (record: IdentityNumberRecord) => Promise<unknown>;
}

export function useSSNModalLogic({
  showConfirmSSN = false,
  showSINFlow = false,
  draft,
  SSNFlowCompleted,
}: IdentityNumberProps) {
  const { state, update, run } = useScreenState({
    keyboardShown: false,
    /** The PIN check takes the fields away for a while. */
    typed: { ...draft },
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

  /** -1 in a form without it: the value of that row is empty. */
  const birthDateRow = fields.findIndex(({ holds }) => holds === "DOB");
  const showError = (row: number, text: string) => form.drawnFields()[row]?.showCustomErrorMessage(text);

  /** The age comes first: who is too young needn't mend anything else. */
  const isFormDataValid = (): boolean => {
    if (isAgeLessThan18(form.valueOf(birthDateRow))) {
      showError(birthDateRow, MessageConstants.ssn.invalidDobText);
      return false;
    }
    if (!form.passes(0)) return false;
    if (showConfirmSSN && form.valueOf(0) !== form.valueOf(1)) {
      showError(1, MessageConstants.Enrollment.register.ssnDoNotMatch);
      form.drawnFields()[0]?.focus();
      return false;
    }
    return fields.every((_field, row) => form.passes(row));
  };

  const handleContinueButton = async (): Promise<void> => {
    if (!isFormDataValid()) return;
    const record: IdentityNumberRecord = { SSN: form.valueOf(0), DOB: form.valueOf(birthDateRow), IsVQUser: false };
    await run(CrashContexts.dashboard.submitSSN, () => SSNFlowCompleted(record));
  };
  const form = useFormFields<TextFieldHandle>(handleContinueButton);

  return {
    fields,
    typed: state.typed,
    handleTyping(row: number, text: string) {
      if (draft) draft[row] = text;
      update(({ typed }) => ({ typed: { ...typed, [row]: text } }));
    },
    processing: state.processing,
    keyboardShown: state.keyboardShown,
    fieldRef: form.fieldRef,
    handleContinueButton,
    handleTextInputSubmitButton: form.handleReturnKey,
  };
}
