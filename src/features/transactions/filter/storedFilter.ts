import { inBackground } from "@/screen/inBackground";
import { type Filter, noFilter, TransactionStore } from "@/stores/TransactionStore";

/** The fields of each choice that counts. */
export function countingChoices(filter: Filter): Partial<Filter>[] {
  const { filterAccountId, filterAccountName, filterAccountType, filterAccountDisplayType } = filter;
  const { filterMonth, filterYear, startDate, endDate } = filter;
  return [
    !!filterAccountId && { filterAccountId, filterAccountName },
    !!filterAccountType && { filterAccountType, filterAccountDisplayType },
    !!filterMonth && { filterMonth },
    !!filterYear && { filterYear, startDate, endDate },
  ].filter((choice) => choice !== false);
}

/** There is one filter at a time: that of the other scope goes. */
export function storeFilter(filter: Filter, isFromAccount: boolean) {
  const store = TransactionStore;
  const chosen: Filter = Object.assign({}, noFilter, ...countingChoices(filter));
  const wasActivityFiltered = countingChoices(store.filter).length > 0;
  inBackground(store.clear()); // the fields are empty at once, only the dashboard's stored card takes time
  if (isFromAccount) {
    store.accountFilter = chosen;
    store.accountFilterUpdated = true;
    if (wasActivityFiltered) store.reloadActivityList.isReload = true;
  } else {
    store.filter = chosen;
    store.filterUpdated = true;
  }
}
