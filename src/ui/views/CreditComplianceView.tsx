/*
 * Shows a fixed heading and text from the message table in a card. The card is accessible as a
 * whole, so a screen reader takes both as one element. It needs nothing from its caller.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "./Card";

/** The notice that has to stand wherever a credit score is shown or sold. */
export function CreditComplianceView() {
  const styles = useStyles(whatYouNeedToKnowStyles);
  const { needToKnowHeader, needToKnowContent } = MessageConstants.manageAccount.service;
  // The comma in the heading's label separates it from the text that follows when both are read in
  // one go.
  return (
    <Card accessible containerStyle={styles.card}>
      <FontCap size="small">
        <Text semiBold accessibilityLabel={`${needToKnowHeader}, `} style={styles.title}>
          {needToKnowHeader}
        </Text>
      </FontCap>
      <Text style={styles.body}>{needToKnowContent}</Text>
    </Card>
  );
}

/**
 * Can stand below the component, which reads it when drawn, after the module has loaded.
 */
const whatYouNeedToKnowStyles = ({ scaleY, scaleFont }: OrientationContextProperties) => ({
  card: { marginBottom: scaleY(15) },
  title: { fontSize: scaleFont(20) },
  body: { fontSize: scaleFont(12), marginTop: scaleY(5) },
});
