import { useContext } from "react";
import { View as PlatformView } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { useEdgeInsets } from "@/platform/useEdgeInsets";
import { windowSize } from "@/platform/windowSize";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { FontCap } from "@/ui/theme/FontCap";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { type CreditScoreStyles, scorePointerStyle } from "./creditScoreStyle";

const lowest = 300;
const highest = 850;

/** From the left end of the bar, in a window of this width. A score beyond the scale stands at its end. */
export function getLeftPosition(score: number, width: number, margin: number) {
  const share = (Math.min(Math.max(score, lowest), highest) - lowest) / (highest - lowest);
  const position = (width - margin) * share;
  return (position > 30 ? position - 10 : position) - margin;
}

interface ScoreBarProps {
  abbreviation: string;
  score: number;
  color: string;
  styles: CreditScoreStyles;
}

export function ScoreBar({ abbreviation, score, color, styles }: ScoreBarProps) {
  const orientation = useContext(OrientationContext);
  const { scaleX } = orientation;
  const insets = useEdgeInsets();
  const width = windowSize.useWindowSize().width - insets.left - insets.right;
  const left = getLeftPosition(score, width, scaleX(20));
  const spoken = AccessibilityConstants.Credit;
  const limit = (label: string, value: number) => (
    <Text style={styles.limit} accessibilityLabel={`${label}, ${value}`}>
      {value}
    </Text>
  );
  return (
    <>
      <FontCap size={score < 800 ? "large" : "small"}>
        <Text
          // The lowest scores would begin outside the window.
          style={[styles.scoreOnBar, { color, left: Math.max(left - scaleX(5), -scaleX(15)) }]}
          accessibilityLabel={`${abbreviation} ${spoken.creditScoreTextLabel}, ${score}`}
        >
          {score}
        </Text>
      </FontCap>
      <View sectionHeaderTitle enforceChildProperties viewStyle={styles.bar}>
        <PlatformView style={scorePointerStyle(orientation, left, color)} />
      </View>
      <PlatformView style={styles.limits}>
        {limit(spoken.lowestScoreLimitTextLabel, lowest)}
        {limit(spoken.highestScoreLimitTextLabel, highest)}
      </PlatformView>
    </>
  );
}
