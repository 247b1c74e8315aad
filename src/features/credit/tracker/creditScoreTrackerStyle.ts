import { creditStyleHelpers } from "@/features/credit/creditStyleHelpers";
import { windowSize } from "@/platform/windowSize";
import { DeviceStore } from "@/stores/DeviceStore";
import { Colors } from "@/tables/Colors";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export function creditScoreTrackerStyle(orientation: OrientationContextProperties, { mode }: ThemeContextProperties) {
  const {
    getScoreContainerStyle,
    getScoreTrackerRowContainerStyle,
    getScoreTrackerStyle,
    getScoreStyle,
    getPointStatusStyle,
  } = creditStyleHelpers;
  return {
    block: {
      ...getScoreContainerStyle(orientation, orientation.isLandscape ? 12 : 10),
      ...getScoreTrackerRowContainerStyle(),
    },
    scoreWithChange: { flex: 0.6, flexDirection: "row", alignItems: "center" },
    score: getScoreStyle(orientation, 40),
    change: { ...getScoreTrackerStyle(orientation, 14), flexShrink: 1, marginLeft: orientation.scaleX(10) },
    band: getPointStatusStyle(orientation, 22, 0),
    chart: { paddingHorizontal: orientation.scaleX(5), paddingBottom: orientation.scaleY(10) },
    chartColors:
      mode === "light"
        ? { lineColor: Colors.vqDarkBlue, axisColor: Colors.gray500 }
        : { lineColor: Colors.gray500, axisColor: Colors.gray200 },
  } as const;
}

/** What the chart leaves free of a window up to each width: scaling widens it again. */
const margins = [
  { upTo: 375, margin: 0 },
  { upTo: 390, margin: 15 },
  { upTo: 415, margin: 40 },
  { upTo: 430, margin: 55 },
];

export function getGraphWidth({ scaleX }: Pick<OrientationContextProperties, "scaleX">, pointCount: number) {
  const { width } = windowSize.current();
  if (DeviceStore.isTablet()) return width;
  const base = width - (margins.find(({ upTo }) => width <= upTo)?.margin ?? 70);
  if (pointCount > 5 && base < 420) return scaleX(420);
  return scaleX(pointCount > 8 ? Math.max(base, 650) : base);
}
