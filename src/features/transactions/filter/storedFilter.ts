import { MessageConstants } from "@/i18n/MessageConstants";
import { inBackground } from "@/screen/inBackground";
import { TransactionStore } from "@/stores/TransactionStore";

export const noFilter = {
  filterAccountId: "",
  filterAccountName: "",
  filterAccountType: "",
  filterAccountDisplayType: "",
  filterMonth: "",
  filterYear: "",
  startDate: "",
  endDate: "",
};

export type Filter = typeof noFilter;

/** That of the activity, or that of one account, which has only dates. Nothing when none is counted. */
export function storedFilter(isFromAccount: boolean): Filter | undefined {
  const store = TransactionStore;
  if ((isFromAccount ? store.accountNumberOfFiltersSelected : store.numberOfFiltersSelected) === 0) return undefined;
  if (isFromAccount) {
    return {
      ...noFilter,
      filterMonth: store.accountFilterMonth,
      filterYear: store.accountFilterYear,
      startDate: store.accountStartDate,
      endDate: store.accountEndDate,
    };
  }
  const names = Object.keys(noFilter) as (keyof Filter)[];
  return Object.fromEntries(names.map((name) => [name, store[name]])) as Filter;
}

/** The fields of each choice that counts. */
export function countingChoices(filter: Filter): Partial<Filter>[] {
  const { allAccount, allAccountTypes } = MessageConstants.transactions;
  const { filterAccountId, filterAccountName, filterAccountType, filterAccountDisplayType } = filter;
  const { filterMonth, filterYear, startDate, endDate } = filter;
  return [
    !!filterAccountName && filterAccountName !== allAccount && { filterAccountId, filterAccountName },
    !!filterAccountDisplayType &&
      filterAccountDisplayType !== allAccountTypes && { filterAccountType, filterAccountDisplayType },
    !!filterMonth && { filterMonth },
    !!filterYear && { filterYear, startDate, endDate },
  ].filter((choice) => choice !== false);
}

/** There is one filter at a time: that of the other scope goes. */
export function storeFilter(filter: Filter, isFromAccount: boolean) {
  const store = TransactionStore;
  const choices = countingChoices(filter);
  const wasActivityFiltered = store.numberOfFiltersSelected > 0;
  inBackground(store.clear()); // the fields are empty at once, only the dashboard's stored card takes time
  if (!isFromAccount) {
    Object.assign(store, ...choices);
    store.numberOfFiltersSelected = choices.length;
    store.filterUpdated = true;
    return;
  }
  store.accountFilterMonth = filter.filterMonth;
  store.accountFilterYear = filter.filterYear;
  store.accountStartDate = filter.startDate;
  store.accountEndDate = filter.endDate;
  store.accountNumberOfFiltersSelected = choices.length;
  store.accountFilterUpdated = true;
  if (wasActivityFiltered) store.reloadActivityList.isReload = true;
}
