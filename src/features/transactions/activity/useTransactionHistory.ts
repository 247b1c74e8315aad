import { useRef } from "react";
import { type FinancialAccount, type TransactionRecord, useTransactionsApi } from "@/api/useTransactionsApi";
import { countingChoices } from "@/features/transactions/filter/storedFilter";
import { useScreenState } from "@/screen/useScreenState";
import { noFilter, TransactionStore } from "@/stores/TransactionStore";
import { CrashContexts } from "@/tables/CrashContexts";

const pageSize = 10;

/** The pages that have come. Offset and total always belong to these rows. */
interface Pages {
  rows: TransactionRecord[];
  /** Of the last page among the rows. */
  pageOffset: number;
  totalRecords: number;
}

const noPages: Pages = { rows: [], pageOffset: 0, totalRecords: 0 };

/** The transactions of all accounts, or of the given one, page by page, under the stored filter of that scope. */
export function useTransactionHistory(account?: FinancialAccount) {
  const { getActivity } = useTransactionsApi();
  const { state, update, load, refresh } = useScreenState({ ...noPages, hideFilter: false, limitReached: false });
  // The end of the list may be reported between an answer and its drawing.
  const shown = useRef({ pages: noPages, filter: noFilter });
  const underWay = useRef<object>(undefined);
  const lastRequest = useRef<() => Promise<unknown>>(undefined);
  const hasFailed = useRef(false);

  const storedFilter = () => (account ? TransactionStore.accountFilter : TransactionStore.filter);

  const show = (pages: Pages, filter = shown.current.filter) => {
    shown.current = { pages, filter };
    update(pages);
  };

  const withPage = async (pages: Pages, pageOffset: number): Promise<Pages> => {
    const { data, metadata } = await getActivity(`${pageOffset}`, account);
    if (!data?.length) return pages;
    return { rows: [...pages.rows, ...data], pageOffset, totalRecords: Number(metadata["num-total"]) };
  };

  /** Takes the place of whatever is under way. */
  const request = async (step: (isLatest: () => boolean) => Promise<void>) => {
    const own = {};
    underWay.current = own;
    lastRequest.current = () => request(step);
    update({ hasError: false });
    const isLatest = () => underWay.current === own;
    const isLoaded = await load(CrashContexts.transactions.getActivity, () => step(isLatest), { keepContent: true });
    if (!isLatest()) return;
    hasFailed.current = !isLoaded;
    underWay.current = undefined;
    update({ processing: false });
  };

  /** Two pages, so that the first view fills the screen. */
  const loadFromStart = () =>
    request(async (isLatest) => {
      const filter = storedFilter();
      let pages = await withPage(noPages, 0);
      if (!isLatest()) return;
      if (pages.rows.length === 0 && countingChoices(filter).length === 0) update({ hideFilter: true });
      try {
        if (pages.totalRecords >= pageSize) pages = await withPage(pages, pageSize);
      } finally {
        if (isLatest()) show(pages, filter);
      }
    });

  const loadMoreActivity = async () => {
    // The words of a failure move the end of the list, which then reports it again and again.
    if (underWay.current || hasFailed.current) return;
    const { pages } = shown.current;
    const nextOffset = pages.pageOffset + pageSize;
    const limitReached = !(nextOffset < pages.totalRecords);
    if (limitReached !== state.limitReached) update({ limitReached });
    if (limitReached) return;
    await request(async (isLatest) => {
      const more = await withPage(pages, nextOffset);
      if (isLatest()) show(more);
    });
  };

  return {
    state,
    loadFromStart,
    loadMoreActivity,
    reloadList() {
      if (shown.current.filter !== storedFilter()) show(noPages); // if the load fails, they would pass for its rows
      update({ processing: true });
      return loadFromStart();
    },
    onRefresh: () => refresh(loadFromStart),
    /** Asks once more for what couldn't be loaded. */
    async retry() {
      update({ processing: true });
      await lastRequest.current?.();
    },
    emptyList: () => show(noPages),
    showFilter: () => update({ hideFilter: false }),
  };
}

export type HistoryState = ReturnType<typeof useTransactionHistory>["state"];
