import type { StyleProp, TextStyle } from "react-native";

export interface GrowthLimits {
  allowFontScaling?: boolean;
  /** 0 or null: no limit. */
  maxFontSizeMultiplier?: number | null;
}

/** A text's style, grown with the system's font size. Phones do that by themselves. */
export const grownStyle = (style: StyleProp<TextStyle>, _limits: GrowthLimits): StyleProp<TextStyle> => style;

/** Makes a field of several lines as high as its text. Phones do that by themselves too. */
export const growingField: TextStyle = {};
