import type { NavigatorScreenParams } from "@react-navigation/native";
import type { BreachAction } from "@/api/useBreachApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstCardPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { ActionDetailsPage } from "./actions/ActionDetailsPage";
import { BreachLandingPage } from "./BreachLandingPage";
import { BreachDetailsPage } from "./details/BreachDetailsPage";

type BreachRoutes = {
  BreachLanding: undefined;
  /** The alerts' stack holds this page too, and opens it with `isFromAlertDetail`. */
  BreachDetails: { selectedBreachId: number | string; selectedBreachName: string; isFromAlertDetail: boolean };
  ActionDetails: { action: BreachAction };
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
        component={BreachLandingPage}
        options={firstCardPage(MessageConstants.Breach.title)}
      />
      <Stack.Screen name="BreachDetails" component={BreachDetailsPage} />
      <Stack.Screen
        name="ActionDetails"
        component={ActionDetailsPage}
        options={titled(MessageConstants.Breach.actionTitle)}
      />
    </Stack.Navigator>
  );
}
