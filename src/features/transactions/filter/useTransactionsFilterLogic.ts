import { type FinancialAccount, useTransactionsApi } from "@/api/useTransactionsApi";
import { logTap } from "@/features/transactions/transactionEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { noFilter, TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import {
  accountOptions,
  accountTypeOptions,
  monthOptions,
  readMonths,
  type TransactionMonth,
  yearOptions,
} from "./filterOptions";
import { countingChoices, storeFilter } from "./storedFilter";

export type FilterDropDownType = "accountType" | "accounts" | "year" | "month";

export function useTransactionsFilterLogic({ navigation, route }: PageProps<"TransactionFilter">) {
  const { isFromAccount } = route.params;
  const { getAccountSummary, getTransactionalMonths } = useTransactionsApi();
  const { state, update, load } = useScreenState({
    filter: isFromAccount ? TransactionStore.accountFilter : TransactionStore.filter,
    accounts: [] as FinancialAccount[],
    months: [] as TransactionMonth[],
    /** Stays while the picker slides away. */
    dropDownType: "year" as FilterDropDownType,
    showPicker: false,
  });
  const { filter, accounts, months } = state;
  const { transactions: texts, Common } = MessageConstants;
  const events = AnalyticsEvents.transactions;
  useHeader({ title: texts.filters });

  const handleClearAllFilter = () => {
    logTap(isFromAccount ? events.accountClearFilterTapped : events.activityClearFilterTapped);
    TransactionStore.filterUpdated = false;
    update({ filter: noFilter });
  };

  const handleInitialLoad = () =>
    load(CrashContexts.transactions.filterTransactions, async () => {
      const { data } = await getAccountSummary();
      if (!data) throw new Error("The summary has no list of accounts");
      update({ accounts: data });
      update({ months: readMonths(await getTransactionalMonths()) });
    });

  useFocus((isFirst) => {
    if (!isFirst) return;
    if (countingChoices(filter).length === 0) handleClearAllFilter();
    void handleInitialLoad();
  });

  const dropDowns = {
    accountType: {
      label: texts.accountType,
      value: filter.filterAccountDisplayType || texts.allAccountTypes,
      options: accountTypeOptions(accounts),
    },
    accounts: {
      label: texts.account,
      value: filter.filterAccountId ? filter.filterAccountName : texts.allAccount,
      options: accountOptions(accounts),
    },
    year: { label: texts.year, value: filter.filterYear || texts.allYears, options: yearOptions(months) },
    month: {
      label: texts.month,
      value: filter.filterMonth || texts.allMonths,
      options: monthOptions(months, filter.filterYear),
    },
  };
  const kinds: FilterDropDownType[] = isFromAccount ? ["year", "month"] : ["accountType", "accounts", "year", "month"];
  const open = dropDowns[state.dropDownType];

  return {
    filterState: state,
    rows: kinds.map((kind) => ({ kind, ...dropDowns[kind], disabled: kind === "month" && !filter.filterYear })),
    numberOfFiltersSelected: countingChoices(filter).length,
    dropDownTitle: `${Common.select} ${open.label}`,
    dropDownArrayValue: open.options.map(({ label }) => label),
    showDropDownList: (dropDownType: FilterDropDownType) => update({ dropDownType, showPicker: true }),
    handleInitialLoad,
    hidePicker: () => update({ showPicker: false }),
    handleClearAllFilter,

    /** By position: two accounts may have one label. */
    onItemSelect(_label: string, index: number) {
      TransactionStore[isFromAccount ? "accountFilterUpdated" : "filterUpdated"] = false;
      update({ filter: { ...filter, ...open.options[index]?.changes }, showPicker: false });
    },

    handleApplyFilter() {
      if (!navigation.isFocused()) return; // the page still takes taps while it slides away
      logTap(isFromAccount ? events.accountApplyFilterTapped : events.activityApplyFilterTapped);
      storeFilter(filter, isFromAccount);
      navigation.goBack();
    },
  };
}
