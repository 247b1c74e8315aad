import { MessageConstants } from "@/i18n/MessageConstants";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { isAgeLessThan18 } from "@/utils/dates";

function ownError(field: TextFieldHandle) {
  const { required, isDatePicker } = field.textFieldProps();
  // Blanks alone would pass both the field's test of presence and its rule.
  if (required && !field.getValue().trim()) return MessageConstants.Common.required;
  return isDatePicker && isAgeLessThan18(field.getValue()) ? MessageConstants.ssn.invalidDobText : undefined;
}

/** Shows what is wrong under the field. The only date in these forms is the date of birth. */
export function passesCheck(field: TextFieldHandle) {
  const error = ownError(field);
  if (error) field.showCustomErrorMessage(error);
  return !error && field.validate();
}
