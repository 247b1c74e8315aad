import { View as PlatformView } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { shareOf } from "@/ui/charts/chartScales";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { getScoreDataOutOfTen } from "@/utils/scoreBands";
import { breachDetailsStyles } from "./breachDetailsStyles";

/** A breach's rating in words, and as a marker on a bar of three equal bands. */
export function BreachDetailsGraph({ riskScore }: { riskScore: number }) {
  const styles = useStyles(breachDetailsStyles);
  const { breachRiskRating, outOfTen } = MessageConstants.Breach;
  const { riskSeverity } = getScoreDataOutOfTen(riskScore);
  const left = `${(shareOf(riskScore, 0, 10) ?? 0) * 100}%` as const;
  return (
    <>
      <PlatformView accessible style={styles.ratingRow}>
        <FontCap size="medium">
          <Text bold style={styles.rating}>{`${breachRiskRating}${riskScore}${outOfTen}`}</Text>
        </FontCap>
        <FontCap size={DeviceStore.isTablet() ? "larger" : "medium"}>
          <Text sectionTitle accessibilityLabel={`, ${riskSeverity}`} style={styles.severity}>
            {riskSeverity}
          </Text>
        </FontCap>
      </PlatformView>
      <PlatformView style={styles.graphContainer}>
        <PlatformView style={styles.gradientContainer}>
          <View greenPalette viewStyle={styles.band} />
          <View orangePalette viewStyle={styles.band} />
          <View redPalette viewStyle={styles.band} />
        </PlatformView>
        <View oppositePalette testID="risk_marker" viewStyle={[styles.lineMarker, { left }]} />
      </PlatformView>
    </>
  );
}
