/*
 * Draws one glyph from one of four icon fonts, chosen by a flag. The colour comes from the header
 * flag, the theme's mode or the palette, in that order unless the palette is asked for. Only the
 * listed text properties reach the glyph.
 */
import Entypo from "@expo/vector-icons/Entypo";
import FontAwesome from "@expo/vector-icons/FontAwesome";
import MaterialCommunityIcons from "@expo/vector-icons/MaterialCommunityIcons";
import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import { type ComponentType, useContext } from "react";
import type { StyleProp, TextProps, TextStyle } from "react-native";
import { Colors } from "@/tables/Colors";
import type { PaletteFlags } from "@/tables/palettes";
import { View } from "@/ui/base/View";
import { getFontColor, getPalette } from "@/ui/theme/getPalette";
import { ThemeContext, type ThemeContextProperties } from "@/ui/theme/ThemeContext";
import type { IconName } from "./Icons";

/** The first that is set decides. */
const fonts = {
  materialIcon: MaterialIcons,
  entypoIcon: Entypo,
  materialCommunityIcon: MaterialCommunityIcons,
  fontAwesomeIcon: FontAwesome,
};
type Font = keyof typeof fonts;
/**
 * One shape for all four fonts, whose own types each accept just their own names.
 */
type Glyph = ComponentType<TextProps & { name: string; size?: number; color: string }>;

export interface AppThemeIconProps
  extends Pick<TextProps, "accessibilityRole" | "accessibilityHint" | "accessibilityLabel" | "testID">,
    PaletteFlags,
    Partial<Record<Font, boolean>> {
  name?: IconName;
  size?: number;
  style?: StyleProp<TextStyle>;
  /** White, as on the dark bar of a header. */
  headerIcon?: boolean;
  /** The palette flags colour the icon. */
  overrideIconColor?: boolean;
}

/**
 * The palette flags count for nothing without `overrideIconColor`: `redPalette` alone gives black
 * in light mode and white otherwise.
 */
function getIconColor(theme: ThemeContextProperties, props: AppThemeIconProps) {
  if (props.headerIcon) return Colors.white;
  if (!props.overrideIconColor) return theme.mode === "light" ? Colors.black : Colors.white;
  return getFontColor(getPalette(theme), props);
}

export function AppThemeIcon(props: AppThemeIconProps) {
  const theme = useContext(ThemeContext);
  // Keys come in the order of `fonts`, so `materialIcon` wins over `entypoIcon` whatever order the
  // caller wrote them in.
  const font = (Object.keys(fonts) as Font[]).find((flag) => props[flag]);
  // No flag means no font to draw from; an empty box stands in.
  if (!font) return <View />;
  // The cast drops the check of names against the font, so a caller must pair `name` with the
  // right flag.
  const Icon = fonts[font] as unknown as Glyph;
  const { name = "", size, style, accessibilityRole, accessibilityHint, accessibilityLabel, testID } = props;
  return (
    <Icon
      name={name}
      size={size}
      color={getIconColor(theme, props)}
      style={style}
      accessibilityRole={accessibilityRole}
      accessibilityHint={accessibilityHint}
      accessibilityLabel={accessibilityLabel}
      // A glyph without a label is a letter that a screen reader can't say.
      aria-hidden={!accessibilityLabel}
      testID={testID}
    />
  );
}
