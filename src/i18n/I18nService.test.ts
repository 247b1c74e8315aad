/*
 * Checks how a country or language leads to a locale table, which texts are then read and how
 * lookups fail. The first tests share the one I18nService, so state passes from test to test and
 * their order counts. The last group makes a fresh Translator in each test and is independent of
 * that state.
 */
import { I18nService } from "./I18nService";
import type { TextKey } from "./TextKey";
import { Translator } from "./Translator";

/**
 * The cast lets the tests pass keys that TextKey would reject at compile time.
 */
const get = (key: string) => I18nService.get(key as TextKey);

// Has to run before the tests that choose a region, since it looks at the state the constructor
// left: texts from "en", region reported "en_US".
test("starts in neutral English and reports the United States", () => {
  expect(get("pages.landing.values.0.title")).toBe("Restoration");
  expect(get("common.displayDateFormat")).toBe("DD/MM/YYYY");
  expect(I18nService.getSelectedRegion()).toBe("en_US");
});

// Codes are compared exactly, so "us" in lower case ends at neutral English like the unlisted
// "GB". An empty or undefined country gets there before any code is compared.
test.each([
  ["US", "en_US"],
  ["CA", "ca"],
  ["TW", "ca"],
  ["GB", "en"],
  ["us", "en"],
  ["", "en"],
  [undefined, "en"],
])("country %s reads %s, whatever was read before", (country, region) => {
  // The service reads the country codes it compares with from the current table. Starting once
  // from American English and once from French shows that the outcome doesn't hang on the table in
  // use.
  for (const language of ["English", "French"]) {
    I18nService.setRegionBasedOnLanguage(language);
    I18nService.setRegionBasedOnCountry(country);
    expect([I18nService.getSelectedRegion(), I18nService.translator.currentLocale?.region]).toEqual([region, region]);
  }
});

test.each([
  ["French", "fr_CA"],
  ["English", "en_US"],
  ["Français", "en_US"],
  ["french", "en_US"],
  [undefined, "en_US"],
])("language %s reads %s", (language, region) => {
  I18nService.setRegionBasedOnLanguage(language);
  expect([I18nService.getSelectedRegion(), I18nService.translator.currentLocale?.region]).toEqual([region, region]);
});

test("a screen reader is told a language that exists", () => {
  const tags = ["GB", "US", "CA"].map((country) => {
    I18nService.setRegionBasedOnCountry(country);
    return I18nService.getLanguageTag();
  });
  I18nService.setRegionBasedOnLanguage("French");
  expect([...tags, I18nService.getLanguageTag()]).toEqual(["en", "en-US", "en-CA", "fr-CA"]);
});

// init moves only the translator back to "en". The selected region stays "fr_CA", so the two
// disagree until a region is chosen again.
test("a new start reads neutral English again and keeps the region reported", () => {
  I18nService.setRegionBasedOnLanguage("French");
  I18nService.init();
  expect([get("pages.login.title"), I18nService.getSelectedRegion()]).toEqual(["Login", "fr_CA"]);
});

test("a key without a text fails", () => {
  const notFound = "Failed to find value in relevant locale for key ";
  // A group such as "pages.login" is found but is no string. "pages..login" looks for an empty
  // name, "constructor" is inherited rather than the group's own, and "title.length" tries to go
  // on below a string; these three count as not found.
  const failures = {
    "": "Failed to retrieve i18n value for null key",
    "pages.login": "Value for locale key pages.login is not a string",
    "pages.login.absent": `${notFound}pages.login.absent`,
    "pages.login.title.more": `${notFound}pages.login.title.more`,
    "pages..login": `${notFound}pages..login`,
    "pages.login.constructor": `${notFound}pages.login.constructor`,
    "pages.login.title.length": `${notFound}pages.login.title.length`,
  };
  // Given an Error, toThrow compares the whole message; a plain string would also match a part of
  // it.
  for (const [key, message] of Object.entries(failures)) expect(() => get(key)).toThrow(new Error(message));
});

describe("a translator", () => {
  const content = { title: "Title" };

  test("refuses a table without region or content, and a second one for a region", () => {
    const translator = new Translator();
    translator.addLocale({ region: "a", content });
    translator.addLocale({ region: "b", content });
    expect(() => translator.addLocale({ region: "a", content })).toThrow("Already added locale region: a");
    expect(() => translator.addLocale({ region: "", content })).toThrow("Failed to parse locale data: ");
    expect(() => translator.addLocale({ region: "c" } as never)).toThrow("Failed to parse locale data: ");
    expect(translator.locales).toHaveLength(2);
  });

  // The fallback is looked up at the moment of setLocale. Adding table "b" alone leaves
  // currentLocale undefined, which is why setLocale("x") is called a second time.
  test("falls back for an unknown region to the table marked for it, if any", () => {
    const translator = new Translator();
    expect(() => translator.get("title")).toThrow("No locales have been loaded");
    translator.addLocale({ region: "a", content });
    translator.setLocale("x");
    expect(translator.currentLocale).toBeUndefined();
    translator.addLocale({ region: "b", content, fallback: true });
    translator.setLocale("x");
    expect(translator.currentLocale?.region).toBe("b");
  });

  test("says of a missing key in a table that isn't the fallback that it is no text", () => {
    const translator = new Translator();
    translator.addLocale({ region: "a", content });
    translator.setLocale("a");
    expect(() => translator.get("absent")).toThrow("Value for locale key absent is not a string");
    expect(() => translator.get("")).toThrow("Cannot search locale resources with a missing key");
  });
});
