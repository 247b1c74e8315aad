import { type StyleProp, TouchableOpacity, View, type ViewStyle } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { type IconName, Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { Switch } from "@/ui/views/Switch";
import { getIconSize } from "@/utils/icons";
import { passwordDetailStyles } from "./passwordDetailStyles";
import type { PasswordGenerator } from "./usePasswordGenerator";

/** Closed, it is a button. */
export function GeneratorPanel({ generator }: { generator: PasswordGenerator }) {
  const styles = useStyles(passwordDetailStyles);
  const { generate, digits, symbols } = MessageConstants.Vault.vaultPassword;
  const { closeButton, decreaseDigit, increaseDigit } = AccessibilityConstants.Common;
  const icons = Icons.materialIcon;

  if (!generator.isOpen) {
    return (
      <Button
        outline
        noMargin
        title={generate}
        titleStyle={styles.generateTitle}
        containerStyle={styles.generateButton}
        accessibilityLabel={generate}
        onPress={() => generator.open()}
      />
    );
  }

  const drawButton = (icon: IconName, label: string, onPress: () => void, place?: StyleProp<ViewStyle>) => (
    <TouchableOpacity
      style={[styles.panelButton, place]}
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityLabel={label}
      onPress={() => onPress()}
    >
      <AppThemeIcon materialIcon name={icon} size={getIconSize(22, 30)} />
    </TouchableOpacity>
  );
  const drawSwitch = (label: string, value: boolean, onValueChange: (isOn: boolean) => void) => (
    <View style={styles.spreadLine}>
      <Text semiBold style={styles.label}>
        {label.toUpperCase()}
      </Text>
      <Switch value={value} onValueChange={onValueChange} accessibilityLabel={label} />
    </View>
  );
  return (
    <Card containerStyle={styles.panel}>
      {drawButton(icons.close, closeButton, generator.close, styles.close)}
      <View style={styles.lengthLine}>
        {drawButton(icons.remove, decreaseDigit, generator.handleDecrementDigitButton)}
        <Text bold accessibilityLiveRegion="polite" style={styles.length}>
          {generator.lengthValue}
        </Text>
        {drawButton(icons.add, increaseDigit, generator.handleIncrementDigitButton)}
      </View>
      {drawSwitch(digits, generator.digitSelected, generator.handleDigitSwitchChange)}
      {drawSwitch(symbols, generator.symbolSelected, generator.handleSymbolsSwitchChange)}
    </Card>
  );
}
