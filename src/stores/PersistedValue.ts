import { keyValueStore } from "@/platform/keyValueStore";
import { type DeviceStorage, StorageService, secrets } from "./StorageService";

/**
 * A value that outlives the app's run, kept as JSON under its key. A date comes back as its ISO text.
 * Without a default (null), reading it before anything was stored fails.
 */
export class PersistedValue<T> {
  protected readonly place: DeviceStorage = keyValueStore;

  constructor(
    readonly key: string,
    private readonly defaultValue: T | null,
    private readonly persist = true,
  ) {}

  async get(): Promise<T> {
    const text = await StorageService.get(this.key, this.place);
    if (text !== "") return JSON.parse(text);
    if (this.defaultValue !== null) return this.defaultValue;
    throw new Error(`[Storage]: (GET) Key: ${this.key} has no default value and no persisted value`);
  }

  /** JSON has no `undefined`: the field that an answer lacks clears the value. */
  set(value: T): Promise<void> {
    if (value === undefined) return this.clear();
    return StorageService.set(this.key, JSON.stringify(value), this.persist, this.place);
  }

  clear(): Promise<void> {
    return StorageService.set(this.key, "", true, this.place);
  }
}

/** A token, password or PIN: it lies in the phone's secure store, never among the plain values. */
export class SecretValue<T> extends PersistedValue<T> {
  protected override readonly place = secrets;
}

/** Clears one after another, whatever fails, and fails at the end with the first failure. */
export async function clearAll(...items: { clear(): Promise<unknown> }[]): Promise<void> {
  const failures: unknown[] = [];
  for (const item of items) {
    try {
      await item.clear();
    } catch (failure) {
      failures.push(failure);
    }
  }
  if (failures.length > 0) throw failures[0];
}
