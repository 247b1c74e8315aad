/*
 * Checks what persisted and secret values give back in the same run, after a simulated restart,
 * after a clear and when the device fails. Several tests write raw JSON text straight into the
 * platform stores to play an earlier run, or read it there to see what was really kept. Spies on
 * those shared stores delay, count or refuse calls, and are taken off after each test.
 */
import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";
import { clearAll, PersistedValue, SecretValue } from "./PersistedValue";

afterEach(() => jest.restoreAllMocks());

/** The same value as the app reads it when it runs the next time. */
function afterRestart<T>(key: string, defaultValue: T | null): PersistedValue<T> {
  let next: PersistedValue<T> | undefined;
  // The isolated registry loads `PersistedValue` and its `StorageService` afresh, so nothing held
  // in memory carries over, while the mocks hand them the same two stores. `doMock` isn't hoisted,
  // so its factories can use the imports above.
  jest.isolateModules(() => {
    jest.doMock("@/platform/keyValueStore", () => ({ keyValueStore }));
    jest.doMock("@/platform/secureStore", () => ({ secureStore }));
    const { PersistedValue: Persisted } = require("./PersistedValue") as typeof import("./PersistedValue");
    next = new Persisted(key, defaultValue);
  });
  return next as PersistedValue<T>;
}

test("all but a cleared value comes back, at once and after a restart", async () => {
  const written = [false, 0, "", null, ["a"], new Date(0)];
  for (const value of written) {
    const persisted = new PersistedValue<unknown>("anything", "default");
    await persisted.set(value);
    const expected = value instanceof Date ? "1970-01-01T00:00:00.000Z" : value;
    expect(await persisted.get()).toEqual(expected);
    expect(await afterRestart("anything", "default").get()).toEqual(expected);
  }
  const persisted = new PersistedValue("anything", "default", false);
  await persisted.set("for this run");
  expect(await persisted.get()).toBe("for this run");
  // The loop has already written under this key, and that text may still be on the device, so only
  // the value of this run is ruled out.
  expect(await afterRestart("anything", "default").get()).not.toBe("for this run");
  // Clearing writes to the device even when the value itself isn't persisted, so the loop's text
  // goes too.
  await persisted.clear();
  expect(await persisted.get()).toBe("default");
  expect(await afterRestart("anything", "default").get()).toBe("default");
});

test("a field that an answer lacks clears the value", async () => {
  const firstName = new PersistedValue<string | undefined>("firstName", "");
  await firstName.set("Nora");
  await firstName.set(undefined);
  expect([await firstName.get(), await afterRestart("firstName", "").get()]).toEqual(["", ""]);
});

test("a value without a default or with damaged text can't be read", async () => {
  await expect(new PersistedValue("partnerDetail", null).get()).rejects.toThrow(
    "[Storage]: (GET) Key: partnerDetail has no default value and no persisted value",
  );
  await keyValueStore.set("damaged", "{oops");
  // Damaged text isn't replaced by the default: the parse error reaches the caller, and the stored
  // text stays as it was.
  await expect(new PersistedValue("damaged", "default").get()).rejects.toThrow(SyntaxError);
  expect(await keyValueStore.get("damaged")).toBe("{oops");
});

test("a value that was found is read from the device once", async () => {
  await keyValueStore.set("country", '"US"');
  const reads = jest.spyOn(keyValueStore, "get");
  const country = new PersistedValue("country", "");
  expect([await country.get(), await country.get()]).toEqual(["US", "US"]);
  expect(reads).toHaveBeenCalledTimes(1);
});

test("a read that a clear has overtaken doesn't bring the old value back", async () => {
  await secureStore.set("accessToken", '"old"');
  // The promise's executor runs at once, so the real `resolve` is in place before `get` starts the
  // read that it holds back.
  let finishRead = (_text: string) => {};
  jest.spyOn(secureStore, "get").mockReturnValueOnce(
    new Promise((resolve) => {
      finishRead = resolve;
    }),
  );
  const accessToken = new SecretValue("accessToken", "");
  const overtaken = accessToken.get();
  const cleared = accessToken.clear();
  finishRead('"old"');
  await cleared;
  expect([await overtaken, await accessToken.get()]).toEqual(["", ""]);
  expect(await secureStore.get("accessToken")).toBe("");
});

test("a credential moves out of the plain store", async () => {
  await keyValueStore.set("vpnPassword", '"secret"');
  expect(await new SecretValue("vpnPassword", "").get()).toBe("secret");
  expect([await secureStore.get("vpnPassword"), await keyValueStore.get("vpnPassword")]).toEqual(['"secret"', ""]);

  await keyValueStore.set("vpnUserName", '"left behind"');
  // No read has moved this value yet, so the clear itself has to empty the plain store as well.
  await new SecretValue("vpnUserName", "").clear();
  expect([await secureStore.get("vpnUserName"), await keyValueStore.get("vpnUserName")]).toEqual(["", ""]);
});

test("a write that the device refuses stops none of the others", async () => {
  const [first, refused, last] = ["first", "refused", "last"].map((key) => new PersistedValue(key, ""));
  if (!first || !refused || !last) throw new Error();
  for (const value of [first, refused, last]) await value.set("held");
  // Taken before the spy replaces it, so that the other keys still reach the store.
  const write = keyValueStore.set;
  jest.spyOn(keyValueStore, "set").mockImplementation(async (key, text) => {
    if (key === "refused") throw new Error("disk full");
    await write(key, text);
  });
  await expect(clearAll(first, refused, last)).rejects.toThrow("disk full");
  // `refused` reads as cleared in this run, although its write failed before it reached the store.
  expect([await first.get(), await refused.get(), await last.get()]).toEqual(["", "", ""]);
});
