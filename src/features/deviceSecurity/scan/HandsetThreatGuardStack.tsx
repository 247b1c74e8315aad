import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type PhoneScanRoutes = {
  HandsetThreatGuardLanding: undefined;
  LatestScan: undefined;
  DetailScan: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends PhoneScanRoutes {
      HandsetThreatGuard: NavigatorScreenParams<PhoneScanRoutes> | undefined;
    }
  }
}

export function HandsetThreatGuardStack() {
  useLanguage();
  const { htg } = MessageConstants.manageAccount.others;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen name="HandsetThreatGuardLanding" component={NotAvailableYet} options={firstDrawerPage(htg)} />
      <Stack.Screen name="LatestScan" component={NotAvailableYet} options={titled(htg)} />
      <Stack.Screen name="DetailScan" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
