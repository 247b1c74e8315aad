import { noFilter, TransactionStore } from "@/stores/TransactionStore";
import { gateway } from "@/test/gateway";
import { linkedAccount } from "@/test/linkedAccount";
import { renderLogic } from "@/test/renderLogic";
import { type FilterDropDownType, useTransactionsFilterLogic } from "./useTransactionsFilterLogic";

async function openFilter(isFromAccount = false) {
  const screen = await renderLogic(useTransactionsFilterLogic, { route: { params: { isFromAccount } } });
  return Object.assign(screen, {
    values: () => screen.logic.rows.map(({ value }) => value),
    apply: () => screen.act((logic) => logic.handleApplyFilter()),
    /** Gives what the picker offered. */
    async choose(kind: FilterDropDownType, index: number) {
      await screen.act((logic) => logic.showDropDownList(kind));
      const offered = screen.logic.dropDownArrayValue;
      await screen.act((logic) => logic.onItemSelect("", index));
      return offered;
    },
  });
}

beforeEach(async () => {
  device.reset();
  await TransactionStore.clear();
  TransactionStore.reloadActivityList.isReload = false;
  const data = [
    linkedAccount("A1", { "account-nickname": "Ours", "account-type": "CREDIT_CARD" }),
    linkedAccount("A2", { "account-nickname": "Ours", "account-type": "CREDIT CARD" }),
    linkedAccount("A3", { "account-nickname": "" }),
  ];
  gateway.answers({ "account-summary": { data }, "transaction-months": ["02/2023", "2/2024", "3/2024"] });
});

test("choices are stored only by Apply, and are there again at the next opening", async () => {
  const screen = await openFilter();
  expect(await screen.choose("accountType", 0)).toEqual(["CREDIT CARD", "CHECKING"]);
  expect(await screen.choose("accounts", 1)).toEqual(["Ours", "Ours", "Account A3"]);
  expect(await screen.choose("year", 0)).toEqual(["2024", "2023"]);
  expect(await screen.choose("month", 1)).toEqual(["March", "February"]);
  expect(TransactionStore.filter.filterYear).toBe("");
  await screen.apply();
  const stored = {
    filterAccountType: "CREDIT_CARD",
    filterAccountId: "A2",
    startDate: "2-2024-01",
    endDate: "2-2024-29",
  };
  expect(TransactionStore).toMatchObject({ filter: stored, filterUpdated: true });

  const again = await openFilter();
  expect(again.values()).toEqual(["CREDIT CARD", "Ours", "2024", "February"]);
  await again.choose("year", 1);
  expect(again.logic.numberOfFiltersSelected).toBe(3);
  expect(again.logic.filterState.filter).toMatchObject({ startDate: "01-2023-01", endDate: "12-2023-31" });
  await again.choose("month", 0);
  expect(again.logic.filterState.filter.endDate).toBe("2-2023-28");
  expect(TransactionStore).toMatchObject({ filter: stored, filterUpdated: false });
  expect(device.telemetry.events.map(({ name }) => name)).toEqual([
    "TransactionsClearActivityFilterTapped",
    "TransactionsActivityApplyFilterTapped",
  ]);
});

test.each(["", "Mine"])(
  "an account's filter drops that of the activity, which reloads if it had one ('%s')",
  async (name) => {
    TransactionStore.filter = { ...noFilter, filterAccountId: name && "A3", filterAccountName: name };
    const screen = await openFilter(true);
    await screen.choose("year", 0);
    await screen.apply();
    expect(TransactionStore).toMatchObject({
      accountFilter: { filterYear: "2024", startDate: "01-2024-01", endDate: "12-2024-31" },
      accountFilterUpdated: true,
      filter: noFilter,
      reloadActivityList: { isReload: name !== "" },
    });
  },
);

test.each([
  ["account-summary", 0],
  ["transaction-months", 3],
])("an empty answer of %s leaves a usable page", async (route, accounts) => {
  gateway.answers({ [route]: {} });
  const screen = await openFilter();
  expect(screen.logic.filterState.finishedLoading).toBe(true);
  expect(await screen.choose("accounts", 0)).toHaveLength(accounts);
  expect(device.telemetry.errors).toEqual(["Filter Transactions"]);
});
