import { noFinances } from "../back-end/seed/finances";
import { openBilling } from "./billingSteps";
import { openBreaches, openBreachTab } from "./breachSteps";
import { goBack, text } from "./controls";
import { openCredit, openCreditTab } from "./creditSteps";
import { openFromDrawer, openTab, passDisclosure } from "./steps";
import { takePictures } from "./takePictures";
import { openAccounts, openTransactions } from "./transactionSteps";
import { openVaultSection } from "./vaultSections";

type Options = Parameters<typeof takePictures>[1];
type BackEnd = Parameters<NonNullable<Options["prepare"]>>[0];

function emptyLists(backEnd: BackEnd) {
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
    "GetRSSFeedDetails",
  ])
    backEnd.answer(route, { status: 500 });
}

for (const [state, prepare] of [
  ["empty", emptyLists],
  ["failed", failingLists],
] as const)
  takePictures(`${state} lists`, { account: "nora", prepare }, async ({ page, isFrench, shoot }) => {
    const shootList = (name: string) => shoot(`${state}-${name}`);
    await passDisclosure(page);
    await openTab(page, /^Alert/);
    await shootList("alerts");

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
    await page.getByRole("tab").last().click();
    await shootList("scans");
    await goBack(page);

    await openBilling(page);
    await text(page, /View Payment History|Afficher l’historique/).click();
    await shootList("payments");
    await goBack(page);
    if (isFrench) return; // has no articles
    await openTab(page, "Home");
    await page.getByTestId("dashboard_card").last().click();
    await shootList("education");
  });
