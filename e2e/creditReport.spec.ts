/*
 * Drives the credit pages as a signed-in user and checks them against the test back end. A test
 * sets up the account where it needs a special state, signs in, moves through the pages with the
 * shared steps, and then compares what is shown with known texts or with the back end's own
 * record. Some checks count requests or read what the simulated device was asked to do, because
 * the screen alone wouldn't show it.
 */
import type { Page } from "@playwright/test";
import { openAlert } from "./alertSteps";
import { expect, test } from "./app";
import { goBack, onShow, text } from "./controls";
import { openCredit, openCreditTab, openSection, subTab } from "./creditSteps";
import { openTab } from "./steps";

const press = (page: Page, name: string | RegExp) => onShow(page.getByRole("button", { name })).click();
/**
 * Takes the last tablist in the document, so it finds the bureaus only while theirs comes after
 * any other tablist.
 */
const bureauTabs = (page: Page) => page.getByRole("tablist").last().getByRole("tab");
const pastReports = (page: Page) => page.getByRole("link", { name: /^(Report Date|Date du rapport)/ });
const chart = (page: Page) => page.getByRole("img", { name: /credit score tracker chart/ });

test("each section of the report is read, and a refresh reaches tracker and past reports", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  await page.getByText("View Credit Reports").click();
  await openSection(page, "Credit Summary");
  await expect(bureauTabs(page)).toHaveText([/Veltrum/]);
  await expect(text(page, "$208960.50")).toBeVisible();
  await goBack(page);

  await subTab(page, 1).click();
  for (const [section, words] of [
    ["Creditor Contact Information", "5855550160"],
    ["Recent Inquiries", "Millpond Stores"],
    ["Address Information", "Fairport"],
    ["Personal Information", "Date of Birth"],
  ] as const) {
    await openSection(page, section);
    await expect(page.getByRole("heading", { name: section })).toBeVisible();
    await expect(text(page, words).first()).toBeVisible();
    await goBack(page);
  }
  await openSection(page, "Credit History");
  await press(page, "Quarry Auto Finance");
  await expect(bureauTabs(page)).toHaveText([/Veltrum/, /Halvorix/, /Quenbridge/]);
  await bureauTabs(page).nth(1).click();
  await press(page, /^Summary/);
  await expect(text(page, "$9320.00")).toBeVisible();
  await press(page, /^Two Year Payment History/);
  // Together with the 22 months of the next check this makes 24, the whole two years. The anchors
  // keep "0 days past due" from also matching a label that ends in "30-60 days past due".
  await expect(page.getByLabel(/^\w{3} \d{4} 30-60 days past due$/)).toHaveCount(2);
  await expect(page.getByLabel(/^\w{3} \d{4} 0 days past due$/)).toHaveCount(22);
  await openTab(page, "Home");
  await openCredit(page);
  // The second bureau was picked before the trip to Home, so finding it still selected shows that
  // the open account page outlived the change of tab.
  await expect(bureauTabs(page).nth(1)).toHaveAttribute("aria-selected", "true");
  await goBack(page);
  await goBack(page);

  // Counts the requests at the moment of the call, so the same pair can be compared before and
  // after the refresh.
  const asked = () => ["getCreditScoreData", "GetLockStatus"].map((route) => app.backEnd.requests(route).length);
  expect(asked()).toEqual([2, 1]);
  await subTab(page, 0).click();
  await press(page, "Refresh Veltrum Daily Report");
  await expect(text(page, "Next Update Available:")).toBeVisible();
  await openCreditTab(page, "score_tracker");
  await expect(page.getByLabel("credit score is, 746")).toBeVisible();
  await expect(text(page, /\+4\s+points in\s+1M/)).toBeVisible();
  // The position is in pixels from the chart's top left corner, so the check depends on how wide
  // the chart is drawn.
  await chart(page).click({ position: { x: 335, y: 100 } });
  await expect(chart(page).getByText("746")).toBeVisible();

  await openCreditTab(page, "past_report");
  await expect(pastReports(page)).toHaveCount(5);
  await subTab(page, 1).click();
  await expect(pastReports(page)).toHaveCount(4);
  const oldest = app.backEnd.account("nora").credit.reports[0];
  // The stored day is split at its hyphens, and YYYY-MM-DD is expected on the page as MM/DD/YYYY.
  // The list in the back end starts with the oldest report, while the page shows that one last.
  // Without a report the parts are undefined and the heading isn't found.
  const [year, month, day] = oldest?.day.split("-") ?? [];
  await pastReports(page).last().click();
  await expect(page.getByRole("heading", { name: `Report Date: ${month}/${day}/${year}` })).toBeVisible();
  await openSection(page, "Recent Inquiries");
  await expect(text(page, "Millpond Stores")).toBeVisible();
  await expect(text(page, "Lantern Mobile")).toHaveCount(0); // asked since
  // The same counts as before the refresh: neither it nor the tabs opened since have asked these
  // two routes again.
  expect(asked()).toEqual([2, 1]);
});

test("an alert leads to the lock, which is opened and closed, and a failure leaves it as it was", async ({
  app,
  page,
}) => {
  app.backEnd.change("nora", { credit: { lock: "LOCKED" } });
  await app.openSignedIn("nora", { os: "ios" });
  await openTab(page, "Alerts");
  await openAlert(page, "Somebody asked for your locked credit file");
  await page.getByRole("link", { name: "unlock your Veltrum report" }).click();
  const lock = page.getByRole("switch", { name: "Credit Lock" });
  await expect(text(page, "While your credit is locked:")).toBeInViewport();
  await lock.click();
  await expect(text(page, "Status: Unlocked")).toBeVisible();

  // One call fails and the next gets the usual answer, so the same switch can be tried again after
  // the alert.
  app.backEnd.answer("credit-lock/lock", { status: 500, times: 1 });
  await lock.click();
  await page.getByRole("alertdialog").filter({ hasText: "unable to lock" }).getByRole("button").click();
  await expect(lock).not.toBeChecked();
  await lock.click();
  await expect(lock).toBeChecked();
  expect(app.backEnd.account("nora").credit.lock).toBe("LOCKED");
});

test("a frozen report says so on the lock tab, and the freeze tab leads to the three bureaus", async ({
  app,
  page,
}) => {
  app.backEnd.change("nora", { credit: { lock: "FREEZE" } });
  await app.openSignedIn("nora", { os: "ios" });
  // Replaces the opener inside the running page, so it has to come after the sign-in has loaded
  // that page. The address is written to sessionStorage, where the test can read it back.
  await page.evaluate(() => {
    device.links.open = async (address) => sessionStorage.setItem("opened", address);
  });
  const opened = () => page.evaluate(() => sessionStorage.getItem("opened"));
  await openCredit(page);
  // Asks for the lock page to be in the document, not in view. This gives the next check its
  // meaning: the page exists already, and still shows no dialog until its tab is chosen.
  await expect(page.getByTestId("credit_lock_scroll_view")).toBeAttached();
  await expect(page.getByTestId("dialog")).toHaveCount(0);
  await openCreditTab(page, "lock");
  await expect(page.getByTestId("dialog")).toContainText("Your Report is Frozen");
  await press(page, "Close");

  await openCreditTab(page, "freeze");
  for (const [index, bureau] of ["veltrum", "halvorix", "quenbridge"].entries()) {
    await page.getByRole("button", { name: "Manage Freeze" }).nth(index).click();
    // The clicks overwrite one and the same key, so the address of the bureau before may still be
    // there at first. Polling waits for the new one.
    await expect.poll(opened).toContain(`www.${bureau}.`);
  }
  await press(page, /^CREDIT FREEZING TIPS/);
  await expect(page.getByTestId("credit_freeze_scroll_view").getByText(/PIN/).nth(1)).toBeVisible();
  const events = await page.evaluate(() => JSON.stringify(device.telemetry.events));
  // The events are joined into one string, so the pattern also fixes their order: the three
  // bureaus as clicked, then the tips.
  expect(events).toMatch(/ManageFreezeVeltrum.*ManageFreezeHalvorix.*ManageFreezeQuenbridge.*ReadContent/);
});

test("the second brand has its own series, and Canada its dates and words", async ({ app, page }) => {
  await app.openSignedIn("otis", { os: "ios" });
  await openCredit(page);
  await openCreditTab(page, "score_tracker");
  await expect(chart(page)).toBeVisible();
  // The chart is on screen although this route was not asked, so its series can't have come from
  // there.
  expect(app.backEnd.requests("GetCreditScoreTracker")).toEqual([]);
  await openCreditTab(page, "report");
  await openSection(page, "Credit Summary");
  await expect(bureauTabs(page)).toHaveText([/Veltrum/, /Halvorix/, /Quenbridge/, /Total/]);

  await app.openSignedIn("maelle", { os: "ios" });
  await openCredit(page);
  await openCreditTab(page, "past_report");
  // The newest report is the last one stored and the first one shown. Here the day comes before
  // the month.
  const [year, month, day] = app.backEnd.account("maelle").credit.reports.at(-1)?.day.split("-") ?? [];
  await expect(pastReports(page).first()).toContainText(`Date du rapport: ${day}/${month}/${year}`);
  await pastReports(page).first().click();
  await openSection(page, "Historique du crédit");
  await press(page, "Lantern Savings Card");
  await press(page, /^Résumé/);
  await expect(text(page, "$1240.50")).toBeVisible();
});
