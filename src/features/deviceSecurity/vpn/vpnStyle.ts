/*
 * Computes the VPN page's styles from the current orientation, scaling fonts and most distances to
 * the screen.
 */
import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const vpnStyle = (orientation: OrientationContextProperties) => {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  // Shared by the title line and the rows. The minimum height isn't scaled, so a small screen
  // can't shrink it below leastTouchSize.
  const line = {
    flexDirection: "row",
    alignItems: "center",
    columnGap: scaleX(10),
    minHeight: leastTouchSize,
  } as const;
  // The literal types are kept because style properties such as textAlign take only certain words,
  // not any string.
  return {
    area: { flex: 1 },
    page: { ...CommonStyles(orientation).getContainerStyle(isLandscape ? 30 : 15), paddingVertical: scaleX(10) },
    titleLine: { ...line, justifyContent: "space-between" },
    title: { fontSize: scaleFont(18) },
    status: { fontSize: scaleFont(14), marginBottom: scaleY(15) },
    section: { fontSize: scaleFont(14), marginTop: scaleY(20), marginBottom: scaleY(5) },
    row: { ...line, flexWrap: "wrap", alignContent: "center", paddingVertical: scaleX(10) },
    rowTitle: { flexGrow: 1, flexShrink: 1, fontSize: scaleFont(14) },
    rowValue: { flexGrow: 1, fontSize: scaleFont(14), textAlign: "right" },
  } as const;
};
