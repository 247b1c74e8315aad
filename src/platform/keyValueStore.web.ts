import type { KeyValueStore } from "./keyValueStore";
import { storageName } from "./scripting/storageName";

/** Serves unit tests, which have no browser. */
const memory = new Map<string, string>();

export const keyValueStore: KeyValueStore = {
  async get(key) {
    return typeof localStorage === "undefined" ? (memory.get(key) ?? null) : localStorage.getItem(storageName(key));
  },

  async set(key, text) {
    if (typeof localStorage === "undefined") memory.set(key, text);
    else localStorage.setItem(storageName(key), text);
  },
};
