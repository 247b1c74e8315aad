/*
 * Describes, account by account, the screens that load something: how to get there, which routes
 * they ask and what they show when an answer is spoiled. It is data and runs no test. The steps
 * are functions that wait for a page, so building the tables doesn't touch the browser. A screen
 * is reached by the steps of `way`, one after the other, and then by `open`. Two tables divide the
 * screens by whether they keep what they have loaded or ask again at each opening, which decides
 * how many faults one start can serve.
 */
import type { Page } from "@playwright/test";
import { openAlert } from "./alertSteps";
import { openBilling, openPackages } from "./billingSteps";
import { breachRow, openBreaches, openBreachTab } from "./breachSteps";
import { openBureau, openBureauTab } from "./businessCreditSteps";
import { button, goBack, text } from "./controls";
import { openCreditTab } from "./creditSteps";
import { emptyAnswers, type Fault } from "./spoiledAnswers";
import { openFromDrawer, openTab } from "./steps";
import { openAccounts, openPreference, openTransactions } from "./transactionSteps";
import { openVaultSection } from "./vaultSections";

/**
 * The result may be anything, so helpers such as `openBilling` fit in as they are, without a
 * wrapper.
 */
type Step = (page: Page) => Promise<unknown>;

export interface LoadingScreen {
  /**
   * Unique only within an account: `the credit` stands under `nora`, `otis` and `wren`, with
   * different routes.
   */
  name: string;
  /** From the dashboard to the page before it, while all routes work. */
  way?: Step[];
  /**
   * The step that makes the screen ask its routes. It is kept apart from `way` so that a fault can
   * be set between the two: for a breach, `way` ends at the list of exposures and `open` taps the
   * row.
   */
  open: Step;
  /** By the ends of their names. The screen always asks the first. */
  routes: [string, ...string[]];
  /** What it shows when they fail, if that isn't the usual error. */
  onFailure?: RegExp;
  /** The faults that it answers so, if more than the failure. */
  toldOf?: Fault[];
  /** It leaves out what it can't draw. */
  isAlwaysDrawn?: boolean;
  /** Its routes send no text to read, or one for a field or a page further on. */
  hasNoTexts?: boolean;
  /** Its back arrow doesn't lead to the end of `way`, so each fault starts from the dashboard. */
  startsOver?: boolean;
}

/**
 * This and the next three take their words now and the page later, since the tables are built
 * while the module loads, before there is a page.
 */
const tab =
  (name: string): Step =>
  (page) =>
    openTab(page, name);
const drawer =
  (entry: string | RegExp): Step =>
  (page) =>
    openFromDrawer(page, entry);
/**
 * The same words may stand on a screen more than once, and Playwright refuses to click when
 * several elements match, hence `first()`.
 */
const tap =
  (words: string | RegExp): Step =>
  (page) =>
    text(page, words).first().click();
/**
 * The rows of a list share one test id, so this opens the topmost.
 */
const row =
  (testId: string): Step =>
  (page) =>
    page.getByTestId(testId).first().click();
/**
 * Serves the past reports of the credit tab and those of a bureau alike, as both lists begin their
 * rows with these words.
 */
const pastReport = (page: Page) => text(page, /^Report Date/).first();
const alertDetails = (name: string): LoadingScreen => ({
  name: `the alert "${name}"`,
  way: [tab("Alerts")],
  // `name` is used twice, in the label of the entry and to find the alert, so it has to be the
  // wording in the account's list.
  open: (page) => openAlert(page, name),
  routes: ["getAlertDetails", "updateAlertItem"],
  onFailure: /facing issue/,
});

/**
 * The four routes named here are asked for both accounts that use this; the caller adds those of
 * the account's own cards, which makes seven for either. They go behind the fixed ones, so the
 * first stays one that is always asked.
 */
const dashboard = (...routes: string[]): LoadingScreen => ({
  name: "the dashboard",
  open: tab("Home"),
  routes: [
    "getAlertMessageBanner",
    "GetUserLetsgetStartedFlows",
    "getAlertsForConsolidatedUser",
    "GetRSSFeedDetails",
    ...routes,
  ],
  onFailure: /Review >\s+---/,
  isAlwaysDrawn: true,
});
const alerts: LoadingScreen = { name: "the alerts", open: tab("Alerts"), routes: ["getAlertsForConsolidatedUser"] };
/**
 * The payments' `way` leads through this screen too, but they are asked anew at each opening and
 * so stand in the other table.
 */
const billing: LoadingScreen = { name: "the billing", open: openBilling, routes: ["getPaymentMethodDetails"] };
const vault: LoadingScreen = {
  name: "the vault",
  open: tab("Vault"),
  routes: [
    "getMonitoringAssetList",
    "getPasswordList",
    "getWalletItemList",
    "getUserFileListWithThumbnail",
    "monitor/monitor",
  ],
};
/**
 * The fault `{}` brings up the same message as a failure here, so both are named. Without `toldOf`
 * only the failure would be expected to.
 */
const services: LoadingScreen = {
  name: "the services",
  open: drawer(/^Services/),
  routes: ["GetUserService", "get-packages-upgrade-downgrade"],
  toldOf: ["fails", "{}"],
};

/** By account. These stay open and keep what they have loaded, so each fault needs a start of its own. */
export const lastingScreens: Record<string, LoadingScreen[]> = {
  nora: [
    dashboard("getBreachSummaryDetails", "financial-account/stats", "getCreditScoreData"),
    alerts,
    vault,
    {
      name: "the credit",
      open: tab("Credit"),
      routes: ["getCreditScoreData", "GetLockStatus", "GetCreditScoreTracker", "GetCreditHistory"],
    },
    services,
    billing,
    ...["Contact Information", "Notification Preferences"].map(
      (name): LoadingScreen => ({
        name,
        open: drawer(name),
        routes: ["getAccountInformation"],
        hasNoTexts: name === "Notification Preferences",
      }),
    ),
    { name: "the security questions", open: drawer("Security Questions"), routes: ["get-security-questions"] },
    { name: "the phone's scans", open: drawer(/Threat/), routes: ["GetMobileScanResult", "SaveMobileScanData"] },
    {
      name: "the VPN",
      hasNoTexts: true,
      open: drawer("Secure My Network"),
      routes: ["GetVPNAccountDetails"],
      onFailure: /Private Network is Off/,
    },
  ],
  bruno: [
    dashboard("GetEmployeeDetails", "GetBusinessCreditReport", "ChildHandsetThreatBoardSummary"),
    {
      name: "the security tools",
      hasNoTexts: true,
      open: drawer("Security Tools"),
      routes: ["GetSelfAssessmentQuestionary", "GetWhiteHawkAssessmentQuestionary"],
      onFailure: /unable to load/,
    },
  ],
  otis: [{ name: "the credit", open: tab("Credit"), routes: ["getScoreMonitoringData"] }],
  wren: [{ name: "the credit", open: tab("Credit"), routes: ["getCreditReportData", "GetCreditHistory"] }],
};

/** By account. These load each time that they are opened. */
export const passingScreens: Record<string, LoadingScreen[]> = {
  nora: [
    alertDetails("Your data was found"),
    {
      name: "the breaches",
      open: openBreaches,
      routes: ["getScoreAndFactors", "getDetectedBreaches", "getfiActionToDoList", "getSavedBreaches"],
    },
    {
      name: "the exposures",
      // The step to the breaches belongs to `open` and not to `way`: that page asks the same two
      // routes, and before the fault is set it would get good answers.
      open: (page) => openBreaches(page).then(() => openBreachTab(page, /^Exposures/)),
      routes: ["getDetectedBreaches", "getSavedBreaches"],
      toldOf: ["fails", "null", "lists are texts"],
    },
    {
      name: "a breach",
      way: [openBreaches, (page) => openBreachTab(page, /^Exposures/)],
      // The row must be among the exposures of `nora`, to which the second step of `way` has
      // switched.
      open: (page) => breachRow(page, "Tidewater").click(),
      routes: ["getPremiumBreachesById"],
    },
    { name: "the transactions", open: openTransactions, routes: ["transaction-history", "account-summary"] },
    {
      name: "the transactions' alerts",
      hasNoTexts: true,
      way: [openTransactions, openAccounts],
      open: (page) => openPreference(page, /alert/),
      routes: ["get-alert-preference", "getAlertPreferenceTypes"],
      toldOf: ["fails", "null"],
    },
    {
      name: "the transactions' filter",
      hasNoTexts: true,
      way: [openTransactions],
      // The months are asked when the filter opens, not with the transactions, so those can load
      // undisturbed in `way`.
      open: (page) => button(page, "Filters").click(),
      routes: ["transaction-months"],
    },
    {
      name: "the link to a bank",
      hasNoTexts: true,
      way: [openTransactions, openAccounts],
      // An answer without an address leaves nothing to open, so the empty ones have to be told
      // like a failure.
      open: (page) => button(page, "add account").click(),
      routes: ["getUserWidgetURL"],
      toldOf: emptyAnswers,
    },
    {
      name: "a past credit report",
      hasNoTexts: true,
      way: [tab("Credit"), (page) => openCreditTab(page, "past_report")],
      // The list of past reports is open by then, so the fault meets just the report that is
      // tapped.
      open: (page) => pastReport(page).click(),
      routes: ["getCreditReportData"],
      toldOf: emptyAnswers,
    },
    {
      name: "the form of the address",
      hasNoTexts: true,
      way: [drawer("Contact Information")],
      open: row("contact_address_card"),
      routes: ["GetStatesByCountry"],
      toldOf: [...emptyAnswers, "lists are texts"],
    },
    {
      name: "the articles",
      // The last card leads to the articles. The dashboard asks the same route and draws no card
      // without them, so it has to be complete before the fault is set.
      open: (page) => page.getByTestId("dashboard_card").last().click(),
      routes: ["GetRSSFeedDetails"],
    },
    {
      name: "a password",
      hasNoTexts: true,
      way: [(page) => openVaultSection(page, "Passwords")],
      open: tap("Millpond Stores"),
      routes: ["getPasswordById"],
      toldOf: emptyAnswers,
      startsOver: true,
    },
    {
      name: "an image",
      hasNoTexts: true,
      way: [(page) => openVaultSection(page, "Images")],
      // The image is found by the name of its file, which the account's vault must hold. What is
      // asked on the tap is the file itself.
      open: (page) => page.getByRole("img", { name: "passport.png" }).first().click(),
      routes: ["downloadSecureFile"],
    },
    {
      name: "a package's charge",
      way: [openPackages, (page) => button(page, /Corvane Plus/).click()],
      // The package is already chosen in `way`; the charge and the means of payment are asked only
      // with this button.
      open: (page) => button(page, "Select Plan").click(),
      routes: ["getPaymentMethodDetails", "GetUpgradePackageAmountDetails"],
    },
    {
      name: "the payments",
      way: [openBilling],
      open: tap("View Payment History"),
      routes: ["getPaymentHistoryDetails"],
    },
  ],
  bruno: [
    {
      name: "the threat board",
      open: tap(/^View More >$/),
      routes: ["ChildList", "ChildDailyScans", "ChildTopRisks"],
      onFailure: /Data Not Available/,
    },
    { name: "a device", way: [tap(/^View More >$/)], open: row("device_row"), routes: ["GetDeviceDetails"] },
    {
      name: "a bureau",
      hasNoTexts: true,
      way: [tab("Credit")],
      // Taps the bureau directly, since `way` has already gone to the credit tab. `openBureau`, as
      // used by the next entry, sets out from the dashboard.
      open: (page) => button(page, /^Creditsafe/).click(),
      routes: ["GetBusinessCreditScoreTracker", "GetSMBCreditHistory"],
      onFailure: /All Scores\s+Something went wrong/,
    },
    {
      name: "a bureau's past report",
      hasNoTexts: true,
      way: [
        (page) => openBureau(page, "Creditsafe"),
        (page) => openBureauTab(page, 2),
        (page) => pastReport(page).waitFor(),
      ],
      // The dashboard asks this route as well. That is why `way` ends by waiting for a row of the
      // list: by then the earlier report has arrived, and the fault hits the past one.
      open: (page) => pastReport(page).click(),
      routes: ["GetBusinessCreditReport"],
      toldOf: emptyAnswers,
    },
    {
      name: "the employees",
      hasNoTexts: true,
      // Not straight from the dashboard: that asks the same route, and drops its card when it fails.
      way: [tap("Manage >"), (page) => button(page, "Add Employee").click(), (page) => button(page, "Save").waitFor()],
      open: goBack,
      startsOver: true,
      routes: ["GetEmployeeDetails"],
      toldOf: [...emptyAnswers, "lists are texts"],
    },
  ],
};

/** What the start asks once the PIN is known, in the order in which one answer leads to the next question. */
export const startRoutes: LoadingScreen["routes"][] = [
  ["getAccountInformation"],
  ["GetSectionsToDisplay", "getPartnerDetails", "Get-User-Active-Service-Details", "GetPartnerLanguage"],
  ["validateAuthentication", "getPartnerLatestTermsConditions", "GetContractChangeDetails"],
];
