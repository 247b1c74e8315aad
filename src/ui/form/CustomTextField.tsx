/*
 * Draws one form field from top to bottom: title, input, error text and, while a password is being
 * changed, its checklist. A single logic hook supplies the value, the error and the focus target,
 * and takes back each change and blur from whichever input is drawn. The three kinds of input
 * share the same props, so the frame around them doesn't depend on the kind. The error goes to the
 * announcement hook as well as to the text below the box.
 */
import { useContext, useId } from "react";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { FieldTypes } from "@/tables/FieldTypes";
import { Text } from "@/ui/base/Text";
import { useAnnouncement } from "@/ui/base/useAnnouncement";
import { View } from "@/ui/base/View";
import { getFontColor, getPalette } from "@/ui/theme/getPalette";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import type { CustomTextFieldProps, TextFieldHandle } from "./CustomTextFieldProps";
import { DateInput } from "./DateInput";
import { DropDownInput } from "./DropDownInput";
import { PasswordChecklist } from "./PasswordChecklist";
import { TypedInput } from "./TypedInput";
import { textFieldStyles } from "./textFieldStyles";
import { useTextFieldLogic } from "./useTextFieldLogic";

export type { TextFieldHandle };

export function CustomTextField({ ref, ...field }: CustomTextFieldProps) {
  const orientation = useContext(OrientationContext);
  const theme = useContext(ThemeContext);
  const titleId = useId();
  // The ref is split off from the other props and goes to the hook, not to a view, so what a
  // screen holds doesn't depend on which input is drawn.
  const logic = useTextFieldLogic(field, ref);
  useAnnouncement(logic.errorMessage);
  const styles = textFieldStyles(orientation, theme, field);
  const { title, required, type, maxFontSizeMultiplier } = field;
  // A required "Email" is drawn as "EMAIL" with a star after a no-break space, so the star can't
  // wrap onto a line of its own. Without a title this is undefined, which is never drawn.
  const casedTitle = field.isTitleNotCaps ? title : title?.toUpperCase();
  // A drop-down wins when both flags are set. Changing the kind mounts a new input, which loses
  // local state such as an open picker.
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
