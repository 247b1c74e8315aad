import type { KeyValueStore } from "./keyValueStore";
import { storageName } from "./scripting/storageName";

/**
 * The texts lie encrypted in the browser's database, beside a key that no script can read out. It keeps them from whoever
 * reads the browser's files or its storage, not from a script that runs inside this page.
 */
const databaseName = "secure-store";
const keyName = "key";

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const result = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

function openDatabase() {
  const request = indexedDB.open(storageName(databaseName), 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore("keys");
    request.result.createObjectStore("texts");
  };
  return result(request);
}

/** Several pages may start at once: the key that was stored first is everybody's. */
async function openKey(database: IDBDatabase) {
  const stored = await result<CryptoKey | undefined>(database.transaction("keys").objectStore("keys").get(keyName));
  if (stored) return stored;
  const made = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, ["encrypt", "decrypt"]);
  const keys = database.transaction("keys", "readwrite").objectStore("keys");
  const first = await result<CryptoKey | undefined>(keys.get(keyName));
  if (first) return first;
  await result(keys.put(made, keyName));
  return made;
}

async function open() {
  const database = await openDatabase();
  database.onclose = reopen; // the user cleared the browser's data
  return { database, key: await openKey(database) };
}

let opened: ReturnType<typeof open> | undefined;

function reopen() {
  opened = undefined;
}

/** A store that can't be opened now may open the next time. */
function store() {
  opened ??= open().catch((error) => {
    reopen();
    throw error;
  });
  return opened;
}

async function read(name: string) {
  const { database, key } = await store();
  const sealed = await result<Sealed | undefined>(database.transaction("texts").objectStore("texts").get(name));
  if (!sealed) return null;
  const unsealed = crypto.subtle.decrypt({ name: "AES-GCM", iv: sealed.iv }, key, sealed.data);
  return unsealed.then(
    (plain) => new TextDecoder().decode(plain),
    () => null, // damaged: nobody will ever read it again
  );
}

async function write(name: string, text: string) {
  const { database, key } = await store();
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, new TextEncoder().encode(text));
  const writing = database.transaction("texts", "readwrite");
  writing.objectStore("texts").put({ iv, data } satisfies Sealed, name);
  await new Promise<void>((resolve, reject) => {
    writing.oncomplete = () => resolve();
    writing.onabort = () => reject(writing.error);
  });
}

/** Sealing takes a moment: without a queue an older text could overtake a newer one. */
let lastWrite: Promise<unknown> = Promise.resolve();

const browserStore: KeyValueStore = {
  get: (name) => lastWrite.then(() => read(name)),

  set(name, text) {
    const writing = lastWrite.then(() => write(name, text));
    lastWrite = writing.catch(() => {});
    return writing;
  },
};

const memory = new Map<string, string>();

/** Serves unit tests, which have no browser. */
const memoryStore: KeyValueStore = {
  get: async (name) => memory.get(name) ?? null,
  set: async (name, text) => {
    memory.set(name, text);
  },
};

export const secureStore = typeof indexedDB === "undefined" ? memoryStore : browserStore;
