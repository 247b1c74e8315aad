import { View } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { alertDetailStyles } from "./alertDetailStyles";
import { type AlertDetailFooterProps, useAlertDetailFooterLogic } from "./useAlertDetailFooterLogic";

/** What can be done with the alert in its present status. A button hands `updateAlert` the status to save. */
export function AlertDetailFooter(props: AlertDetailFooterProps & { updateAlert: (status: string) => unknown }) {
  const styles = useStyles(alertDetailStyles);
  const { hideFooterView, getButtons, showContactMessage } = useAlertDetailFooterLogic(props);
  if (hideFooterView()) return null;
  return (
    <View style={styles.footer}>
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
