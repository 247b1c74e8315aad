import { useRef } from "react";
import { useFormFields } from "@/screen/useFormFields";
import { BusinessStore } from "@/stores/BusinessStore";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import type { BusinessField } from "./businessFields";

/** What is typed is kept beside the fields: one whose choices or title change starts again from `valueToShow`. */
export function useBusinessForm(
  rows: BusinessField[],
  onComplete: (values: string[]) => unknown,
  { followsReturnKey = true } = {},
) {
  const typed = useRef<string[]>([]);
  const form = useFormFields(onComplete, (field, row) => {
    if (!field.validate()) return false;
    const storedAs = rows[row]?.storedAs;
    if (storedAs) BusinessStore[storedAs] = field.getValue();
    return true;
  });

  const fields = (): CustomTextFieldProps[] =>
    rows.map(({ storedAs, ...field }, row) => ({
      ...field,
      ref: form.fieldRef(row),
      valueToShow: typed.current[row] ?? field.valueToShow,
      onValueChange(value) {
        typed.current[row] = value;
      },
      onSubmitEditing: followsReturnKey ? () => form.handleReturnKey(row) : undefined,
    }));

  return { fields, submit: form.submit };
}
