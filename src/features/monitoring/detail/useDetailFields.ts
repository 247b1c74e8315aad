import { useState } from "react";
import { passesCheck } from "@/features/monitoring/passesCheck";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { checkIfFieldDisabled, type DetailRow, editedPhoneError } from "./detailRows";

/** Checks and focuses the fields of the form, which come and go: each is known by its id. */
export function useDetailFields(rows: DetailRow[], checksAtReturnKey: boolean) {
  const [handles] = useState(() => new Map<string, TextFieldHandle | null>());
  const mainRows = rows.filter(({ isRemoved }) => !isRemoved);

  /** A field that isn't drawn doesn't pass. */
  const passes = (id: string) => {
    const field = handles.get(id);
    if (!field || !passesCheck(field)) return false;
    const detail = mainRows.find((detail) => detail.id === id);
    const error = detail && editedPhoneError(detail, field.getValue());
    if (error) field.showCustomErrorMessage(error);
    return !error;
  };

  const passesOrTakesFocus = (id: string) => {
    if (passes(id)) return true;
    handles.get(id)?.focus();
    return false;
  };

  return {
    passesOrTakesFocus,
    fieldRef: (id: string) => (field: TextFieldHandle | null) => void handles.set(id, field),

    /** Stops at the first that fails. A name that is missing stops nothing: it can't be typed here. */
    validateMainFields: () => mainRows.every(({ id, rule }) => rule.lock === "always" || passesOrTakesFocus(id)),

    /** Each that fails shows its message; the first takes the focus. */
    validateNewFields() {
      const all = rows.flatMap(({ newFields }) => newFields);
      const passing = all.filter(passes);
      const failing = all.find((id) => !passing.includes(id));
      if (failing) handles.get(failing)?.focus();
      return { passing, allPass: !failing };
    },

    handleTextInputSubmitButton({ id }: DetailRow) {
      if (checksAtReturnKey && !passesOrTakesFocus(id)) return;
      const following = mainRows.slice(mainRows.findIndex((detail) => detail.id === id) + 1);
      const next = following.find((detail) => !checkIfFieldDisabled(detail));
      if (next) handles.get(next.id)?.focus();
    },
  };
}
