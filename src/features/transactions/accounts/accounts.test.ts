import { TransactionStore } from "@/stores/TransactionStore";
import { gateway } from "@/test/gateway";
import { linkedAccount } from "@/test/linkedAccount";
import { renderLogic } from "@/test/renderLogic";
import { institutionGroups } from "./institutionGroups";
import { useAccountDetailsLogic } from "./useAccountDetailsLogic";
import { useAccountListLogic } from "./useAccountListLogic";
import { useDeleteAccountsLogic } from "./useDeleteAccountsLogic";
import { useEditAccountsLogic } from "./useEditAccountsLogic";

const checking = linkedAccount("A1", { smallLogoUrl: "  " });
const card = linkedAccount("A2", {
  memberId: "M2",
  memberName: "Harbor",
  smallLogoUrl: "https://harbor.example/a.png",
});
const savings = linkedAccount("A3", { memberId: "M3" });
const fails = () => Promise.reject(new Error("Cut off"));
const flags = () => [TransactionStore.reloadAccountList, TransactionStore.reloadActivityList.isReload];
const alerts = () => device.alert.open.map(({ message }) => message);

beforeEach(() => {
  device.reset();
  Object.assign(TransactionStore, { reloadAccountList: false, mxAccountAdded: false, updateDashboardStats: false });
  TransactionStore.reloadActivityList.isReload = false;
  jest.spyOn(device.clock, "pause").mockResolvedValue();
  gateway.answers({
    getUserStatus: { isSuccess: true, userStatus: "Activated" },
    "account-summary": { data: [checking, card, savings] },
  });
});

describe("the list", () => {
  test("groups by the institution's name, and a failed summary empties the groups", async () => {
    const screen = await renderLogic(useAccountListLogic);
    expect(screen.logic.financialInstitutionList).toEqual([
      { title: { memberId: "M1", memberName: "Lantern", smallLogoUrl: "" }, data: [checking, savings] },
      { title: { memberId: "M2", memberName: "Harbor", smallLogoUrl: card.smallLogoUrl }, data: [card] },
    ]);
    gateway.answers({ getUserStatus: {}, "account-summary": fails });
    await screen.act((logic) => logic.onRefresh());
    expect(screen.logic.financialInstitutionList).toEqual([]);
    expect(screen.logic.accountListState.isMxUserActivated).toBe(true);
    expect(device.telemetry.errors).toEqual(["Get Accounts"]);
  });

  test("a failed status loads no summary, and the next focus tries again", async () => {
    TransactionStore.reloadAccountList = true;
    gateway.answers({ getUserStatus: fails });
    const screen = await renderLogic(useAccountListLogic);
    expect(screen.logic.accountListState).toMatchObject({ finishedLoading: true, accounts: [] });
    gateway.answers({ getUserStatus: { userStatus: "Activated" } });
    for (const _return of [1, 2]) await screen.navigation.blur().then(screen.navigation.focus);
    expect(gateway.requests("account-summary")).toHaveLength(1);
    expect(screen.logic.accountListState.isMxUserActivated).toBe(false);
  });

  test.each([
    ["after the wait", {}, [[12_000]]],
    ["at once when the user's data fail", fails, []],
  ])("a new link shows %s, and the activity follows", async (_when, getUserData, pauses) => {
    let endWait = () => {};
    const pause = jest.spyOn(device.clock, "pause").mockReturnValue(new Promise((resolve) => (endWait = resolve)));
    gateway.answers({ getUserData });
    TransactionStore.mxAccountAdded = true;
    const screen = await renderLogic(useAccountListLogic);
    expect(pause.mock.calls.filter(([milliseconds]) => milliseconds === 12_000)).toEqual(pauses);
    expect(screen.logic.accountListState.finishedLoading).toBe(pauses.length === 0);
    await screen.act(() => endWait());
    expect(screen.logic.accountListState.accounts).toHaveLength(3);
    expect(TransactionStore).toMatchObject({ mxAccountAdded: false, reloadActivityList: { isReload: true } });
  });

  test("a new link whose accounts can't be loaded shows them at the next visit", async () => {
    const summary = { data: [checking] };
    gateway.answers({ getUserData: {}, "account-summary": fails });
    TransactionStore.mxAccountAdded = true;
    const screen = await renderLogic(useAccountListLogic);
    expect(screen.logic.accountListState).toMatchObject({ hasError: true, accounts: [] });
    gateway.answers({ getUserStatus: {}, "account-summary": summary });
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(screen.logic.accountListState).toMatchObject({ hasError: false, accounts: [checking] });
  });
});

describe("a nickname", () => {
  async function save(typed: string, answer: unknown) {
    gateway.answers({ "account-nickname": answer });
    const screen = await renderLogic(useEditAccountsLogic, { route: { params: { selectedAccountItem: checking } } });
    await screen.act((logic) => logic.handleNicknameChange(typed));
    await screen.act((logic) => logic.saveNickNameFunc());
    return screen;
  }

  test("is sent untrimmed, up to 100 characters, and never empty", async () => {
    await save("", {});
    const screen = await save(` ${"n".repeat(100)}`, { "status-code": "200", message: "Success" });
    expect(gateway.requests("account-nickname")).toEqual([{ AccountId: "A1", nickname: ` ${"n".repeat(99)}` }]);
    await screen.act((logic) => logic.saveNickNameFunc()); // by the return key, while the page slides away
    expect(screen.navigation.pop.mock.calls).toEqual([[2]]);
    expect(flags()).toEqual([true, true]);
  });

  async function openEditor() {
    const page = await renderLogic(useAccountDetailsLogic, {
      route: { params: { selectedAccountDetails: checking, isMxUserActivated: true } },
    });
    await page.act((logic) => logic.onEditButtonPress());
    const params = page.navigation.navigate.mock.lastCall?.[1];
    const editor = await renderLogic(useEditAccountsLogic, { route: { params } });
    await editor.act((logic) => logic.handleNicknameChange("Bills"));
    return { page, editor };
  }
  const renamed = { ...checking, "account-nickname": "Bills" };

  test("that is saved after Back stands on the account's page", async () => {
    let answer = () => {};
    const late = new Promise((resolve) => (answer = () => resolve({ "status-code": "200", message: "Success" })));
    gateway.answers({ "account-nickname": () => late });
    const { page, editor } = await openEditor();
    await editor.act((logic) => void logic.saveNickNameFunc());
    editor.unmount();
    await page.act(() => answer());
    expect(page.navigation.setParams).toHaveBeenCalledWith({ selectedAccountDetails: renamed });
  });

  test("that turns out to be saved when the connection is back stands on the account's page", async () => {
    const { page, editor } = await openEditor();
    const lost = () => Promise.reject(new TypeError("Network request failed"));
    gateway.answers({ "account-nickname": lost, "account-summary": lost });
    await editor.act((logic) => logic.saveNickNameFunc());
    editor.unmount();
    expect(page.navigation.setParams).not.toHaveBeenCalled();
    gateway.answers({ "account-summary": { data: [renamed] } });
    await page.navigation.focus();
    expect(page.navigation.setParams).toHaveBeenCalledWith({ selectedAccountDetails: renamed });
  });

  test.each([
    [{ "status-code": "200", message: "success" }],
    [{ "status-code": "404", message: "Success" }],
    [{}],
    [fails],
  ])("isn't saved by the answer %j", async (answer) => {
    const screen = await save("Household", answer);
    expect(screen.navigation.pop).not.toHaveBeenCalled();
    expect(alerts()).toEqual(["Something went wrong. Please try again!"]);
    expect(device.telemetry.errors).toEqual(answer === fails ? ["Save Account"] : []);
  });
});

describe("a removal", () => {
  const financialInstitutionList = institutionGroups([checking, card, savings]);

  async function removeLantern(answers: Record<string, unknown>) {
    gateway.answers(answers);
    const screen = await renderLogic(useDeleteAccountsLogic, { route: { params: { financialInstitutionList } } });
    await screen.act((logic) =>
      logic.deleteFinancialInstitutionTapped({ memberId: "M1", memberName: "Lantern", smallLogoUrl: "" }),
    );
    await screen.act((logic) => logic.deleteFinancialInstitutionFunc());
    return screen.logic.deleteAccountsState.financialInstitutionListArray;
  }

  test("shows what the summary has left, without logos", async () => {
    const groups = await removeLantern({
      deleteMember: { isSuccess: true },
      "account-summary": { data: [card, savings] },
    });
    expect(gateway.requests("deleteMember")).toEqual([{ id: "M1" }]);
    expect(groups.map(({ title }) => Object.values(title))).toEqual([
      ["M2", "Harbor", ""],
      ["M3", "Lantern", ""],
    ]);
  });

  test("shows although the summary after it fails", async () => {
    const groups = await removeLantern({ deleteMember: { isSuccess: true }, "account-summary": fails });
    expect(groups.map(({ title }) => title.memberId)).toEqual(["M3", "M2"]);
    expect([...flags(), TransactionStore.updateDashboardStats]).toEqual([true, true, true]);
    expect(alerts()).toEqual([]);
  });

  test("is found done although nothing is linked any more", async () => {
    expect(await removeLantern({ deleteMember: {}, "account-summary": { data: null } })).toEqual([]);
    expect(alerts()).toEqual([]);
  });

  test.each([[{ isSuccess: false }], [{}], [fails]])("changes nothing on the answer %j", async (deleteMember) => {
    expect(await removeLantern({ deleteMember })).toBe(financialInstitutionList);
    expect(alerts()).toEqual(["Something went wrong. Please try again!"]);
  });
});
