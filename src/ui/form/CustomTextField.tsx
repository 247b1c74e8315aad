import { type ReactNode, type Ref, useContext, useId } from "react";
import type { KeyboardTypeOptions, StyleProp, TextInputProps, TextStyle, ViewStyle } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { FieldTypes } from "@/tables/FieldTypes";
import type { PaletteFlags } from "@/tables/palettes";
import { Text } from "@/ui/base/Text";
import { useAnnouncement } from "@/ui/base/useAnnouncement";
import { View } from "@/ui/base/View";
import { getFontColor, getPalette } from "@/ui/theme/getPalette";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { DateInput } from "./DateInput";
import { DropDownInput } from "./DropDownInput";
import { PasswordChecklist } from "./PasswordChecklist";
import { TypedInput } from "./TypedInput";
import { textFieldStyles } from "./textFieldStyles";
import { type TextFieldHandle, useTextFieldLogic } from "./useTextFieldLogic";

export type { TextFieldHandle };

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
  isDropDown?: boolean;
  dropDownArray?: string[];
  isDatePicker?: boolean;
  /** "MM/DD/YYYY"; the language's own when absent. */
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
  /** Before the field takes the new value. */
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

export function CustomTextField({ ref, ...field }: CustomTextFieldProps) {
  const orientation = useContext(OrientationContext);
  const theme = useContext(ThemeContext);
  const titleId = useId();
  const logic = useTextFieldLogic(field, ref);
  useAnnouncement(logic.errorMessage);
  const styles = textFieldStyles(orientation, theme, field);
  const { title, required, type, maxFontSizeMultiplier } = field;
  const casedTitle = field.isTitleNotCaps ? title : title?.toUpperCase();
  const Input = field.isDropDown ? DropDownInput : field.isDatePicker ? DateInput : TypedInput;
  return (
    <View enforceChildProperties>
      {!!title && (
        <Text
          nativeID={titleId}
          style={[{ color: getFontColor(getPalette(theme), field) }, styles.title]}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          accessibilityLabel={`${casedTitle}${required ? AccessibilityConstants.Common.requiredFieldTextLabel : ""}`}
        >
          {`${casedTitle}${required ? "\u00a0*" : ""}`}
        </Text>
      )}
      <View enforceChildProperties viewStyle={styles.box}>
        <Input
          field={field}
          value={logic.fieldValue}
          titleId={titleId}
          focusable={logic.focusable}
          onChange={logic.handleChange}
          onBlur={logic.handleBlur}
        />
      </View>
      {!!logic.errorMessage && (
        <Text
          orangePalette
          accessibilityLabel={logic.errorMessage}
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
          style={styles.error}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        >
          {`* ${logic.errorMessage}`}
        </Text>
      )}
      {type === FieldTypes.password && logic.isPasswordChanging && (
        <PasswordChecklist password={logic.fieldValue} maxFontSizeMultiplier={maxFontSizeMultiplier} />
      )}
    </View>
  );
}
