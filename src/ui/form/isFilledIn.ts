import type { TextFieldHandle } from "./CustomTextFieldProps";

/** A field's own check, in which blanks alone don't pass as a value. */
export function isFilledIn(field: TextFieldHandle) {
  if (!field.getValue().trim()) field.setEmptyValue();
  return field.validate();
}
