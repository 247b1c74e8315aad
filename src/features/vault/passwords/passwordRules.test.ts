/*
 * Checks the rules for passwords that need no screen: strength, generation, expiry, the display of
 * dates, sorting and search. The clock is replaced where time matters, while the generator runs on
 * real random numbers, so its checks leave a wide margin.
 */
import { I18nService } from "@/i18n/I18nService";
import { clock } from "@/platform/clock";
import { AccountUtils } from "@/utils/AccountUtils";
import { isPasswordExpired, lastChangeToDisplay } from "./passwordAge";
import { passwordsNamed, sortAndFormArray } from "./passwordLists";
import { generatePassword, getPasswordStrength } from "./passwordTools";
import type { PasswordRecord } from "./SecurePasswordApi";

// Gives the real clock back after the test that replaces it.
afterEach(() => jest.restoreAllMocks());

// The pair around 16 characters shows the lift: 12 + 2 + 2 + 3 = 19 stays at 15 characters, while
// 13 + 2 + 2 + 3 = 20 rises to 30 at 16 characters with all four classes. The characters of the
// second row belong to no class and earn nothing.
test.each([
  ["", 0, "", false],
  ["é /'\"\\`|😀", 0, "Dangerous", true],
  ["q".repeat(15), 15, "Dangerous", true],
  ["q".repeat(16), 16, "Weak", true],
  [`${"q".repeat(12)}Q7!`, 19, "Weak", true],
  [`${"q".repeat(13)}Q7!`, 30, "Strong", false],
  [`${"q".repeat(14)}Q7`, 18, "Weak", true],
  ["~".repeat(18), 54, "Strong", false],
  [`${"~".repeat(18)}q`, 55, "Very Strong", false],
  ["PassWord", 2, "Commonly Used", true],
  ["password ", 8, "Dangerous", true],
  ["xpcrew", 6, "Dangerous", true], // on the package's list, far beyond the common ones
])("the meter gives %j the level %i", (password, level, message, isRedColor) => {
  expect(getPasswordStrength(password)).toMatchObject({ level, message, isRedColor });
});

test("a generated password has its length and only the chosen groups, which weigh the same", () => {
  expect(generatePassword(0, true, true)).toBe("");
  expect(generatePassword(64, false, false)).toMatch(/^[a-zA-Z]{64}$/);
  expect(generatePassword(200, false, true)).not.toMatch(/\d/);
  const long = generatePassword(9000, true, true);
  expect(new Set(long).size).toBe(52 + 10 + 26);
  // A third are digits, give or take eleven standard deviations. Drawn from one pool they would be 1,000.
  expect(Math.abs(long.replace(/\D/g, "").length - 3000)).toBeLessThan(500);
});

test("a password expires after 90 days of 24 hours, by the 12-hour clock", () => {
  // Now is exactly 90 days after 12:30:01 AM. The record one second older has expired, the one of
  // that very second hasn't, and 12:30 PM is read as after noon. Dates that can't be read compare
  // as false.
  jest.spyOn(clock, "now").mockReturnValue(new Date(2024, 0, 10, 0, 30, 1).getTime() + 7_776_000_000);
  const dates = ["01/10/2024 12:30:00 AM", "01/10/2024 12:30:01 AM", "01/10/2024 12:30:00 PM", "soon", "", null];
  expect(dates.map(isPasswordExpired)).toEqual([true, false, false, false, false, false]);
});

test("the last change is written in the order of the language", () => {
  // The region has to be set before the data is initialized again, or the old date format would
  // stay.
  I18nService.setRegionBasedOnCountry("CA");
  AccountUtils.reInitializeData();
  expect(["03/04/2024 01:02:03 PM", "soon", undefined].map(lastChangeToDisplay)).toEqual([
    "2024/03/04 01:02:03 PM",
    "",
    "",
  ]);
});

test("favourites lead, names sort by their capitals and are all that is searched", () => {
  const names = ["_x", "bank", "Zoo", "BANK", undefined, "Äpfel", "9"];
  const answer = names.map((websiteName) => ({ websiteName, notes: "an", favorite: websiteName === "Zoo" }));
  const sorted = sortAndFormArray(answer as PasswordRecord[]);
  const namesOf = (records: PasswordRecord[]) => records.map(({ websiteName }) => websiteName);
  // The favourite leads. A missing name counts as empty, "9" comes before the capitals, "_" and
  // "Ä" after them, and "bank" and "BANK" are equal and keep their order.
  expect(namesOf(sorted)).toEqual(["Zoo", undefined, "9", "bank", "BANK", "_x", "Äpfel"]);
  expect(namesOf(passwordsNamed("aN", sorted))).toEqual(["bank", "BANK"]);
});
