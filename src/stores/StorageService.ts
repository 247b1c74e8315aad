import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";

const credentials = new Set([
  "accessToken",
  "idToken",
  "refreshToken",
  "bwdAuthToken",
  "authenticationPin",
  "BiometricsDetails",
  "vpnUserName",
  "vpnPassword",
  "vpnUserToken",
]);

/** Credentials that an earlier version left among the plain values move to the secure store when they are read. */
async function readDevice(key: string) {
  if (!credentials.has(key)) return (await keyValueStore.get(key)) ?? "";
  const secured = await secureStore.get(key);
  if (secured !== null) return secured;
  const plain = (await keyValueStore.get(key)) ?? "";
  if (plain !== "") await writeDevice(key, plain);
  return plain;
}

async function writeDevice(key: string, text: string) {
  if (credentials.has(key)) await secureStore.set(key, text);
  await keyValueStore.set(key, credentials.has(key) ? "" : text);
}

class Service {
  /** What was written or found since the app started. An empty text is a value that was cleared. */
  private readonly cache = new Map<string, string>();
  private readonly lastTurns = new Map<string, Promise<unknown>>();

  async get(key: string): Promise<string> {
    if (!this.cache.has(key)) {
      const found = await this.inTurn(key, () => readDevice(key));
      // Whoever wrote while the device was reading has the last word.
      if (found !== "" && !this.cache.has(key)) this.cache.set(key, found);
    }
    return this.cache.get(key) ?? "";
  }

  async set(key: string, value: string, persist = true): Promise<void> {
    this.cache.set(key, value);
    if (persist) await this.inTurn(key, () => writeDevice(key, value));
  }

  clearItem(key: string): Promise<void> {
    return this.set(key, "");
  }

  /** The device's reads and writes of one key run one after another, as they were asked for. */
  private inTurn<T>(key: string, step: () => Promise<T>): Promise<T> {
    const before = this.lastTurns.get(key) ?? Promise.resolve();
    const turn = before.then(step, step);
    this.lastTurns.set(key, turn);
    return turn;
  }
}

export const StorageService = new Service();
