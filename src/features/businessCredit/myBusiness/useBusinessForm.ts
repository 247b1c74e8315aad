import { useRef } from "react";
import { useFormFields } from "@/screen/useFormFields";
import { type BusinessProfile, BusinessStore } from "@/stores/BusinessStore";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import type { BusinessField } from "./businessFields";

/** What is typed is kept beside the fields: one whose choices or title change starts again from `valueToShow`. */
export function useBusinessForm(
  rows: BusinessField[],
  onComplete: (values: string[], stored: Partial<BusinessProfile>) => unknown,
  { followsReturnKey = true } = {},
) {
  const typed = useRef<string[]>([]);
  const storedFields = (values: string[]): Partial<BusinessProfile> =>
    Object.fromEntries(rows.flatMap(({ storedAs }, row) => (storedAs ? [[storedAs, values[row] ?? ""]] : [])));
  const form = useFormFields((values) => {
    const stored = storedFields(values);
    Object.assign(BusinessStore, stored);
    onComplete(values, stored);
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
