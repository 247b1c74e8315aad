import type { Page } from "@playwright/test";
import { sectionsWith } from "../back-end/seed/services";
import { expect, test } from "./app";
import { openBureau, openBureauTab, reportWith, searchFor } from "./businessCreditSteps";
import { button, goBack, input, onShow, text } from "./controls";
import { enterPin, openTab, pinBox } from "./steps";

const bureauTabs = (page: Page) => page.getByRole("tab", { name: /^(Credit|Past|Get)/ });
const threeTabs = [/Credit Score/, /Credit Report/, /Past Reports/];
const picture = (page: Page, name: string | RegExp) => page.getByRole("img", { name });
const pastReports = (page: Page) => button(page, /^Report Date/);
const failure = "Something went wrong. Please try again!";

test("a business reads both bureaus' scores and reports, and orders a new one", async ({ app, page }) => {
  await app.openSignedIn("bruno", { os: "ios" });
  await openBureau(page, "Creditsafe");
  await expect(picture(page, "74 OUT OF 100")).toBeVisible();
  await expect(text(page, "Rating has changed by 3")).toBeVisible();
  const history = picture(page, /rating history chart/);
  await expect(history).toHaveAccessibleName(/^[^:]*: [^:]*: 61 .* 74 ?$/s);

  await openBureauTab(page, 1);
  await button(page, /^Company Details/).click();
  await button(page, /^Monthly DBT Trends/).click();
  await expect(picture(page, /^Monthly DBT Trends/)).toBeAttached();
  const dateLine = text(page, "Last Refreshed");
  const before = await dateLine.innerText();
  await button(page, "Refresh Report").click();
  await expect(dateLine).not.toHaveText(before);
  await expect(text(page, "Limited liability company")).toBeVisible();
  const after = await dateLine.innerText();
  await openBureauTab(page, 0);
  await expect(dateLine).toHaveText(after);
  await expect(history).toHaveAccessibleName(/^[^:]*: [^:]*: 64 /s);
  await page.getByRole("tab", { name: "All Scores" }).click();
  await expect(history).toHaveAccessibleName(/^[^:]*: [^:]*: 61 /s);
  await openBureauTab(page, 2);
  await expect(pastReports(page)).toHaveCount(7);
  expect(app.backEnd.requests("OrderNewBusinessCreditReport")).toHaveLength(1);

  await goBack(page);
  await button(page, /^Dun/).click();
  await expect(picture(page, "2 OUT OF 5")).toBeVisible();
  await expect(text(page, /^Low Risk$/)).toBeVisible();
  await openBureauTab(page, 2);
  await pastReports(page).last().click();
  await expect(text(page, "Medium risk of late payment")).toBeVisible();
  await button(page, /^Credit Score And Limit/).click();
  await expect(text(page, "Class 3")).toBeVisible();
  await expect(button(page, /^Monthly DBT Trends/)).toHaveCount(0);
});

test("who starts from a notification reads a bureau's score without having seen the dashboard", async ({
  app,
  page,
}) => {
  await app.openLocked("bruno", { os: "ios" });
  await expect(pinBox(page)).toBeVisible();
  await page.evaluate(async () => {
    await device.localNotifications.post({ id: "system", title: "New alert", message: "", channelId: "", data: {} });
    device.localNotifications.tap("system");
  });
  await enterPin(page);
  await expect(onShow(page.getByRole("heading", { name: "Alerts", exact: true }))).toBeVisible();
  await openBureau(page, "Creditsafe");
  await expect(picture(page, "74 OUT OF 100")).toBeVisible();
});

test("odd values and a failing bureau leave every page usable", async ({ app, page }) => {
  app.backEnd.answer("GetBusinessCreditReport", { status: 500 });
  await app.openSignedIn("bruno", { os: "ios" });
  await openBureau(page, "Dun");
  await expect(text(page, failure)).toBeVisible();
  await openBureauTab(page, 2);
  await pastReports(page).first().click();
  await expect(text(page, failure)).toBeVisible();

  const odd = { current_score: "--", paydex_score: "--", current_rating: { deep: [] } };
  app.backEnd.answer("GetBusinessCreditReport", reportWith({ credit_score_and_limit: odd, new_section: 7 }));
  app.backEnd.answer("GetBusinessCreditScoreTracker", { body: {} });
  await goBack(page);
  await openBureauTab(page, 0);
  await expect(picture(page, "-- OUT OF 5")).toBeVisible();
  await expect(text(page, "No Data To Display.")).toBeVisible();
  await openBureauTab(page, 1);
  await button(page, /^New Section/).click();
  await expect(text(page, /risk of late payment/)).toHaveCount(0); // without a score nobody knows it
  await button(page, /^Credit Score And Limit/).click();
  await expect(text(page, "Current Rating")).toBeAttached();
  await goBack(page);
  await button(page, /^Creditsafe/).click();
  await expect(picture(page, "-- OUT OF 100")).toBeVisible();
  await expect(page.getByText(/NaN|changed by/)).toHaveCount(0);
});

test("a business confirms the company of one bureau, and searches the other's", async ({ app, page }) => {
  app.backEnd.change("bruno", { bureaus: { CREDITSAFE: { state: "unlinked" }, DUNBRADSTREET: { state: "unlinked" } } });
  await app.openSignedIn("bruno", { os: "ios" });
  await expect.poll(() => app.backEnd.requests("GetBusinessCreditReport").length).toBe(2);
  await button(page, "close").click();
  await openBureau(page, "Creditsafe");
  await expect(bureauTabs(page)).toHaveText([/Get Started/]);
  await button(page, "Yes, this is my business").click();
  await expect(bureauTabs(page)).toHaveText(threeTabs);

  await goBack(page);
  await button(page, /^Dun/).click();
  await button(page, "No, this is not my business").click();
  await searchFor(page, "Quarry");
  await expect(text(page, "Search Results 2 matches found")).toBeVisible();
  await button(page, "Modify Business info").click();
  await expect(input(page, /business name/i)).toHaveValue("Quarry");
  await button(page, "Search").click();
  await button(page, "Add").first().click();
  await button(page, /^No$/i).click();
  await button(page, "Add").last().click();
  await button(page, /^Yes$/i).click();
  await expect(page.getByTestId("dashboard_card").filter({ hasText: /Creditsafe\d+DNB/ })).toBeVisible();
  expect(app.backEnd.requests("RegisterBusinessForCreditMonitoring")).toMatchObject([
    { BusinessInfoList: [{ CompanyId: "C104", CreditProvider: "CREDITSAFE" }] },
    { BusinessInfoList: [{ CompanyId: "C105", CreditProvider: "DUNBRADSTREET" }] },
  ]);
  await openBureau(page, "Dun");
  await expect(bureauTabs(page)).toHaveText(threeTabs);
});

test("with one bureau, a profile is filed in three steps and its progress follows", async ({ app, page }) => {
  app.backEnd.answer("GetSectionsToDisplay", {
    body: sectionsWith(["credit.showCredit", "credit.showCreditSafe"]),
  });
  app.backEnd.change("bruno", { bureaus: { CREDITSAFE: { state: "unlinked" } } });
  await app.openSignedIn("bruno", { os: "ios" });
  await button(page, "close").click();
  await text(page, "Complete your business profile").click();
  await button(page, "No, this is not my business").click();
  app.backEnd.answer("SearchCompany", { status: 500 });
  await searchFor(page, "Nowhere");
  await expect(text(page, failure)).toBeVisible();
  await button(page, "Complete 2-Minute Form").click();

  await expect(input(page, /business name/i)).toHaveValue("Quarry Lane Bakery");
  await input(page, /zip/i).fill("1445");
  await button(page, "Continue to Next Step").click();
  await expect(text(page, /valid 5-digit/)).toBeVisible();
  await input(page, /zip/i).fill("14450-1234");
  await page.keyboard.press("Enter");
  await input(page, /EIN/).fill("123456789");
  await button(page, "Review Form").click();

  app.backEnd.answer("CreateSalesForceBusinessProfileCase", { body: { HasError: true }, times: 1 });
  await button(page, "Submit").click();
  await page.getByRole("alertdialog").filter({ hasText: failure }).getByRole("button").click();
  await button(page, "Submit").click();
  await expect(text(page, /Profile can take up to 10 business days/)).toBeVisible();
  expect(app.backEnd.requests("CreateSalesForceBusinessProfileCase")[1]).toMatchObject({
    PostalCode: "14450-1234",
    CompanyEIN: "123456789",
    CreditProvider: "CREDITSAFE",
    FirstName: "Bruno",
  });
  expect(await page.evaluate(() => device.backButton.press())).toBe(true);
  await button(page, "View Your Dashboard").click();
  await expect(page.locator("button[aria-selected=true]")).toHaveText("Home");
  await openTab(page, "Credit");
  await expect(text(page, "75% Complete")).toBeVisible();
  await expect(page.getByText("Is This Your Business?")).toHaveCount(0);
});
