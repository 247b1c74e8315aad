import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getCommonDividerStyle } from "@/ui/views/listStyles";
import { getIconSize } from "@/utils/icons";

export function monitoringStyle(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const line = { flexDirection: "row", alignItems: "center", columnGap: scaleX(10) } as const;
  return {
    container: CommonStyles(orientation).getContainerStyle(isLandscape ? 30 : 15),
    header: { ...line, justifyContent: "space-between" },
    headerTitle: { flex: 1, fontSize: scaleFont(15) },
    headerTitleBesideButton: { maxWidth: "70%" },
    addButton: { minWidth: scaleX(80), minHeight: scaleY(30) },
    addText: { fontSize: scaleFont(15) },
    blockTitle: { fontSize: scaleFont(13), marginTop: scaleY(10) },
    arrow: {
      minWidth: leastTouchSize,
      minHeight: leastTouchSize,
      alignItems: "flex-end",
      justifyContent: "center",
    },
    row: { ...line, marginTop: scaleY(10) },
    texts: { flex: 1, rowGap: scaleY(2) },
    rowTitle: { fontSize: scaleFont(13) },
    valueLine: { ...line, columnGap: scaleX(5) },
    logoSize: scaleFont(getIconSize(18)),
    value: { flexShrink: 1, fontSize: scaleFont(11) },
    connect: { maxWidth: "55%", fontSize: scaleFont(14), textAlign: "right" },
    divider: getCommonDividerStyle(orientation, 15),
    blockDivider: { ...getCommonDividerStyle(orientation, 15), marginBottom: 0 },
  } as const;
}
