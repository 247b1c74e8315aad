import type { Ref } from "react";
import type { Text } from "react-native";

/** The `ref` of a text of one line that gets smaller before it is cut off. Phones have `adjustsFontSizeToFit` for it. */
export const shrinkToFit: Ref<Text> = null;
