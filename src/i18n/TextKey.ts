import type { changes as canadianChanges } from "./ca";
import type { en } from "./en/en";
import type { changes as americanChanges } from "./en_US";
import type { frCA } from "./fr_CA/fr_CA";

/** The dotted paths that lead through groups to a leaf of this kind. */
type PathsTo<Leaf, Group> = {
  [Name in keyof Group & (string | number)]: Group[Name] extends Leaf
    ? `${Name}`
    : Group[Name] extends object
      ? `${Name}.${PathsTo<Leaf, Group[Name]>}`
      : never;
}[keyof Group & (string | number)];

/** The key of a text that every language has, such as "pages.login.title". */
export type TextKey = Exclude<
  PathsTo<string, typeof en> & PathsTo<string, typeof frCA>,
  PathsTo<undefined, typeof americanChanges> | PathsTo<undefined, typeof canadianChanges>
>;

/** What a table of keys has to satisfy. Checked once for a whole table: checking each line slows the compiler down. */
export interface TextKeys {
  readonly [member: string]: TextKey | readonly TextKey[] | TextKeys;
}
