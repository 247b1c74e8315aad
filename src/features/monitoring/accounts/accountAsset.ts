/*
 * Translates between one kind of account and its section of the monitoring asset: getHeldAccounts
 * reads the held numbers as rows, and accountAsset builds the request that changes one.
 */
import type { MonitoredItem, MonitoringAsset } from "@/features/monitoring/MonitoringAsset";
import { getListForBankAccount, getListForCreditDebit } from "@/features/monitoring/monitoringListBuilders";
import { getHeldAsset } from "@/features/monitoring/saveAssets";

type AccountKind = "card" | "bank" | "iban";

export async function getHeldAccounts(kind: AccountKind) {
  const { creditCardInformation, bankAccountInformation, ibanAccountInformation } = await getHeldAsset();
  if (kind === "card") return getListForCreditDebit(creditCardInformation);
  // IBAN accounts go in as the second argument with the first left undefined, so the two kinds of
  // bank account aren't mixed in one list.
  return kind === "bank"
    ? getListForBankAccount(bankAccountInformation)
    : getListForBankAccount(undefined, ibanAccountInformation);
}

/** A request changes one number at a time, which always travels under the key of the main entry. */
export function accountAsset(kind: AccountKind, number: string, change: MonitoredItem): MonitoringAsset {
  if (kind === "card") return { creditCardInformation: { "monitor-creditcard": { "credit-card": number, ...change } } };
  // `change` is spread last, so a key that it shares with the number's entry would win.
  const account = { "bank-account": number, ...change };
  return kind === "iban"
    ? { ibanAccountInformation: { "monitor-ibanaccount": account } }
    : { bankAccountInformation: { "monitor-bankaccount": account } };
}
