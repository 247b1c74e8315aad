import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { BreachDetailsPage } from "./BreachDetailsPage";

type BreachRoutes = {
  BreachLanding: undefined;
  /** The alerts' stack holds this page too, and opens it with `isFromAlertDetail`. */
  BreachDetails: { selectedBreachId: number | string; selectedBreachName: string; isFromAlertDetail: boolean };
  ActionDetails: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends BreachRoutes {
      ExposureRadar: NavigatorScreenParams<BreachRoutes> | undefined;
    }
  }
}

export function BreachStackFlow() {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="BreachLanding"
        component={NotAvailableYet}
        options={firstTabPage(MessageConstants.Breach.title)}
      />
      <Stack.Screen name="BreachDetails" component={BreachDetailsPage} />
      <Stack.Screen name="ActionDetails" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
