import { AccountStore } from "@/stores/AccountStore";
import { VaultStore } from "@/stores/VaultStore";
import { NavigationService } from "./NavigationService";

/** Opens the Vault tab on its monitoring, wherever the vault was left. Does nothing for who has no monitoring there. */
export async function redirectToMonitoringTabForVault() {
  const { vault } = await AccountStore.serviceSections.get();
  if (!vault?.showVault || !vault.monitoring?.showMonitoring) return;
  VaultStore.redirectToMonitoringTab = true;
  VaultStore.isVaultTabNeedsToReload = true;
  NavigationService.navigate("Vault", { screen: "VaultLanding", pop: true });
}
