import { creditStyleHelpers } from "@/features/credit/creditStyleHelpers";
import { Colors } from "@/tables/Colors";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export function creditScoreTrackerStyle(orientation: OrientationContextProperties, { mode }: ThemeContextProperties) {
  const { getScoreTrackerRowContainerStyle, getScoreTrackerStyle, getScoreStyle, getPointStatusStyle } =
    creditStyleHelpers;
  return {
    block: {
      paddingHorizontal: orientation.pageMargin,
      marginVertical: orientation.scaleY(orientation.isLandscape ? 12 : 10),
      ...getScoreTrackerRowContainerStyle(),
    },
    scoreWithChange: { flex: 0.6, flexDirection: "row", alignItems: "center" },
    score: getScoreStyle(orientation, 40),
    change: { ...getScoreTrackerStyle(orientation, 14), flexShrink: 1, marginLeft: orientation.scaleX(10) },
    band: getPointStatusStyle(orientation, 22, 0),
    chart: { paddingHorizontal: orientation.pageMargin, paddingBottom: orientation.scaleY(10) },
    chartColors:
      mode === "light"
        ? { lineColor: Colors.vqDarkBlue, axisColor: Colors.gray500 }
        : { lineColor: Colors.gray500, axisColor: Colors.gray200 },
  } as const;
}
