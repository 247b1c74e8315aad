import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const alertListStyles = ({ isLandscape, scaleX, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    // Sideways there is little height for the rows: sub-tabs and filter share a line.
    bars: {
      flexDirection: isLandscape ? "row" : "column",
      justifyContent: "space-between",
      columnGap: scaleX(20),
      paddingHorizontal: scaleX(15),
    },
    subNavViewStyle: { flexDirection: "row", columnGap: scaleX(20) },
    subTab: { minHeight: leastTouchSize, justifyContent: "center", flexShrink: 1 },
    title: { fontSize: scaleFont(17) },
    filterViewStyle: {
      flexDirection: "row",
      alignItems: "center",
      minHeight: leastTouchSize,
      flexShrink: 1,
    },
    filterHeader: { fontSize: scaleFont(16), flexShrink: 1 },
    filterCategory: { fontSize: scaleFont(16) },
    rows: { flexGrow: 1 },
    failure: { fontSize: scaleFont(14), marginHorizontal: scaleX(15), marginVertical: scaleY(10) },
    empty: { flex: 1, paddingHorizontal: scaleX(15) },
  }) as const;
