/*
 * Computes the styles of a dashboard card from the orientation and the theme. The panel builds on
 * the shared panel style, and the heading and rows build on one wrapping line.
 */
import { panelStyle } from "@/features/home/panelStyle";
import { windowSize } from "@/platform/windowSize";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export function dashboardItemStyles(orientation: OrientationContextProperties, theme: ThemeContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  // Wrapping lets content that doesn't fit move to the next line.
  const line = { flexDirection: "row", flexWrap: "wrap", columnGap: scaleX(10) } as const;
  // Properties written after a spread win over the spread ones. In the same way pairOfRows is
  // applied after rows, so its gap of 50 replaces the 10 from the shared line.
  return {
    panel: { ...panelStyle(orientation, theme), paddingVertical: scaleY(8) },
    heading: { ...line, justifyContent: "space-between", alignItems: "baseline" },
    title: { fontSize: scaleFont(15) },
    link: { fontSize: scaleFont(12), marginTop: scaleY(5) },
    rows: { ...line, justifyContent: "space-between", marginTop: scaleY(windowSize.current().height > 667 ? 2 : 5) },
    pairOfRows: { justifyContent: "flex-start", columnGap: scaleX(50) },
    besideRow: { ...line, flex: 1, alignItems: "baseline" },
    aboveRow: { flexShrink: 1 },
    figure: { fontSize: scaleFont(36) },
    label: { fontSize: scaleFont(isLandscape ? 12 : 14), flexShrink: 1, marginBottom: scaleY(4) },
    loneLabel: { marginTop: scaleY(10) },
  } as const;
}
