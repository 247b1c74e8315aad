import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const alertListStyles = ({ scaleX, scaleFont }: OrientationContextProperties) =>
  ({
    subNavViewStyle: { flexDirection: "row", paddingHorizontal: scaleX(15), columnGap: scaleX(20) },
    subTab: { minHeight: leastTouchSize, justifyContent: "center", flexShrink: 1 },
    title: { fontSize: scaleFont(17) },
    filterViewStyle: {
      flexDirection: "row",
      alignItems: "center",
      minHeight: leastTouchSize,
      paddingHorizontal: scaleX(15),
    },
    filterHeader: { fontSize: scaleFont(16), flexShrink: 1 },
    filterCategory: { fontSize: scaleFont(16) },
    rows: { flexGrow: 1 },
    empty: { flex: 1, paddingHorizontal: scaleX(15) },
  }) as const;
