import { View } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useEdgeInsets } from "@/platform/useEdgeInsets";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { alertDetailStyles } from "./alertDetailStyles";
import { type AlertDetailFooterProps, useAlertDetailFooterLogic } from "./useAlertDetailFooterLogic";

/** What can be done with the alert in its present status. A button hands `updateAlert` the status to save. */
export function AlertDetailFooter(props: AlertDetailFooterProps & { updateAlert: (status: string) => unknown }) {
  const styles = useStyles(alertDetailStyles);
  const { hideFooterView, getButtons, showContactMessage } = useAlertDetailFooterLogic(props);
  const { bottom } = useEdgeInsets();
  if (hideFooterView()) return null;
  // The page ends above the system's bar; the band's colour runs on to the edge of the screen.
  const underHomeBar = { marginBottom: -bottom, paddingBottom: styles.footer.paddingVertical + bottom };
  return (
    <View style={[styles.footer, underHomeBar]}>
      {showContactMessage && <Text style={styles.footerText}>{MessageConstants.Alerts.scanContactMessage}</Text>}
      {getButtons().map(({ title, hint, status }, index) => (
        <Button
          key={title}
          {...(index === 0 ? { buttonPrimary: true } : { outline: true, alertSecondary: true })}
          noMargin
          title={title}
          titleStyle={styles.buttonTitle}
          containerStyle={styles.footerButton}
          accessibilityHint={hint}
          onPress={() => props.updateAlert(status)}
        />
      ))}
    </View>
  );
}
