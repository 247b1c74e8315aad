import { AccessibilityConstants } from "./AccessibilityConstants";
import { BreachFAQData } from "./BreachFAQData";
import { I18nService } from "./I18nService";
import { rebuildLocalisedTables } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";
import { SecurityQuestionData } from "./SecurityQuestionData";

const read = (language: string) => {
  I18nService.setRegionBasedOnLanguage(language);
  rebuildLocalisedTables();
};

beforeEach(() => read("English"));

test("a change of language reaches every table, and leaves alone what was read before", () => {
  const { Login } = MessageConstants;
  const { textFieldsData } = SecurityQuestionData;
  read("French");
  expect([MessageConstants.Login.title, Login.title]).toEqual(["Se connecter", "Login"]);
  expect(AccessibilityConstants.Common.closeButton).toBe("Fermer");
  expect([SecurityQuestionData.textFieldsData[0]?.title, textFieldsData[0]?.title]).toEqual([
    "Question 1",
    "Question #1",
  ]);
});

test("a build that fails changes nothing and reaches the caller", () => {
  I18nService.setRegionBasedOnLanguage("French");
  const get = I18nService.translator.get.bind(I18nService.translator);
  jest.spyOn(I18nService.translator, "get").mockImplementation((key) => {
    if (key === "drawer.support") throw new Error("no text");
    return get(key);
  });
  expect(rebuildLocalisedTables).toThrow("no text");
  expect([MessageConstants.Login.title, MessageConstants.drawer.support]).toEqual(["Login", "Support"]);
  jest.restoreAllMocks();
});

test("an opened answer stays open until the language changes", () => {
  const firstAnswer = () => BreachFAQData.breachFAQDataArray[0]?.data[0];
  Object.assign(firstAnswer() ?? {}, { expanded: true });
  expect(firstAnswer()?.expanded).toBe(true);
  read("French");
  expect(firstAnswer()?.expanded).toBe(false);
});
