import { AccessibilityInfo } from "react-native";
import { os } from "./os";

/** For iOS, which doesn't say by itself what appears. Waits for what is being said. */
export function announce(text: string) {
  if (os === "ios") AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
