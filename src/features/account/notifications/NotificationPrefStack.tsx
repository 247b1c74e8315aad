import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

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
        component={NotAvailableYet}
        options={firstDrawerPage(drawer.notificationPreferences)}
      />
    </Stack.Navigator>
  );
}
