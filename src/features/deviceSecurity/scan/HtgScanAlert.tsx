import { View as PlatformView, TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { ModalLayer } from "@/ui/dialogs/ModalLayer";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { htgScanAlertStyles } from "./htgScanAlertStyles";
import { type HtgScanAlertProps, useHtgScanAlertLogic } from "./useHtgScanAlertLogic";

/** The box doesn't scroll, so its texts don't grow. */
const fixedSize = { allowFontScaling: false };

/** Tells the verdict of the scan that has just ended. */
export function HtgScanAlert(props: HtgScanAlertProps) {
  const { scanGood } = props;
  const styles = useStyles(htgScanAlertStyles);
  const logic = useHtgScanAlertLogic(props);
  const { htgScan, Common } = MessageConstants;
  const { yourDeviceHasNoRiskLabel, yourDeviceIsAtRiskLabel } = AccessibilityConstants.DeviceSecurity.htg;
  const title = scanGood ? htgScan.successStatus : htgScan.failStatus;

  const drawButton = (text: string, onPress: () => void, testID?: string) => (
    <TouchableOpacity
      style={styles.button}
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityLabel={text}
      accessibilityHint={`${AccessibilityConstants.Common.doubleTapToTextHint}${text}`}
      testID={testID}
      onPress={onPress}
    >
      <Text link bold {...fixedSize} style={styles.buttonText}>
        {text}
      </Text>
    </TouchableOpacity>
  );

  return (
    <ModalLayer visible name={title} animationType="slide">
      <View opacityPalette enforceChildProperties viewStyle={styles.backdrop}>
        <View
          screenBackground
          enforceChildProperties
          viewStyle={[styles.box, logic.changeHeightOfDialog && styles.longBox]}
        >
          <PlatformView style={styles.content}>
            <PlatformView
              accessible
              role="img"
              accessibilityLabel={scanGood ? yourDeviceHasNoRiskLabel : yourDeviceIsAtRiskLabel}
              style={styles.status}
            >
              <AppThemeIcon
                materialCommunityIcon
                overrideIconColor
                greenPalette={scanGood}
                redPalette={!scanGood}
                name={Icons.materialCommunityIcon.checkboxBlankCircle}
                style={styles.circle}
              />
              <AppThemeIcon
                materialIcon={scanGood}
                materialCommunityIcon={!scanGood}
                overrideIconColor
                oppositePalette
                name={scanGood ? Icons.materialIcon.check : Icons.materialCommunityIcon.exclamation}
                style={styles.mark}
              />
            </PlatformView>
            <Text {...fixedSize} style={styles.message}>
              {htgScan.message}
            </Text>
            <Text
              {...fixedSize}
              accessibilityRole={AppAccessibilityRole.header}
              style={styles.title}
              onLayout={({ nativeEvent }) =>
                logic.setTitleLines(Math.round(nativeEvent.layout.height / styles.title.lineHeight))
              }
            >
              {title}
            </Text>
          </PlatformView>
          <ListViewItemSeparator />
          <PlatformView style={styles.buttons}>
            {drawButton(Common.dismiss, logic.handleHtgDismissButton, AutomationTestIds.login.htgScanDismissButton)}
            <View placeholders viewStyle={styles.divider} />
            {drawButton(htgScan.viewDetails, logic.handleScanDetailsButton)}
          </PlatformView>
        </View>
      </View>
    </ModalLayer>
  );
}
