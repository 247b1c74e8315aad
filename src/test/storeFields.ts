import { isObservable } from "mobx";
import { PersistedValue } from "@/stores/PersistedValue";

export interface Field {
  path: string;
  isStored: boolean;
  read(): unknown;
  write(value: unknown): unknown;
}

/** The fields of a store, those of a box one by one. */
export function fieldsOf(owner: object, prefix = ""): Field[] {
  const record = owner as Record<string, unknown>;
  return Object.keys(owner).flatMap((name) => {
    const value = record[name];
    const path = prefix + name;
    if (value instanceof PersistedValue) {
      return {
        path,
        isStored: true,
        read: () => value.get().catch(() => "unreadable"),
        write: (next) => value.set(next),
      };
    }
    if (prefix === "" && isObservable(value)) return fieldsOf(value as object, `${name}.`);
    const write = (next: unknown) => {
      record[name] = next;
    };
    return { path, isStored: false, read: () => record[name], write };
  });
}
