import { ConfigService } from "@/config/ConfigService";
import { accountStores } from "@/features/signin/session/accountStores";
import { buildSettings } from "@/platform/buildSettings";
import { loadAccount } from "@/services/accountParts";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { clearAll, PersistedValue, SecretValue } from "@/stores/PersistedValue";
import { VpnStore } from "@/stores/VpnStore";
import { localBackEnd } from "./localBackEnd";

export const secrets = [AuthenticationStore, VpnStore]
  .flatMap(Object.values)
  .filter((field) => field instanceof SecretValue);

/** What an earlier run of the app has stored. */
export async function store(values: Record<string, unknown>) {
  for (const [key, value] of Object.entries(values))
    await (secrets.find((secret) => secret.key === key) ?? new PersistedValue(key, value)).set(value);
}

/** The app of one of the local back end's people, by first name, as it stands behind the PIN check: no screen is open. */
export async function openAccount(name: string) {
  const { brand, stored } = localBackEnd.returningUser(name);
  buildSettings.FLAVOR = brand;
  ConfigService.get();
  await clearAll(...accountStores);
  await store(stored);
  await loadAccount();
}
