import { useRef, useState } from "react";
import type { FieldDescriptor } from "@/i18n/FieldDescriptor";
import { useFormFields } from "@/screen/useFormFields";
import type { CustomTextFieldProps, TextFieldHandle } from "@/ui/form/CustomTextFieldProps";

export type FieldRow<Name extends string> = CustomTextFieldProps & { name: Name };

/**
 * Fields that are checked one after the other. What they hold is kept beside them, in memory only: a key redraws no more
 * than its own field. The return key of the last one runs `onLastReturnKey`.
 */
export function useFieldGroup<Name extends string>(
  onLastReturnKey: () => void,
  first: Partial<Record<Name, string>> = {},
) {
  const form = useFormFields<TextFieldHandle>(onLastReturnKey);
  const values = useRef(first);
  const [filling, setFilling] = useState(0);

  return {
    /** Counts the calls of `fill`. */
    filling,

    valueOf: (name: Name) => values.current[name] ?? "",

    /** Replaces what the fields hold, and their error lines go. */
    fill(given: Partial<Record<Name, string>>) {
      values.current = { ...given };
      setFilling((count) => count + 1);
    },

    /** Stops at the first field that fails its own rules or then `goesOn`. Fields that aren't drawn fail. */
    isValid(goesOn: (row: number) => boolean = () => true) {
      const fields = form.drawnFields();
      return fields.length > 0 && fields.every((_field, row) => form.passes(row) && goesOn(row));
    },

    showError(row: number, message: string, takesFocus = true) {
      const field = form.drawnFields()[row];
      if (takesFocus) field?.focus();
      field?.showCustomErrorMessage(message);
    },

    propsOf: (rows: FieldRow<Name>[]): CustomTextFieldProps[] =>
      rows.map(({ name, ...field }, row) => ({
        ...field,
        ref: form.fieldRef(row),
        valueToShow: values.current[name] ?? "",
        onSubmitEditing() {
          if (row < rows.length - 1) form.handleReturnKey(row);
          else if (form.passes(row)) onLastReturnKey();
        },
        onValueChange(value, previous) {
          values.current[name] = value;
          field.onValueChange?.(value, previous);
        },
      })),
  };
}

export type FieldGroup<Name extends string> = ReturnType<typeof useFieldGroup<Name>>;

/** Gives the rows of a form's table their names. */
export const namedRows = <Name extends string>(names: readonly Name[], table: FieldDescriptor[]): FieldRow<Name>[] =>
  names.map((name, row) => ({ ...table[row], name }));
