/*
 * Runs the phone's store against a keychain and plain values played by two maps. These lie outside
 * `startApp`, which loads a fresh copy of the store, so they survive a restart. Clearing
 * `plainValues` alone plays a new installation, since the keychain outlives an uninstall.
 */
import type { KeyValueStore } from "./keyValueStore";

const keychain = new Map<string, { text: string; keychainAccessible?: string }>();
const plainValues = new Map<string, string>();
let isLocked = false;

/** A new run of the app on the same phone. */
function startApp(): KeyValueStore {
  // Makes the `require` below evaluate the store anew, with its list of names unread and its queue
  // empty.
  jest.resetModules();
  jest.doMock("expo-secure-store", () => ({
    WHEN_UNLOCKED_THIS_DEVICE_ONLY: "this device only",
    async getItemAsync(key: string) {
      if (isLocked) throw new Error("The keychain is locked");
      return keychain.get(key)?.text ?? null;
    },
    setItemAsync: async (key: string, text: string, options?: object) => keychain.set(key, { text, ...options }),
    deleteItemAsync: async (key: string) => keychain.delete(key),
  }));
  jest.doMock("@react-native-async-storage/async-storage", () => ({
    getItem: async (key: string) => plainValues.get(key) ?? null,
    setItem: async (key: string, text: string) => plainValues.set(key, text),
  }));
  return require("./secureStore").secureStore;
}

beforeEach(async () => {
  keychain.clear();
  plainValues.clear();
  const store = startApp();
  // Both start at once on purpose: without the queue, each would write a list of names that lacks
  // the other.
  await Promise.all([store.set("refreshToken", "token"), store.set("authenticationPin", "1234")]);
});

test("secrets outlive a restart, also one on a locked phone, and never go to another phone", async () => {
  const store = startApp();
  isLocked = true;
  // What fails here is reading the list of names. It stays unset, so the next call reads it again
  // instead of repeating the failure.
  await expect(store.get("refreshToken")).rejects.toThrow("locked");
  isLocked = false;
  expect([await store.get("refreshToken"), await store.get("authenticationPin")]).toEqual(["token", "1234"]);
  // Covers the list of names too, which is an item of the same keychain.
  expect([...keychain.values()].filter((item) => item.keychainAccessible !== "this device only")).toEqual([]);
});

test("a fresh installation clears every secret of the last one, and keeps its own", async () => {
  plainValues.clear();
  const store = startApp();
  // The read is first in the queue and triggers the clearing; `accessToken` is written after it
  // and so survives.
  const [token] = await Promise.all([store.get("refreshToken"), store.set("accessToken", "new")]);
  expect([token, keychain.has("authenticationPin")]).toEqual([null, false]);
  expect(await startApp().get("accessToken")).toBe("new");
});
