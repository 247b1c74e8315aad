/*
 * Draws a row that looks like a text field's input but is pressed instead of typed into. The text,
 * its look and the arrow come from the caller, and a press only calls back, so no choice is kept
 * here. The styles are worked out on each render from the orientation, the theme and the field's
 * own props.
 */
import { type Ref, useContext } from "react";
import { TouchableOpacity } from "react-native";
import { os } from "@/platform/os";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import type { CustomTextFieldProps } from "./CustomTextFieldProps";
import { textFieldStyles } from "./textFieldStyles";

interface ChoiceBoxProps {
  field: CustomTextFieldProps;
  /**
   * Drawn as it is given, so a placeholder's words come in here too, with the look to match.
   */
  text: string;
  /** "muted" is a value that can't be changed, or hasn't been. */
  look: "value" | "muted" | "placeholder";
  /**
   * This and the font limit are gathered into the rest object and handed on by name; a prop added
   * here later isn't passed on by itself.
   */
  accessibilityLabel?: string;
  maxFontSizeMultiplier?: number;
  hasArrow?: boolean;
  /**
   * Promises the caller no more than focus(), though the ref receives the whole touchable; hence
   * the cast below.
   */
  focusable: Ref<{ focus(): void }>;
  /**
   * Not called while the field is disabled.
   */
  onPress: () => void;
}

/** The input of a field that is filled by choosing. */
export function ChoiceBox({ field, text, look, hasArrow, focusable, onPress, ...texts }: ChoiceBoxProps) {
  const orientation = useContext(OrientationContext);
  const { scaleY, scaleFont } = orientation;
  // Besides the text style, the table holds a colour under "muted" and one under "placeholder",
  // which the look picks by name. The look "value" keeps the colour of the text style.
  const styles = textFieldStyles(orientation, useContext(ThemeContext), field);
  return (
    <TouchableOpacity
      ref={focusable as Ref<typeof TouchableOpacity.prototype>}
      disabled={field.disabled}
      accessibilityRole={AppAccessibilityRole.comboBox}
      accessibilityLabel={texts.accessibilityLabel}
      accessibilityHint={field.accessibilityHint}
      accessibilityLanguage={field.accessibilityLanguage}
      testID={field.testID}
      style={{
        minHeight: 44,
        flexDirection: "row",
        alignItems: "flex-end",
        paddingTop: os === "android" ? scaleY(10) : 0,
      }}
      onPress={onPress}
    >
      <Text
        maxFontSizeMultiplier={texts.maxFontSizeMultiplier}
        style={[styles.text, look !== "value" && { color: styles[look] }, { flex: 1, paddingBottom: scaleY(5) }]}
      >
        {text}
      </Text>
      {hasArrow && (
        <AppThemeIcon
          materialIcon
          overrideIconColor
          subTabTitle
          name={Icons.materialIcon.keyboardArrowDown}
          size={scaleFont(20)}
          style={{ paddingBottom: scaleY(5) }}
        />
      )}
    </TouchableOpacity>
  );
}
