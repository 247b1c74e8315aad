import type { ViewStyle } from "react-native";

/** Takes a panel away from the keyboard and the screen reader, once it has slid out. */
export const shownPanel = (isShown: boolean) =>
  ({ visibility: isShown ? "visible" : "hidden", transition: "transform 0.3s, visibility 0.3s" }) as ViewStyle;
