import type { StackNavigationOptions } from "@react-navigation/stack";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import type { Navigation } from "@/tables/routes";
import { HeaderButton } from "@/ui/headers/HeaderButton";
import { titled } from "@/ui/headers/pageOptions";
import { Icons } from "@/ui/icons/Icons";

/** The options of a first page whose back button leads to the dashboard, from the home stack and from a tab alike. */
export const backToDashboard =
  (title: string) =>
  ({ navigation }: { navigation: Navigation }): StackNavigationOptions => ({
    ...titled(title),
    headerLeft: () => (
      <HeaderButton
        icon={Icons.materialIcon.keyboardArrowLeft}
        accessibilityLabel={AccessibilityConstants.Common.backButton}
        onPress={() => navigation.navigate("Home", { screen: "HomeLanding", pop: true })}
      />
    ),
  });
