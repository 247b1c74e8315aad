import { TransactionStore } from "@/stores/TransactionStore";

/** Raised by each change of the linked accounts: both tabs load anew, and so does the dashboard's card. */
export function reloadLinkedAccounts() {
  TransactionStore.reloadAccountList = true;
  TransactionStore.reloadActivityList.isReload = true;
  TransactionStore.updateDashboardStats = true;
}
