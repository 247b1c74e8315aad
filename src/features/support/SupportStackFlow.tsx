import type { NavigatorScreenParams } from "@react-navigation/native";
import { useState } from "react";
import { ConfigService } from "@/config/ConfigService";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { BusinessStore } from "@/stores/BusinessStore";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstTabPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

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

/** Its one page is chosen when the tab is first opened. */
export function SupportStackFlow() {
  useLanguage();
  const [hasTabs] = useState(hasBusinessSupport);
  const header = firstTabPage(MessageConstants.drawer.support);
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      {hasTabs ? (
        <Stack.Screen name="BusinessLanding" component={NotAvailableYet} options={header} />
      ) : (
        <Stack.Screen name="SupportLanding" component={NotAvailableYet} options={header} />
      )}
    </Stack.Navigator>
  );
}
