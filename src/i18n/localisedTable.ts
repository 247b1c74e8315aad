import { Listeners } from "@/platform/listeners";

export type LocalisedTable<T> = Readonly<T> & { reInitialize(): void };

const tables: { reInitialize(): void }[] = [];
const rebuilt = new Listeners<void>();

/**
 * A table of texts in the language shown. Its fields are replaced, never changed: who keeps a group or a text keeps
 * the language in which it was read, so screens read them while they draw.
 */
export function localisedTable<T extends object>(build: () => T): LocalisedTable<T> {
  const table = {
    // All is built before the first field changes: a build that fails leaves the table whole. The fields are copied
    // without being read, since some are built at their first use.
    reInitialize: () => void Object.defineProperties(table, Object.getOwnPropertyDescriptors(build())),
  } as LocalisedTable<T>;
  table.reInitialize();
  tables.push(table);
  return table;
}

/**
 * Brings every table into the language chosen last. In the order in which they were first built: a table comes after
 * those that it reads.
 */
export function rebuildLocalisedTables() {
  for (const table of tables) table.reInitialize();
  rebuilt.send();
}

/** Calls back whenever the tables have been rebuilt, also into the language that they had. */
export const onTextsRebuilt = (listener: () => void) => rebuilt.add(listener);
