import { TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Images } from "@/tables/Images";
import type { Navigation } from "@/tables/routes";
import { BottomTabScreen } from "@/tables/ScreenNames";
import { Image } from "@/ui/icons/Image";
import { getHeaderFontIconSize } from "@/utils/icons";
import { headerTouchable } from "./HeaderButton";

/** The back button of the drawer's pages: it leads to the home tab, not to the page before. */
export const renderHeaderLeft = (navigation: Pick<Navigation, "navigate">) => (
  <TouchableOpacity
    onPress={() => navigation.navigate(BottomTabScreen.home)}
    accessibilityRole={AppAccessibilityRole.button}
    accessibilityLabel={AccessibilityConstants.Common.backButton}
    style={headerTouchable}
  >
    <Image source={Images.whiteBackIcon} style={{ width: getHeaderFontIconSize(false) }} />
  </TouchableOpacity>
);
