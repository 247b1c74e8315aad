import type { NavigatorScreenParams } from "@react-navigation/native";
import { BreachDetailsPage } from "@/features/breach/BreachDetailsPage";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type AlertsRoutes = {
  AlertsLanding: undefined;
  AlertDetails: undefined;
  SexOffenderDetails: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends AlertsRoutes {
      Alerts: NavigatorScreenParams<AlertsRoutes & Pick<Routes, "BreachDetails">> | undefined;
    }
  }
}

export function AlertsStackFlow() {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="AlertsLanding"
        component={NotAvailableYet}
        options={firstTabPage(MessageConstants.drawer.alerts)}
      />
      <Stack.Screen name="AlertDetails" component={NotAvailableYet} />
      <Stack.Screen name="BreachDetails" component={BreachDetailsPage} />
      <Stack.Screen name="SexOffenderDetails" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
