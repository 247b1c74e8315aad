import { type Ref, useContext } from "react";
import { Text as PlatformText, type TextProps } from "react-native";
import { I18nService } from "@/i18n/I18nService";
import { os } from "@/platform/os";
import { grownStyle } from "@/platform/textGrowth";
import { Colors } from "@/tables/Colors";
import type { PaletteFlags } from "@/tables/palettes";
import { FontCapContext, useFontCap } from "@/ui/theme/FontCap";
import { Fonts } from "@/ui/theme/fonts";
import { getFontColor, getPalette } from "@/ui/theme/getPalette";
import { ThemeContext } from "@/ui/theme/ThemeContext";

/** The first that is set decides. */
const faces = {
  bold: Fonts.OpenSansBold,
  semiBold: Fonts.OpenSansSemiBold,
  medium: Fonts.OpenSansMedium,
  extraBold: Fonts.OpenSansExtraBold,
  lightItalic: Fonts.OpenSansLightItalic,
} as const;
type Weight = keyof typeof faces;
const weights = Object.keys(faces) as Weight[];

export type FontFlags = { [Flag in Weight]?: boolean };

export interface ThemedTextProps extends TextProps, PaletteFlags, FontFlags {
  ref?: Ref<PlatformText>;
  left?: boolean;
  center?: boolean;
  right?: boolean;
  whiteText?: boolean;
  customPlaceholderText?: boolean;
}

/**
 * A text shrinks to fit its place. Android's search for the size that fits ends up to a fifth below it, also where the
 * whole text fits, so there only a text shrinks that would lose lines.
 */
export function Text({ left, center, right, style, children, ...props }: ThemedTextProps) {
  const palette = getPalette(useContext(ThemeContext));
  const maxFontSizeMultiplier = useFontCap(props.maxFontSizeMultiplier);
  const weight = weights.find((flag) => props[flag]);
  return (
    <PlatformText
      adjustsFontSizeToFit={os === "ios" || Boolean(props.numberOfLines)}
      {...props}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      accessibilityLanguage={I18nService.getLanguageTag()}
      style={grownStyle(
        [
          (left || center || right) && { alignSelf: right ? "flex-end" : center ? "center" : "flex-start" },
          {
            color: props.whiteText
              ? Colors.white
              : props.customPlaceholderText
                ? Colors.gray500
                : getFontColor(palette, props),
            fontFamily: weight ? faces[weight] : Fonts.OpenSansRegular,
            // Without it an iPhone takes the upright face of the family.
            fontStyle: weight === "lightItalic" ? "italic" : undefined,
          },
          style,
        ],
        { ...props, maxFontSizeMultiplier },
      )}
    >
      {typeof children === "object" && props.maxFontSizeMultiplier !== undefined ? (
        // A text within this one grows as far as it does.
        <FontCapContext value={maxFontSizeMultiplier}>{children}</FontCapContext>
      ) : (
        children
      )}
    </PlatformText>
  );
}
