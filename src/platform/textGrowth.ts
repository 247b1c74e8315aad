import type { StyleProp, TextStyle } from "react-native";
import { windowSize } from "./windowSize";

export interface GrowthLimits {
  allowFontScaling?: boolean;
  /** 0 or null: no limit. */
  maxFontSizeMultiplier?: number | null;
}

/** A text's style, grown with the system's font size. Phones do that by themselves. */
export const grownStyle = (style: StyleProp<TextStyle>, _limits: GrowthLimits): StyleProp<TextStyle> => style;

/** The font size that makes a text as large as `drawn`, where it grows without limit. */
export const ungrownSize = (drawn: number) => drawn / windowSize.current().fontScale;

/** Makes a field of several lines as high as its text. Phones do that by themselves too. */
export const growingField: TextStyle = {};
