import { View as PlatformView } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import { displayDate } from "@/utils/dates";
import { getScoreValues } from "@/utils/scoreBands";
import type { CreditScoreStyles } from "./creditScoreStyle";
import { ScoreBar } from "./ScoreBar";
import type { ShownScore } from "./shownScores";

interface ScoreSummaryProps {
  entry: ShownScore;
  showsRank: boolean;
  styles: CreditScoreStyles;
}

/** One bureau's score, how lenders see it, and where it lies on the scale. */
export function ScoreSummary({
  entry: { abbreviation, score, rank, inquiryDate },
  showsRank,
  styles,
}: ScoreSummaryProps) {
  const { lenderView, ranking, percentOfPopulation, lastUpdated, dateFormatISO } = MessageConstants.Credit;
  const { lenderText, scoreColor } = getScoreValues(score);
  return (
    <>
      <PlatformView style={styles.row}>
        <PlatformView style={styles.scoreColumn}>
          <Text
            style={styles.normalTitle}
            accessibilityLabel={`${abbreviation} ${AccessibilityConstants.Credit.creditScoreIsTextLabel}, `}
          >
            {abbreviation}
          </Text>
          <Text numberOfLines={1} style={styles.score}>
            {score}
          </Text>
        </PlatformView>
        <PlatformView style={styles.viewColumn}>
          <FontCap size={DeviceStore.isTablet() ? "larger" : "large"}>
            <Text
              style={showsRank ? styles.lenderViewWithRank : styles.lenderView}
              accessibilityLabel={`${lenderView}${lenderText}, `}
            >
              {lenderView}
              <Text style={{ color: scoreColor }}>{lenderText}</Text>
            </Text>
          </FontCap>
          {showsRank && rank !== undefined && (
            <Text style={styles.lastUpdated} accessibilityLabel={`${ranking}${rank}${percentOfPopulation}, `}>
              {`${ranking} ${rank}${percentOfPopulation}`}
            </Text>
          )}
          <Text style={styles.lastUpdated}>{`${lastUpdated} ${displayDate(inquiryDate, dateFormatISO)}`}</Text>
        </PlatformView>
      </PlatformView>
      <ScoreBar abbreviation={abbreviation} score={score} color={scoreColor} styles={styles} />
    </>
  );
}
