import * as SecureStore from "expo-secure-store";
import { type KeyValueStore, keyValueStore } from "./keyValueStore";

/** Such an item can't be restored from a backup to another phone. */
const thisDeviceOnly = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };
/** The keychain can't list its items, so one of them names the others. */
const namesKey = "storedSecrets";
/** Lies among the plain values, which leave with the app. */
const installationKey = "ownsStoredSecrets";

/** The keychain outlives an uninstall: what an earlier installation left there goes before anything is read. */
async function namesOfThisInstallation() {
  const names: string[] = JSON.parse((await SecureStore.getItemAsync(namesKey)) ?? "[]");
  if (await keyValueStore.get(installationKey)) return names;
  for (const name of [...names, namesKey]) await SecureStore.deleteItemAsync(name);
  await keyValueStore.set(installationKey, "true");
  return [];
}

let names: string[] | undefined;
let lastTurn: Promise<unknown> = Promise.resolve();

/** One step at a time, or two new secrets would each write the list without the other. */
function inTurn<Result>(step: (known: string[]) => Promise<Result>) {
  const turn = lastTurn.then(async () => {
    names ??= await namesOfThisInstallation();
    return step(names);
  });
  lastTurn = turn.catch(() => {});
  return turn;
}

export const secureStore: KeyValueStore = {
  get: (key) => inTurn(() => SecureStore.getItemAsync(key)),

  set: (key, text) =>
    inTurn(async (known) => {
      if (!known.includes(key)) {
        await SecureStore.setItemAsync(namesKey, JSON.stringify([...known, key]), thisDeviceOnly);
        known.push(key);
      }
      await SecureStore.setItemAsync(key, text, thisDeviceOnly);
    }),
};
