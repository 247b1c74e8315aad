import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";

type DeviceStorage = Pick<typeof keyValueStore, "get" | "set">;

const secrets: DeviceStorage = {
  /** Credentials that an earlier version left among the plain values move to the secure store when they are read. */
  async get(key) {
    const secured = await secureStore.get(key);
    if (secured !== null) return secured;
    const plain = await keyValueStore.get(key);
    if (plain) await secrets.set(key, plain);
    return plain;
  },
  async set(key, text) {
    await secureStore.set(key, text);
    await keyValueStore.set(key, "");
  },
};

class Service {
  /** What was written or found since the app started. An empty text is a value that was cleared. */
  private readonly cache = new Map<string, string>();
  private readonly lastTurns = new Map<string, Promise<unknown>>();

  constructor(private readonly device: DeviceStorage) {}

  async get(key: string): Promise<string> {
    if (!this.cache.has(key)) {
      const found = await this.inTurn(key, () => this.device.get(key));
      // Whoever wrote while the device was reading has the last word.
      if (found && !this.cache.has(key)) this.cache.set(key, found);
    }
    return this.cache.get(key) ?? "";
  }

  async set(key: string, value: string, persist = true): Promise<void> {
    this.cache.set(key, value);
    if (persist) await this.inTurn(key, () => this.device.set(key, value));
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

export const StorageService = new Service(keyValueStore);
export const SecretStorageService = new Service(secrets);
