/*
 * Turns the window's measures into plain style objects for a header row. The box alone differs by
 * platform, in its height and padding; the texts only follow the given scale.
 */
import { os } from "@/platform/os";
import { DeviceStore } from "@/stores/DeviceStore";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { statusBarHeight } from "./statusBarHeight";

export function headerStyle({ sideInset, scaleY, scaleFont }: OrientationContextProperties) {
  const isTablet = DeviceStore.isTablet();
  const onIOS = {
    height: scaleY(isTablet ? 60 : 80),
    paddingTop: scaleY(isTablet ? 20 : 40),
    paddingBottom: scaleY(10),
  };
  // The status bar is added unscaled: with one of 24 and a scale of 1, a phone gets 60 + 24 = 84.
  const onAndroid = { height: scaleY(isTablet ? 50 : 60) + statusBarHeight(), paddingTop: statusBarHeight() };
  return {
    headerContainer: {
      flexDirection: "row",
      alignItems: "center",
      paddingHorizontal: sideInset + scaleY(20),
      ...(os === "ios" ? onIOS : onAndroid),
    } as const,
    headerTitle: { fontSize: scaleFont(23) },
    titleContainer: { marginLeft: scaleY(20), marginRight: 5, flexShrink: 1 },
    headerText: { fontSize: scaleFont(16) },
  };
}
