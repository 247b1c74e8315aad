import { limitKinds } from "@/../back-end/seed/finances";
import { useAccountListLogic } from "@/features/transactions/accounts/useAccountListLogic";
import { useDeleteAccountsLogic } from "@/features/transactions/accounts/useDeleteAccountsLogic";
import { useEditAccountsLogic } from "@/features/transactions/accounts/useEditAccountsLogic";
import { useActivityLogic } from "@/features/transactions/activity/useActivityLogic";
import { useAlertPreferenceLimitLogic } from "@/features/transactions/alertPreferences/useAlertPreferenceLimitLogic";
import { useAlertPreferenceLogic } from "@/features/transactions/alertPreferences/useAlertPreferenceLogic";
import type { Routes } from "@/tables/routes";
import type { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import type { Write } from "./playWrite";

type Account = ReturnType<typeof localBackEnd.account>;

/** The accounts with their names, and those of which there are transactions. */
const heldAccounts = ({ finances: { bankAccounts, transactions } }: Account) => {
  const nameOf = ({ nickname, name }: { nickname?: string; name: string }) => nickname || name;
  const active = bankAccounts.filter(({ id }) => transactions.slice(0, 10).some(({ accountId }) => accountId === id));
  return { accounts: bankAccounts.map(nameOf).sort(), active: active.map(nameOf).sort() };
};

/** The two tabs, left for another page. */
export async function openAccounts() {
  const list = await renderLogic(useAccountListLogic);
  const activity = await renderLogic(useActivityLogic);
  const { accounts } = list.logic.accountListState;
  const params = { financialInstitutionList: list.logic.financialInstitutionList };
  await list.navigation.blur();
  await activity.navigation.blur();
  const shown = async () => {
    await list.navigation.focus();
    await activity.navigation.focus();
    const rows = activity.logic.activityState.rows.slice(0, 10);
    const seen = {
      accounts: list.logic.accountListState.accounts
        .map((account) => account["account-nickname"] || account["account-name"])
        .sort(),
      active: [...new Set(rows.map((row) => row["account-nickname"] || row["account-name"]))].sort(),
    };
    await list.navigation.blur();
    await activity.navigation.blur();
    return seen;
  };
  return { list, accounts, params, shown };
}

type Limit = Account["finances"]["limits"][number];
const [kind = ""] = Object.keys(limitKinds);
const heldLimits = ({ finances: { limits } }: Account) =>
  limits
    .filter(({ type }) => type === kind)
    .map(({ accountId, value, isActive }: Limit) => [accountId, value, isActive]);

/** The list of limits, left for the page of the first kind. */
export async function openLimits() {
  const list = await renderLogic(useAlertPreferenceLogic);
  const itemOf = () => {
    const [item] = list.logic.alertPreferenceState.dataSet.getAccountData;
    if (!item) throw new Error("There is no limit");
    return item;
  };
  await list.act((logic) => logic.onItemTap(itemOf()));
  const params = list.navigation.navigate.mock.lastCall?.[1] as Routes["AlertPreferenceLimit"];
  await list.navigation.blur();
  const page = await renderLogic(useAlertPreferenceLimitLogic, { route: { params } });
  const shown = async () => {
    await list.navigation.focus();
    const settings = [itemOf(), ...itemOf().specificAccountsData];
    await list.navigation.blur();
    return settings.map((setting) => [
      setting["monitor-name"] === "Global" ? null : setting["monitor-id"],
      Number(setting["setting-value"]),
      setting.active === "1",
    ]);
  };
  return { list, page, shown, told: (alerts: string[]) => alerts.some((text) => !text.includes("updated")) };
}

/** Types a new limit into the editor of a card's first row. */
async function openLimit(cardAt: number) {
  const { page, ...rest } = await openLimits();
  const tap = async () => {
    const [row] = page.logic.cards[cardAt]?.accountsList ?? [];
    if (!row) throw new Error("The card has no limit");
    await page.logic.onAccountLimitPress(row);
    const params = page.navigation.navigate.mock.lastCall?.[1] as Routes["AlertPreferenceEditLimit"];
    return params.onCallback({ ...row, "setting-value": "725" });
  };
  return { ...rest, tap };
}

export const transactionWrites: Write[] = [
  {
    route: "account-nickname",
    held: heldAccounts,
    async open() {
      const { accounts, shown } = await openAccounts();
      const [selectedAccountItem] = accounts;
      if (!selectedAccountItem) throw new Error("No account is linked");
      const editor = await renderLogic(useEditAccountsLogic, { route: { params: { selectedAccountItem } } });
      await editor.act((logic) => logic.handleNicknameChange("Bills"));
      return { shown, tap: () => editor.logic.saveNickNameFunc() };
    },
  },
  {
    route: "deleteMember",
    held: heldAccounts,
    async open() {
      const { params, shown } = await openAccounts();
      const page = await renderLogic(useDeleteAccountsLogic, { route: { params } });
      return {
        shown,
        prepare: () =>
          page.act((logic) => {
            const [first] = logic.deleteAccountsState.financialInstitutionListArray;
            if (first) logic.deleteFinancialInstitutionTapped(first.title);
          }),
        tap: () => page.logic.deleteFinancialInstitutionFunc(),
      };
    },
  },
  {
    route: "setAlertPreferences",
    by: "the kind's switch",
    held: heldLimits,
    async open() {
      const { page, ...rest } = await openLimits();
      return { ...rest, tap: () => page.logic.onSwitchValueChange(page.logic.selectedAlertPreference.off === "1") };
    },
  },
  {
    route: "setAlertPreferences",
    by: "the choice between all accounts and single ones",
    held: heldLimits,
    async open() {
      const { page, ...rest } = await openLimits();
      return {
        ...rest,
        tap: () => {
          const other = page.logic.cards.find(({ isSelected }) => !isSelected);
          return other && page.logic.onOptionChange(other);
        },
      };
    },
  },
  { route: "setAlertPreferences", by: "the limit of all accounts", held: heldLimits, open: () => openLimit(0) },
  { route: "setAlertPreferences", by: "the limit of one account", held: heldLimits, open: () => openLimit(1) },
];
