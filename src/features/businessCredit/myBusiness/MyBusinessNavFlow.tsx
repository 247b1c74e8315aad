import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type MyBusinessRoutes = {
  /** One of `AppConstants.Dashboard`. */
  AddBusiness: { selectedCreditType: string };
  SearchBusiness: undefined;
  NameAddress: undefined;
  ContactInfoBusiness: undefined;
  ReviewBusiness: undefined;
  ConnectBusiness: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends MyBusinessRoutes {
      MyBusiness: NavigatorScreenParams<MyBusinessRoutes> | undefined;
    }
  }
}

/** Ties the subscriber's business to a bureau. The Home tab and the Credit tab each mount it. */
export function MyBusinessNavFlow() {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Group screenOptions={titled(MessageConstants.businessCredit.addBusiness)}>
        <Stack.Screen name="AddBusiness" component={NotAvailableYet} />
        <Stack.Screen name="SearchBusiness" component={NotAvailableYet} />
        <Stack.Screen name="NameAddress" component={NotAvailableYet} />
        <Stack.Screen name="ContactInfoBusiness" component={NotAvailableYet} />
        <Stack.Screen name="ReviewBusiness" component={NotAvailableYet} />
      </Stack.Group>
      <Stack.Screen name="ConnectBusiness" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
