/*
 * Draws the editable part of a form field: a text input and, where the field asks for icons, a
 * narrow column for them beside it. It holds no state of its own. The value comes in through
 * props, and typing and blurring go straight back to the caller's handlers. Colours and fonts come
 * from the shared field styles, the layout is laid over them, and the result goes through the text
 * growth helper before it reaches the input.
 */
import { type Ref, useContext } from "react";
import { type StyleProp, TextInput, type TextStyle } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { I18nService } from "@/i18n/I18nService";
import { os } from "@/platform/os";
import { growingField, grownStyle } from "@/platform/textGrowth";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { View } from "@/ui/base/View";
import { useFontCap } from "@/ui/theme/FontCap";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import type { CustomTextFieldProps, InputProps } from "./CustomTextFieldProps";
import { textFieldStyles } from "./textFieldStyles";

/** Says no more than the title, the placeholder and the value don't say already. */
function spokenLabel(field: CustomTextFieldProps, value: string) {
  // An empty string here means that no label of its own is needed. With the placeholder "First
  // name" and no value the result is the word for "enter", unless the placeholder contains it
  // already. Once there is a value the result is empty.
  const { placeholder, accessibilityLabel } = field;
  // In a dialog the field has no title of its own, nor has the second line of a street.
  const isUnnamed = field.isModalInput || (!placeholder && (!value || !field.title));
  // Comes before the test of the value, so an unnamed field keeps its given label after something
  // was typed.
  if (accessibilityLabel && isUnnamed) return accessibilityLabel;
  if (!placeholder || value || field.isAlertPreferenceLimitTextInput) return "";
  const { enter } = AccessibilityConstants.Common;
  return placeholder.toLowerCase().includes(enter) ? "" : enter;
}

export function TypedInput({ field, value, titleId, focusable, onChange, onBlur }: InputProps) {
  const orientation = useContext(OrientationContext);
  const { scaleY } = orientation;
  const styles = textFieldStyles(orientation, useContext(ThemeContext), field);
  const { isModalInput, showIcons } = field;
  // Goes both to the input and to `grownStyle`, so that the two work with the same limit.
  const maxFontSizeMultiplier = useFontCap(field.maxFontSizeMultiplier);
  // Decides on the icons alone. Their column below depends on `showIcons`, so the input keeps its
  // 0.8 share of the row when the first letter makes an icon appear.
  const hasIcons = showIcons && (!field.showIconBasedOnValue || value !== "");
  // Later entries win: the paddings and heights at the end override what `styles.text` brings, the
  // field's own `inputTextStyle` included.
  const inputStyle: StyleProp<TextStyle> = [
    styles.text,
    field.multiline && growingField,
    {
      flex: showIcons ? 0.8 : 1,
      minWidth: 0, // a browser's input is otherwise at least 20 letters wide
      paddingHorizontal: 0,
      outlineStyle: "solid",
      outlineWidth: 0, // no frame in a browser: the line below and the cursor show where one types
      ...(isModalInput
        ? { paddingVertical: 0, minHeight: scaleY(os === "ios" ? 30 : 40) }
        : // Room for a finger above the text, which stays close to its line.
          { minHeight: 44, paddingTop: 15, paddingBottom: scaleY(7) }),
    },
  ];
  return (
    <View enforceChildProperties viewStyle={{ flexDirection: "row" }}>
      <TextInput
        ref={focusable as Ref<TextInput>}
        value={value}
        onChangeText={onChange}
        onBlur={onBlur}
        onFocus={field.onFocus}
        onSubmitEditing={field.onSubmitEditing}
        editable={!field.disabled}
        autoFocus={field.autoFocus}
        secureTextEntry={field.secure}
        multiline={field.multiline}
        keyboardType={field.keyboardType || "default"}
        returnKeyType={field.returnType}
        autoCapitalize={field.autoCapitalize}
        autoCorrect={field.autoCorrectType}
        textContentType={field.textContentType}
        autoComplete={os === "android" && field.type === "mfaCode" ? "sms-otp" : undefined}
        contextMenuHidden={field.contextMenuHidden}
        placeholder={field.placeholder}
        placeholderTextColor={styles.placeholder}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={grownStyle(inputStyle, { maxFontSizeMultiplier })}
        testID={field.testID}
        accessibilityLabel={spokenLabel(field, value)}
        accessibilityLabelledBy={field.title ? titleId : undefined}
        accessibilityHint={field.accessibilityHint}
        accessibilityLanguage={I18nService.getLanguageTag()}
      />
      {showIcons && (
        <View
          enforceChildProperties
          viewStyle={{
            flex: 0.2,
            minWidth: field.iconTwoComponent ? 2 * leastTouchSize : undefined,
            flexDirection: "row",
            alignItems: "flex-end",
            justifyContent: "flex-end",
            paddingBottom: scaleY(2),
          }}
        >
          {hasIcons && field.iconOneComponent}
          {hasIcons && field.iconTwoComponent}
        </View>
      )}
    </View>
  );
}
