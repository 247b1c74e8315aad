import type { KeyValueStore } from "./keyValueStore";

/** Serves unit tests, which have no browser. */
const memory = new Map<string, string>();

export const keyValueStore: KeyValueStore = {
  async get(key) {
    return typeof localStorage === "undefined" ? (memory.get(key) ?? null) : localStorage.getItem(key);
  },

  async set(key, text) {
    if (typeof localStorage === "undefined") memory.set(key, text);
    else localStorage.setItem(key, text);
  },
};
