import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";

/** Where on the phone a value lies. */
export type DeviceStorage = Pick<typeof keyValueStore, "get" | "set">;

export const secrets: DeviceStorage = {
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

  async get(key: string, place: DeviceStorage = keyValueStore): Promise<string> {
    if (!this.cache.has(key)) {
      const found = await this.inTurn(key, () => place.get(key));
      // Whoever wrote while the device was reading has the last word.
      if (found && !this.cache.has(key)) this.cache.set(key, found);
    }
    return this.cache.get(key) ?? "";
  }

  async set(key: string, value: string, persist = true, place: DeviceStorage = keyValueStore): Promise<void> {
    this.cache.set(key, value);
    if (persist) await this.inTurn(key, () => place.set(key, value));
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
