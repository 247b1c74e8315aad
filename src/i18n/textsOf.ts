import { I18nService } from "./I18nService";
import type { LocaleTable } from "./LocaleTable";

export type Texts<Keys> = Keys extends string ? string : { readonly [Member in keyof Keys]: Texts<Keys[Member]> };

/** The texts of each group, by language: most often the tables are rebuilt into the one that they have. */
const built = new Map<LocaleTable | undefined, Map<unknown, unknown>>();

/** For each group of keys, what builds the same members with their texts: in the language of now, however late it runs. */
export function textsOf<Groups extends object>(groups: Groups) {
  const { translator } = I18nService;
  const locale = translator.currentLocale;
  const resolve = (node: unknown): unknown => {
    if (typeof node === "string") return translator.get(node, locale);
    if (Array.isArray(node)) return node.map(resolve);
    return Object.fromEntries(Object.entries(node as object).map(([member, key]) => [member, resolve(key)]));
  };
  const known = built.get(locale) ?? new Map<unknown, unknown>();
  built.set(locale, known);
  const textsFor = (group: unknown) => {
    if (!known.has(group)) known.set(group, resolve(group));
    return known.get(group);
  };
  const builders = Object.keys(groups).map((name) => [name, () => textsFor(groups[name as keyof Groups])]);
  return Object.fromEntries(builders) as { [Name in keyof Groups]: () => Texts<Groups[Name]> };
}
