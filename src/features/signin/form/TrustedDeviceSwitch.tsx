import { useContext } from "react";
import { View as PlatformView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { Text } from "@/ui/base/Text";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { Switch, type SwitchProps } from "@/ui/views/Switch";

const { large, larger } = AppConstants.maxFontSizeMultiplier;

/** Whether the next sign-ins on this device go without a verification code. */
export function TrustedDeviceSwitch(props: Pick<SwitchProps, "value" | "onValueChange">) {
  const { scaleX, scaleY, scaleFont } = useContext(OrientationContext);
  const { trustedDevice } = MessageConstants.Login;
  return (
    <PlatformView
      style={{ flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginTop: scaleY(20) }}
    >
      <Text
        maxFontSizeMultiplier={DeviceStore.isTablet() ? larger : large}
        style={{ fontSize: scaleFont(15), flexShrink: 1, marginRight: scaleX(10) }}
      >
        {trustedDevice}
      </Text>
      <Switch {...props} accessibilityLabel={trustedDevice} />
    </PlatformView>
  );
}
