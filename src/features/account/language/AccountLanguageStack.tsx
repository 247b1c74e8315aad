import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { AccountLanguagePage } from "./AccountLanguagePage";

type LanguageRoutes = {
  AccountLanding: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends LanguageRoutes {
      AccountLanguage: NavigatorScreenParams<LanguageRoutes> | undefined;
    }
  }
}

export function AccountLanguageStack() {
  useLanguage();
  const { drawer } = MessageConstants;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="AccountLanding"
        component={AccountLanguagePage}
        options={firstDrawerPage(drawer.accountLanguage)}
      />
    </Stack.Navigator>
  );
}
