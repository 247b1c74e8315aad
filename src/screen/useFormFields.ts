import { useRef } from "react";

/** What a form needs of a field, whatever draws it. */
export interface FormField {
  getValue(): string;
  /** Shows what is wrong under the field. */
  validate(): boolean;
  /** Drop-downs and date fields take no focus. */
  focus(): void;
}

/**
 * Checks the rows of a form in order and gives the focus to the first that fails. The return key does it row by row.
 * `onComplete` gets the values of the rows, by their numbers, once all of them pass. `isValid` replaces a row's own check,
 * where a rule concerns two rows or isn't the field's. With `showsAllErrors` the check goes on after a row that fails.
 */
export function useFormFields<Field extends FormField = FormField>(
  onComplete: (values: string[]) => unknown,
  isValid: (field: Field, row: number) => boolean = (field) => field.validate(),
  { showsAllErrors = false } = {},
) {
  const fields = useRef<(Field | null)[]>([]);

  const passes = (row: number) => {
    const field = fields.current[row];
    if (!field || isValid(field, row)) return true;
    field.focus();
    return false;
  };

  /** The main button. */
  const submit = () => {
    const values = Array.from(fields.current, (field) => field?.getValue() ?? "");
    if (showsAllErrors) for (const [row, field] of fields.current.entries()) if (field) isValid(field, row);
    if (values.every((_value, row) => passes(row))) onComplete(values);
  };

  return {
    /** The `ref` of the field in a row. */
    fieldRef: (row: number) => (field: Field | null) => {
      fields.current[row] = field;
    },
    /** Those that are drawn. */
    drawnFields: () => fields.current.filter((field) => field !== null),
    valueOf: (row: number) => fields.current[row]?.getValue() ?? "",
    passes,
    submit,
    handleReturnKey: (row: number) => {
      if (!passes(row)) return;
      const next = fields.current.findIndex((field, index) => index > row && field);
      if (next > row) fields.current[next]?.focus();
      else submit();
    },
  };
}
