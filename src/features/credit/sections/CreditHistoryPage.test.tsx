import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountUtils } from "@/utils/AccountUtils";
import { CreditHistoryPage } from "./CreditHistoryPage";

function speak(language: string) {
  I18nService.setRegionBasedOnLanguage(language);
  AccountUtils.reInitializeData();
}
afterEach(() => act(async () => speak("English")));

test("an account's summary opens the summary, also when the language has changed meanwhile", async () => {
  const array = [{ Key: "Balance", Value: "$1,200" }];
  render(<CreditHistoryPage summaryDetail={{ title: "Veltrum", array, isCardView: false }} />);
  const english = MessageConstants.Credit.summary;
  await act(async () => speak("French"));
  const { summary } = MessageConstants.Credit;
  expect(summary).not.toBe(english);
  fireEvent.press(screen.getByText(`${summary} `));
  expect(screen.getByText("$1,200")).toBeOnTheScreen();
});
