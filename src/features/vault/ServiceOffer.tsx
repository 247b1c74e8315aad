import { ScrollView } from "react-native";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";

interface ServiceOfferProps {
  message: string;
  buttonTitle: string;
  buttonHint: string;
  onPress: () => void;
}

const serviceOfferStyles = ({ isLandscape, pageMargin, scaleX, scaleFont }: OrientationContextProperties) =>
  ({
    container: { flexGrow: 1, justifyContent: "center", alignItems: "center", paddingVertical: scaleX(15) },
    message: { fontSize: scaleFont(isLandscape ? 22 : 20), textAlign: "center", marginHorizontal: pageMargin },
    button: { marginHorizontal: pageMargin },
    buttonTitle: { fontSize: scaleFont(14), textAlign: "center" },
  }) as const;

/** Stands in the place of what the subscriber's services don't include. */
export function ServiceOffer({ message, buttonTitle, buttonHint, onPress }: ServiceOfferProps) {
  const styles = useStyles(serviceOfferStyles);
  return (
    <ScrollView contentContainerStyle={styles.container}>
      <Text sectionTitle style={styles.message}>
        {message}
      </Text>
      <Button
        buttonPrimary
        title={buttonTitle}
        titleStyle={styles.buttonTitle}
        containerStyle={styles.button}
        accessibilityLabel={buttonTitle}
        accessibilityHint={buttonHint}
        onPress={() => onPress()}
      />
    </ScrollView>
  );
}
