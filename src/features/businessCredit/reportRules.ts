import { BusinessCreditViewApi } from "@/api/BusinessCreditViewApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { refusalOf } from "@/screen/accepted";
import { carryOut } from "@/screen/carryOut";
import { Refusal } from "@/screen/Refusal";
import { fetchReport } from "@/services/businessLinks";
import { AccountStore } from "@/stores/AccountStore";
import type { BusinessCreditReport } from "@/stores/creditRecords";
import { CrashContexts } from "@/tables/CrashContexts";
import {
  cachedReport,
  cacheReport,
  findUnlinkedBureau,
  getProfileStatus,
  isCreditSafe,
  notLinkedTexts,
} from "@/utils/businessBureaus";

/**
 * Orders a new report and leaves it in the cache. A refusal leaves the old one. Two tabs have a button for it: pressed on
 * both, they order one report.
 */
export function orderReport(bureau: string) {
  const shownDate = cachedReport(bureau)?.CreatedDate;
  const order = async () => {
    const answer = await BusinessCreditViewApi.getGetOrderNewBusinessCreditReportList(bureau);
    const [report] = Array.isArray(answer) ? answer : [];
    if (!report) throw refusalOf(answer ?? null);
    if (isRefused(bureau, report)) throw new Refusal(MessageConstants.Common.error);
    cacheReport(bureau, report);
  };
  const isDone = async () => {
    const report = await fetchReport(bureau);
    if (!report?.IsSuccess) throw new Error("The bureau gives no report to compare");
    if (report.CreatedDate === shownDate) return false;
    cacheReport(bureau, report);
    return true;
  };
  const record = `report of ${bureau}`;
  return carryOut(CrashContexts.businessCredit.refreshReportOnScore, order, {
    isDone,
    record,
    isShared: true,
    isCostly: true,
  });
}

/** The bureau gave a report, and the stored profile status doesn't withhold it. */
export async function isUsable(bureau: string, report: BusinessCreditReport) {
  return !getProfileStatus(await AccountStore.myServices.get(), bureau).withheldStatus && report.IsSuccess;
}

/** What the error view says if the report tells that its bureau doesn't know the business, else empty. */
export function notLinkedTextOf(bureau: string, report: BusinessCreditReport) {
  if (findUnlinkedBureau(report, bureau) !== bureau) return "";
  return notLinkedTexts()[isCreditSafe(bureau) ? "creditSafe" : "dnb"];
}

/** The bureau gave no report, and not because it doesn't know the business. */
export const isRefused = (bureau: string, report: BusinessCreditReport) =>
  !report.IsSuccess && !notLinkedTextOf(bureau, report);

/** Dun & Bradstreet takes no order until its registration is through. */
export const canBeRefreshed = (bureau: string, { RegistrationStatus }: BusinessCreditReport) =>
  isCreditSafe(bureau) || (!!RegistrationStatus && RegistrationStatus !== "Pending");
