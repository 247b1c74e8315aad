import { AccountStore } from "@/stores/AccountStore";
import { VaultStore } from "@/stores/VaultStore";
import { NavigationService } from "./NavigationService";

export async function isVaultMonitoringShown() {
  const { vault } = await AccountStore.serviceSections.get();
  return Boolean(vault?.showVault && vault.monitoring?.showMonitoring);
}

/** Opens the Vault tab on its monitoring, wherever the vault was left. Does nothing for who has no monitoring there. */
export async function redirectToMonitoringTabForVault() {
  if (!(await isVaultMonitoringShown())) return;
  VaultStore.redirectToMonitoringTab = true;
  VaultStore.isVaultTabNeedsToReload = true;
  NavigationService.navigate("Vault", { screen: "VaultLanding", pop: true });
}
