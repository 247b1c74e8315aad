/*
 * Works out the looks of a form field from the screen's scale, the theme's mode and the field's
 * own props. It only computes: the same input gives the same styles, and nothing is kept between
 * calls. A field's own styles either replace the defaults, as for the box, or are laid over them,
 * as for the text.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { os } from "@/platform/os";
import { Colors } from "@/tables/Colors";
import { Fonts } from "@/ui/theme/fonts";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";
import type { CustomTextFieldProps } from "./CustomTextFieldProps";

const noLine = { borderBottomColor: Colors.transparent, borderBottomWidth: 0 };

export function textFieldStyles(
  { scaleY, scaleFont }: OrientationContextProperties,
  { mode }: Pick<ThemeContextProperties, "mode">,
  field: CustomTextFieldProps,
) {
  const isLight = mode === "light";
  const isAndroid = os === "android";
  const { isModalInput, inputStyle, titleStyle } = field;
  const isReplacedText = !!inputStyle && field.showAsText;
  const isGrey = field.disabled && !field.showAsText;

  // An `inputStyle` replaces the default margin and line altogether. The line is taken away after
  // it when the field is shown as text, since the later entry wins.
  const box: StyleProp<ViewStyle> = inputStyle
    ? [inputStyle, field.showAsText && noLine]
    : [
        { marginVertical: scaleY(isAndroid ? 2 : 7) },
        isModalInput
          ? { ...noLine, height: "auto", ...(isAndroid && { marginVertical: 0 }) }
          : { borderBottomWidth: 1, borderBottomColor: isLight ? Colors.gray500 : Colors.gray400 },
      ];
  const text: StyleProp<TextStyle> = [
    {
      fontFamily: Fonts.OpenSansRegular,
      fontSize: scaleFont(14),
      color: isGrey ? (isLight ? Colors.gray600 : Colors.gray300) : isLight ? Colors.black : Colors.white,
    },
    isReplacedText && noLine,
    field.inputTextStyle,
  ];
  // The font is set after `titleStyle`, so it has to be looked up in there first, or the field's
  // own font would be lost. Bold goes before both.
  const title: StyleProp<TextStyle> = titleStyle
    ? [
        titleStyle,
        {
          fontFamily: field.bold
            ? Fonts.OpenSansBold
            : (StyleSheet.flatten(titleStyle)?.fontFamily ?? Fonts.OpenSansMedium),
        },
      ]
    : { fontSize: scaleFont(14), textAlign: "left", marginLeft: 16, height: "auto", fontFamily: Fonts.OpenSansBold };

  return {
    box,
    text,
    title,
    error: { fontSize: scaleFont(12), marginTop: scaleY(5) },
    placeholder: isLight ? Colors.gray400 : Colors.gray500,
    /** What a drop-down or date field shows that can't be or wasn't chosen. */
    muted: isLight ? Colors.gray500 : Colors.gray400,
  };
}
