/*
 * Compares and combines three versions of a record: the one the user started from, the user's
 * edited one and the one held now. Single values are merged key by key, while the main items and
 * their extras are merged as lists, matched by their text. withEdits returns a combined record,
 * and hasEdits tells whether the held record already reflects the edits.
 */
import type { MonitoredItem, ValueKey } from "@/features/monitoring/MonitoringAsset";
import type { EditableRecord } from "./editableRecord";

/** A main item and the list of its extras. */
function lists({ personalInformation: personal, additionalInformation: additional }: EditableRecord) {
  const list = <Main extends string, Extras extends string>(
    key: ValueKey,
    section: Record<Main, MonitoredItem> & Record<Extras, MonitoredItem[]>,
    main: Main,
    extras: Extras,
  ) => ({
    key,
    items: [section[main], ...section[extras]],
    // The first item becomes the main one and the rest the extras. An empty list leaves a main
    // item with an empty text, so the key is still there.
    replace: ([first = { [key]: "" }, ...others]: MonitoredItem[]) =>
      Object.assign(section, { [main]: first, [extras]: others }),
  });
  return [
    list("email", personal, "primary-email-address", "additional-emails-address"),
    list("phone", personal, "primary-phone", "additional-phone"),
    list("passport", additional, "passport-primary", "additional-passports"),
    list("medical-id", additional, "medical-insurance", "additional-medicalids"),
  ];
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

function merged(before: unknown, edited: unknown, held: unknown): unknown {
  // An untouched value takes the held one: "A" left as "A" while "B" is held gives "B", but edited
  // to "C" it gives "C". Arrays are compared by identity, so separate copies count as edited;
  // withEdits rebuilds the lists afterwards.
  if (!isRecord(edited) || !isRecord(held)) return edited === before ? held : edited;
  // Keys of both sides are needed, or a value present on one side only would be lost.
  const names = new Set([...Object.keys(held), ...Object.keys(edited)]);
  const old = isRecord(before) ? before : {};
  return Object.fromEntries([...names].map((name) => [name, merged(old[name], edited[name], held[name])]));
}

/** `held` with what the user has made of `before`: whatever else has changed since then stays. */
export function withEdits(held: EditableRecord, before: EditableRecord, edited: EditableRecord): EditableRecord {
  const record = merged(before, edited, held) as EditableRecord;
  const [old, own, present] = [lists(before), lists(edited), lists(held)];
  // lists returns its entries in a fixed order, so the same place means the same list in all the
  // records.
  for (const [place, { key, replace }] of lists(record).entries()) {
    const itemsOf = (of: typeof old) => of[place]?.items ?? [];
    const find = (of: typeof old, item: MonitoredItem) => itemsOf(of).find((other) => other[key] === item[key]);
    // Drops an item that the user left alone but that is no longer held. From [a, b], edited to
    // [a, c], with [a, b, d] held, a and c are kept, d is added, and b stays deleted.
    const kept = itemsOf(own).filter((item) => !find(old, item) || find(present, item));
    const added = itemsOf(present).filter((item) => !find(old, item) && !find(own, item));
    // The held item is preferred to the user's copy, since its ids are the present ones.
    replace([...kept.map((item) => find(present, item) ?? item), ...added]);
  }
  return record;
}

/**
 * Left out of the comparison, so that a change of ids alone isn't taken for an edit.
 */
const ids = ["monitor-id", "record-id", "is-monitored"];

/** Each text with its name, which tells what it is wherever it stands. */
const textsIn = (value: unknown, name = ""): string[] =>
  typeof value === "object" && value !== null
    ? Object.entries(value).flatMap(([key, inner]) => textsIn(inner, Array.isArray(value) ? name : key))
    : value && !ids.includes(name)
      ? [`${name}: ${value}`]
      : [];

/** Whether `held` has all that the user has made of `before`. */
export function hasEdits(held: EditableRecord, before: EditableRecord, edited: EditableRecord) {
  // Changing a phone number from 1 to 2 adds "phone: 2" and removes "phone: 1", so the held record
  // must have the first and lack the second. Empty values yield no text: a cleared field shows up
  // as a removal only. Without edits the answer is true.
  const [old, own, present] = [textsIn(before), textsIn(edited), textsIn(held)];
  const added = own.filter((text) => !old.includes(text));
  const removed = old.filter((text) => !own.includes(text));
  return added.every((text) => present.includes(text)) && !removed.some((text) => present.includes(text));
}
