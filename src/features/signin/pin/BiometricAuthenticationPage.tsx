/*
 * Shows the offer as three stacked sections: a header and description, the two main choices, and
 * the link that stops further asking. The page holds no state of its own;
 * useBiometricAuthenticationLogic supplies the sensor type, the loading flag and a handler for
 * each choice. The sensor type goes through sensorName into both the header and the description,
 * so the two name the same sensor. A spinner stands in for the page until loading has finished.
 */
import { View as PlatformView, ScrollView } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { useStyles } from "@/ui/theme/useStyles";
import { SpinnerPage } from "@/ui/views/SpinnerPage";
import { sensorName } from "@/utils/sensorName";
import { biometricAuthenticationStyle } from "./biometricAuthenticationStyle";
import { useBiometricAuthenticationLogic } from "./useBiometricAuthenticationLogic";

/** Offers to unlock the app with the phone's sensor from now on. */
export function BiometricAuthenticationPage(props: PageProps<"BiometricAuthentication">) {
  const styles = useStyles(biometricAuthenticationStyle);
  // What the hook returns besides these two values is gathered in handlers, so its handler names
  // must match the ones the buttons below read from it.
  const { biometryType, finishedLoading, ...handlers } = useBiometricAuthenticationLogic(props);
  // enable serves twice: alone as the button's title, and joined to the sensor's name in capitals
  // as the header, so "Enable" with "Face ID" gives "ENABLE FACE ID". In biometricDescription only
  // the first %@ is replaced, so a translation must not use the placeholder twice.
  const { enable, notNow, doNot, biometricDescription } = MessageConstants.Biometric;
  const spoken = AccessibilityConstants.biometricAuthentication;

  // Stands below the hooks, because React needs the same hooks in the same order on each render,
  // with or without the spinner.
  if (!finishedLoading) return <SpinnerPage />;
  return (
    <Container screenBackground>
      <SafeAreaView style={styles.wholePage}>
        <ScrollView contentContainerStyle={styles.container}>
          <PlatformView style={styles.upperContainerStyle}>
            <Text
              sectionHeaderTitle
              bold
              accessibilityRole={AppAccessibilityRole.header}
              style={styles.headerTextStyle}
            >
              {`${enable} ${sensorName(biometryType)}`.toUpperCase()}
            </Text>
            <Text sectionTitle style={styles.descriptionStyle}>
              {biometricDescription.replace("%@", sensorName(biometryType))}
            </Text>
          </PlatformView>
          <PlatformView style={styles.buttonsStyle}>
            <Button
              buttonPrimary
              title={enable}
              titleStyle={styles.enableText}
              accessibilityLabel={spoken.enableButtonLabel}
              accessibilityHint={spoken.enableButtonHint}
              onPress={handlers.handleEnableBiometric}
            />
            <TextLink
              title={notNow}
              align="center"
              titleStyle={styles.buttonText}
              accessibilityLabel={spoken.notNowButtonLabel}
              accessibilityHint={spoken.notNowButtonHint}
              onPress={handlers.handleNotNowButton}
            />
          </PlatformView>
          <PlatformView style={styles.doNotAskAgainStyle}>
            <TextLink
              title={doNot}
              align="right"
              accessibilityLabel={spoken.doNotAskAgainLinkLabel}
              accessibilityHint={spoken.doNotAskAgainLinkHint}
              onPress={handlers.handleDoNotAskAgainButton}
            />
          </PlatformView>
        </ScrollView>
      </SafeAreaView>
    </Container>
  );
}
