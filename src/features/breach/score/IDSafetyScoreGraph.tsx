/*
 * Draws the score as a gauge of three coloured bands with the figure as its content. The colours
 * arrive with the most protected first, but the bands are listed with the least protected first,
 * so they are paired by name and not by position.
 */
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { Gauge } from "@/ui/charts/Gauge";
import { useStyles } from "@/ui/theme/useStyles";
import { getScoreDataOutOfHundred } from "@/utils/scoreBands";
import { idSafetyScoreStyles } from "./idSafetyScoreStyles";

/** Coloured up to the score's category. Without a score it is gray and has no pointer. */
export function IDSafetyScoreGraph({ riskScore }: { riskScore?: number }) {
  const styles = useStyles(idSafetyScoreStyles);
  const ranges = AppConstants.exposureRadarGraphRanges;
  // A score of 0 would take the empty colours too, while `??` below replaces only a missing one.
  // Callers pass undefined for no score, which keeps the colours, summary and figure in agreement.
  const [most, slightly, least] = riskScore
    ? getScoreDataOutOfHundred(riskScore).graphColors
    : AppConstants.exposureRadarEmptyGraphColors;
  const { emptyGraphScore } = MessageConstants.Breach;
  const spokenScore = `${AccessibilityConstants.exposureRadar.safetyScoreGraphTextLabel}${riskScore}`;
  return (
    <Gauge
      pointer="ring"
      value={riskScore}
      diameter={styles.diameter}
      summary={riskScore ? spokenScore : emptyGraphScore}
      bands={[
        { weight: ranges.leastProtected, color: least },
        { weight: ranges.slightlyProtected, color: slightly },
        { weight: ranges.mostProtected, color: most },
      ]}
    >
      <Text style={styles.score}>{riskScore ?? emptyGraphScore}</Text>
    </Gauge>
  );
}
