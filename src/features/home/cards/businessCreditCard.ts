import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { loadSilently } from "@/screen/loadSilently";
import { checkBureau } from "@/services/businessLinks";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import type { BusinessCreditReport } from "@/stores/creditRecords";
import type { DashboardCard } from "@/stores/TransactionStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { cachedReport } from "@/utils/businessBureaus";
import type { CardLoader } from "./cardLoader";

/** Tells the dashboard whether to ask if a company that the bureau knows is the subscriber's. */
export type PopupDecision = (isAsked: boolean, bureau: string) => void;

const { creditSafe, dnb } = AppConstants.Dashboard;
const label = CrashContexts.dashboard.credit;

async function bureausToCheck() {
  const { credit } = await AccountStore.serviceSections.get();
  if (credit?.showCreditSelect) return [creditSafe, dnb];
  if (credit?.showDNB) return [dnb];
  return credit?.showCreditSafe ? [creditSafe] : [];
}

const rowOf = (bureau: string, { businessCompanyReport }: BusinessCreditReport) => ({
  value: Number.parseFloat(`${businessCompanyReport?.credit_score_and_limit?.current_score}`) || 0,
  labelText: bureau === dnb ? "DNB" : "Creditsafe",
});

/** The bureau's row of the card, if its report may be shown. */
async function checkForCreditReportList(
  bureau: string,
  check: ReturnType<typeof checkBureau>,
  decidePopup: PopupDecision,
) {
  const { report, isUsable, isUnlinked, isSubmitted } = await check;
  const name = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?._businessInformation?.businessName;
  decidePopup(isUnlinked && !isSubmitted && !!name, bureau);
  return isUsable ? rowOf(bureau, report) : undefined;
}

/** The row of the report that the Credit tab shows: a newer one may have been ordered there. */
function heldRow(bureau: string) {
  const report = cachedReport(bureau);
  return report?.IsSuccess ? [rowOf(bureau, report)] : [];
}

/** The business credit screens choose their tabs anew. */
function tellCreditScreens() {
  const { isCreditBusinessApiCalledFromDashboard: loaded, isAddCreditBusiness: added } = CreditStore;
  loaded.isCreditBusinessApiCalledFromDashboard = true;
  if (!added.hasAddFromSearch) return;
  added.hasAddFromSearch = false;
  added.isAddCreditBusiness = true;
}

function cardOf(data: DashboardCard["data"]) {
  if (data.length === 0) return undefined;
  const { creditScore, creditScores, viewCreditReport } = MessageConstants.Dashboard;
  return { title: data.length > 1 ? creditScores : creditScore, data, actionTitle: viewCreditReport };
}

/**
 * Makes the loader of one dashboard. Once it has the scores of both bureaus, it doesn't ask again. Its runs take turns:
 * one that is under way may know nothing of a business that was added meanwhile.
 */
export function businessCreditLoader(decidePopup: PopupDecision): CardLoader {
  let rows: DashboardCard["data"] = [];
  let lastRun: ReturnType<CardLoader> = Promise.resolve(undefined);
  const run = async () => {
    const bureaus = await bureausToCheck();
    if (rows.length === 2) rows = bureaus.flatMap(heldRow);
    if (rows.length === 2) return cardOf(rows);
    rows = [];
    // Asked at the same time, and heard in their order: the first one's question to the user comes first.
    const checks = bureaus.map((bureau) => ({ bureau, check: checkBureau(bureau) }));
    for (const { check } of checks) check.catch(() => {}); // it may fail while another is still awaited
    for (const { bureau, check } of checks) {
      const row = await loadSilently(label, () => checkForCreditReportList(bureau, check, decidePopup));
      if (row) rows.push(row);
    }
    tellCreditScreens();
    return cardOf(rows);
  };
  return () => {
    lastRun = lastRun.then(() => loadSilently(label, run));
    return lastRun;
  };
}
