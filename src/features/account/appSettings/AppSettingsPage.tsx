import type { PropsWithChildren } from "react";
import { ScrollView } from "react-native";
import { SettingsHeading } from "@/features/account/SettingsHeading";
import { settingsStyles } from "@/features/account/settingsStyles";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppSettingsData, type AppSettingsRow } from "@/i18n/AppSettingsData";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { ListRow } from "@/ui/views/ListRow";
import { Switch, type SwitchProps } from "@/ui/views/Switch";
import { sensorName } from "@/utils/sensorName";
import { useAppSettingsLogic } from "./useAppSettingsLogic";

export function AppSettingsPage(props: PageProps<"AppSettingsLanding">) {
  const styles = useStyles(settingsStyles);
  const { appSettingsState: state, ...logic } = useAppSettingsLogic(props);
  const [biometricRow, wifiRow, pinRow] = AppSettingsData.appSettingsData;
  const spoken = AccessibilityConstants.DeviceSecurity.appSettings;
  const sensor = sensorName(state.biometryType);
  const biometricHint = state.isBiometricsOn ? spoken.biometricDisableSwitchHint : spoken.biometricEnableSwitchHint;
  return (
    <LoadedPage state={state} onRetry={logic.initialLoad}>
      <ScrollView contentContainerStyle={styles.page}>
        {!!sensor && (
          <Setting title={sensor.toUpperCase()} description={biometricRow.description.replace("%@", sensor)}>
            <SwitchRow
              title={`${biometricRow.subTitle} ${sensor}`}
              value={state.isBiometricsOn}
              accessibilityHint={biometricHint.replace("%@", sensor)}
              onValueChange={logic.handleBiometricsSwitch}
            />
          </Setting>
        )}
        {state.isWifiScanOffered && (
          <Setting title={wifiRow.title} description={wifiRow.description}>
            <SwitchRow
              title={wifiRow.subTitle}
              value={state.isWifiScanOn}
              accessibilityHint={state.isWifiScanOn ? spoken.wifiDisableSwitchHint : spoken.wifiEnableSwitchHint}
              onValueChange={logic.handleWifiScanSwitch}
            />
          </Setting>
        )}
        <Setting title={pinRow.title} description={pinRow.description}>
          <TextLink
            align="left"
            title={pinRow.subTitle}
            accessibilityLabel={spoken.resetMobilePinLabel}
            accessibilityHint={spoken.resetMobilePinHint}
            onPress={logic.handleResetPinTap}
          />
        </Setting>
      </ScrollView>
    </LoadedPage>
  );
}

function Setting({ title, description, children }: PropsWithChildren<Pick<AppSettingsRow, "title" | "description">>) {
  const styles = useStyles(settingsStyles);
  return (
    <Card containerStyle={styles.block}>
      <SettingsHeading title={title} />
      <Text subTabTitle style={styles.text}>
        {description}
      </Text>
      {children}
    </Card>
  );
}

const SwitchRow = ({ title, ...props }: SwitchProps & { title: string }) => (
  <ListRow last title={title} control={<Switch {...props} accessibilityLabel={title} />} />
);
