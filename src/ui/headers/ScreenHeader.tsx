/*
 * Draws the header of a tab's first screen: the menu button and the title on the left, the state
 * of the device scan on the right. An optional back arrow goes before the menu button. The scan's
 * state comes from the header's logic hook, and the right side stays empty until a scan is
 * available. Taps act on the navigation that the caller passes in: one opens the drawer, another
 * goes to the page about the scan.
 */
import { DrawerActions } from "@react-navigation/native";
import { useContext } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { shrinkToFit } from "@/platform/shrinkToFit";
import { DeviceStore } from "@/stores/DeviceStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Images } from "@/tables/Images";
import { RouteNames } from "@/tables/RouteNames";
import type { Navigation } from "@/tables/routes";
import { BottomTabScreen } from "@/tables/ScreenNames";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { Image } from "@/ui/icons/Image";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";
import { backArrow } from "./BackArrow";
import { HeaderButton } from "./HeaderButton";
import { headerStyle } from "./headerStyle";
import { useScreenHeaderLogic } from "./useScreenHeaderLogic";
import { WhiteStatusBar } from "./WhiteStatusBar";

interface ScreenHeaderProps {
  /**
   * Has to belong to a screen inside a drawer, since the menu button sends it the action that
   * opens one.
   */
  navigation: Navigation;
  name?: string;
  /** Puts a back arrow before the menu button. */
  onBack?: () => void;
}

/** The header of a tab's first screen. */
export function ScreenHeader({ navigation, name = "", onBack }: ScreenHeaderProps) {
  // Taken whole, not only for its scales, because `headerStyle` works out the header's styles from
  // it.
  const orientation = useContext(OrientationContext);
  const { scaleX, scaleY } = orientation;
  const styles = headerStyle(orientation);
  // `isScanAvailable` decides whether the status is drawn at all, `isScanSuccess` which of its two
  // looks it has.
  const { headerState } = useScreenHeaderLogic();
  const { menuIcon } = AccessibilityConstants.ManageAccount.htg;
  return (
    <View navigationHeader enforceChildProperties viewStyle={styles.headerContainer}>
      <WhiteStatusBar />
      <View override enforceChildProperties viewStyle={layout.left}>
        {onBack && (
          <View enforceChildProperties viewStyle={layout.back}>
            <HeaderButton {...backArrow(onBack)} />
          </View>
        )}
        <TouchableOpacity
          onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
          style={layout.button}
          accessibilityRole={AppAccessibilityRole.button}
          accessibilityLabel={menuIcon}
          accessibilityHint={AccessibilityConstants.dashboard.openMenuTextHint}
        >
          <Image source={Images.menuIcon} style={DeviceStore.isTablet() && { height: scaleY(16), width: scaleX(10) }} />
        </TouchableOpacity>
        <View override enforceChildProperties viewStyle={styles.titleContainer}>
          <Text
            override
            bold
            navigationHeader
            ref={shrinkToFit}
            numberOfLines={1}
            accessibilityRole={AppAccessibilityRole.header}
            maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.smaller}
            style={styles.headerTitle}
          >
            {`${name} `}
          </Text>
        </View>
      </View>
      <View override enforceChildProperties viewStyle={layout.right}>
        {headerState.isScanAvailable && <ScanStatus isGood={headerState.isScanSuccess} navigation={navigation} />}
      </View>
    </View>
  );
}

/**
 * The result changes the symbol as well as the colour, a tick in green or an exclamation mark in
 * red, so it can be told without seeing colours. A tap goes to the drawer's navigator first and
 * names the page within it, because that page is nested there.
 */
function ScanStatus({ isGood, navigation }: { isGood: boolean; navigation: Navigation }) {
  const { scaleFont } = useContext(OrientationContext);
  const { handsetThreatGuard } = AccessibilityConstants.ManageAccount.htg;
  return (
    <TouchableOpacity
      onPress={() => navigation.navigate(BottomTabScreen.drawer, { screen: RouteNames.Drawer.HandsetThreatGuard })}
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityLabel={handsetThreatGuard}
      accessibilityHint={`${AccessibilityConstants.Common.doubleTapToViewTextHint}${handsetThreatGuard}`}
      style={[layout.button, layout.status]}
    >
      <AppThemeIcon
        materialCommunityIcon
        overrideIconColor
        greenPalette={isGood}
        redPalette={!isGood}
        name={isGood ? Icons.materialIcon.checkCircleOutline : Icons.materialCommunityIcon.exclamationThick}
        size={scaleFont(getIconSize(22))}
      />
    </TouchableOpacity>
  );
}

/**
 * The components above may use this constant although it stands below them: they read it when they
 * are drawn, after the module has run to its end. In `button` the negative margin takes back the
 * room that the padding adds, so an icon 20 wide is laid out as 20 but can be tapped over 46. That
 * area reaches 13 beyond its place on each side, and the right margin of `back` keeps the arrow
 * out of it. Change these numbers together.
 */
const layout = StyleSheet.create({
  left: { flex: 0.92, flexDirection: "row", alignItems: "center" },
  right: { flex: 0.08 },
  back: { marginLeft: -15, marginRight: 13 },
  // Larger to a finger than to the eye.
  button: { padding: 13, margin: -13 },
  status: { alignSelf: "flex-end" },
});

/**
 * A plain function for a navigator's header option. It calls no hooks itself but returns the
 * component, which then has its own place in the tree for them. Of the props it needs only
 * `navigation`, so whatever else a navigator passes is left behind.
 */
export const renderScreenHeader = (
  props: Pick<ScreenHeaderProps, "navigation">,
  name?: string,
  onBack?: () => void,
) => <ScreenHeader navigation={props.navigation} name={name} onBack={onBack} />;
