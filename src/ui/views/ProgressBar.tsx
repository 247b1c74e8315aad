/*
 * Draws a rounded track with a green part as long as the share that is done, and gives screen
 * readers the same number on a scale from 0 to 100. The caller passes the percentage ready made;
 * it isn't clamped here.
 */
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { View } from "@/ui/base/View";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { AnimationView } from "./AnimationView";

function progressBarStyles({ scaleY }: OrientationContextProperties) {
  const fill = { height: scaleY(8), borderRadius: 8 };
  // In a row the fill's flex counts as width: a percentage of 40 becomes a flex of 0.4. The hidden
  // overflow cuts the fill at the round ends.
  return { fill, track: { ...fill, flexDirection: "row", overflow: "hidden", marginVertical: scaleY(10) } } as const;
}

/** How much of a list of steps is done. */
export function ProgressBar({ percentage }: { percentage: number }) {
  const styles = useStyles(progressBarStyles);
  return (
    <View
      oppositePalette
      enforceChildProperties
      accessible
      accessibilityRole={AppAccessibilityRole.progressbar}
      accessibilityLabel={AccessibilityConstants.BusinessCredit.businessCreditGetStartedProgressLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percentage}
      viewStyle={styles.track}
    >
      <AnimationView greenPalette flex={percentage / 100} style={styles.fill} />
    </View>
  );
}
