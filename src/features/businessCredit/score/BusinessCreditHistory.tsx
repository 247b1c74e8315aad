import { useContext, useState } from "react";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Colors } from "@/tables/Colors";
import { Text } from "@/ui/base/Text";
import { AreaChart } from "@/ui/charts/AreaChart";
import type { ChartPoint } from "@/ui/charts/areaLayout";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { useStyles } from "@/ui/theme/useStyles";
import { PageNotice } from "@/ui/views/PageNotice";
import { SegmentedControlTab } from "@/ui/views/SegmentedControlTab";
import { isCreditSafe } from "@/utils/businessBureaus";
import { businessScoreStyle } from "./businessScoreStyle";

interface BusinessCreditHistoryProps extends BureauProps {
  /** The last 6 scores, the last 12, all. */
  views: ChartPoint[][];
  hasFailed: boolean;
  onRetry: () => unknown;
}

export function BusinessCreditHistory({ creditType, views, hasFailed, onRetry }: BusinessCreditHistoryProps) {
  const styles = useStyles(businessScoreStyle);
  const { mode } = useContext(ThemeContext);
  const [selectedSegmentIndex, handleCustomIndexSelect] = useState(0);
  const texts = MessageConstants.businessCredit;
  const { error, tryAgain } = MessageConstants.Common;
  const points = views[selectedSegmentIndex] ?? [];
  const spokenPoints = points.slice(1).map(({ x, y }) => `, date: ${x} , and score is: ${y} `);
  return (
    <>
      <Text extraBold accessibilityRole={AppAccessibilityRole.header} style={styles.blockTitle}>
        {texts.businessCreditRatingHistory}
      </Text>
      <SegmentedControlTab
        values={[texts.last6Scores, texts.last12Scores, texts.allScores]}
        selectedIndex={selectedSegmentIndex}
        onTabPress={handleCustomIndexSelect}
        borderRadius={10}
        textNumberOfLines={2}
        tabStyle={styles.segment}
        tabTextStyle={styles.segmentText}
      />
      {hasFailed && points.length === 0 ? (
        <PageNotice isInScroller text={error} button={{ title: tryAgain, onPress: onRetry }} />
      ) : (
        <AreaChart
          hasLeadingPoint
          points={points}
          max={isCreditSafe(creditType) ? 119 : 5}
          labelSize={10}
          lineColor={Colors.lightModeBlue}
          fillColor={mode === "light" ? Colors.vqDarkBlue : Colors.vqBlue}
          markerColor={Colors.vqDarkBlue}
          summary={`${AccessibilityConstants.BusinessCredit.businessCreditRatingHistoryChart} ${spokenPoints.join("")}`}
        />
      )}
      <Text style={styles.explanation}>{texts.businessCreditRatingNoData}</Text>
    </>
  );
}
