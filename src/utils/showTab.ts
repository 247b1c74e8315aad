import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";
import { VaultStore } from "@/stores/VaultStore";

/** Whether the tab bar shows a tab, whose title comes in small letters. The tabs after the fifth are targets only. */
export function showTab(index: number, title: string) {
  const { alerts, vault, credit, support } = MessageConstants.drawer;
  const switches = [
    { name: "home", text: "", isShown: true },
    { name: "alerts", text: alerts, isShown: AlertStore.showAlertsTab },
    { name: "vault", text: vault, isShown: VaultStore.showVaultTab },
    { name: "credit", text: credit, isShown: CreditStore.showCreditTab },
    { name: "support", text: support, isShown: AccountStore.showSupportTab },
  ];
  const tab = switches[index];
  return tab !== undefined && (tab.isShown || (title !== tab.name && title !== tab.text.toLowerCase()));
}
