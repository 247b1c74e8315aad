import type { StackNavigationOptions } from "@react-navigation/stack";
import { deviceInfo } from "@/platform/deviceInfo";
import { os } from "@/platform/os";
import { windowSize } from "@/platform/windowSize";
import { Colors } from "@/tables/Colors";
import { View } from "@/ui/base/View";
import { Fonts } from "@/ui/theme/fonts";
import { renderBackArrow } from "./BackArrow";
import { statusBarHeight } from "./statusBarHeight";
import { WhiteStatusBar } from "./WhiteStatusBar";

function headerHeight(isTablet: boolean) {
  if (os === "android") return (isTablet ? 80 : 60) + statusBarHeight();
  if (isTablet) return 130;
  return windowSize.current().height <= 736 ? 80 : 100;
}

const wholeBar = { flex: 1 };

/** The options of a stack's own header: a dark bar in both modes. */
export function navigationHeader(): StackNavigationOptions {
  const isTablet = deviceInfo.isTablet();
  return {
    title: "", // else a page without a title of its own shows its route's name
    headerStyle: { height: headerHeight(isTablet) },
    // Options don't follow a change of the mode, a component does.
    headerBackground: () => (
      <View navigationHeader enforceChildProperties viewStyle={wholeBar}>
        <WhiteStatusBar />
      </View>
    ),
    headerTintColor: Colors.white,
    headerTitleStyle: {
      fontFamily: Fonts.OpenSansMedium,
      fontWeight: isTablet ? "400" : "300",
      fontSize: isTablet ? 32 : 16,
    },
    headerRightContainerStyle: { paddingRight: 10 },
    headerLeftContainerStyle: { paddingLeft: 10 },
    headerLeft: renderBackArrow,
    headerShadowVisible: false,
    gestureEnabled: false,
    // In a browser a page that fills the window would grow with its content, and push its footer out of sight.
    cardStyle: { flex: 1 },
  };
}
