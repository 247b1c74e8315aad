/*
 * Marks stale state by writing flags straight into seven stores; nothing here lowers a flag again,
 * so a repeated call leaves those already raised as they are.
 */
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { BreachStore } from "@/stores/BreachStore";
import { CreditStore } from "@/stores/CreditStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { TransactionStore } from "@/stores/TransactionStore";
import { VaultStore } from "@/stores/VaultStore";

/** Every tab loads anew when it is shown next: what the app knows of the account has changed. */
export function outdateOpenPages() {
  AccountStore.isGetStartedApiCall = true;
  AccountStore.isServiceTabNeedsToReload = true;
  AccountStore.isSupportTabNeedsToReload = true;
  AlertStore.isAlertTabNeedsToReload = true;
  VaultStore.isVaultTabNeedsToReload = true;
  CreditStore.isCreditTabNeedsToReload = true;
  BreachStore.isExposureRadarTabNeedsToReload = true;
  HtgScanStore.isHtgScanTabNeedsToReload = true;
  TransactionStore.updateTransactionTabForLanguage = true;
  const { updateTabHeaderLanguage: box } = AccountStore;
  // Flipped, not set to true like the flags above: false becomes true and true becomes false, so
  // every call changes the value, where a second true would change nothing.
  box.updateTabHeaderLanguage = !box.updateTabHeaderLanguage;
}
