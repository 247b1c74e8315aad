import { StatusBar } from "react-native";
import { useHasFocus } from "@/screen/useHasFocus";

/** For a page whose upper edge is dark in both modes. All others have the clock and battery in the mode's own colour. */
export function WhiteStatusBar() {
  return useHasFocus() && <StatusBar barStyle="light-content" />;
}
