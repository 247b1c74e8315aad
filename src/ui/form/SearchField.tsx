/*
 * Provides the text input of a search bar, with colours and font that follow the theme and the
 * orientation. It holds no text: value and handlers come in through the props and go straight to
 * the platform's input.
 */
import { TextInput, type TextInputProps, type TextStyle } from "react-native";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { grownStyle } from "@/platform/textGrowth";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Colors } from "@/tables/Colors";
import { useFontCap } from "@/ui/theme/FontCap";
import { Fonts } from "@/ui/theme/fonts";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";
import { useStyles } from "@/ui/theme/useStyles";

/**
 * Any mode but "light" counts as dark, for the text and the placeholder alike.
 */
const searchFieldStyles = ({ scaleFont }: OrientationContextProperties, { mode }: ThemeContextProperties) => ({
  text: {
    fontSize: scaleFont(14),
    fontFamily: Fonts.OpenSansRegular,
    color: mode === "light" ? Colors.black : Colors.white,
  },
  placeholderColor: mode === "light" ? Colors.gray600 : Colors.gray300,
});

/** The bar that it stands in gives it its box. */
export function SearchField({ style, ...props }: Omit<TextInputProps, "style"> & { style: TextStyle }) {
  // `style` is kept out of `props`, because the spread at the end of the input would otherwise
  // replace the merged style. In that merge the caller's entries win over the theme's. The other
  // defaults, such as the placeholder or `autoCorrect`, stand before the spread and can be
  // overridden.
  const styles = useStyles(searchFieldStyles);
  // The same cap goes to the input and to `grownStyle`, so both work with one limit.
  const maxFontSizeMultiplier = useFontCap();
  return (
    <TextInput
      placeholder={MessageConstants.Common.search}
      placeholderTextColor={styles.placeholderColor}
      autoCorrect={false}
      underlineColorAndroid={Colors.transparent}
      accessibilityRole={AppAccessibilityRole.search}
      accessibilityLanguage={I18nService.getLanguageTag()}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={grownStyle({ ...styles.text, ...style }, { maxFontSizeMultiplier })}
      {...props}
    />
  );
}
