/*
 * Puts the score into a sentence and lists what lies behind it: the breaches, the top risks and
 * the completed actions. The breaches and actions share `FactorCard`, which names a missing figure
 * as not available, whereas the risks card is left out when there are no risks. A score is
 * required, so the page renders this only when it has one.
 */
import { View } from "react-native";
import type { SafetyFactors } from "@/api/useBreachApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { getScoreDataOutOfHundred } from "@/utils/scoreBands";
import { idSafetyScoreStyles } from "./idSafetyScoreStyles";

/** The score in words, and what it is made of. */
export function ScoreFactors({ score, factors }: { score: number; factors: SafetyFactors }) {
  const styles = useStyles(idSafetyScoreStyles);
  const { Breach } = MessageConstants;
  const { totalNumberOfBreaches, topIdentityRisks, numberOfActionsCompleted: completed, totalActions } = factors;
  // JSX drops the line breaks between the pieces of the sentence, so spaces around the bold parts
  // have to come from the messages. The actions need both numbers to be other than 0: 3 and 8 give
  // "3 of 8", but 0 and 8 give 0, which the card shows as not available. `!!` before the risks'
  // length keeps an empty list from rendering a bare 0.
  return (
    <>
      <Card accessible containerStyle={styles.card}>
        <Text style={styles.text}>
          {Breach.fallInto}
          <Text bold>{getScoreDataOutOfHundred(score).riskCategory}</Text>
          {Breach.categoryWith}
          <Text bold>{score}</Text>
          {Breach.outOf}
          <Text bold>100.</Text>
        </Text>
      </Card>
      <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.factorsHeading}>
        {Breach.factorsImpact}
      </Text>
      <FactorCard title={Breach.dataExposure} figure={totalNumberOfBreaches} unit={Breach.totalBreaches} />
      {!!topIdentityRisks?.length && (
        <Card accessible containerStyle={styles.risksCard}>
          <Text bold style={styles.text}>
            {Breach.topRisk}
          </Text>
          {topIdentityRisks.map(({ id, name }, index) => (
            <View key={id} accessible accessibilityLabel={`${index + 1}, ${name}, `} style={styles.risk}>
              <Text bold style={styles.text}>{`${index + 1}.  `}</Text>
              <Text style={[styles.text, styles.riskName]}>{name}</Text>
            </View>
          ))}
        </Card>
      )}
      <FactorCard
        title={Breach.totalActions}
        figure={completed && totalActions && `${completed} of ${totalActions}`}
        unit={Breach.completedActions}
      />
    </>
  );
}

/** A figure of 0 counts as none. */
function FactorCard({ title, figure, unit }: { title: string; figure?: number | string; unit: string }) {
  // Called here and not passed in, so that the card can be used with nothing but its texts and
  // figure.
  const styles = useStyles(idSafetyScoreStyles);
  // `!!` turns a figure of 0 into false, which renders nothing. Without it the 0 would stand in
  // front of the text for a missing figure.
  return (
    <Card accessible containerStyle={styles.factorCard}>
      <Text bold accessibilityLabel={`${title}, `} style={styles.text}>
        {title}
      </Text>
      <Text style={styles.text}>
        {!!figure && <Text bold>{figure}</Text>}
        {figure ? ` ${unit}` : MessageConstants.Breach.notAvailable}
      </Text>
    </Card>
  );
}
