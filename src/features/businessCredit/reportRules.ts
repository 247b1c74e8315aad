import { BusinessCreditViewApi } from "@/api/BusinessCreditViewApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import type { UserServices } from "@/stores/accountRecords";
import type { BusinessCreditReport } from "@/stores/creditRecords";
import {
  cacheReport,
  findUnlinkedBureau,
  firstErrorOf,
  getProfileStatus,
  isCreditSafe,
  keepUsableReport,
  markSubmitted,
  notLinkedSentences,
  setBusinessAdded,
} from "@/utils/businessBureaus";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { listOrNone } from "@/utils/requiredList";

/** The back end has two ways to say that a bureau doesn't know the business. */
export const englishSpellings = [
  notLinkedSentences,
  {
    creditSafe: "Failed to retrieve business credit report: No company is being monitored for subscriber.",
    dnb: "Failed to retrieve business credit report: No Duns Number Found for Following Subscriber.",
  },
];

function notLinkedTexts() {
  const { creditSafeBusinessError, dnbBusinessError } = MessageConstants.businessCredit;
  return { creditSafe: creditSafeBusinessError, dnb: dnbBusinessError };
}

export const allSpellings = () => [notLinkedTexts(), ...englishSpellings];

async function firstReportOf(request: Promise<BusinessCreditReport[] | null>) {
  return listOrNone(await request)[0];
}

/** The latest one, or the one with `reportId`. */
export const fetchReport = (bureau: string, reportId?: string) =>
  firstReportOf(BusinessCreditViewApi.getGetBusinessCreditReportList(bureau, reportId));

/** Leaves the answer in the cache. A refusal gets an alert: the tabs go on showing the old report. */
export async function orderReport(bureau: string) {
  const report = await firstReportOf(BusinessCreditViewApi.getGetOrderNewBusinessCreditReportList(bureau));
  if (report) cacheReport(bureau, report);
  if (isRefused(bureau, report)) showAlertWithoutTitle(MessageConstants.Common.error);
}

/** The bureau gave a report, and the stored profile status doesn't withhold it. */
export async function isUsable(bureau: string, report: BusinessCreditReport) {
  return !getProfileStatus(await AccountStore.myServices.get(), bureau).withheldStatus && report.IsSuccess;
}

/** What the error view says if the report tells that its bureau doesn't know the business, else empty. */
export function notLinkedTextOf(bureau: string, report: BusinessCreditReport) {
  if (findUnlinkedBureau(firstErrorOf(report), bureau, allSpellings()) !== bureau) return "";
  return notLinkedTexts()[isCreditSafe(bureau) ? "creditSafe" : "dnb"];
}

/** The bureau gave no report, and not because it doesn't know the business. */
export const isRefused = (bureau: string, report?: BusinessCreditReport) =>
  !report || (!report.IsSuccess && !notLinkedTextOf(bureau, report));

/** Dun & Bradstreet takes no order until its registration is through. */
export const canBeRefreshed = (bureau: string, { RegistrationStatus }: BusinessCreditReport) =>
  isCreditSafe(bureau) || (!!RegistrationStatus && RegistrationStatus !== "Pending");

interface LinkCheck {
  getServices: () => Promise<UserServices | null | undefined>;
  spellings: typeof englishSpellings;
  /** The bureaus that count as not added after an error that none of the spellings fits. */
  unlinkedByOtherError: string[];
}

/** After a registration or a filed profile: brings the bureau's flags and its cached report up to date. */
export async function checkLink(bureau: string, { getServices, spellings, unlinkedByOtherError }: LinkCheck) {
  const report = await fetchReport(bureau);
  if (!report) throw new Error("The answer holds no report");
  const { isSubmitted, withheldStatus } = getProfileStatus(await getServices(), bureau);
  if (isSubmitted) markSubmitted(bureau);
  const error = firstErrorOf(report);
  if (error !== undefined) {
    const unlinked = findUnlinkedBureau(error, bureau, spellings);
    for (const notAdded of unlinked ? [unlinked] : unlinkedByOtherError) setBusinessAdded(notAdded, false);
  }
  if (!withheldStatus && report.IsSuccess) keepUsableReport(bureau, report);
}
