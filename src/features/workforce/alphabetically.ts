const { compare } = new Intl.Collator();

/** An order for `sort`: from A to Z by a text of the records, whatever its case and accents. */
export const alphabetically =
  <Field extends string>(field: Field) =>
  (one: Record<Field, string>, other: Record<Field, string>) =>
    compare(one[field] ?? "", other[field] ?? "");
