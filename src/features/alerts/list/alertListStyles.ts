import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const alertListStyles = ({ isLandscape, pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    // Sideways there is little height for the rows: sub-tabs and filter share a line.
    bars: {
      flexDirection: isLandscape ? "row" : "column",
      justifyContent: "space-between",
      columnGap: scaleX(20),
      paddingHorizontal: pageMargin,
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
    failure: { flexDirection: "row", alignItems: "center", columnGap: scaleX(10), paddingHorizontal: pageMargin },
    failureText: { flex: 1, fontSize: scaleFont(14), marginVertical: scaleY(10) },
  }) as const;
