/*
 * Checks that dates keep their stored form, month first, while their shown form follows country
 * and language. `live` sets both through the stores that the app itself reads, so a test whose
 * result depends on them calls it before anything is formatted. Stored and shown texts are
 * compared in both directions, along with masks, partial input and ages.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { AccountUtils } from "./AccountUtils";
import {
  getAge,
  getDateToDisplay,
  getDateToSave,
  getMaskDate,
  isAgeLessThan18,
  readDate,
  textToDisplay,
} from "./dates";

/** Puts the account into a country and the texts into the language that its reader chose. */
function live(country: string, language?: "English" | "French") {
  AccountStore.country = country;
  AccountStore.isSupportInternational = true;
  AccountStore.isTranslateAvailable = true;
  // Without a chosen language the country alone decides the form, as in the rows with `undefined`.
  if (language) AccountUtils.setRegionBasedOnLanguage(language);
  else AccountUtils.setRegionBasedOnCountry();
}

test.each([
  ["US", undefined, "12/31/1990"],
  ["US", "French", "31/12/1990"],
  ["CA", "English", "12/31/1990"],
  ["CA", "French", "31/12/1990"],
  ["CA", undefined, "1990/12/31"],
  ["TW", undefined, "1990/12/31"],
  ["FR", undefined, "31/12/1990"],
] as const)("a date shown in %s, language %s, is stored month first", (country, language, shown) => {
  live(country, language);
  expect(getDateToDisplay("12/31/1990")).toBe(shown);
  // The pattern is looked up after `live`, because it changes with the language shown.
  expect(getDateToSave(shown, MessageConstants.Validation.dateFormat)).toBe("12/31/1990");
  expect(getMaskDate(shown)).toBe(shown.replace("1990", "****"));
});

test("partial and missing dates pass unchanged", () => {
  live("CA", "French");
  for (const change of [getDateToDisplay, (date?: string | null) => getDateToSave(date, "DD/MM/YYYY")]) {
    // "07/26" has five characters, the most that still count as partial, so it isn't parsed.
    expect([change("07/26"), change(""), change(undefined), change(null)]).toEqual(["07/26", "", "", ""]);
  }
  expect(getMaskDate(null)).toBe("");
});

test("a date of another form is shown and stored as it is", () => {
  live("CA", "French");
  // "02/30/2024" has the right form but would roll over to March 1; its numbers then differ from
  // those given, and the text stays.
  const otherForms = ["2020-02-11", "11 Feb 2020", "02/30/2024", "a <b c"];
  expect(otherForms.map(getDateToDisplay)).toEqual(otherForms);
  expect(getDateToSave("2020-02-11", "DD/MM/YYYY")).toBe("2020-02-11");
});

test("a stored date may lack leading zeros, but not exist in no calendar", () => {
  live("US");
  expect(getDateToDisplay("3/5/2024")).toBe("03/05/2024");
  expect(readDate("13/45/2024", MessageConstants.Common.dateFormat).isValid()).toBe(false);
  expect(readDate("02/30/2024", MessageConstants.Common.dateFormat).isValid()).toBe(false);
});

test.each([
  ["12/08/2026", "08/12/2026"],
  ["3/5/2024", "05/03/2024"],
  ["03/05/2024 09:05 PM", "05/03/2024 09:05 PM"],
  ["03/05/2024 21:05:00", "05/03/2024 21:05:00"],
  ["02/30/2024", "02/30/2024"],
  ["2024-03-05", "2024-03-05"],
  ["Due on 03/05/2024", "Due on 03/05/2024"],
  ["03/05/2024: paid late", "03/05/2024: paid late"],
  [undefined, ""],
])("of the texts sent, a French reader sees %j as %j, and an American as it is", (sent, shown) => {
  live("US", "French");
  expect(textToDisplay(sent)).toBe(shown);
  live("US");
  expect(textToDisplay(sent)).toBe(sent ?? "");
});

test("an age grows on the birthday; an unreadable date is under no age", () => {
  // Months count from 0, so today is February 28, 2024. Someone born on 02/29/2004 is 2024 - 2004
  // = 20, less 1 before the birthday: 19.
  device.clock.now = () => new Date(2024, 1, 28, 10).getTime();
  const ages = ["02/28/2006", "02/29/2004", "03/01/2006", "01/31/2006"].map(getAge);
  expect(ages).toEqual([18, 19, 17, 18]);
  // 02/29/2006 doesn't exist, so its age is NaN, and NaN < 18 is false.
  expect(["02/28/2006", "02/29/2006", "03/01/2006", ""].map(isAgeLessThan18)).toEqual([false, false, true, false]);
});
