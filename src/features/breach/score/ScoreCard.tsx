/*
 * Shows the score's card: a title with a help button, the gauge, and below it a scale from 0 to
 * 100 with the category in the middle. Without a score the gauge is drawn empty and the category
 * gives way to a text saying so. The help button only calls `onHelp`, as the dialog belongs to the
 * page.
 */
import { View } from "react-native";
import { breachCommonStyles } from "@/features/breach/breachCommonStyles";
import { HelpButton } from "@/features/breach/HelpButton";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { getScoreDataOutOfHundred } from "@/utils/scoreBands";
import { IDSafetyScoreGraph } from "./IDSafetyScoreGraph";
import { idSafetyScoreStyles } from "./idSafetyScoreStyles";

/** Unlike the other cards it isn't read as one element, which would hide its button from a screen reader. */
export function ScoreCard({ score, onHelp }: { score?: number; onHelp: () => void }) {
  const styles = useStyles(idSafetyScoreStyles);
  const { titleWithHelp } = useStyles(breachCommonStyles);
  const { Breach } = MessageConstants;
  // The two ends of the scale are hidden from screen readers, which would otherwise read 0 and 100
  // like figures of their own next to the category. The category is looked up only for a score
  // that is set and not 0.
  return (
    <Card containerStyle={styles.scoreCard}>
      <View style={titleWithHelp}>
        <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
          {Breach.idSafetyScore}
        </Text>
        <HelpButton hint={AccessibilityConstants.exposureRadar.safetyScoreHelpButtonHint} onPress={onHelp} />
      </View>
      <IDSafetyScoreGraph riskScore={score} />
      <View style={styles.scale}>
        <Text aria-hidden style={styles.scaleEnd}>
          0
        </Text>
        <Text bold style={styles.category}>
          {score ? getScoreDataOutOfHundred(score).riskCategory : Breach.notCurrentlyAvailable}
        </Text>
        <Text aria-hidden style={styles.scaleEnd}>
          100
        </Text>
      </View>
    </Card>
  );
}
