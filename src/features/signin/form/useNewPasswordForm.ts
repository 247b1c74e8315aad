import { useFormFields } from "@/screen/useFormFields";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";

/** A form that ends with a new password and its repetition, which are compared exactly as typed. */
export function useNewPasswordForm(
  repetitionRow: number,
  mismatchText: string,
  onComplete: (values: string[]) => unknown,
) {
  const isValid = (field: TextFieldHandle, row: number): boolean => {
    if (!field.validate()) return false;
    if (row !== repetitionRow || field.getValue() === form.valueOf(row - 1)) return true;
    field.showCustomErrorMessage(mismatchText);
    return false;
  };
  const form = useFormFields(onComplete, isValid);
  return form;
}

export type NewPasswordForm = ReturnType<typeof useNewPasswordForm>;
