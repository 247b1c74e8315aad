import { useEditAccountsLogic } from "@/features/transactions/accounts/useEditAccountsLogic";
import { useAlertPreferenceLimitLogic } from "@/features/transactions/alertPreferences/useAlertPreferenceLimitLogic";
import { localBackEnd } from "@/test/localBackEnd";
import { openAccount } from "@/test/openAccount";
import { renderLogic } from "@/test/renderLogic";
import { openContact } from "./accountWrites";
import { holdNext, press } from "./playWrite";
import { openAccounts, openLimits } from "./transactionWrites";
import { openEmployees } from "./workforceWrites";

beforeEach(() => {
  device.reset();
  device.clock.pause = async () => {};
});
afterEach(() => jest.restoreAllMocks());

test("a name and a phone number that are saved one right after the other both stay", async () => {
  await openAccount("nora");
  const name = await openContact("name", 0, "Norah");
  const phone = await openContact("phone", 0, "5855550177");
  const release = holdNext("saveContactInformation", "request");
  for (const { tap } of [name, phone]) await press(tap);
  await release();
  expect(localBackEnd.account("nora").person).toMatchObject({ firstName: "Norah", phone: "+15855550177" });
  expect(await phone.shown()).toMatchObject({ name: "Norah Household", phone: "+15855550177" });
});

test("an employee who was just cancelled is offered a reactivation, also while the list still loads", async () => {
  await openAccount("bruno");
  const { list, employeeNamed } = await openEmployees();
  const ada = employeeNamed("Ada");
  await list.act((logic) => logic.handleEmployeeTap(ada));
  const release = holdNext("GetEmployeeDetails");
  await press(() => list.logic.sheet.onPress(1));
  await press(() => list.logic.handleEmployeeTap(ada));
  expect(list.logic.sheet.showActionSheet).toBe(false);
  await release();
  expect(list.logic.sheet).toMatchObject({ showActionSheet: true, options: ["Cancel", "Reactivate Employee"] });
});

test("the seat of an employee who was just cancelled is free at once, also while the list still loads", async () => {
  await openAccount("bruno");
  localBackEnd.change("bruno", { seats: 4 });
  const { list, employeeNamed } = await openEmployees();
  await list.act((logic) => logic.handleEmployeeTap(employeeNamed("Ada")));
  const release = holdNext("GetEmployeeDetails");
  await press(() => list.logic.sheet.onPress(1));
  await press(() => list.logic.handleEmployeeTap(employeeNamed("Finn")));
  await release();
  await press(() => list.logic.sheet.onPress(1));
  expect(localBackEnd.account("bruno").employees.find(({ firstName }) => firstName === "Finn")?.status).toBe("Pending");
});

test("a list of accounts that was asked for before a new nickname doesn't bring the old name back", async () => {
  await openAccount("nora");
  const { list, accounts } = await openAccounts();
  await list.navigation.focus();
  const [selectedAccountItem] = accounts;
  if (!selectedAccountItem) throw new Error("No account is linked");
  const editor = await renderLogic(useEditAccountsLogic, { route: { params: { selectedAccountItem } } });
  await editor.act((logic) => logic.handleNicknameChange("Bills"));
  const release = holdNext("account-summary");
  await press(() => list.logic.onRefresh());
  await press(() => editor.logic.saveNickNameFunc());
  await release();
  expect(list.logic.accountListState.accounts[0]?.["account-nickname"]).toBe("Bills");
});

type Limits = Pick<Awaited<ReturnType<typeof openLimits>>["page"], "logic" | "navigation">;
async function setLimit({ logic, navigation }: Limits, value: string) {
  const [row] = logic.cards[0]?.accountsList ?? [];
  if (!row) throw new Error("The card has no limit");
  await logic.onAccountLimitPress(row);
  return navigation.navigate.mock.lastCall?.[1].onCallback({ ...row, "setting-value": value });
}

/** The page of the second kind, from the list that was left for the first. */
async function openSecondLimits(list: Awaited<ReturnType<typeof openLimits>>["list"]) {
  await list.navigation.focus();
  await list.act((logic) => {
    const [, second] = logic.alertPreferenceState.dataSet.getAccountData;
    return second && logic.onItemTap(second);
  });
  const params = list.navigation.navigate.mock.lastCall?.[1];
  return renderLogic(useAlertPreferenceLimitLogic, { route: { params } });
}

/** Those of the first two kinds for all accounts together. */
const heldLimits = () =>
  localBackEnd
    .account("nora")
    .finances.limits.filter(({ accountId }) => accountId === null)
    .map(({ value }) => value)
    .slice(0, 2);

test("a limit that is set while another one is still being saved leaves that one alone", async () => {
  await openAccount("nora");
  const { list, page } = await openLimits();
  const release = holdNext("setAlertPreferences", "request");
  await press(() => setLimit(page, "725"));
  const other = await openSecondLimits(list);
  await press(() => setLimit(other, "50"));
  await release();
  expect(heldLimits()).toEqual([725, 50]);
});

test("a limit that turns out to be saved when the connection is back shows on its open page", async () => {
  await openAccount("nora");
  const { list, page } = await openLimits();
  const limit = () => page.logic.cards[0]?.accountsList[0]?.["setting-value"];
  localBackEnd.answer("setAlertPreferences", { lost: true, times: 1 });
  localBackEnd.answer("get-alert-preference", { drop: true, times: 1 });
  await press(() => setLimit(page, "725"));
  expect(limit()).toBe("500");
  await list.navigation.focus();
  expect(limit()).toBe("725");
});

test("a limit that waits for one that is refused is saved without it", async () => {
  await openAccount("nora");
  const { list, page } = await openLimits();
  const other = await openSecondLimits(list);
  const [before] = heldLimits();
  localBackEnd.answer("setAlertPreferences", { status: 500, times: 1 });
  await press(() => {
    void setLimit(page, "725");
    void setLimit(other, "50");
  });
  expect(heldLimits()).toEqual([before, 50]);
});
