/*
 * Builds the sizes and spacing of the billing forms from the orientation's scale functions; the
 * theme's mode decides nothing but the divider's height.
 */
import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export function commonBillStyles(orientation: OrientationContextProperties, { mode }: ThemeContextProperties) {
  // Renamed so that the styles below can take the page margin by shorthand and line up at the
  // sides.
  const { isLandscape, pageMargin: paddingHorizontal, scaleX, scaleY, scaleFont } = orientation;
  // The scan bar stays at least leastTouchSize high at small scales. The closing "as const" keeps
  // "row" and "center" as literal types, where plain strings wouldn't fit a style.
  return {
    container: { paddingBottom: scaleY(30) },
    fields: { paddingHorizontal },
    fieldTitle: CommonStyles(orientation).getInputTitleStyle(12, true),
    scanBar: {
      minHeight: Math.max(scaleY(50), leastTouchSize),
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "center",
      columnGap: scaleX(8),
      paddingHorizontal,
    },
    scanTitle: { flexShrink: 1, fontSize: scaleFont(isLandscape ? 16 : 12) },
    scanIconSize: scaleFont(20),
    divider: { height: mode === "light" ? 0.8 : 1.5, marginTop: scaleY(15) },
    sectionTitle: { fontSize: scaleFont(16), marginTop: scaleY(15), paddingHorizontal },
    switchRow: {
      flexDirection: "row",
      alignItems: "center",
      columnGap: scaleX(10),
      marginTop: scaleY(15),
      paddingHorizontal,
    },
    switchTitle: { flex: 1, fontSize: scaleFont(14) },
  } as const;
}
