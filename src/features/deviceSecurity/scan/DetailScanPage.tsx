import { ScrollView, View } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { TextMessageDialog } from "@/ui/dialogs/TextMessageDialog";
import { useHeader } from "@/ui/headers/useHeader";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { ListRow } from "@/ui/views/ListRow";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { Switch } from "@/ui/views/Switch";
import { htgScanStyles } from "./htgScanStyles";
import { RiskMark } from "./RiskMark";
import { useDetailScanLogic } from "./useDetailScanLogic";

/** One check of a scan, who helps with it, and whether its risk may raise the popup. */
export function DetailScanPage(props: PageProps<"DetailScan">) {
  const styles = useStyles(htgScanStyles);
  const { htgDetail, detailScanState: state, ...logic } = useDetailScanLogic(props);
  const { htgScan, manageAccount, Common } = MessageConstants;
  const spoken = AccessibilityConstants.DeviceSecurity.htg;
  useHeader({
    title: htgDetail?.scanName ?? manageAccount.others.htg,
    maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.medium,
  });

  const drawLink = (name: "detailContactEmail" | "detailContactPhone" | "detailContactSMS", onPress: () => void) => (
    <TextLink
      align="left"
      title={htgScan[name]}
      accessibilityLabel={spoken[name]}
      accessibilityHint={`${AccessibilityConstants.Common.doubleTapToTextHint}${spoken[name]}`}
      onPress={onPress}
    />
  );
  const drawSectionHead = (title: string, text: string) => (
    <>
      <ListViewItemSeparator />
      <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.section}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </>
  );

  const isOn = state.htgScanNotificationFlag;
  return (
    <LoadedPage state={{ ...state, finishedLoading: true }} onRetry={logic.initialLoad}>
      {htgDetail && (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.block}>
            <View accessible accessibilityRole={AppAccessibilityRole.header} style={styles.headingLine}>
              <Text bold style={styles.heading}>
                {htgDetail.scanHeader}
              </Text>
              <RiskMark record={htgDetail} />
            </View>
            <Text style={styles.text}>{htgDetail.scanDescription}</Text>
          </View>
          <View style={styles.block}>
            {drawSectionHead(htgScan.detailSubTitle, htgScan.detailSubText)}
            {drawLink("detailContactEmail", logic.handleEmailTap)}
            {drawLink("detailContactPhone", logic.handlePhoneTap)}
            {state.showContactSMS && drawLink("detailContactSMS", logic.handleSMSTap)}
          </View>
          {drawSectionHead(htgScan.notifications, htgScan.notificationMessage)}
          <FontCap size={DeviceStore.isTablet() ? "larger" : "large"}>
            <ListRow
              last
              title={htgScan.enableNotifications}
              control={
                <Switch
                  value={isOn}
                  accessibilityLabel={htgScan.enableNotifications}
                  accessibilityHint={
                    isOn ? spoken.htgNotificationDisableSwitchHint : spoken.htgNotificationEnableSwitchHint
                  }
                  onValueChange={logic.handleSwitchChange}
                />
              }
            />
          </FontCap>
        </ScrollView>
      )}
      <TextMessageDialog isVisible={state.showSMSDialog} buttonText={Common.ok} onPress={logic.handleSMSDialogButton} />
    </LoadedPage>
  );
}
