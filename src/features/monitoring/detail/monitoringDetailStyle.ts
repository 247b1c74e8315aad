/*
 * Turns the current orientation into the styles of the monitoring detail form. Padding and text
 * sizes are chosen for landscape or portrait and spacing goes through the scale functions, so the
 * result holds for the orientation passed in and has to be built again for another.
 */
import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getListSectionStyle } from "@/ui/views/listStyles";
import { getIconSize } from "@/utils/icons";

export function monitoringDetailStyle(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  // Shared by extraLine and addButton, which are therefore at least one touch target high.
  const line = { flexDirection: "row", alignItems: "center", minHeight: leastTouchSize } as const;
  return {
    container: { ...common.getContainerStyle(isLandscape ? 30 : 15), paddingTop: 0 },
    block: getListSectionStyle(orientation, 15),
    fieldTitle: common.getInputTitleStyle(12),
    /** Without the line that tells a field which can be edited. */
    lockedInput: { marginVertical: scaleY(2) },
    extraLine: line,
    extraText: { ...common.getFontSizeStyle(isLandscape ? 15 : 12), flex: 0.8, minWidth: 0 },
    extraIcons: { flex: 0.2, minWidth: 2 * leastTouchSize, flexDirection: "row", justifyContent: "flex-end" },
    addButton: { ...line, alignSelf: "flex-start", columnGap: scaleX(5) },
    plusSize: scaleFont(getIconSize(14)),
    addText: { ...common.getFontSizeStyle(12), flexShrink: 1 },
  } as const;
}
