import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstCardPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type TransactionsRoutes = {
  TransactionsLanding: undefined;
  TransactionFilter: undefined;
  EditAccounts: undefined;
  AccountDetails: undefined;
  AddAccount: undefined;
  AlertPreference: undefined;
  AlertPreferenceLimit: undefined;
  AlertPreferenceEditLimit: undefined;
  DeleteAccounts: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends TransactionsRoutes {
      Transaction: NavigatorScreenParams<TransactionsRoutes> | undefined;
    }
  }
}

export function TransactionsStackFlow() {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="TransactionsLanding"
        component={NotAvailableYet}
        options={firstCardPage(MessageConstants.drawer.transactions)}
      />
      <Stack.Screen name="TransactionFilter" component={NotAvailableYet} />
      <Stack.Screen name="EditAccounts" component={NotAvailableYet} />
      <Stack.Screen name="AccountDetails" component={NotAvailableYet} />
      <Stack.Screen name="AddAccount" component={NotAvailableYet} />
      <Stack.Screen name="AlertPreference" component={NotAvailableYet} />
      <Stack.Screen name="AlertPreferenceLimit" component={NotAvailableYet} />
      <Stack.Screen name="AlertPreferenceEditLimit" component={NotAvailableYet} />
      <Stack.Screen name="DeleteAccounts" component={NotAvailableYet} />
    </Stack.Navigator>
  );
}
