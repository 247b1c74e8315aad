import type { ViewStyle } from "react-native";

/** Cuts off what lies beyond a box, for good: nothing scrolls it into view. */
export const clipped: ViewStyle = { overflow: "hidden" };
