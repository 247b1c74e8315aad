import { businessStyles } from "@/features/businessCredit/businessStyles";
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function businessReportStyle(orientation: OrientationContextProperties) {
  const { scaleX, scaleY, scaleFont } = orientation;
  return {
    ...businessStyles(orientation),
    sectionHeader: {
      flexDirection: "row",
      alignItems: "center",
      minHeight: leastTouchSize,
      paddingVertical: scaleY(10),
    },
    sectionTitle: { flex: 0.9, fontSize: scaleFont(16) },
    sectionIcon: { flex: 0.1, textAlign: "right" },
    paydexBar: { marginTop: scaleY(10) },
    paydexValue: { fontSize: scaleFont(60), textAlign: "right" },
    paydexRisk: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "flex-end",
      columnGap: scaleX(5),
      marginBottom: scaleY(10),
    },
    paydexDot: { width: scaleX(5), height: scaleX(5), borderRadius: scaleX(5) },
    paydexText: { flexShrink: 1, fontSize: scaleFont(14) },
  } as const;
}
