import { AccountStore } from "@/stores/AccountStore";
import { VaultStore } from "@/stores/VaultStore";
import { MonitoringItemMaxCount } from "./MonitoringType";

/** A Brightward subscriber's services decide, everybody else's partner. */
export async function areIbanAccountsAllowed() {
  if (!(await AccountStore.isBwdUserLoggedIn())) return AccountStore.isSupportInternational;
  return (await VaultStore.getMonitoringSection())?.showIBankAccount ?? false;
}

/** Of bank and IBAN accounts together. */
export const accountLimit = (allowsIban: boolean) =>
  allowsIban ? MonitoringItemMaxCount.BankIBanAccount : MonitoringItemMaxCount.BankAccount;
