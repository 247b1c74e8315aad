import { type NavigatorScreenParams, useIsFocused } from "@react-navigation/native";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { BusinessStore } from "@/stores/BusinessStore";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { SupportLandingPage } from "./SupportLandingPage";
import { SupportTabPage } from "./SupportTabPage";

type SupportRoutes = {
  SupportLanding: undefined;
  BusinessLanding: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends SupportRoutes {
      Support: NavigatorScreenParams<SupportRoutes> | undefined;
    }
  }
}

const hasBusinessSupport = () =>
  ConfigService.isCorvaneBusinessApp() &&
  (BusinessStore.isBusinessCyberClaimSupport ||
    BusinessStore.isBusinessBreachFulfillmentSupport ||
    BusinessStore.isBusinessIncidentResponseForensics);

export function SupportStackFlow() {
  useLanguage();
  useIsFocused(); // Its one page is chosen anew at each visit: the services may have changed.
  const header = firstTabPage(MessageConstants.drawer.support);
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      {hasBusinessSupport() ? (
        <Stack.Screen name="BusinessLanding" component={SupportTabPage} options={header} />
      ) : (
        <Stack.Screen name="SupportLanding" component={SupportLandingPage} options={header} />
      )}
    </Stack.Navigator>
  );
}
