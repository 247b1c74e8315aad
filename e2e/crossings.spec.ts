/*
 * Follows links, cards, steps and changes of package across the app and checks where they land. A
 * test prepares the account or a canned answer before signing in, leaves some tabs open on inner
 * pages, and then crosses over. Arrival is read from the selected tab or a heading, because a tab
 * that merely came back as it was left would show something else. The helpers for steps and plans
 * begin from a known tab, so they can be called from wherever the test stands.
 */
import type { Page } from "@playwright/test";
import { sectionsOf } from "../back-end/seed/packages";
import { openAlert } from "./alertSteps";
import { expect, test } from "./app";
import { chargeButton, consent, openPackages, selectPlan } from "./billingSteps";
import { button, goBack, onShow, text } from "./controls";
import { openCreditTab, openSection } from "./creditSteps";
import { openTab, tabs } from "./steps";

// The roads from one feature into another, taken while the other is open on some other page.

const ios = { os: "ios" } as const;
const cards = (page: Page) => onShow(page.getByTestId("dashboard_card"));
const subTabs = (page: Page) => onShow(page.getByRole("tab"));
/**
 * Exact, so that a name doesn't match as a part of a longer one.
 */
const subTab = (page: Page, name: string) => onShow(page.getByRole("tab", { name, exact: true }));
const expectChosen = (page: Page, name: string) => expect(subTab(page, name)).toHaveAttribute("aria-selected", "true");
const heading = (page: Page, name: string) => onShow(page.getByRole("heading", { name, exact: true }));
/**
 * Builds a list of steps still to be done, numbered by their place from 0: two codes give the ids
 * 0 and 1, both with done set to false.
 */
const pending = (...codes: string[]) => ({ steps: codes.map((code, id) => ({ id, code, done: false })) });

/**
 * Goes to Home first, where the links of the steps are. The tab that the step leads to is left as
 * it was, which is what the tests are after.
 */
async function takeStep(page: Page, step: string) {
  await openTab(page, "Home");
  await page.getByRole("link", { name: step }).click();
}

/**
 * Buys a plan from the Support tab, giving consent before the charge. It returns once the
 * Dashboard's heading is shown, so a caller can look at the new cards and tabs straight away.
 */
async function changePlan(page: Page, plan: string) {
  await openTab(page, "Support");
  await openPackages(page);
  await selectPlan(page, plan);
  await consent(page).click();
  await chargeButton(page).click();
  await button(page, /Continue to Dashboard/i).click();
  await expect(heading(page, "Dashboard")).toBeVisible();
}

test("a subscriber's steps and cards lead to their pages, wherever the tab was left", async ({ app, page }) => {
  const vaultSteps = ["ADD-YOUR-ADDITIONAL-INFORMATION", "CHECK-OUT-YOUR-PASSWORD-MANAGER", "LOST-WALLET-ASSISTANCE"];
  app.backEnd.change("nora", pending(...vaultSteps, "REVIEW-YOUR-CREDIT-SCORE", "REVIEW-YOUR-CREDIT-REPORT"));
  // The Credit tab loads both its pages, and would tick both their steps off at once.
  app.backEnd.answer("updateUserStepItem", { body: {} });
  await app.openSignedIn("nora", ios);

  await takeStep(page, "Review your credit report");
  await expectChosen(page, "Credit Report");
  // Leaves the report open on an inner page, so that the next step has to get past it to reach the
  // score.
  await openSection(page, "Credit Summary");
  await takeStep(page, "Review your credit score");
  await expectChosen(page, "Credit Score");
  await openTab(page, "Home");
  await cards(page).getByText("View Credit Reports >").click();
  await expectChosen(page, "Credit Report");

  // A step that led elsewhere opens no form here.
  await openTab(page, "Vault");
  await expect(heading(page, "Additional Information")).toBeVisible();
  await subTab(page, "Documents").click();

  await takeStep(page, "Check out your password manager");
  await expect(heading(page, "Add a Password")).toBeVisible();
  // Behind the form stands the Passwords tab, although Documents was the one chosen before the
  // step was taken.
  await goBack(page);
  await expectChosen(page, "Passwords");
  await takeStep(page, "Add more information to be monitored");
  await expect(button(page, /^save$/i)).toBeVisible();
  await takeStep(page, "Add the contents of your wallet");
  await expect(text(page, "SELECT A CATEGORY")).toBeVisible();
  await goBack(page);
  await expectChosen(page, "Lost Wallet");
});

const creditLinks = [
  { link: "View Credit Freeze >", showCreditFreeze: true, target: "Freeze My Credit" },
  { link: "View Credit Scores >", showCreditFreeze: false, target: "Credit Score" },
];
// With no report to show, the card falls back on the freeze if that is on, and otherwise on the
// scores. Each case becomes a test of its own.
for (const { link, showCreditFreeze, target } of creditLinks) {
  test(`without a report, the credit card's link leads to "${target}"`, async ({ app, page }) => {
    const sections = sectionsOf(app.backEnd.account("nora"));
    // Changes the sections object in place before it is set as the answer. If the account had no
    // credit section, the values would go into a throwaway object and the answer would stay
    // unchanged.
    Object.assign(sections.credit ?? {}, { showCreditReport: false, showCreditFreeze });
    app.backEnd.answer("GetSectionsToDisplay", { body: sections });
    await app.openSignedIn("nora", ios);
    await openTab(page, "Credit");
    // Another tab is opened first, so that arriving at the target proves a move and not a default.
    await subTab(page, "Credit Lock").click();
    await expectChosen(page, "Credit Lock");
    await openTab(page, "Home");
    await cards(page).getByText(link).click();
    await expectChosen(page, target);
  });
}

test("the credit card of a business with one bureau leads straight to its score", async ({ app, page }) => {
  const sections = sectionsOf(app.backEnd.account("bruno"));
  // With the choice page off and one bureau left, the card has nothing to ask and goes to the
  // score directly.
  Object.assign(sections.credit ?? {}, { showCreditSelect: false, showDNB: false, showCreditSafe: true });
  app.backEnd.answer("GetSectionsToDisplay", { body: sections });
  await app.openSignedIn("bruno", ios);
  await cards(page).getByText("View Credit Reports >").click();
  await expectChosen(page, "Credit Score");
});

test("a business's steps lead to their pages", async ({ app, page }) => {
  app.backEnd.change("bruno", pending("BUSINESS-PROFILE-STATUS", "ADD-YOUR-ADDITIONAL-BUSINESS-INFORMATION"));
  await app.openSignedIn("bruno", ios);
  await takeStep(page, "Complete your business profile");
  await expect(button(page, /^Creditsafe/)).toBeVisible();
  await takeStep(page, "Add more business information");
  await expect(heading(page, "Business Information")).toBeVisible();
});

test("an alert's links find the other tabs open on other pages", async ({ app, page }) => {
  await app.openSignedIn("nora");
  await openTab(page, "Credit");
  await openCreditTab(page, "report");
  await openSection(page, "Credit Summary");
  await openTab(page, "Vault");
  await subTab(page, "Documents").click();
  await openTab(page, "Home");
  // Leaves the transactions open with their filters, so the first alert below has to find its way
  // past them.
  await cards(page).getByText("Review Transactions >").click();
  await button(page, /Filters/i).click();

  // Starts from the Alerts tab each time, since the link before has led away from it.
  const follow = async (alert: string, link: string) => {
    await openTab(page, "Alerts");
    await openAlert(page, alert);
    await page.getByRole("link", { name: link }).click();
  };
  await follow("A purchase over your limit", "Transactions page.");
  await expectChosen(page, "Accounts");
  // Going back leads to the Dashboard and not to the alert that held the link.
  await goBack(page);
  await expect(heading(page, "Dashboard")).toBeVisible();
  await follow("Somebody asked for your locked credit file", "unlock your Veltrum report");
  await expectChosen(page, "Credit Lock");
  await follow("Change of address", "Rerodure Duzod");
  await expectChosen(page, "Monitoring");
});

test("a change of package adds and takes away tabs, cards and pages that were open", async ({ app, page }) => {
  app.backEnd.change("nora", { packageCode: "CORV-PLUS" });
  await app.openSignedIn("nora", ios);
  // One score of three digits stands before a single bureau's name. After the upgrade the same
  // card has to run on with a score and a name for two more.
  await expect(cards(page).filter({ hasText: "CREDIT" })).toHaveText(/\d{3}Veltrum$/);
  await openTab(page, "Credit");
  await expect(subTab(page, "Credit Score")).toBeVisible();
  await expect(subTab(page, "Credit Lock")).toHaveCount(0);
  await openCreditTab(page, "report");
  // The section stays open during the purchase. Afterwards the Credit tab still has to show its
  // subtabs, now with the lock among them.
  await openSection(page, "Credit Summary");

  await changePlan(page, "Corvane Premier");
  await expect(cards(page).filter({ hasText: "CREDIT" })).toHaveText(/Veltrum\d{3}Halvorix\d{3}Quenbridge$/);
  await openTab(page, "Credit");
  await expect(subTab(page, "Credit Lock")).toBeVisible();
  await expect(button(page, /3 ?B/)).toBeVisible();
  await openTab(page, "Vault");
  // Opens a subtab that the next, smaller package doesn't have, and below it the transactions, so
  // that both are open when they are taken away.
  await subTab(page, "Passwords").click();
  await openTab(page, "Home");
  await cards(page).getByText("Review Transactions >").click();
  await expect(heading(page, "Transactions")).toBeVisible();

  await changePlan(page, "Corvane Essential");
  // A list given to toHaveText fixes number and order, so a Credit tab that stayed behind would
  // fail here.
  await expect(tabs(page)).toHaveText(["Home", "Alerts", "Vault", "Support"]);
  await expect(cards(page)).toHaveText([/^ALERTS/, /^EDUCATION/]);
  await expect(page.getByRole("link", { name: /password manager/ })).toHaveCount(0);
  await openTab(page, "Vault");
  await expect(subTabs(page)).toHaveText([/^Monitoring/, /^Lost Wallet/, /^Documents/, /^Images/]);
});

test("a business that changes its package loses and regains its credit and its claims", async ({ app, page }) => {
  await app.openSignedIn("bruno", ios);
  await openTab(page, "Credit");
  await button(page, /^Creditsafe/).click();
  await openTab(page, "Support");
  // The claim is left open on purpose: the next package has no such subtab, and Support has to
  // show another one in its place.
  await subTab(page, "Submit a Claim").click();

  await changePlan(page, "Business Shield");
  await expect(tabs(page)).toHaveText(["Home", "Alerts", "Vault", "Support"]);
  await expect(cards(page)).toHaveText([/^EMPLOYEES/, /^ALERTS/, /THREAT BOARD/, /^EDUCATION/]);
  await cards(page).getByText("Review >").click();
  await expect(heading(page, "Alerts")).toBeVisible();
  await openTab(page, "Support");
  await expect(page.getByRole("link", { name: "via Email" })).toBeVisible();
  await expect(subTab(page, "Submit a Claim")).toHaveCount(0);

  await changePlan(page, "Business Suite");
  await cards(page).getByText("View Credit Reports >").click();
  // The bureau has to be chosen again, although its page was open before the credit was lost.
  await button(page, /^Creditsafe/).click();
  await expectChosen(page, "Credit Score");
  await openTab(page, "Support");
  await expect(subTabs(page)).toHaveCount(4);
});
