import { windowSize } from "@/platform/windowSize";
import { DeviceStore } from "@/stores/DeviceStore";
import { Colors } from "@/tables/Colors";

/** Icons grow with the system's font size, up to `maximum`. */
export function getIconSize(size: number, maximum = 25) {
  return Math.min(size * windowSize.current().fontScale, maximum);
}

/** The size of an item in a screen's header. */
export function getHeaderFontIconSize(isText: boolean) {
  const size = isText ? { phone: 16, tablet: 26 } : { phone: 26, tablet: 52 };
  return DeviceStore.isTablet() ? size.tablet : size.phone;
}

/** The tint of an image of one colour. */
export function getImageColor(theme: { mode: string }) {
  return theme.mode === "light" ? Colors.black : Colors.white;
}
