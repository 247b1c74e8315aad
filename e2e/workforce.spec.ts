/*
 * Plays an employer's journeys against a back end that the tests steer: managing employees,
 * reading the threat board and answering two questionnaires. Through `app` a test signs in, sets
 * the answer to a named request and reads the requests that arrived; through `page` it acts and
 * checks what is shown. Later expectations rest on earlier steps, so steps can't be moved or
 * dropped alone. An answer has to be set before the click that sends its request.
 */
import type { Page } from "@playwright/test";
import { addDays } from "../back-end/world";
import { expect, test } from "./app";
import { button, choose, goBack } from "./controls";
import { openFromDrawer } from "./steps";
import { answerQuestion } from "./workforceSteps";

/**
 * Without `exact`, "Take Self-Assessment" would also match "Retake Self-Assessment", since
 * Playwright otherwise looks for a part of the name and ignores case.
 */
const link = (page: Page, name: string) => page.getByRole("link", { name, exact: true });

test("an employer adds, finds, edits and cancels employees", async ({ app, page }) => {
  // A locator searches anew at each use, so `rows` follows the list as it is extended, filtered
  // and sorted.
  const rows = page.getByTestId("employee_row");
  const field = (name: string) => page.getByTestId(`employee_${name}`);
  await app.openSignedIn("bruno", { os: "ios" });
  await page.getByText("Manage >").click();
  await expect(page.getByText("4 of 25 Employees Added")).toBeVisible();

  await button(page, "Add Employee").click();
  // Spaces alone count as empty, so all four fields complain, this one included.
  await field("firstName").fill("  ");
  await button(page, "Save").click();
  await expect(page.getByText("Field is required")).toHaveCount(4);
  await field("firstName").fill("Greta ");
  await field("lastName").fill("Almond");
  await field("email").fill("greta@quarrylane.example ");
  await field("phoneNumber").fill("(585)5550177");
  // `times: 1` spends the refusal on the first save. The second click on Save sends the same input
  // and succeeds.
  app.backEnd.answer("SaveEmployeeDetails", { body: { HasError: true, Errors: ["Try later."] }, times: 1 });
  await button(page, "Save").click();
  await expect(page.getByRole("alertdialog")).toContainText("Try later.");
  await button(page, "Ok").click();
  await button(page, "Save").click();
  await expect(page.getByText("5 of 25 Employees Added")).toBeVisible();
  // The row masks what it shows: the mail address keeps "gre" of its name, and the phone number
  // its last four digits, 0177.
  await expect(rows.last()).toContainText("Greta AlmondPendinggre**@q********e.example******0177");
  const greta = {
    FirstName: "Greta",
    LastName: "Almond",
    Email: "greta@quarrylane.example",
    PhoneNumber: "5855550177",
  };
  // The spaces typed after the name and the mail address are gone, and "(585)5550177" is down to
  // its digits. `at(-1)` takes the second save, after the refused one.
  expect(app.backEnd.requests("SaveEmployeeDetails").at(-1)).toEqual({
    EmployeeList: [{ ...greta, EmployeeId: "", Status: "" }],
    Source: "Mobile",
  });

  await goBack(page);
  await expect(page.getByText(/^EMPLOYEESManage >5$/).last()).toBeVisible();
  await page.getByText("Manage >").click();
  await choose(page.getByTestId("employee_filter"), "Pending");
  await expect(page.getByText("2 Pending Records Found")).toBeVisible();
  await choose(page.getByTestId("employee_sort"), "Last Name");
  await expect(rows).toContainText(["Greta", "Dov"]);

  await rows.last().click();
  await button(page, "Edit Employee").click();
  await expect(field("email")).toHaveValue("dov@quarrylane.example");
  await field("lastName").fill("Acorn");
  await button(page, "Save").click();
  // The new name moves Dov up at once, as "Acorn" sorts before "Almond". The next click on the
  // first row therefore hits him.
  await expect(rows).toContainText(["Dov Acorn", "Greta"]);
  await rows.first().click();
  await button(page, "Cancel Employee").click();
  await expect(page.getByText("1 Pending Record Found")).toBeVisible();
});

test("the threat board leads to the risks of an employee's phone; a block fails by itself", async ({ app, page }) => {
  const today = app.backEnd.today();
  await app.openSignedIn("bruno", {}, { expiry: new Date(addDays(today, 2)) });
  // The board opens on the phone's month, and in some time zones that isn't the back end's.
  await page.evaluate((noon) => {
    // A time without a zone is read as local, so the page's date equals the back end's in every
    // time zone. The clock then stands still at noon.
    device.clock.now = () => new Date(noon).getTime();
  }, `${today}T12:00:00`);
  // This failure has no `times`, so it lasts until the answer is set again below. The chart has to
  // appear in spite of it.
  app.backEnd.answer("ChildTopRisks", { status: 500 });
  await page.getByText("View More >").click();
  await expect(page.getByTestId("board_risks")).toContainText("Data Not Available");
  await expect(page.getByTestId("board_chart").getByRole("img").first()).toHaveAccessibleName(/for day: +\d+ +Scan/);

  app.backEnd.answer("ChildTopRisks");
  // A bare date is read as midnight UTC, hence the UTC getters: west of Greenwich, 2026-01-01
  // would otherwise give 2025.
  await choose(page.getByTestId("board_year"), `${new Date(today).getUTCFullYear() - 2}`);
  await expect(page.getByText("No scans took place in this period.")).toBeVisible();
  await expect(page.getByText("Please select a different search period.")).toBeVisible();
  await expect(page.getByTestId("board_risks")).toHaveCount(0);

  // Yesterday can lie in another month or year than today: on 2026-01-01 the board has to be set
  // to December 2025.
  const yesterday = new Date(addDays(today, -1));
  await choose(page.getByTestId("board_year"), `${yesterday.getUTCFullYear()}`);
  await choose(page.getByTestId("board_month"), yesterday.toLocaleString("en-US", { month: "long", timeZone: "UTC" }));
  await expect(page.getByTestId("board_risks")).toContainText("Malware Scan1 EmployeeCount: 1");
  await choose(page.getByTestId("device_sort"), "Risks");
  await expect(page.getByTestId("device_row").first()).toContainText("Ben's phoneRisks: 2Ben Oven");
  await page.getByTestId("device_row").first().click();
  // Each dot stands for one character between the words. The `u` flag lets it take a whole code
  // point, even one made of two UTF-16 units.
  await expect(page.getByTestId("device_scan")).toHaveText(
    /192\.0\.2\.17RISKS FOUND.Passcode DetectedNo Device Protection Detected.Malware ScanDevice Malware Found$/u,
  );

  await goBack(page);
  await expect(page.getByTestId("device_scan")).toHaveCount(0);
  await goBack(page);
  await expect(page.getByText("View More >")).toBeVisible();
});

test("the self-assessment gives a rating and a plan, and completes its step", async ({ app, page }) => {
  await app.openSignedIn("bruno", { os: "ios" });
  await page.getByText("Take your security assessment").click();
  await link(page, "Take Self-Assessment").click();
  await expect(button(page, "Next")).toBeDisabled();
  // The empty body makes the first submission fail after the eighth answer. The answers survive
  // it, so Finish alone sends them again.
  app.backEnd.answer("SubmitSelfAssessmentAnswers", { body: {}, times: 1 });
  for (const option of [0, 1, 0, 0, 0, 0, 0, 1]) await answerQuestion(page, option);
  await expect(page.getByRole("alertdialog")).toContainText("Something went wrong");
  await button(page, "Ok").click();
  await button(page, "Finish").click();
  const rating = page.getByLabel("Your Rating is Industry Standard, rating is 4 stars");
  await expect(rating).toBeVisible();

  await link(page, "View My Action Plan").click();
  await expect(page.getByText(/^Customized Action Plan For Quarry Lane/)).toBeVisible();
  await expect(page.getByTestId("plan_entry")).toContainText(["two-step sign-in", "after a breach"]);
  await goBack(page);
  await link(page, "What does my rating mean?").click();
  await expect(page.getByTestId("rating_details")).toContainText(["Above", "Industry", "Below", "Initial", "At Risk"]);
  await goBack(page);

  await link(page, "Retake Self-Assessment").click();
  await expect(button(page, "Next")).toBeDisabled();
  await answerQuestion(page, 1);
  // The second question comes up with nothing chosen: a retake doesn't bring back the earlier
  // answers.
  await expect(page.getByRole("radio", { checked: true })).toHaveCount(0);
  await goBack(page);
  await expect(page.getByRole("radio")).toHaveCount(0);
  await expect(rating).toBeVisible();
  // The two requests are the failed submission and its repetition; the retake that was broken off
  // sent none.
  expect(app.backEnd.requests("SubmitSelfAssessmentAnswers")).toHaveLength(2);

  await link(page, "Five Common Breach Plans").click();
  await expect(page.frameLocator("iframe").getByRole("heading")).toHaveText("Five Common Breach Plans");
  await goBack(page);
  await expect(page.locator("iframe")).toHaveCount(0);
  await goBack(page);
  await expect(page.getByLabel("Take your security assessment, action completed")).toBeVisible();
});

test("the outside party's questions give a profile; Android hands the documents to another app", async ({
  app,
  page,
}) => {
  await app.openSignedIn("bruno");
  // The first load gets nothing usable, and Try Again then receives the back end's usual answer.
  app.backEnd.answer("GetWhiteHawkAssessmentQuestionary", { body: {}, times: 1 });
  await openFromDrawer(page, "Security Tools");
  await expect(page.getByText("We were unable to load your security tools.")).toBeVisible();
  await button(page, "Try Again").click();
  await link(page, "Take Assessment").click();
  for (const option of [1, 0, 2, 1, 0, 0, 0, 0, 0, 0]) await answerQuestion(page, option);
  await expect(
    page.getByText("Industry: FoodLocation: In townEmployees: More than 50Interactions: By phone"),
  ).toBeVisible();

  // The wait for the new page starts together with the click, because a page that opened before
  // the wait began would be missed.
  const [document] = await Promise.all([
    page.context().waitForEvent("page"),
    link(page, "External Notification Guide").click(),
  ]);
  await expect(document.getByRole("heading")).toHaveText("External Notification Guide");
  await document.close();
  await link(page, "Additional Security Resources").click();
  // Unlike the guide, this document opens in a frame within the app, and its heading differs from
  // the link's name.
  await expect(page.frameLocator("iframe").getByRole("heading")).toHaveText("Business Risk Suite");
});
