import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getCommonDividerStyle, getTitleStyle } from "@/ui/views/listStyles";

export function educationCenterListStyles(orientation: OrientationContextProperties) {
  const { pageMargin, scaleX, scaleY } = orientation;
  return {
    list: { paddingTop: scaleY(5) },
    row: { flexDirection: "row", alignItems: "center", paddingVertical: scaleY(8) },
    pictureArea: { flex: 1, marginLeft: pageMargin },
    picture: { width: "100%", height: scaleX(58), borderRadius: 6 },
    textArea: {
      flex: 4,
      flexDirection: "row",
      alignItems: "center",
      alignSelf: "stretch",
      minHeight: leastTouchSize,
      marginLeft: scaleX(20),
      marginRight: pageMargin,
    },
    title: { ...getTitleStyle(orientation, 14, 10), flex: 1, marginBottom: scaleY(10), marginRight: scaleX(10) },
    divider: { ...getCommonDividerStyle(orientation, 3), marginHorizontal: pageMargin },
  } as const;
}
