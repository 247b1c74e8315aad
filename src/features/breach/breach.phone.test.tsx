import { fireEvent, screen } from "@testing-library/react-native";
import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";

test("the score shows, a found breach is saved, and its link leads to an action that is completed", async () => {
  await phone.startSignedIn("nora");
  await phone.tap(/View ExposureRadar/);
  await phone.see("your ID safety score is, 83");
  await phone.tap("help");
  await phone.see("Score Ranges:");
  await phone.tap("close");

  await phone.tap("Search Breaches");
  fireEvent.changeText(screen.getByPlaceholderText("Search"), "millrace");
  await phone.tap("Search");
  await phone.tap("Millrace Games");
  await phone.tap(/Account takeover/);
  await phone.see(/Somebody signs in with your password/);
  await phone.tap("Save Breach");
  await phone.see("Remove from Saved Breaches");

  await phone.tap("Action Plan");
  await phone.tap("Lock your credit file");
  await phone.tap("Mark as Complete");
  await phone.answerAlert("Great job!");
  await phone.see("Open Actions (3)");
  expect(phone.page()).toBe("BreachLanding");
  expect(localBackEnd.requests("createCompletedAction")).toHaveLength(1);
});
