/*
 * Takes pictures of the app's lists when they are empty and when their requests fail. One walk
 * goes through the account `nora`, the other through `bruno`, and each exists once per state, with
 * a function that changes the back end's data or answers to suit. The state begins the name of
 * each picture. The order of the steps counts, since each starts on the screen where the one
 * before it ended.
 */
import { noFinances } from "../back-end/seed/finances";
import { openBilling } from "./billingSteps";
import { openBreaches, openBreachTab } from "./breachSteps";
import { openBureau, openBureauTab, reportWith } from "./businessCreditSteps";
import { goBack, text } from "./controls";
import { openCredit, openCreditTab } from "./creditSteps";
import { openFromDrawer, openTab, passDisclosure } from "./steps";
import { takePictures } from "./takePictures";
import { openAccounts, openTransactions } from "./transactionSteps";
import { openVaultSection } from "./vaultSections";

/**
 * Both types are taken from the signature of `takePictures`, so they follow it when it changes.
 * `prepare` may be left out there, hence the `NonNullable` below.
 */
type Options = Parameters<typeof takePictures>[1];
type BackEnd = Parameters<NonNullable<Options["prepare"]>>[0];

function emptyLists(backEnd: BackEnd) {
  // The scans belong to the back end's world and not to the account, so the change of `nora` below
  // wouldn't empty them.
  backEnd.world().scans = [];
  backEnd.change("nora", {
    alerts: [],
    exposure: { detected: [], saved: [], completedActions: [] },
    credit: { scores: [], reports: [] },
    wallet: [],
    files: [],
    savedPasswords: [],
    finances: noFinances(),
    payments: [],
  });
}

function failingLists(backEnd: BackEnd) {
  // The account keeps its data; just these routes answer with an error. None of those that the
  // start asks may be added here, or the walk wouldn't get as far as the dashboard.
  for (const route of [
    "getAlertsForConsolidatedUser",
    "getMonitoringAssetList",
    "getPasswordList",
    "getWalletItemList",
    "getUserFileListWithThumbnail",
    "getCreditScoreData",
    "GetCreditScoreTracker",
    "GetCreditHistory",
    "getDetectedBreaches",
    "getSavedBreaches",
    "getScoreAndFactors",
    "getfiActionToDoList",
    "transaction-history",
    "account-summary",
    "GetMobileScanResult",
    "getPaymentHistoryDetails",
  ])
    backEnd.answer(route, { status: 500 });
}

for (const [state, prepare] of [
  ["empty", emptyLists],
  ["failed", failingLists],
] as const)
  takePictures(`${state} lists`, { account: "nora", prepare }, async ({ app, page, isFrench, shoot }) => {
    // Gives `empty-alerts` in one state and `failed-alerts` in the other, so the two walks don't
    // write over each other's pictures.
    const shootList = (name: string) => shoot(`${state}-${name}`);
    await passDisclosure(page);
    await openTab(page, /^Alert/);
    await shootList("alerts");

    // The walk is also taken in French, so a section whose name differs is found by either word.
    for (const [name, section] of [
      ["monitoring", /^(Monitor|Surveill)/],
      ["wallet", /^(Lost Wallet|Portefeuille)/],
      ["passwords", /^(Passwords|Mots de passe)/],
      ["documents", "Documents"],
      ["images", "Images"],
    ] as const) {
      await openVaultSection(page, section);
      await shootList(name);
    }

    await openCredit(page);
    await shootList("credit-score");
    for (const [name, tab] of [
      ["credit-tracker", "score_tracker"],
      ["credit-report", "report"],
      ["credit-past-reports", "past_report"],
    ] as const) {
      await openCreditTab(page, tab);
      await shootList(name);
    }

    await openTab(page, /^(Home|Accueil)$/i);
    await shootList("home");
    await openBreaches(page);
    await shootList("breach-score");
    await openBreachTab(page, /^(Exposures|Données)/);
    await shootList("breach-exposures");
    await openBreachTab(page, /^(Action Plan|Plan d)/);
    await shootList("breach-actions");
    await goBack(page);

    await openTransactions(page);
    await shootList("transactions");
    await openAccounts(page);
    await shootList("accounts");
    await goBack(page);

    await openFromDrawer(page, /Threat|menaces/);
    // Taken by its place, which is the same in both languages.
    await page.getByRole("tab").last().click();
    await shootList("scans");
    await goBack(page);

    await openBilling(page);
    await text(page, /View Payment History|Afficher l’historique/).click();
    await shootList("payments");
    await goBack(page);
    if (isFrench || state === "empty") return; // French has no articles, and without any there is no card
    await openTab(page, "Home");
    const card = page.getByTestId("dashboard_card").filter({ hasText: "EDUCATION CENTER" });
    await card.waitFor();
    // Fails only now, when the card is drawn: with an error from the start there would be no card
    // to tap. For the same reason this route isn't among those of `failingLists`.
    app.backEnd.answer("GetRSSFeedDetails", { status: 500 });
    await card.click();
    await shootList("education");
  });

const noScore = reportWith({ credit_score_and_limit: { current_score: "" } });
const noPhones = {
  ChildHandsetThreatBoardSummary: { devices: { value: 0 }, scans: { value: 0 }, risks: { value: 0 } },
  ChildDailyScans: [],
  ChildTopRisks: [],
  ChildList: [],
};

for (const state of ["empty", "failed"]) {
  // Turns one body into the answer for the current state: `answerTo([])` is `{ body: [] }` when
  // empty and `{ status: 500 }` when failed, where the body is dropped.
  const answerTo = (body: unknown) => (state === "failed" ? { status: 500 } : { body });
  const prepare = (backEnd: BackEnd) => {
    // A report is no list, so for the empty state it is one without a current score.
    backEnd.answer("GetBusinessCreditReport", answerTo(noScore.body));
    for (const route of ["GetBusinessCreditScoreTracker", "GetSMBCreditHistory"]) backEnd.answer(route, answerTo([]));
  };
  takePictures(`a business's ${state} lists`, { account: "bruno", prepare }, async ({ app, page, shoot }) => {
    await passDisclosure(page);
    for (const [name, link, answers] of [
      [
        "employees",
        /^(Manage|Gérer) >$/,
        { GetEmployeeDetails: { EmployeeList: [], LicenseCount: 5, LicenseAvailable: 5 } },
      ],
      ["board", /^(View More|Afficher plus) >$/, noPhones],
    ] as const) {
      // The dashboard draws this link from the usual answers. It has to be there before the routes
      // are changed, or there would be nothing to tap.
      await page.getByText(link).waitFor();
      for (const [route, body] of Object.entries(answers)) app.backEnd.answer(route, answerTo(body));
      await page.getByText(link).click();
      await shoot(`${state}-${name}`);
      // Called without an answer, this puts the route back to its usual one. It must happen before
      // the way back, and before the next round looks for its own link on the dashboard.
      for (const route of Object.keys(answers)) app.backEnd.answer(route); // the dashboard's cards need them
      await goBack(page);
    }
    await openBureau(page, "Dun");
    // The tabs are opened by their place, 0 to 2, which needs no label in either language.
    for (const [index, name] of ["score", "report", "past-reports"].entries()) {
      await openBureauTab(page, index);
      await shoot(`${state}-business-${name}`);
    }
  });
}
