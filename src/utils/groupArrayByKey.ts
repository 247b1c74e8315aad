/** Whole numbers come first, rising, then the other values in the order in which they occur. No list gives no group. */
export function groupArrayByKey<Item>(list: readonly Item[] | null | undefined, key: keyof Item) {
  // Without a prototype, so that an item may have the value "constructor".
  const groups: Record<string, Item[]> = Object.create(null);
  for (const item of list ?? []) {
    const value = String(item[key]);
    groups[value] = [...(groups[value] ?? []), item];
  }
  return groups;
}
