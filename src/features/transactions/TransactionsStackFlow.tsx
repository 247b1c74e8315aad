import type { NavigatorScreenParams } from "@react-navigation/native";
import type { FinancialAccount } from "@/api/useTransactionsApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstCardPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { AccountDetails } from "./accounts/AccountDetails";
import { DeleteAccountsPage } from "./accounts/DeleteAccountsPage";
import { EditAccountsPage } from "./accounts/EditAccountsPage";
import type { InstitutionGroup } from "./accounts/institutionGroups";
import { AlertPreferenceEditLimitPage } from "./alertPreferences/AlertPreferenceEditLimitPage";
import { AlertPreferenceLimitPage } from "./alertPreferences/AlertPreferenceLimitPage";
import { AlertPreferencePage } from "./alertPreferences/AlertPreferencePage";
import type { AlertPreferenceItem, AlertPreferencesDataSet } from "./alertPreferences/alertPreferencesDataSet";
import type { LimitRow } from "./alertPreferences/limitCards";
import { TransactionsFilterPage } from "./filter/TransactionsFilterPage";
import { AddAccountPage } from "./link/AddAccountPage";
import { TransactionsLandingPage } from "./TransactionsLandingPage";

type TransactionsRoutes = {
  TransactionsLanding: undefined;
  TransactionFilter: { isFromAccount: boolean; selectedAccount?: FinancialAccount };
  EditAccounts: { selectedAccountItem: FinancialAccount; onSaved?: (nickname: string) => void };
  AccountDetails: { selectedAccountDetails: FinancialAccount; isMxUserActivated: boolean };
  AddAccount: { isFromReconnect: boolean; accountId?: string };
  AlertPreference: { accountItems: FinancialAccount[] };
  /** The list's own objects, as in the next route: they are changed in place. */
  AlertPreferenceLimit: {
    alertPreferenceLimitData: AlertPreferencesDataSet;
    selectedAlertPreference: AlertPreferenceItem;
  };
  AlertPreferenceEditLimit: {
    data: LimitRow;
    /** Answers whether the row is saved. */
    onCallback: (row: LimitRow) => Promise<boolean>;
    isAllAccount: boolean;
    alertPreferenceLimitData: AlertPreferencesDataSet;
  };
  DeleteAccounts: { financialInstitutionList: InstitutionGroup[] };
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
        component={TransactionsLandingPage}
        options={firstCardPage(MessageConstants.drawer.transactions)}
      />
      <Stack.Screen name="TransactionFilter" component={TransactionsFilterPage} />
      <Stack.Screen name="EditAccounts" component={EditAccountsPage} />
      <Stack.Screen name="AccountDetails" component={AccountDetails} />
      <Stack.Screen name="AddAccount" component={AddAccountPage} />
      <Stack.Screen name="AlertPreference" component={AlertPreferencePage} />
      <Stack.Screen name="AlertPreferenceLimit" component={AlertPreferenceLimitPage} />
      <Stack.Screen name="AlertPreferenceEditLimit" component={AlertPreferenceEditLimitPage} />
      <Stack.Screen name="DeleteAccounts" component={DeleteAccountsPage} />
    </Stack.Navigator>
  );
}
