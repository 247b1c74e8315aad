import AsyncStorage from "@react-native-async-storage/async-storage";

export interface KeyValueStore {
  /** The text under the key, null when there is none. */
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
}

export const keyValueStore: KeyValueStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
};
