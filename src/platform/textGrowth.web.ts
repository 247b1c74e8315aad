/*
 * Enlarges texts by the window's font scale, within the limits that a text sets.
 */
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { windowSize } from "@/platform/windowSize";
import type { GrowthLimits } from "./textGrowth";

export function grownStyle(
  style: StyleProp<TextStyle>,
  { allowFontScaling, maxFontSizeMultiplier }: GrowthLimits,
): StyleProp<TextStyle> {
  const { fontScale } = windowSize.current();
  if (fontScale === 1 || allowFontScaling === false) return style;
  // `||` lets 0 count as no limit, as null does. At a scale of 1.5 and a limit of 1.2, size 20
  // becomes 24.
  const growth = Math.min(fontScale, maxFontSizeMultiplier || fontScale);
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  // Later entries win, so the grown sizes override those in `style`.
  return [
    style,
    fontSize ? { fontSize: fontSize * growth } : null,
    lineHeight ? { lineHeight: lineHeight * growth } : null,
  ];
}

export const ungrownSize = (drawn: number) => drawn;

export const growingField = { fieldSizing: "content" } as TextStyle;
