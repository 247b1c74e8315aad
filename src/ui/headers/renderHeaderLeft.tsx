import { TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { Image } from "@/ui/icons/Image";
import { AppAccessibilityRole } from "@/ui/tables/AppAccessibilityRole";
import { Images } from "@/ui/tables/Images";
import { BottomTabScreen } from "@/ui/tables/ScreenNames";

const around = { padding: 10 };

/** The back button of the drawer's pages: it leads to the home tab, not to the page before. */
export const renderHeaderLeft = (navigation: { navigate: (route: string) => void }) => (
  <TouchableOpacity
    onPress={() => navigation.navigate(BottomTabScreen.home)}
    accessibilityRole={AppAccessibilityRole.button}
    accessibilityLabel={AccessibilityConstants.Common.backButton}
    style={around}
  >
    <Image source={Images.whiteBackIcon} />
  </TouchableOpacity>
);
