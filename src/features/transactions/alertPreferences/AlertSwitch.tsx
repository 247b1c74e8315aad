import { View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { Switch } from "@/ui/views/Switch";
import { alertPreferenceStyles } from "./alertPreferenceStyles";

interface AlertSwitchProps {
  title: string;
  subtitle?: string;
  value: boolean;
  onValueChange: (value: boolean) => unknown;
}

/** Turns a type of alert on and off, or that of one account. */
export function AlertSwitch({ title, subtitle, value, onValueChange }: AlertSwitchProps) {
  const styles = useStyles(alertPreferenceStyles);
  const { alertPreferencesOnSwitchHint, alertPreferencesOffSwitchHint } = AccessibilityConstants.Transactions;
  return (
    <View style={styles.switchRow}>
      <View style={styles.switchTexts}>
        <Text semiBold style={styles.title}>
          {title}
        </Text>
        {!!subtitle && (
          <Text subTabTitle style={styles.text}>
            {subtitle}
          </Text>
        )}
      </View>
      <Switch
        value={value}
        accessibilityLabel={title}
        accessibilityHint={value ? alertPreferencesOnSwitchHint : alertPreferencesOffSwitchHint}
        onValueChange={onValueChange}
      />
    </View>
  );
}
