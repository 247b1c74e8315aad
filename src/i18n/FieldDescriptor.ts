import type { KeyboardTypeOptions, ReturnKeyTypeOptions, TextInputProps } from "react-native";

/** One input field of a form, as the form's table describes it. A row sets only what its form needs. */
export interface FieldDescriptor {
  key?: string;
  title?: string;
  isTitleNotCaps?: boolean;
  /** Of a drop-down, the text until something is picked; of a date field also the picker's heading. */
  placeholder?: string;
  /** The rule that checks the value. A type without a rule asks only for presence and length. */
  type?: string;
  keyboardType?: KeyboardTypeOptions;
  returnType?: ReturnKeyTypeOptions;
  autoCapitalize?: TextInputProps["autoCapitalize"];
  required?: boolean;
  minLength?: number;
  /** Typing goes on beyond it; the check then fails. */
  maxLength?: number;
  secure?: boolean;
  isDropDown?: boolean;
  isDatePicker?: boolean;
  /** The pattern in which a picked date becomes the value. */
  dateFormat?: string;
  /** Whether a message begins with the field's name; it does unless this is false. */
  showFullMessage?: boolean;
  disabled?: boolean;
  last?: boolean;
  valueToShow?: string;
  accessibilityLabel?: string;
  testID?: string;
}
