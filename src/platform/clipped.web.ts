import type { ViewStyle } from "react-native";

/** With "hidden" a browser still scrolls the box to a field that gets the focus, and never back. */
export const clipped = { overflow: "clip" } as unknown as ViewStyle;
