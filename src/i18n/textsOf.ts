import { I18nService } from "./I18nService";
import type { TextKey } from "./TextKey";

export type Texts<Keys> = Keys extends string ? string : { readonly [Member in keyof Keys]: Texts<Keys[Member]> };

/** The same groups and members, with the current text in place of each key. */
export function textsOf<Keys extends object>(keys: Keys) {
  const resolve = (node: unknown): unknown => {
    if (typeof node === "string") return I18nService.get(node as TextKey);
    if (Array.isArray(node)) return node.map(resolve);
    return Object.fromEntries(Object.entries(node as object).map(([member, key]) => [member, resolve(key)]));
  };
  return resolve(keys) as Texts<Keys>;
}
