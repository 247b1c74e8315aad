/*
 * Draws a label and a switch in one row. The owner holds the value: both props go straight to the
 * switch, and nothing is stored here.
 */
import { View as PlatformView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { Text } from "@/ui/base/Text";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { Switch, type SwitchProps } from "@/ui/views/Switch";

/**
 * Upper limits for how far the system's font size may enlarge the label.
 */
const { large, larger } = AppConstants.maxFontSizeMultiplier;

/** Whether the next sign-ins on this device go without a verification code. */
export function TrustedDeviceSwitch(props: Pick<SwitchProps, "value" | "onValueChange">) {
  const styles = useStyles(trustedDeviceStyles);
  const { trustedDevice } = MessageConstants.Login;
  return (
    <PlatformView style={styles.row}>
      <Text maxFontSizeMultiplier={DeviceStore.isTablet() ? larger : large} style={styles.text}>
        {trustedDevice}
      </Text>
      <Switch {...props} accessibilityLabel={trustedDevice} />
    </PlatformView>
  );
}

/**
 * Stands below the component, which reads it only when rendering, after the module has loaded.
 * flexShrink lets a long label wrap where it would otherwise push the switch out of the row.
 */
const trustedDeviceStyles = ({ scaleX, scaleY, scaleFont }: OrientationContextProperties) => ({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginTop: scaleY(20) } as const,
  text: { fontSize: scaleFont(15), flexShrink: 1, marginRight: scaleX(10) },
});
