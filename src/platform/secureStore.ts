import * as SecureStore from "expo-secure-store";
import type { KeyValueStore } from "./keyValueStore";

export const secureStore: KeyValueStore = {
  get: (key) => SecureStore.getItemAsync(key),
  set: (key, text) => SecureStore.setItemAsync(key, text),
};
