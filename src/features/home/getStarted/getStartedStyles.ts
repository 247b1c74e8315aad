/*
 * Styles for the panel of first steps and its rows, built on the shared panel style. The spread
 * comes first so that the panel's own `paddingTop` wins. Title and percentage split the row 68 to
 * 32, and `leastTouchSize` keeps short steps easy to tap.
 */
import { panelStyle } from "@/features/home/panelStyle";
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export function getStartedStyles(orientation: OrientationContextProperties, theme: ThemeContextProperties) {
  const { scaleX, scaleY, scaleFont } = orientation;
  return {
    panel: { ...panelStyle(orientation, theme), paddingTop: scaleY(12) },
    heading: { flexDirection: "row", alignItems: "center" },
    title: { width: "68%", fontSize: scaleFont(24), textAlign: "left" },
    percentage: { width: "32%", fontSize: scaleFont(14), textAlign: "center" },
    step: { flexDirection: "row", alignItems: "center", minHeight: leastTouchSize, paddingVertical: scaleY(5) },
    description: { flex: 0.9, fontSize: scaleFont(14), paddingLeft: scaleX(5) },
    link: { fontSize: scaleFont(12) },
  } as const;
}
