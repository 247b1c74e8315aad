import type { ReactNode, Ref } from "react";
import type { KeyboardTypeOptions, StyleProp, TextInputProps, TextStyle, ViewStyle } from "react-native";
import type { FormField } from "@/screen/useFormFields";
import type { PaletteFlags } from "@/tables/palettes";

/** What a screen does with a field. */
export interface TextFieldHandle extends FormField {
  /** As typed, but for blanks that are no part of it: `valueIn` tells which. */
  getValue(): string;
  /** Shows the first check's text that fails. */
  validate(): boolean;
  showCustomErrorMessage(text: string): void;
  removeErrorMessage(): void;
  setEmptyValue(): void;
  textFieldProps(): CustomTextFieldProps;
}

export interface CustomTextFieldProps extends PaletteFlags {
  ref?: Ref<TextFieldHandle>;
  /** Shown in capitals. */
  title?: string;
  isTitleNotCaps?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  bold?: boolean;
  required?: boolean;
  /** One of `FieldTypes` or another key of `ValidationMessageConstants`. A field without one never passes. */
  type?: string;
  /** Takes the place of what was typed whenever it, `type`, `title`, `required`, `disabled` or the options change. */
  valueToShow?: string | null;
  /** What the back end holds: left unchanged it passes, whichever rule it was made by. */
  storedText?: string;
  placeholder?: string;
  disabled?: boolean;
  /** Reads as plain text and always passes. */
  showAsText?: boolean;
  secure?: boolean;
  keyboardType?: KeyboardTypeOptions | "";
  returnType?: TextInputProps["returnKeyType"];
  autoCapitalize?: TextInputProps["autoCapitalize"];
  autoCorrectType?: boolean;
  autoFocus?: boolean;
  textContentType?: TextInputProps["textContentType"];
  contextMenuHidden?: boolean;
  multiline?: boolean;
  /** The lengths are checked by `validate`; they don't stop the typing. */
  minLength?: number;
  maxLength?: number;
  /** On unless false: a rule's text follows the name of the field. */
  showFullMessage?: boolean;
  /** For the type "phone". */
  formatNumber?: boolean;
  /** Rewrites the text at each key, as when it adds a separator. */
  shapeText?: (text: string) => string;
  isDropDown?: boolean;
  dropDownArray?: string[];
  isDatePicker?: boolean;
  /** How a picked date is held: "MM/DD/YYYY", which shows in the language's own form, or that form when absent. */
  dateFormat?: string;
  minDateForPicker?: Date;
  maxDateForPicker?: Date;
  /** Draws `valueToShow` like a placeholder until another date is chosen. */
  valueAsPlaceHolder?: boolean;
  isModalInput?: boolean;
  inputStyle?: StyleProp<ViewStyle>;
  inputTextStyle?: StyleProp<TextStyle>;
  /** Up to two icons at the input's right end. */
  showIcons?: boolean;
  showIconBasedOnValue?: boolean;
  iconOneComponent?: ReactNode;
  iconTwoComponent?: ReactNode;
  /** Passes without a `type`. */
  fromMonitoring?: boolean;
  isAlertPreferenceLimitTextInput?: boolean;
  last?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityLanguage?: string;
  testID?: string;
  maxFontSizeMultiplier?: number;
  /** Before the field takes the new value. Both are given as `getValue` gives them. */
  onValueChange?: (newValue: string, previousValue: string) => void;
  onSubmitEditing?: () => void;
  onFocus?: () => void;
  onBlur?: (text: string) => void;
  /** After the field appeared and when it goes: for screens that draw something from its handle. */
  onRef?: () => void;
}

/** What the three kinds of input have in common. */
export interface InputProps {
  field: CustomTextFieldProps;
  value: string;
  titleId: string;
  focusable: Ref<{ focus(): void }>;
  onChange: (text: string) => void;
  onBlur: () => void;
}
