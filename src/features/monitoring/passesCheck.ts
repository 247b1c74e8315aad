import { MessageConstants } from "@/i18n/MessageConstants";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { isAgeLessThan18 } from "@/utils/dates";

/** Shows what is wrong under the field. The only date in these forms is the date of birth. */
export function passesCheck(field: TextFieldHandle) {
  const isTooYoung = field.textFieldProps().isDatePicker && isAgeLessThan18(field.getValue());
  if (isTooYoung) field.showCustomErrorMessage(MessageConstants.ssn.invalidDobText);
  return !isTooYoung && field.validate();
}
