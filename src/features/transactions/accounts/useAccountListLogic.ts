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
import { Refusal } from "@/screen/Refusal";
import { useReload } from "@/screen/useReload";
import { type Show, useScreenState } from "@/screen/useScreenState";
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
  const { state, update, load, refresh, openEntry } = useScreenState({
    accounts: noAccounts,
    isMxUserActivated: false,
    showPicker: false,
  });
  const financialInstitutionList = institutionGroups(state.accounts);
  const events = AnalyticsEvents.transactions;
  const contexts = CrashContexts.transactions;

  const getAccountSummaryData = async (prepare = async () => {}) => {
    const step = async (show: Show<{ accounts: FinancialAccount[] }>) => {
      await prepare();
      show({ accounts: (await getAccountSummary()).data ?? noAccounts });
    };
    const isLoaded = await load(contexts.getAccounts, step, { keepContent: true });
    update(({ hasError }) => (hasError ? { accounts: noAccounts } : {})); // unless a newer load has its answer
    return isLoaded;
  };

  const askStatus = async () => {
    const status = await loadSilently(contexts.getAccountSummary, getUserStatus);
    if (!status) throw new Refusal(MessageConstants.Common.error);
    if (status.isSuccess && status.userStatus === AppConstants.transactions.mxStatusCode)
      update({ isMxUserActivated: true });
  };

  const showAddedAccount = async () => {
    if (!(await getAccountSummaryData())) TransactionStore.reloadAccountList = true;
    TransactionStore.mxAccountAdded = false;
    TransactionStore.reloadActivityList.isReload = true;
  };

  /** The wait goes on when the screen closes, and no pull to refresh waits for it. */
  const loadAfterLink = async () => {
    if (await attempt(contexts.getAccountSummary, getUserData, silent)) {
      inBackground(clock.pause(aggregatorsDelay).then(showAddedAccount));
    } else await showAddedAccount();
  };

  const reload = useReload(TransactionStore, "reloadAccountList", ({ isOnShow }) => {
    if (!isOnShow) update({ finishedLoading: false });
    return TransactionStore.mxAccountAdded ? loadAfterLink() : getAccountSummaryData(askStatus);
  });

  const hidePicker = () => update({ showPicker: false });
  const { setAlertPreferences, deleteAccounts } = MessageConstants.transactions;

  return {
    accountListState: state,
    financialInstitutionList,
    dropDownArrayValue: [setAlertPreferences, deleteAccounts],
    hidePicker,
    onRefresh: () => refresh(() => reload({ isOnShow: true })),

    openAddAccount() {
      logTap(events.addAccountTapped);
      navigation.navigate("AddAccount", { isFromReconnect: false });
    },

    showAccountDetails(tapped: FinancialAccount) {
      logAction(events.viewAccountDetails);
      return openEntry(({ accounts, isMxUserActivated }) => {
        const selectedAccountDetails = accounts.find((account) => account["account-id"] === tapped["account-id"]);
        if (selectedAccountDetails)
          navigation.navigate("AccountDetails", { selectedAccountDetails, isMxUserActivated });
      });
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
        return openEntry(({ accounts }) =>
          navigation.navigate("DeleteAccounts", { financialInstitutionList: institutionGroups(accounts) }),
        );
      }
    },
  };
}
