import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { NotificationPrefPage } from "./NotificationPrefPage";

type NotificationPrefRoutes = {
  NotificationPrefLanding: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends NotificationPrefRoutes {
      NotificationPreferences: NavigatorScreenParams<NotificationPrefRoutes> | undefined;
    }
  }
}

export function NotificationPrefStack() {
  useLanguage();
  const { drawer } = MessageConstants;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="NotificationPrefLanding"
        component={NotificationPrefPage}
        options={firstDrawerPage(drawer.notificationPreferences)}
      />
    </Stack.Navigator>
  );
}
