import type { Page } from "@playwright/test";
import { sectionsOf } from "../back-end/seed/packages";
import { expect, test } from "./app";
import { breachRow, leavePage, openBreaches, openBreachTab, searchBreaches, searchField } from "./breachSteps";
import { button, dismissAlert, text } from "./controls";
import { enterPin, leaveAndComeBack, openTab } from "./steps";

const gauge = (page: Page, score: number) => page.getByRole("img", { name: `your ID safety score is, ${score}` });
const shownTab = (page: Page) => page.getByRole("tab", { selected: true });
const refresh = (page: Page) => breachRow(page, "Refresh").click();
const followActionPlanLink = (page: Page) => page.getByRole("link", { name: "Action Plan" }).click();

async function answerDialog(page: Page, answer: string) {
  await page.getByTestId("dialog").getByRole("button", { name: answer, exact: true }).click();
  await expect(page.getByTestId("dialog")).toHaveCount(0);
}

test("a completed action and a removed breach raise the score, and the dashboard follows", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  await openBreaches(page);
  await expect(gauge(page, 83)).toBeVisible();
  await expect(text(page, "in the Slightly Protected category with a score of 83 out of 100.")).toBeVisible();
  await expect(text(page, "3 total breaches")).toBeVisible();
  await expect(text(page, "1 of 5 completed actions")).toBeVisible();

  await button(page, "help").click();
  await expect(text(page, "Score Ranges:")).toBeVisible();
  await leaveAndComeBack(page);
  await expect(text(page, "Score Ranges:")).toHaveCount(0);
  await enterPin(page);
  await button(page, "close").click();

  await openBreachTab(page, "Exposures");
  await expect(breachRow(page, "Millpond Stores")).toContainText("Risk Rating: 7");
  app.backEnd.answer("deletePremiumBreachesByBreachId", { body: { isSuccess: false, errors: ["Not now."] }, times: 1 });
  await button(page, "delete breach").click();
  await expect(text(page, 'Remove "Lantern Travel" from Saved Searches?')).toBeVisible();
  await answerDialog(page, "Remove");
  await dismissAlert(page, "Not now.");
  await button(page, "delete breach").click();
  await answerDialog(page, "Remove");
  await expect(text(page, "You do not have any saved searches.")).toBeVisible();
  expect(app.backEnd.requests("getPremiumBreachesById")).toEqual([]);
  await leavePage(page);
  await expect(text(page, "Protected (87 out of 100)")).toBeVisible();
  await expect(page.getByText("SAVED SEARCHES", { exact: true })).toHaveCount(0);

  await openBreaches(page);
  await openBreachTab(page, "Action Plan");
  await breachRow(page, "Lock your credit file").click();
  await page.evaluate(() => {
    device.links.open = async (address) => {
      document.title = address;
    };
  });
  await text(page, "what a lock does").click();
  await expect(page).toHaveTitle("https://corvane.example/lock");
  await button(page, "Mark as Complete").click();
  await dismissAlert(page, "Great job!");
  await expect(text(page, "Open Actions (3)")).toBeVisible();
  await expect(breachRow(page, "Lock your credit file")).toHaveCount(0);
  await expect(text(page, "Lock your credit file")).toBeVisible();

  await openBreachTab(page, "FAQ");
  await breachRow(page, "What is a breach?").click();
  await expect(breachRow(page, "What is a breach?")).toHaveAttribute("aria-expanded", "true");

  await openBreachTab(page, "ID Safety Score");
  await expect(gauge(page, 90)).toBeVisible();
  await leavePage(page);
  await expect(text(page, "Most Protected (90 out of 100)")).toBeVisible();
});

test("a breach is found, saved and removed, and its search outlives the jump to the action plan", async ({
  app,
  page,
}) => {
  await app.openSignedIn("nora", { os: "android" });
  await openBreaches(page);
  await openBreachTab(page, "Search Breaches");
  await searchBreaches(page, "mi");
  await expect(text(page, "Please enter at least three characters")).toBeVisible();
  await searchBreaches(page, "zzz");
  await expect(text(page, "We couldn't find any breaches")).toBeVisible();
  await searchField(page).fill("mill");
  await searchField(page).press("Enter");
  await expect(breachRow(page, "Millrace Games")).not.toContainText("Risk Rating");
  await breachRow(page, "Millrace Games").click();

  await expect(text(page, "Breach Risk Rating: 5 out of 10")).toBeVisible();
  await expect.poll(async () => (await page.getByTestId("risk_marker").boundingBox())?.x).toBeCloseTo(390 / 2, 0);
  await breachRow(page, "Account takeover").click();
  await expect(text(page, "HOW DO I PROTECT MYSELF?")).toHaveCount(0);
  await page.getByRole("link", { name: "When should I save a breach?" }).click();
  await answerDialog(page, "Close");
  await button(page, "Save Breach").click();
  await expect(button(page, "Remove from Saved Breaches")).toBeVisible();
  await expect(text(page, "Somebody signs in with your password")).toBeVisible();
  await leaveAndComeBack(page);
  await enterPin(page);
  await expect(breachRow(page, "Account takeover")).toHaveAttribute("aria-expanded", "false");

  await followActionPlanLink(page);
  await expect(shownTab(page)).toHaveText(/Action Plan/);
  await openBreachTab(page, "Search Breaches");
  await expect(searchField(page)).toHaveValue("mill");
  await breachRow(page, "Millrace Games").click();
  await button(page, "Remove from Saved Breaches").click();
  await answerDialog(page, "Remove");
  await expect(button(page, "Save Breach")).toBeVisible();
  await leavePage(page);
  await expect(breachRow(page, "Millpond Stores")).toBeVisible();
});

test("a breach alert goes through its case, and its link finds the landing that is open", async ({ app, page }) => {
  const alertRow = page
    .getByTestId("alert_row")
    .filter({ hasText: "Your data was found" })
    .and(page.locator(":not([inert] *)"));
  const openFullAlert = async () => {
    await alertRow.click();
    await button(page, "View Full Breach Alert").click();
  };
  await app.openSignedIn("nora", { os: "ios" });
  await openBreaches(page);
  await openBreachTab(page, "Action Plan");
  await breachRow(page, "Lock your credit file").click();
  await openTab(page, "Alerts");
  await openFullAlert();
  for (const [action, confirmation] of [
    ["Archive in Alerts", "Close"],
    ["Archive in Alerts", "Archive Alerts"],
    ["Open Case", "Open Case"],
    ["Resolve Case", "Resolve Case"],
    ["Reopen Case", "Open Case"],
  ] as const) {
    if (action === "Open Case") await expect(button(page, "Archive in Alerts")).toHaveCount(0);
    await button(page, action).click();
    await answerDialog(page, confirmation);
  }
  await expect(button(page, "Resolve Case")).toBeVisible();
  expect(app.backEnd.requests("updateDetectedBreachStatus")).toMatchObject(
    ["ARCHIVE", "OPEN-CASE", "OPEN-CASE-RESOLVED", "RE-OPEN-CASE"].map((breachStatus) => ({ breachStatus })),
  );
  await leavePage(page);
  await expect(text(page, "OPEN")).toBeVisible();
  await button(page, "View Full Breach Alert").click();

  await followActionPlanLink(page);
  await expect(text(page, "Open Actions (4)")).toBeInViewport();
  await expect(page.getByText("Open Actions (4)")).toHaveCount(1);
  await expect(page.getByText("Mark as Complete")).toHaveCount(0);

  await openTab(page, "Alerts");
  await expect(page.getByRole("tab", { name: "Cases", exact: true })).toBeVisible();
  await expect(alertRow).toHaveCount(0);
  await page.getByRole("tab", { name: "Cases", exact: true }).click();
  await openTab(page, "Home");
  await leavePage(page);
  await expect(page.getByText("Open Actions (4)")).toHaveCount(0);
  await openTab(page, "Alerts");
  await openFullAlert();
  await followActionPlanLink(page);
  await expect(shownTab(page)).toHaveText(/Action Plan/);
});

test("odd answers leave sound pages, and what the server sends runs no script", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  await openBreaches(page);
  await expect(gauge(page, 83)).toBeVisible();
  const scoreOf = async (body: object | undefined, words: string) => {
    app.backEnd.answer("getScoreAndFactors", { body: { body } });
    await refresh(page);
    await expect(text(page, words).first()).toBeVisible();
  };
  const pointer = page.getByRole("img", { name: /^(NA|your ID safety)/ }).locator("circle");
  await scoreOf(undefined, "Not Currently Available");
  await expect(pointer).toHaveCount(0);
  await scoreOf({ normalizedScore: 140, numberOfActionsCompleted: 0, totalActions: 5 }, "140 out of 100");
  await expect(pointer).toBeInViewport({ ratio: 1 });
  await expect(text(page, "Not Available")).toHaveCount(2);
  await expect(text(page, "Top Risks")).toHaveCount(0);
  await scoreOf({ normalizedScore: -5 }, "Not Currently Available");
  await scoreOf({ normalizedScore: 100, totalNumberOfBreaches: 0 }, "You do not have any detected breach exposures.");
  await expect(button(page, "help")).toHaveCount(0);
  app.backEnd.answer("getScoreAndFactors", { status: 500 });
  await refresh(page);
  await expect(text(page, "We are currently experiencing difficulties")).toBeVisible();

  const breach = { breachId: 1, organization: "Acme", breachDate: "2021-03-04" };
  const savedBreachesList = [breach, { breachId: 2, organization: "Undated" }];
  app.backEnd.answer("getSavedBreaches", { body: { savedBreachesList } });
  await openBreachTab(page, "Exposures");
  await refresh(page);
  await expect(breachRow(page, "Acme")).toContainText("Acme03/04/2021");
  await expect(breachRow(page, "Undated")).toHaveText(/^Undated\W*$/);
  await breachRow(page, "Acme").click();
  await expect(text(page, "'Acme' has not disclosed enough details")).toBeVisible();
  await leavePage(page);
  app.backEnd.answer("getPremiumBreachesById", { body: { body: { credentialList: ["Photos"] } } });
  await breachRow(page, "Undated").click();
  await expect(text(page, "Photos")).toBeVisible();
  await expect(text(page, /out of 10|Low Risk/)).toHaveCount(0); // nobody has rated it
  await leavePage(page);

  const content = {
    takeAction: '<img src="x" onerror="document.title = 1"><script>document.title = 1</script>Be careful.',
    additionalResource: ["[A trap](javascript:document.title=1)"],
  };
  const fiActionTodos = [{ action: { id: 1, name: "Odd action", localcompleted: null, content } }];
  app.backEnd.answer("getfiActionToDoList", { body: { body: { fiActionTodos } } });
  await openBreachTab(page, "Action Plan");
  await refresh(page);
  await breachRow(page, "Odd action").click();
  await expect(text(page, /^Be careful\.$/)).toBeVisible();
  await expect(text(page, "What is this?")).toHaveCount(0);
  await text(page, "A trap").click();
  await expect(page.getByRole("link", { name: "A trap" })).toHaveCount(0);
  await expect(page).not.toHaveTitle("1");
  await leavePage(page);
  app.backEnd.answer("getfiActionToDoList", { body: { body: { fiActionTodos: [] } } });
  await refresh(page);
  await expect(text(page, "You do not have any open actions.")).toBeVisible();
});

test("without the service there is the search alone, and a breach offers nothing", async ({ app, page }) => {
  const serviceSections = sectionsOf(app.backEnd.account("nora"));
  serviceSections.breach = { showExposureRadar: true, isExposureLensServiceActive: false, showExposureRadarFAQ: false };
  app.backEnd.answer("GetSectionsToDisplay", { body: serviceSections });
  await app.openSignedIn("nora", { os: "ios" });
  await openBreaches(page);
  await expect(page.getByRole("tab")).toHaveText([/Search Breaches/]);
  await searchBreaches(page, "tidewater");
  await breachRow(page, "Tidewater Clinics").click();
  await expect(text(page, "High Risk")).toBeVisible();
  await expect(text(page, /HOW DO I PROTECT MYSELF|Open Case|Save Breach/)).toHaveCount(0);
});

test("exposures that couldn't be loaded don't read as none", async ({ app, page }) => {
  app.backEnd.answer("getDetectedBreaches", { status: 500 });
  await app.openSignedIn("nora");
  await openBreaches(page);
  await openBreachTab(page, "Exposures");
  await expect(text(page, "Something went wrong")).toBeVisible();
  await expect(text(page, "You do not have any detected")).toHaveCount(0);
  app.backEnd.answer("getDetectedBreaches");
  await refresh(page);
  await expect(breachRow(page, "Tidewater Clinics")).toBeVisible();
});
