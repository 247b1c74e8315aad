/** A list that the back end owes. Anything else fails: it must not read as the news that there is nothing. */
export function requiredList<Entry>(list: Entry[] | null | undefined) {
  if (!Array.isArray(list)) throw new TypeError("The answer lacks a list");
  return list;
}

/** The same for a field in which `null` may stand for an empty list. */
export const listOrNone = <Entry>(list: Entry[] | null | undefined) => (list === null ? [] : requiredList(list));
