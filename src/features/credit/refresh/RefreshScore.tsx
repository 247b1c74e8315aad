import { View as PlatformView } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { type RefreshScoreProps, useRefreshScoreLogic } from "./useRefreshScoreLogic";

/** Tells how old a tab's data are, and offers new ones once the bureau allows it. */
export function RefreshScore(props: RefreshScoreProps) {
  const styles = useStyles(refreshScoreStyle);
  const { refreshScoreState: state, isRefreshAvailable, ...logic } = useRefreshScoreLogic(props);
  const { lastUpdated, nextUpdateAvailable } = MessageConstants.Credit;
  if (state.processing) {
    return (
      <PlatformView style={styles.spinner}>
        <SpinnerView />
      </PlatformView>
    );
  }
  return (
    <PlatformView>
      <PlatformView style={styles.row}>
        <PlatformView style={isRefreshAvailable ? styles.dates : styles.datesAlone}>
          <Text style={styles.date}>{`${lastUpdated} ${props.lastUpdateDate}`}</Text>
          {!isRefreshAvailable && state.showNextUpdatedDate && (
            <Text style={styles.date}>{`${nextUpdateAvailable} ${props.nextUpdateAvailable}`}</Text>
          )}
        </PlatformView>
        {isRefreshAvailable && (
          <Button
            buttonPrimary
            noMargin
            title={logic.refreshButtonTextToShow}
            titleStyle={styles.buttonTitle}
            containerStyle={{ flex: state.isDailyRefreshReport && !props.isFromScorePage ? 1 : 0.6 }}
            accessibilityHint={AccessibilityConstants.Credit.refreshScoreButtonHint}
            onPress={logic.handleRefreshButtonTap}
          />
        )}
      </PlatformView>
      <View placeholders viewStyle={styles.separator} />
    </PlatformView>
  );
}

const refreshScoreStyle = ({ isLandscape, scaleX, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    spinner: { marginVertical: scaleY(10) },
    row: { flexDirection: "row", alignItems: "center", gap: scaleX(10), marginBottom: scaleY(10) },
    dates: { flex: 0.7 },
    datesAlone: { flex: 1 },
    date: { fontSize: scaleFont(isLandscape ? 14 : 12) },
    buttonTitle: { fontSize: scaleFont(14), textAlign: "center" },
    separator: { width: "100%", height: 1, marginBottom: scaleY(15) },
  }) as const;
