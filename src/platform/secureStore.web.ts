import type { KeyValueStore } from "./keyValueStore";

/** Serves unit tests, which have no browser. */
const memory = new Map<string, string>();

export const secureStore: KeyValueStore = {
  get: async (key) => memory.get(key) ?? null,
  set: async (key, text) => {
    memory.set(key, text);
  },
};
