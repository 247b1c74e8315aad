import { BusinessCreditViewApi } from "@/api/BusinessCreditViewApi";
import type { ServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { loadSilently } from "@/screen/loadSilently";
import { AccountStore } from "@/stores/AccountStore";
import type { UserServices } from "@/stores/accountRecords";
import { CreditStore } from "@/stores/CreditStore";
import type { DashboardCard } from "@/stores/TransactionStore";
import { CrashContexts } from "@/tables/CrashContexts";
import {
  findUnlinkedBureau,
  firstErrorOf,
  getProfileStatus,
  keepUsableReport,
  markSubmitted,
  setBusinessAdded,
} from "@/utils/businessBureaus";
import type { CardLoader } from "./cardLoader";

/** Tells the dashboard whether to ask if a company that the bureau knows is the subscriber's. */
export type PopupDecision = (isAsked: boolean, bureau?: string) => void;

const { creditSafe, dnb } = AppConstants.Dashboard;
const label = CrashContexts.dashboard.credit;

async function bureausToCheck() {
  const { credit } = await AccountStore.serviceSections.get();
  if (credit?.showCreditSelect) return [creditSafe, dnb];
  if (credit?.showDNB) return [dnb];
  return credit?.showCreditSafe ? [creditSafe] : [];
}

function checkCreditStatus(services: UserServices, bureau: string) {
  const status = getProfileStatus(services, bureau);
  if (status.isSubmitted) markSubmitted(bureau);
  else if (status.hasProfile) {
    CreditStore.submittedCreditSafeBusiness = false;
    CreditStore.submittedDNBBusiness = false;
  }
  return status;
}

async function handleReportError(error: string, bureau: string, isSubmitted: boolean, decidePopup: PopupDecision) {
  const unlinked = findUnlinkedBureau(error, bureau);
  for (const notAdded of unlinked ? [unlinked] : [creditSafe, dnb]) setBusinessAdded(notAdded, false);
  if (!unlinked) return decidePopup(false);
  const name = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?._businessInformation?.businessName;
  decidePopup(!isSubmitted && !!name, bureau);
}

/** The bureau's row of the card, if its report may be shown. */
async function checkForCreditReportList(api: ServicesApi, bureau: string, decidePopup: PopupDecision) {
  const [[report], services] = await Promise.all([
    BusinessCreditViewApi.getGetBusinessCreditReportList(bureau),
    api.getServiceInfo(),
  ]);
  const { isSubmitted, withheldStatus } = checkCreditStatus(services, bureau);
  if (!report) throw new Error("The answer holds no report");
  const error = firstErrorOf(report);
  if (error !== undefined) await handleReportError(error, bureau, isSubmitted, decidePopup);
  if (withheldStatus || !report.IsSuccess) return undefined;
  keepUsableReport(bureau, report);
  return {
    value: Number.parseFloat(`${report.businessCompanyReport?.credit_score_and_limit?.current_score}`) || 0,
    labelText: bureau === dnb ? "DNB" : "Creditsafe",
  };
}

/** The business credit screens wait for this before they choose their tabs. */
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
export function businessCreditLoader(api: ServicesApi, decidePopup: PopupDecision): CardLoader {
  let rows: DashboardCard["data"] = [];
  let lastRun: ReturnType<CardLoader> = Promise.resolve(undefined);
  const run = async () => {
    const bureaus = await bureausToCheck();
    if (bureaus.length === 2 && rows.length === 2) return cardOf(rows);
    rows = [];
    for (const bureau of bureaus) {
      const row = await loadSilently(label, () => checkForCreditReportList(api, bureau, decidePopup));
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
