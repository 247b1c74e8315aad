import type { NavigatorScreenParams } from "@react-navigation/native";
import { BreachDetailsPage } from "@/features/breach/details/BreachDetailsPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { AlertItem } from "@/stores/AlertStore";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { AlertsLandingPage } from "./AlertsLandingPage";
import { AlertDetailsPage } from "./details/AlertDetailsPage";
import type { AlertDetailRow } from "./details/alertDetailRows";
import { SexOffenderAlertDetailPage } from "./details/SexOffenderAlertDetailPage";

type AlertsRoutes = {
  /** `tappedAt` is the moment at which a notification led here. */
  AlertsLanding: { tappedAt: number } | undefined;
  /** `selectedAlert` is the list's own record: the list sees the status that the page writes into it. */
  AlertDetails: { selectedAlert: AlertItem; isAlert: boolean };
  SexOffenderDetails: { keyValueToRender: AlertDetailRow[] };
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
        component={AlertsLandingPage}
        options={firstTabPage(MessageConstants.drawer.alerts)}
      />
      <Stack.Screen name="AlertDetails" component={AlertDetailsPage} />
      <Stack.Screen name="BreachDetails" component={BreachDetailsPage} />
      <Stack.Screen name="SexOffenderDetails" component={SexOffenderAlertDetailPage} />
    </Stack.Navigator>
  );
}
