/*
 * Serves the customer's linked bank accounts: their transactions, nicknames, spending alerts and
 * the links to a bank. All of it reads and changes account.finances, where ids join the parts: a
 * transaction or limit names its bank account, and a bank account names its institution. Linking
 * takes two steps, as the handlers here only register a personal page under a random handle and
 * return its address. Days are kept as text such as "2024-03-09", so sorting and comparing them as
 * text follows the calendar.
 */
import { randomBytes } from "node:crypto";
import {
  type GatewayCall,
  type GatewayRoutes,
  given,
  list,
  number,
  oneOf,
  Refused,
  record,
  routeText,
  text,
  writes,
} from "../route";
import { limitKinds } from "../seed/finances";
import { type Account, type Day, slashed } from "../world";

/**
 * January has index 0, so callers subtract one: "2024-03" gives 3 - 1 = 2, which is March.
 */
const monthNames = "January February March April May June July August September October November December".split(" ");

/** "2024-03" of each month with transactions, the oldest first. */
const monthsOf = ({ finances }: Account) =>
  [...new Set(finances.transactions.map(({ day }) => day.slice(0, 7)))].sort();

/** The app's filter writes "3-2024-01". */
function readFilterDay(written: string): Day | undefined {
  // "3-2024-01" splits into month "3", year "2024" and day "01", and becomes "2024-03-01".
  const [month = "", year, day] = written.split("-");
  // Empty or incomplete text has no third part and gives undefined, which the caller reads as no
  // bound. The month is padded because "2024-3" would sort after "2024-12". The day is taken as
  // written and so must have two digits already.
  return day ? `${year}-${month.padStart(2, "0")}-${day}` : undefined;
}

/** The schemes by which the page tells the apps what happens; only a new link is asked for with its own. */
const schemes = { Corvane: "com.corvane.stage.mx", Bwd: "com.bwd.stage.mx", CorvaneBusiness: "mx" };

/**
 * Registers a page and returns its address. reconnects is null for a new link and otherwise the id
 * of the bank account to be connected again.
 */
function linkAddress({ account, world, origin }: GatewayCall, reconnects: string | null, scheme: string) {
  // The scheme has to start with a letter, followed by letters, digits or the signs _ . + and -.
  // "com.bwd.stage.mx" passes, "mx:" doesn't. The test comes first, so a refused request registers
  // no page.
  if (!/^[a-z][\w.+-]*$/i.test(scheme)) throw new Refused(400, "body.uiMessageWebviewUrlScheme isn't a scheme");
  // The handle is both the key in personalPages and the last part of the address, which is how the
  // page is found again.
  const handle = randomBytes(12).toString("hex");
  world.personalPages.set(handle, { account, kind: "bank link", reconnects, scheme });
  return { isSuccess: true, widgetUrl: { url: `${origin}/personal/${handle}` } };
}

/**
 * Both month lists rest on monthsOf, so months without transactions don't appear. They write a
 * month differently: "2024-03" becomes "March" and "2024" in the stats, but "3/2024" in
 * transaction-months.
 */
export const transactionRoutes: GatewayRoutes = {
  "corvane:api/financial-account/stats": routeText(({ account }) => ({
    data: monthsOf(account).map((month) => ({
      "regular-transactions": account.finances.transactions.filter(({ day }) => day.startsWith(month)).length,
      month: monthNames[Number(month.slice(5)) - 1],
      year: month.slice(0, 4),
    })),
  })),

  "corvane:api/financial-account/account-summary": routeText(({ account: { finances }, origin }) => ({
    data: finances.bankAccounts.map((one) => ({
      "account-id": one.id,
      "account-name": one.name,
      "account-nickname": one.nickname,
      "account-number": `****${one.lastFour}`,
      "account-type": one.type,
      memberId: one.institutionId,
      memberName: finances.institutions.find(({ id }) => id === one.institutionId)?.name ?? "",
      smallLogoUrl: `${origin}/pictures/bank-${one.institutionId}.png`,
      "account-balance": one.balance,
      isDisconnected: one.isDisconnected,
    })),
  })),

  "corvane:api/financial-account/transaction-history": given(
    { offset: text, "bank-account-type-id": text, "start-date": text, "end-date": text, "account-id": text },
    ({ account: { finances } }, body) => {
      // Empty text sorts before every day and "9999" after them, so a missing date leaves that
      // side open. Both bounds are inclusive.
      const from = readFilterDay(body["start-date"]) ?? "";
      const to = readFilterDay(body["end-date"]) ?? "9999";
      const type = body["bank-account-type-id"];
      // An empty type or account id means no filter on it. If both are given, an account must
      // match both.
      const bankAccounts = finances.bankAccounts.filter(
        (one) => (!type || one.type === type) && (!body["account-id"] || one.id === body["account-id"]),
      );
      // Filters and pairs in one pass: an empty array drops the transaction, and a single pair
      // keeps it together with its bank account, whose names are needed below.
      const found = finances.transactions.flatMap((transaction) => {
        const bankAccount = bankAccounts.find(({ id }) => id === transaction.accountId);
        return bankAccount && transaction.day >= from && transaction.day <= to ? [{ transaction, bankAccount }] : [];
      });
      // The offset counts transactions, not pages, and empty text counts as 0. With 23 matches,
      // offset "20" gives the last three rows while num-total stays 23. An offset past the end
      // gives an empty list.
      const offset = Number(body.offset);
      return {
        "status-code": "200",
        message: "Success",
        data: found.slice(offset, offset + 10).map(({ transaction, bankAccount }) => ({
          "transaction-type": transaction.isCredit ? "credit" : "debit",
          description: transaction.description,
          "category-name": transaction.category,
          "account-nickname": bankAccount.nickname || null,
          "account-name": bankAccount.name,
          "transaction-date": slashed(transaction.day),
          amount: transaction.amount.toFixed(2),
        })),
        metadata: { "num-total": found.length },
      };
    },
  ),

  "corvane:api/financial-account/transaction-months": routeText(({ account }) =>
    monthsOf(account).map((month) => `${Number(month.slice(5))}/${month.slice(0, 4)}`),
  ),

  "corvane:api/financial-account/account-nickname": writes(
    given({ AccountId: text, nickname: text }, ({ account: { finances } }, { AccountId, nickname }) => {
      const bankAccount = finances.bankAccounts.find(({ id }) => id === AccountId);
      // The failure is told in the body's status-code and not by refusing the call.
      if (!bankAccount) return { "status-code": "404", message: "This account is no longer linked." };
      bankAccount.nickname = nickname;
      return { "status-code": "200", message: "Success" };
    }),
  ),

  "corvane:api/financial-account/getAlertPreferenceTypes": routeText(() => ({
    data: Object.entries(limitKinds).map(([type, name]) => ({ "setting-type": type, "setting-name": name })),
  })),

  "corvane:api/financial-account/get-alert-preference": routeText(({ account: { finances } }) => ({
    data: finances.limits.map(({ id, type, accountId, value, isActive }) => {
      // A limit without an account id covers all accounts. It finds no bank account here and goes
      // out as monitor "all" with the name "Global".
      const bankAccount = finances.bankAccounts.find((one) => one.id === accountId);
      // Tells whether the kind of alert is on at all, while active speaks for the single limit. If
      // one of two limits of a type is active, their active values are "1" and "0", but off is "0"
      // for both.
      const isKindOn = finances.limits.some((limit) => limit.type === type && limit.isActive);
      return {
        "setting-id": id,
        "setting-type": type,
        "setting-value": `${value}`,
        "monitor-id": accountId ?? "all",
        "monitor-name": bankAccount?.name ?? "Global",
        "monitor-nickname": bankAccount?.nickname ?? "",
        active: isActive ? "1" : "0",
        off: isKindOn ? "0" : "1",
        "account-details": {},
      };
    }),
  })),

  "corvane:api/financial-account/setAlertPreferences": writes(
    given(
      {
        "alert-if-duplicate": oneOf(false),
        "alert-settings": list(
          record({ "alert-setting-id": text, active: oneOf("1", "0"), value: number, type: text, "monitor-id": text }),
        ),
      },
      ({ account: { finances } }, body) => {
        for (const setting of body["alert-settings"]) {
          // The limit is found by its id alone. The type and monitor-id that come along aren't
          // used to change it.
          const limit = finances.limits.find(({ id }) => id === setting["alert-setting-id"]);
          if (!limit) throw new Refused(400, "body.alert-settings names a setting that isn't known");
          // Changes the stored limit in place, so its type and account remain as they were.
          Object.assign(limit, { value: setting.value, isActive: setting.active === "1" });
        }
        return { "status-code": "200" };
      },
    ),
  ),

  "corvane:api/mx/getUserStatus": routeText(({ account: { finances } }) => ({
    isSuccess: true,
    userStatus: finances.institutions.length > 0 ? "Activated" : "Pending",
  })),

  "corvane:api/mx/getUserData": routeText(() => {}),

  "corvane:api/mx/getUserWidgetURL": given(
    {
      disableInstitutionSearch: oneOf(false),
      updateCredentials: oneOf(false),
      isMobileWebview: oneOf(true),
      colorScheme: oneOf("light"),
      uiMessageWebviewUrlScheme: text,
    },
    (call, { uiMessageWebviewUrlScheme }) => linkAddress(call, null, uiMessageWebviewUrlScheme || "mx"),
  ),

  "corvane:api/mx/account/{accountId}/reconnect": routeText((call) => {
    // The address ends in "{accountId}/reconnect", which puts the id second from the end.
    const accountId = call.endpoint.split("/").at(-2) ?? "";
    const isLinked = call.account.finances.bankAccounts.some(({ id }) => id === accountId);
    // The scheme comes from the account's app, as this request carries none. An id that is no
    // longer linked gets isSuccess false and no page.
    return isLinked ? linkAddress(call, accountId, schemes[call.account.app]) : { isSuccess: false };
  }),

  "corvane:api/mx/deleteMember": writes(
    given({ id: text }, ({ account: { finances } }, { id }) => {
      // The ids have to be gathered before bankAccounts is filtered. Afterwards the list would be
      // empty, and the transactions and limits of these accounts would stay behind.
      const gone = finances.bankAccounts.filter((one) => one.institutionId === id).map((one) => one.id);
      // Read before the institution is removed, since the test would otherwise always be false.
      const isSuccess = finances.institutions.some((one) => one.id === id);
      finances.institutions = finances.institutions.filter((one) => one.id !== id);
      finances.bankAccounts = finances.bankAccounts.filter((one) => one.institutionId !== id);
      finances.transactions = finances.transactions.filter(({ accountId }) => !gone.includes(accountId));
      // Limits without an account id cover all accounts, so they outlive any single bank.
      finances.limits = finances.limits.filter(({ accountId }) => !accountId || !gone.includes(accountId));
      return { isSuccess };
    }),
  ),
};
