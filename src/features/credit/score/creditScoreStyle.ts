import { creditStyleHelpers } from "@/features/credit/creditStyleHelpers";
import { os } from "@/platform/os";
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function creditScoreStyle(orientation: OrientationContextProperties) {
  const { scaleX, scaleY, scaleFont } = orientation;
  const { getTitleStyle, getScoreStyle, getScoreStyleForBar, getNormalTitleStyle } = creditStyleHelpers;
  return {
    container: CommonStyles(orientation).getContainerStyle(20),
    block: { marginBottom: scaleY(20) },
    row: { flexDirection: "row" },
    scoreColumn: { flex: 0.4 },
    viewColumn: { flex: 0.6 },
    title: getTitleStyle(orientation, 20, 10),
    score: getScoreStyle(orientation, 40),
    normalTitle: getNormalTitleStyle(orientation, 20, 0),
    lenderView: { fontSize: scaleFont(20), textAlign: "right" },
    lenderViewWithRank: { fontSize: scaleFont(16), textAlign: "right" },
    lastUpdated: { ...getNormalTitleStyle(orientation, 12, 5), textAlign: "right" },
    scoreOnBar: { ...getScoreStyleForBar(orientation, 16, 10), alignSelf: "flex-start" },
    bar: { height: scaleY(os === "android" ? 1 : 0.8), marginVertical: scaleY(6) },
    limits: { flexDirection: "row", justifyContent: "space-between" },
    limit: { fontSize: scaleFont(12) },
    factor: { flexDirection: "row", marginBottom: scaleY(5), paddingRight: scaleX(5) },
    bullet: { fontSize: scaleFont(14) },
    factorText: { flex: 1, fontSize: scaleFont(14) },
  } as const;
}

export type CreditScoreStyles = ReturnType<typeof creditScoreStyle>;

export const scorePointerStyle = ({ scaleX, scaleY }: OrientationContextProperties, left: number, color: string) =>
  ({
    position: "absolute",
    left,
    top: scaleY(-5),
    width: scaleY(12),
    height: scaleY(12),
    borderRadius: (scaleY(20) + scaleX(20)) / 2,
    borderWidth: 1,
    borderColor: color,
    backgroundColor: color,
  }) as const;
