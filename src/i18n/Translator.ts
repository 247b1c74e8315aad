/*
 * Finds a text by walking a dotted key through nested groups. Tables are added first, then
 * setLocale picks one, and get reads from it unless it is handed another.
 */
import type { LocaleTable, TextGroup } from "./LocaleTable";

/** Keeps the locale tables and reads texts from the current one, never from another. */
export class Translator {
  readonly locales: LocaleTable[] = [];
  /**
   * Undefined until setLocale runs, and again after it if neither the region nor a fallback is
   * found.
   */
  currentLocale: LocaleTable | undefined;

  addLocale(locale: LocaleTable) {
    // Asks for `content` by name: reading it would load a language that nobody has chosen.
    if (!locale?.region || !("content" in locale)) {
      throw new Error(`Failed to parse locale data: ${JSON.stringify(locale)}`);
    }
    if (this.locales.some(({ region }) => region === locale.region)) {
      throw new Error(`Already added locale region: ${locale.region}`);
    }
    this.locales.push(locale);
  }

  setLocale(region: string) {
    this.currentLocale = this.locales.find((locale) => locale.region === region) ?? this.getFallbackLocale();
  }

  getFallbackLocale() {
    // The first table marked wins, so the order of adding decides between several.
    return this.locales.find(({ fallback }) => fallback);
  }

  get(key: string, locale = this.currentLocale): string {
    if (!key) throw new Error("Cannot search locale resources with a missing key");
    if (!locale) throw new Error("No locales have been loaded");
    let found: string | TextGroup | undefined = locale.content;
    for (const name of key.split(".")) {
      // hasOwn keeps inherited names such as "constructor" from passing as texts. A string met
      // before the last name also ends the search.
      found = typeof found === "object" && Object.hasOwn(found, name) ? found[name] : undefined;
      if (found === undefined) break;
    }
    if (found === undefined && locale.fallback) {
      throw new Error(`Failed to find value in relevant locale for key ${key}`);
    }
    if (typeof found !== "string") throw new Error(`Value for locale key ${key} is not a string`);
    return found;
  }
}
