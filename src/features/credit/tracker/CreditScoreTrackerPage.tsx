import { useContext } from "react";
import { View as PlatformView, ScrollView } from "react-native";
import { ErrorUIForCredit } from "@/features/credit/ErrorUIForCredit";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { AreaChart } from "@/ui/charts/AreaChart";
import type { ChartPoint } from "@/ui/charts/areaLayout";
import { FontCap } from "@/ui/theme/FontCap";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { getScoreValues } from "@/utils/scoreBands";
import { creditScoreTrackerStyle } from "./creditScoreTrackerStyle";
import { leadingLabel, type ScoreTrack } from "./scoreTrack";
import { useCreditScoreTrackerLogic } from "./useCreditScoreTrackerLogic";

export function CreditScoreTrackerPage() {
  const { creditScoreTrackerState: state, onRefreshCall } = useCreditScoreTrackerLogic();
  const track = state.track && (
    <ScrollView>
      <LatestScore {...state.track.scoreData} />
      <ScoreChart points={state.track.scoreGraphData} />
    </ScrollView>
  );
  return (
    <LoadedPage state={state} onRetry={onRefreshCall}>
      {state.vqStatus ? <ErrorUIForCredit vqStatus={state.vqStatus} onRefreshCall={onRefreshCall} /> : track}
    </LoadedPage>
  );
}

function LatestScore({ score, point, month }: ScoreTrack["scoreData"]) {
  const styles = useStyles(creditScoreTrackerStyle);
  const { lenderText, scoreColor: color } = getScoreValues(score);
  const { Credit, Common } = MessageConstants;
  const spoken = AccessibilityConstants;
  return (
    <PlatformView style={styles.block}>
      <PlatformView accessible style={styles.scoreWithChange}>
        <FontCap size="medium">
          <Text
            sectionTitle
            accessibilityLabel={`${spoken.Credit.creditScoreIsTextLabel}, ${score}`}
            style={[styles.score, { color }]}
          >
            {score}
          </Text>
        </FontCap>
        <Text
          accessibilityLabel={`${point}${Credit.pointsIn}${month} ${spoken.Common.monthTextLabel}`}
          style={styles.change}
        >
          {`${point} ${Credit.pointsIn} ${month}M`}
        </Text>
      </PlatformView>
      <FontCap size="medium">
        <Text semiBold accessibilityLabel={`${Common.riskRating}, ${lenderText}`} style={[styles.band, { color }]}>
          {lenderText}
        </Text>
      </FontCap>
    </PlatformView>
  );
}

function ScoreChart({ points }: { points: ChartPoint[] }) {
  const { isLandscape } = useContext(OrientationContext);
  const { chart, chartColors } = useStyles(creditScoreTrackerStyle);
  const { creditScoreTrackerChartTextLabel, creditScoreForMonthTextLabel } = AccessibilityConstants.Credit;
  const spokenPoints = points.map(({ x, y }) => `, ${creditScoreForMonthTextLabel}, ${x} : ${y}, `);
  return (
    <PlatformView style={chart}>
      <AreaChart
        {...chartColors}
        points={points}
        min={300}
        max={999}
        hasLeadingPoint={points[0]?.x === leadingLabel}
        plotHeight={isLandscape ? 130 : 280}
        summary={`${creditScoreTrackerChartTextLabel}, ${spokenPoints.join("")}`}
      />
    </PlatformView>
  );
}
