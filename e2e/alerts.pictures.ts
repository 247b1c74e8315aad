/*
 * Takes the pictures of the alerts: the list with its failures and filter, the details of several
 * kinds, the cases, the second brand's lists and an alert kept shut by an identity check. Each
 * call signs in to an account, brings the back end or the screen into the wanted state and shoots.
 * Within a call the order matters, as each step starts from the screen that the last one left.
 */
import type { Page } from "@playwright/test";
import { alertRows, closeAlert, openAlert } from "./alertSteps";
import type { App } from "./app";
import { onShow } from "./controls";
import { openTab } from "./steps";
import { takePictures } from "./takePictures";

/**
 * Takes pairs of a picture's name and a text in the alert's row. Each alert is closed before the
 * next is opened, because the next row is looked for in the list: breach gives the picture
 * alert-breach.
 */
async function shootDetails(page: Page, shoot: (name: string) => Promise<void>, alerts: Record<string, string>) {
  for (const [picture, name] of Object.entries(alerts)) {
    await openAlert(page, name);
    await shoot(`alert-${picture}`);
    await closeAlert(page);
  }
}

takePictures("the alerts", { account: "nora" }, async ({ app, page, shoot }) => {
  await openTab(page, /^Alert/);
  await shoot("alerts");
  // The list is already on show when the refresh fails, and stays the starting point of the next
  // try. A status of 500 and an answer with hasError are shot as two different states.
  app.backEnd.answer("getAlertsForConsolidatedUser", { status: 500 });
  await onShow(page.getByRole("button", { name: "Refresh" })).click();
  await shoot("alerts-not-refreshed");
  app.backEnd.answer("getAlertsForConsolidatedUser", { body: [{ hasError: true }] });
  await onShow(page.getByRole("button", { name: "Refresh" })).click();
  await shoot("alerts-failed");
  // Without a second argument the usual answer is back. This must come before the retry, or there
  // would be no list to filter.
  app.backEnd.answer("getAlertsForConsolidatedUser");
  await onShow(page.getByRole("button", { name: /^(Try Again|Réessayer)/i })).click();
  await onShow(page.getByText(/^Filt/)).first().click();
  await shoot("alerts-filter");
  // Leaves the filter as it was, so that the alerts below are still listed.
  await page.getByRole("button", { name: /^(Cancel|Annuler)$/ }).click();
  await shootDetails(page, shoot, {
    breach: "Your data was found",
    bureau: "New inquiry",
    transaction: "A purchase",
    "negative-data": "Negative data",
    "credit-report": "Your credit report",
  });
  await openAlert(page, "Registered offenders");
  await shoot("alert-offenders");
  // The exact match keeps Invented Person 10 and the like from being taken for the first.
  await page.getByText("Invented Person 1", { exact: true }).click();
  await shoot("alert-offender");
});

/**
 * Deals the states out in turn: alerts 0, 3 and 6 become cases, 1 and 4 resolved, 2 and 5 new. The
 * remainder is 0, 1 or 2, so the fallback serves only the type checker.
 */
const openCases = (backEnd: App["backEnd"]) => {
  for (const [index, alert] of backEnd.account("nora").alerts.entries())
    alert.state = (["case", "resolved", "new"] as const)[index % 3] ?? "new";
};
takePictures("the cases", { account: "nora", prepare: openCases }, async ({ page, shoot }) => {
  const tab = (name: RegExp) => page.getByRole("tab", { name }).click();
  await openTab(page, /^Alert/);
  await tab(/^(Cases|Dossiers)$/);
  await shoot("cases");
  // Opened by position and not by name, since the place in the account decides which alerts are
  // cases.
  await alertRows(page).first().click();
  await shoot("case");
  await closeAlert(page);
  await tab(/^(Resolved|.*r[eé]solus)/i);
  await shoot("cases-resolved");
});

takePictures("the second brand's alerts", { account: "otis" }, async ({ page, shoot }) => {
  await openTab(page, /^Alert/);
  await shootDetails(page, shoot, { loans: "Short-term loan", names: "New names" });
  await page.getByRole("tab", { name: /archiv/i }).click();
  await shoot("alerts-archived");
});

takePictures(
  "an alert that a failed identity check keeps shut",
  { account: "nora", prepare: (backEnd) => backEnd.change("nora", { identityCheck: { state: "locked" } }) },
  async ({ page, shoot }) => {
    await openTab(page, /^Alert/);
    await openAlert(page, "Your credit report");
    await shoot("alert-identity-locked");
  },
);
