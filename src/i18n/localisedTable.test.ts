/*
 * Checks that the tables of texts follow the chosen language together, and that what was read from
 * them earlier stays as it was. The tables and the language service are shared by all the tests
 * here, so English is restored before each one. A change takes two steps, choosing the language
 * and then rebuilding, and some tests leave out the second step or make it fail to see what the
 * tables then hold.
 */
import { AccessibilityConstants } from "./AccessibilityConstants";
import { BreachFAQData } from "./BreachFAQData";
import { I18nService } from "./I18nService";
import { rebuildLocalisedTables } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";
import { SecurityQuestionData } from "./SecurityQuestionData";

/**
 * Chooses a language as the app's tables need it: first the setting, then the rebuild. The other
 * way round, the texts would be built for the language that was set before.
 */
const read = (language: string) => {
  I18nService.setRegionBasedOnLanguage(language);
  rebuildLocalisedTables();
};

beforeEach(() => read("English"));

test("a change of language reaches every table, and leaves alone what was read before", () => {
  // Kept from before the change, to be compared with what the tables give after it.
  const { Login } = MessageConstants;
  const { textFieldsData } = SecurityQuestionData;
  read("French");
  // The table now gives the French title, while the group taken out earlier still says "Login": a
  // rebuild puts new groups in place and does not write into old ones.
  expect([MessageConstants.Login.title, Login.title]).toEqual(["Se connecter", "Login"]);
  expect(AccessibilityConstants.Common.closeButton).toBe("Fermer");
  expect([SecurityQuestionData.textFieldsData[0]?.title, textFieldsData[0]?.title]).toEqual([
    "Question 1",
    "Question #1",
  ]);
});

test("a group that is first read late is in the language of the last rebuild", () => {
  // No rebuild follows, so the groups read below must still come out in English, the language of
  // the last rebuild.
  I18nService.setRegionBasedOnLanguage("French");
  expect([MessageConstants.drawer.support, AccessibilityConstants.onboarding.loginButtonLabel]).toEqual([
    "Support",
    "login",
  ]);
  // `toBe` compares identity: a second read must give the same object and not build the group
  // again.
  expect(MessageConstants.drawer).toBe(MessageConstants.drawer);
});

test.each(["en", "en_US", "ca", "fr_CA"])("every group can be built in %s", (region) => {
  // Sets the locale directly, because these are locale names and not the language names that
  // `read` takes.
  I18nService.translator.setLocale(region);
  rebuildLocalisedTables();
  // Turning the tables into JSON reads their members, which makes groups that wait for their first
  // use build now. A group that can't be built would throw here.
  expect(() => JSON.stringify([MessageConstants, AccessibilityConstants])).not.toThrow();
});

test("a build that fails changes nothing and reaches the caller", () => {
  const { textFieldsData } = SecurityQuestionData;
  // The group is a getter, hence the "get". Making it throw breaks the build of
  // `SecurityQuestionData`, which reads its texts from there.
  jest.spyOn(MessageConstants, "SecurityQuestion", "get").mockImplementation(() => {
    throw new Error("no text");
  });
  // Handed over as a bare function, so `reInitialize` has to work without `this`.
  expect(SecurityQuestionData.reInitialize).toThrow("no text");
  // The very same array, not an equal one: the failed build replaced nothing.
  expect(SecurityQuestionData.textFieldsData).toBe(textFieldsData);
  // Puts the real getter back for the tests that follow.
  jest.restoreAllMocks();
});

test("an opened answer stays open until the language changes", () => {
  // Looks the answer up anew at each call, since a rebuild replaces the array and a kept answer
  // would be the old one.
  const firstAnswer = () => BreachFAQData.breachFAQDataArray[0]?.data[0];
  // Opens the answer by writing into the table's own object. With no answer there, the write goes
  // to a throwaway object and the next check fails.
  Object.assign(firstAnswer() ?? {}, { expanded: true });
  expect(firstAnswer()?.expanded).toBe(true);
  // The rebuild makes fresh answers, which start closed, so the opened state is lost with the old
  // ones.
  read("French");
  expect(firstAnswer()?.expanded).toBe(false);
});
