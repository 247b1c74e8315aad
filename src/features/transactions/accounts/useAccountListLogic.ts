import { useNavigation } from "@react-navigation/native";
import { type FinancialAccount, useTransactionsApi } from "@/api/useTransactionsApi";
import { AppConstants } from "@/config/AppConstants";
import { logAction, logTap } from "@/features/transactions/transactionEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { attempt } from "@/screen/attempt";
import { inBackground } from "@/screen/inBackground";
import { loadSilently } from "@/screen/loadSilently";
import { silent } from "@/screen/notify";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { institutionGroups } from "./institutionGroups";

const PreferencesDropDownType = { setAlertPreferences: 0, deleteAccounts: 1 };

/** Milliseconds that the back end needs to fetch a new account from the aggregator. */
const aggregatorsDelay = 12_000;

const noAccounts: FinancialAccount[] = [];

export function useAccountListLogic() {
  const navigation = useNavigation();
  const { getUserStatus, getUserData, getAccountSummary } = useTransactionsApi();
  const { state, update, refresh } = useScreenState({
    accounts: noAccounts,
    isMxUserActivated: false,
    showPicker: false,
  });
  const financialInstitutionList = institutionGroups(state.accounts);
  const events = AnalyticsEvents.transactions;
  const contexts = CrashContexts.transactions;

  const getAccountSummaryData = async () => {
    const accounts = await loadSilently(
      contexts.getAccounts,
      async () => (await getAccountSummary()).data ?? noAccounts,
    );
    update({ accounts: accounts ?? noAccounts, hasError: !accounts, finishedLoading: true });
  };

  const loadAccounts = async () => {
    const askStatus = async () => {
      const { isSuccess, userStatus } = await getUserStatus();
      if (isSuccess && userStatus === AppConstants.transactions.mxStatusCode) update({ isMxUserActivated: true });
    };
    if (!(await attempt(contexts.getAccountSummary, askStatus, silent)))
      return update({ hasError: true, finishedLoading: true });
    await getAccountSummaryData();
    TransactionStore.reloadAccountList = false;
  };

  const showAddedAccount = async () => {
    await getAccountSummaryData();
    TransactionStore.mxAccountAdded = false;
    TransactionStore.reloadActivityList.isReload = true;
  };

  /** The wait goes on when the screen closes, and no pull to refresh waits for it. */
  const loadAfterLink = async () => {
    if (await attempt(contexts.getAccountSummary, getUserData, silent)) {
      inBackground(clock.pause(aggregatorsDelay).then(showAddedAccount));
    } else await showAddedAccount();
  };

  const handleInitialLoad = () => (TransactionStore.mxAccountAdded ? loadAfterLink() : loadAccounts());

  useFocus((isFirst) => {
    if (!isFirst && !TransactionStore.reloadAccountList && !TransactionStore.mxAccountAdded) return;
    update({ finishedLoading: false });
    void handleInitialLoad();
  });

  const hidePicker = () => update({ showPicker: false });
  const { setAlertPreferences, deleteAccounts } = MessageConstants.transactions;

  return {
    accountListState: state,
    financialInstitutionList,
    dropDownArrayValue: [setAlertPreferences, deleteAccounts],
    hidePicker,
    onRefresh: () => refresh(handleInitialLoad),

    openAddAccount() {
      logTap(events.addAccountTapped);
      navigation.navigate("AddAccount", { isFromReconnect: false });
    },

    showAccountDetails(selectedAccountDetails: FinancialAccount) {
      logAction(events.viewAccountDetails);
      navigation.navigate("AccountDetails", { selectedAccountDetails, isMxUserActivated: state.isMxUserActivated });
    },

    showPreference() {
      logAction(events.preferencesSelected);
      update({ showPicker: true });
    },

    onItemSelect(_label: string, index: number) {
      hidePicker();
      if (index === PreferencesDropDownType.setAlertPreferences) {
        logAction(events.setAlertPreferencesSelected);
        navigation.navigate("AlertPreference", { accountItems: state.accounts });
      } else if (index === PreferencesDropDownType.deleteAccounts) {
        logAction(events.deleteAccountSelected);
        navigation.navigate("DeleteAccounts", { financialInstitutionList });
      }
    },
  };
}
