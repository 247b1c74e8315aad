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
  /** The keys whose texts are held back, and whether there is a new one. */
  private readonly held = new Map<string, boolean>();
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
    if (this.held.has(key) && value !== "") this.held.set(key, true);
    else if (persist) await this.inTurn(key, () => place.set(key, value));
  }

  /** From now on, new texts of these plain values stay in memory, until `keepHeld` or `dropHeld` decides on them. */
  holdBack(keys: string[]) {
    for (const key of keys) if (!this.held.has(key)) this.held.set(key, false);
  }

  async keepHeld() {
    const written = this.endHold();
    await Promise.all(written.map((key) => this.set(key, this.cache.get(key) ?? "")));
  }

  /** What the phone itself holds counts again. */
  dropHeld() {
    for (const key of this.endHold()) this.cache.delete(key);
  }

  clearItem(key: string): Promise<void> {
    return this.set(key, "");
  }

  private endHold() {
    const written = [...this.held].flatMap(([key, isWritten]) => (isWritten ? key : []));
    this.held.clear();
    return written;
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
