/*
 * Draws the panel of the side drawer: a logo, the menu in titled sections, and over them a loader
 * and a yes-or-no dialog. What to show and what a tap does both come from useDrawerLogic; the code
 * here turns that state into views and hands taps and answers back to it. The styles are computed
 * from orientation, safe area and device type, and the panel shares one set of them with its logo.
 */
import type { DrawerContentComponentProps } from "@react-navigation/drawer";
import { memo, useContext } from "react";
import { Image, View as PlatformView, SectionList, TouchableOpacity } from "react-native";
import { type EdgeInsets, useSafeAreaInsets } from "react-native-safe-area-context";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { windowSize } from "@/platform/windowSize";
import type { RetailerBrandingData } from "@/stores/accountRecords";
import { DeviceStore } from "@/stores/DeviceStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { RouteNames } from "@/tables/RouteNames";
import { Container } from "@/ui/base/Container";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { Loader } from "@/ui/dialogs/Loader";
import { OrientationContext, type OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { CircleWithCheckMark } from "@/ui/views/CircleWithCheckMark";
import { RowArrow } from "@/ui/views/RowArrow";
import { sensorName } from "@/utils/sensorName";
import type { SideMenuItem } from "./sideMenu";
import { useDrawerLogic } from "./useDrawerLogic";

const { larger } = AppConstants.maxFontSizeMultiplier;

/**
 * Narrowed to what memo compares: while the same navigation object comes in, a step elsewhere in
 * the frame does not draw the menu again. Passing a property that changes at each step would undo
 * this.
 */
type DrawerProps = Pick<DrawerContentComponentProps, "navigation">;

/** Of the navigator's properties, `navigation` alone stays the same at each step within the frame. */
export const Drawer = memo((props: DrawerProps) => {
  // What is not named here is gathered in handlers. Changes of the hook's own state or of a
  // context still draw the panel again, in spite of memo.
  const { drawerState, loaderVisible, showSameEmailAlert, biometryType, ...handlers } = useDrawerLogic(props);
  // The mode decides about the arrows as well as the logo. In the dark, a font scale of 1.4 keeps
  // the arrows and 1.5 drops them; in the light there are none.
  const isDark = useContext(ThemeContext).mode === "dark";
  // Large texts need the arrows' room.
  const hasArrows = isDark && windowSize.current().fontScale < 1.5;
  // Worked out at each render, so that a rotation or a changed inset reaches the sizes.
  const styles = drawerStyles(useContext(OrientationContext), useSafeAreaInsets());

  // The key is the text shown, the value what the tap hands on. The leading column is drawn even
  // without its check mark, which needs both the entry's flag and a connected VPN, so that all
  // texts start at the same place.
  const renderItem = ({ key, value, showLeftIcon }: SideMenuItem) => (
    <TouchableOpacity
      style={styles.row}
      onPress={() => handlers.handleMenuItemTap(value)}
      testID="side_menu_entry"
      accessibilityRole={AppAccessibilityRole.menu}
      accessibilityHint={
        value === RouteNames.Drawer.Logout
          ? AccessibilityConstants.Common.logoutSideMenuHint
          : AccessibilityConstants.Common.openSideMenuHint
      }
    >
      <PlatformView style={styles.leadingColumn}>
        {showLeftIcon && drawerState.isVpnConnected && <CircleWithCheckMark />}
      </PlatformView>
      <Text screenBackground style={styles.entry} maxFontSizeMultiplier={larger}>
        {key}
      </Text>
      {hasArrows && (
        <PlatformView style={styles.trailingColumn}>
          <RowArrow />
        </PlatformView>
      )}
    </TouchableOpacity>
  );

  // The strip on top is as high as the status bar and does not scroll with the list. An entry's
  // key joins text and index, so two entries with one text stay distinct: "Help" at 0 and 2 gives
  // "Help0" and "Help2". In the dialog's message each "%@" becomes the sensor's name; it comes
  // from a function because a plain replacement string would have its "$" signs interpreted.
  return (
    <Container screenBackground>
      <Loader loaderVisible={loaderVisible} />
      <View enforceChildProperties blackBackground viewStyle={styles.underStatusBar} />
      <SectionList
        sections={drawerState.section}
        stickySectionHeadersEnabled={false}
        initialNumToRender={20} // the whole menu at once
        contentContainerStyle={styles.list}
        keyExtractor={({ key }, index) => key + index}
        ListHeaderComponent={<PartnerLogo imageData={drawerState.imageData} isDark={isDark} styles={styles} />}
        renderSectionHeader={({ section }) => (
          <Text bold sectionHeaderTitle style={styles.sectionTitle} accessibilityRole={AppAccessibilityRole.header}>
            {section.title}
          </Text>
        )}
        renderItem={({ item }) => renderItem(item)}
      />
      <AlertDialog
        centerDialog
        isVisible={showSameEmailAlert}
        title={MessageConstants.Biometric.sameDeviceLogoutTitle}
        message={MessageConstants.Biometric.sameDeviceLogoutMessage.replaceAll("%@", () => sensorName(biometryType))}
        leftButtonText={MessageConstants.Common.no}
        rightButtonText={MessageConstants.Common.yes}
        leftButtonAction={() => handlers.handleSameEmailAlertTap(false)}
        rightButtonAction={() => handlers.handleSameEmailAlertTap(true)}
      />
    </Container>
  );
});

interface PartnerLogoProps {
  /**
   * May be absent; the panel is then drawn without a logo.
   */
  imageData?: RetailerBrandingData;
  isDark: boolean;
  /**
   * Derived from drawerStyles, so a style added there needs no change here.
   */
  styles: ReturnType<typeof drawerStyles>;
}

/** A logo that has no dark form stands on white. */
function PartnerLogo({ imageData, isDark, styles }: PartnerLogoProps) {
  // The light image is required in both modes: a record without it shows no logo even in the dark.
  // The empty box keeps the same distance above the first section.
  if (!imageData?.lightImageUrl) return <PlatformView style={styles.noLogo} />;
  // In the dark, a record without a dark image yields the light one on white; with a dark image it
  // takes that one, on white only if useRetailerLogo is set.
  const showDarkImage = isDark && imageData.isDarkImageExist;
  return (
    <View
      override
      screenBackground
      whiteBackground={imageData.useRetailerLogo || (isDark && !imageData.isDarkImageExist)}
      viewStyle={styles.logoBox}
    >
      <Image
        source={{ uri: showDarkImage ? imageData.darkImageUrl : imageData.lightImageUrl }}
        resizeMode="contain"
        style={styles.logo}
      />
    </View>
  );
}

/**
 * The rows marked "as const" keep their literal types; a flexDirection widened to string would not
 * fit the style types.
 */
const drawerStyles = ({ scaleX, scaleY, scaleFont }: OrientationContextProperties, { top, bottom }: EdgeInsets) => {
  // A tablet gets a narrower logo and a smaller indent of the titles, both before scaling.
  const isTablet = DeviceStore.isTablet();
  // The strip under the status bar already takes up the top inset, so the gap only fills up to 30,
  // but is never below 10. With a scale of 1, an inset of 0 gives 30, an inset of 12 gives 18, and
  // one of 47 would give -17 and so becomes 10.
  const gap = Math.max(scaleY(30) - top, scaleY(10));
  return {
    underStatusBar: { height: top }, // whose signs are white, for the header beside the panel
    list: { paddingBottom: bottom },
    noLogo: { height: gap },
    logoBox: { marginTop: gap, paddingLeft: scaleX(20) },
    logo: { width: scaleX(isTablet ? 120 : 150), height: scaleY(60) },
    sectionTitle: {
      fontSize: scaleFont(12),
      paddingVertical: scaleY(10),
      paddingLeft: scaleX(isTablet ? 32 : 40),
    },
    row: { flexDirection: "row", alignItems: "center", minHeight: 44 } as const,
    leadingColumn: { width: "10%", marginHorizontal: scaleX(10) } as const,
    entry: {
      flex: 5,
      fontSize: scaleFont(12),
      paddingVertical: scaleY(10),
      marginRight: scaleX(15),
    },
    trailingColumn: { flex: 1, marginHorizontal: scaleX(10) },
  };
};
