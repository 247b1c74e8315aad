import { files } from "@/platform/files";
import { os } from "@/platform/os";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { BreachStore } from "@/stores/BreachStore";
import { BusinessStore } from "@/stores/BusinessStore";
import { CreditStore } from "@/stores/CreditStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { TransactionStore } from "@/stores/TransactionStore";
import { VaultStore } from "@/stores/VaultStore";
import { VpnStore } from "@/stores/VpnStore";

/** What holds the account's data, for `clearAll`. The sign-in itself lies in `AuthenticationStore`. */
export const accountStores = [
  AccountStore,
  CreditStore,
  { clear: () => VpnStore.clear(os === "ios") },
  AlertStore,
  BreachStore,
  VaultStore,
  { clear: () => files.clearViewed() },
  HtgScanStore,
  TransactionStore,
  DashboardStore,
  BusinessStore,
];
