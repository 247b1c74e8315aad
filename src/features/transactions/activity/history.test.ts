import { useAccountDetailsLogic } from "@/features/transactions/accounts/useAccountDetailsLogic";
import { noFilter, TransactionStore } from "@/stores/TransactionStore";
import { gateway } from "@/test/gateway";
import { linkedAccount } from "@/test/linkedAccount";
import { renderLogic } from "@/test/renderLogic";
import { useActivityLogic } from "./useActivityLogic";
import type { HistoryState } from "./useTransactionHistory";

const names = (count: number, prefix = "") => Array.from({ length: count }, (_row, index) => `${prefix}${index}`);
const shown = ({ rows }: HistoryState) => rows.map(({ description }) => description);
const offsets = () => gateway.requests("transaction-history").map((body) => (body as { offset: string }).offset);

/** `before` may hold a page back, or fail it. */
function history(all: string[], before: (offset: string) => unknown = () => {}) {
  const page = async ({ offset }: { offset: string }) => {
    await before(offset);
    const data = all.slice(Number(offset), Number(offset) + 10).map((description) => ({ description }));
    return { data, metadata: { "num-total": `${all.length}` } };
  };
  gateway.answers({ "transaction-history": page });
}

const failAt = (failing: string) => (offset: string) => offset === failing && Promise.reject(new Error("Cut off"));

const openAccount = () =>
  renderLogic(useAccountDetailsLogic, {
    route: { params: { selectedAccountDetails: linkedAccount("A1"), isMxUserActivated: true } },
  });

beforeEach(async () => {
  device.reset();
  await TransactionStore.clear();
});

test.each([
  [7, 7, ["0"]],
  [10, 10, ["0", "10"]],
  [25, 20, ["0", "10", "20"]],
])("of %i transactions the first view has %i, and the ends of the list bring the rest", async (total, first, asked) => {
  history(names(total));
  const screen = await renderLogic(useActivityLogic);
  expect(shown(screen.logic.activityState)).toEqual(names(first));
  expect(screen.logic.activityState.limitReached).toBe(false);
  for (const _end of [1, 2]) await screen.act((logic) => logic.loadMoreActivity());
  expect(shown(screen.logic.activityState)).toEqual(names(total));
  expect(screen.logic.activityState).toMatchObject({ totalRecords: total, limitReached: true, hideFilter: false });
  expect(offsets()).toEqual(asked);
});

test.each(["10", "20"])(
  "the page at %s fails, and so does a refresh: the end of the list asks for nothing until the user tries again",
  async (offset) => {
    history(names(25), failAt(offset));
    const screen = await renderLogic(useActivityLogic);
    await screen.act((logic) => logic.loadMoreActivity());
    history(names(25), failAt("0"));
    await screen.act((logic) => logic.onRefresh());
    expect(shown(screen.logic.activityState)).toEqual(names(Number(offset)));
    expect(screen.logic.activityState.hasError).toBe(true);
    const before = offsets().length;
    await screen.act((logic) => logic.loadMoreActivity());
    expect(offsets()).toHaveLength(before);
    history(names(25));
    await screen.act((logic) => logic.retry());

    for (const _end of [1, 2]) await screen.act((logic) => logic.loadMoreActivity());
    expect(shown(screen.logic.activityState)).toEqual(names(25));
    expect(new Set(device.telemetry.errors)).toEqual(new Set(["Get Activity"]));
  },
);

test("a page under way is asked for once, and dropped when a reload has overtaken it", async () => {
  let release = () => {};
  history(names(35, "old "), (offset) => offset === "20" && new Promise<void>((resolve) => (release = resolve)));
  TransactionStore.reloadActivityList.isReload = true; // from before the page was there
  const screen = await renderLogic(useActivityLogic);
  for (const _end of [1, 2]) await screen.act((logic) => void logic.loadMoreActivity());
  expect(offsets()).toEqual(["0", "10", "20"]);

  history(names(3, "new "));
  await screen.act(() => (TransactionStore.reloadActivityList.isReload = true));
  await screen.act(() => release());
  expect(shown(screen.logic.activityState)).toEqual(names(3, "new "));
  expect(screen.logic.activityState).toMatchObject({ totalRecords: 3, processing: false });
  expect(TransactionStore.reloadActivityList.isReload).toBe(false);
});

test("an answer without rows empties the list; a reload brings the activity's filter back, a refresh the account's", async () => {
  history(names(3));
  const activity = await renderLogic(useActivityLogic);
  gateway.answers({ "transaction-history": {} });
  await activity.act((logic) => logic.onRefresh());
  expect(activity.logic.activityState).toMatchObject({ rows: [], totalRecords: 0, hideFilter: true });
  const account = await openAccount();
  const hidden = () => [activity.logic.activityState.hideFilter, account.logic.accountDetailsState.hideFilter];

  history(names(3));
  await activity.act((logic) => logic.onRefresh());
  TransactionStore.accountFilterUpdated = true;
  await account.navigation.blur().then(account.navigation.focus);
  expect(hidden()).toEqual([true, true]);

  await account.act((logic) => logic.onRefresh());
  TransactionStore.filterUpdated = true;
  await activity.navigation.blur().then(activity.navigation.focus);
  expect(hidden()).toEqual([false, false]);
});

test("a filter that leaves no rows stays in reach, but only on its own page", async () => {
  history([]);
  TransactionStore.accountFilter = { ...noFilter, filterYear: "2024" };
  const [activity, account] = [await renderLogic(useActivityLogic), await openAccount()];
  expect(activity.logic.activityState.hideFilter).toBe(true);
  expect(account.logic.accountDetailsState.hideFilter).toBe(false);
});

test("an account's filter whose request fails leaves the failure in the place of the unfiltered rows", async () => {
  history(names(35));
  const screen = await openAccount();
  Object.assign(TransactionStore, {
    accountFilterUpdated: true,
    accountFilter: { ...noFilter, startDate: "01-2024-01" },
  });
  history([], failAt("0"));
  await screen.navigation.blur().then(screen.navigation.focus);
  const failed = { rows: [], totalRecords: 0, hasError: true, processing: false };
  expect(screen.logic.accountDetailsState).toMatchObject(failed);

  history(names(25, "2024: "));
  await screen.act((logic) => logic.retry());
  expect(screen.logic.accountDetailsState.hasError).toBe(false);
  expect(shown(screen.logic.accountDetailsState)).toEqual(names(20, "2024: "));
});
