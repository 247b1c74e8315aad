import { businessStyles } from "@/features/businessCredit/businessStyles";
import { creditStyleHelpers } from "@/features/credit/creditStyleHelpers";
import { DeviceStore } from "@/stores/DeviceStore";
import { Colors } from "@/tables/Colors";
import { Fonts } from "@/ui/theme/fonts";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export function businessScoreStyle(orientation: OrientationContextProperties, { mode }: ThemeContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const landscapeTabHeight = DeviceStore.isTablet() ? 20 : 25;
  return {
    ...businessStyles(orientation),
    rating: { flexDirection: "row", alignItems: "center", columnGap: scaleX(15), marginBottom: scaleY(15) },
    gauge: { flex: 0.4 },
    figure: { fontSize: scaleFont(30), textAlign: "center" },
    outOf: { fontSize: scaleFont(14), textAlign: "center" },
    details: { flex: 0.6, rowGap: scaleY(5) },
    detail: { flexDirection: "row", flexWrap: "wrap", columnGap: scaleX(10) },
    detailValue: { flexGrow: 1, fontSize: scaleFont(14), textAlign: "right" },
    riskTitle: { fontSize: scaleFont(15), textAlign: "center" },
    risk: { fontSize: scaleFont(18), textAlign: "center" },
    segment: { minHeight: scaleY(isLandscape ? landscapeTabHeight : 30), borderWidth: 0 },
    segmentText: {
      color: mode === "light" ? Colors.gray700 : Colors.white,
      fontFamily: Fonts.OpenSansBold,
      fontSize: scaleFont(10),
      textAlign: "center",
    },
    explanation: creditStyleHelpers.getTextStyle(orientation, 13, 10),
  } as const;
}
