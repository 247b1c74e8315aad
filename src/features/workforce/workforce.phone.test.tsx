/*
 * Walks through the employer's pages as a user would, on a simulated phone with a local back end.
 * The first test goes from the employees to the scans of a phone and on to the security tools; the
 * second looks at how dates read in French. Answers for the back end are set before the step that
 * requests them, and the checks look at the screen, the current page and what was sent.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { os } from "@/platform/os";
import { NavigationService } from "@/services/NavigationService";
import { localBackEnd } from "@/test/localBackEnd";
import { handset } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

test("an employer adds an employee, looks at a phone's scans and opens the security tools", async () => {
  // The board opens on the phone's month, and in some time zones that isn't the back end's.
  jest.setSystemTime(new Date(`${localBackEnd.today()}T12:00:00`));
  await phone.startSignedIn("bruno");
  await phone.tap("Manage >");
  await phone.tap("Add Employee");
  await phone.type("employee_firstName", "Greta");
  await phone.type("employee_lastName", "Almond");
  await phone.type("employee_email", "greta@quarrylane.example");
  await phone.type("employee_phoneNumber", "5855550177");
  await phone.tap("Save");
  await phone.tap("Greta Almond");
  await phone.tap("Cancel Employee");
  await phone.see("4 of 25 Employees Added");
  await phone.tap("back");

  // The hidden tab; the dashboard's card opens the board of the home stack.
  await act(async () => NavigationService.navigate("Dashboard", { screen: "HandsetThreatBoard" }));
  // The row leads to the details, and two steps back have to end on the home page: the first
  // returns to the board, the second leaves it.
  await phone.tap("Ada's phone");
  await phone.see("No risks were found.");
  // The back button's label may read "back" or "Go back", in any case.
  await phone.tap(/^(Go )?back$/i);
  await phone.tap("back");
  expect(phone.page()).toBe("HomeLanding");

  // `hasUnsure` makes the second button read "No/Unsure"; the answer sent for question 4 is still
  // plain "No".
  const questions = [{ id: 4, text: "Are the backups tested?", hasUnsure: true }];
  localBackEnd.answer("GetSelfAssessmentQuestionary", { body: { questions } });
  await phone.openFromMenu("Security Tools");
  await phone.tap("Take Self-Assessment >");
  await phone.tap("No/Unsure");
  localBackEnd.answer("GetSelfAssessmentQuestionary");
  await phone.tap("Finish");
  expect(localBackEnd.requests("SubmitSelfAssessmentAnswers")).toEqual([{ answers: [{ id: 4, answer: "No" }] }]);
  await phone.see("At Risk");

  await phone.tap("External Notification Guide >");
  // On Android the guide is handed to the system to open, so its address is the last one opened
  // there; elsewhere it is the source of the view on the page.
  const address = os === "android" ? handset.opened.at(-1) : screen.getByTestId("readiness_kit").props.source.uri;
  expect(address).toMatch(/\/Rapid_Response\.pdf$/);

  // The guide left no view inside the app on Android, so another document is opened to have one
  // for the error below.
  if (os === "android") await phone.tap("Additional Security Resources >");
  // Acts out a document that fails to load; "Try Again" has to bring the view back.
  fireEvent(await phone.see("readiness_kit"), "error");
  await phone.tap("Try Again");
  await phone.see("readiness_kit");
});

test("a French employer reads the days of the scans day first", async () => {
  localBackEnd.change("bruno", { partnerId: 712, language: 2 }); // who offers French
  // The back end sends the month first, so this is 8 December. Both 12 and 08 could be a day or a
  // month, so a swapped reading would still give a valid date and only the text on screen shows
  // it.
  const scan = { scanDate: "12/08/2026 09:05 AM", ipAddress: "192.0.2.7", mobileScanResultResponse: [] };
  localBackEnd.answer("ChildList", { body: [{ DeviceName: "Ada's phone", risks: 0, lastScan: scan.scanDate }] });
  localBackEnd.answer("GetDeviceDetails", { body: { DeviceName: "Ada's phone", recentScans: [scan] } });
  await phone.startSignedIn("bruno");
  await act(async () => NavigationService.navigate("Dashboard", { screen: "HandsetThreatBoard" }));
  await phone.see(/: 08\/12\/2026 09:05 AM$/);
  await phone.tap("Ada's phone");
  await phone.see("08/12/2026 09:05 AM");
});
