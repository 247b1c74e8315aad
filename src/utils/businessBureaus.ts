import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { UserServices } from "@/stores/accountRecords";
import { CreditStore } from "@/stores/CreditStore";
import type { BusinessCreditReport } from "@/stores/creditRecords";

// How far the subscriber's business is linked with a bureau, which is one of `AppConstants.Dashboard`.

export const isCreditSafe = (bureau: string) => bureau === AppConstants.Dashboard.creditSafe;

/** `withheldStatus` is empty unless the profile is still being set up: until then its report isn't shown. */
export function getProfileStatus(services: UserServices | null | undefined, bureau: string) {
  const { New, Submitted, Active } = AppConstants.CreditLinking;
  const ofBureau = ({ provider }: { provider: string }) => provider === bureau;
  const entry = services?.isBCMMonitored ? services.businessProfileStatus?.find(ofBureau) : undefined;
  const monitoring = services?.isBCMMonitored?.find(ofBureau);
  const status = entry?.status ?? "";
  const isWithheld = status === Submitted || status === Active || (status === New && !monitoring?.value);
  return {
    hasProfile: entry !== undefined,
    isSubmitted: status === New || status === Submitted,
    withheldStatus: isWithheld ? status : "",
  };
}

const creditSafeFields = {
  submitted: "submittedCreditSafeBusiness",
  added: "isCreditSafeBusinessAdded",
  report: "businessCreditSafeReportData",
} as const;
const dnbFields = {
  submitted: "submittedDNBBusiness",
  added: "isDNBBusinessAdded",
  report: "businessDnbReportData",
} as const;
const fieldsOf = (bureau: string) => (isCreditSafe(bureau) ? creditSafeFields : dnbFields);

export const isProfileSubmitted = (bureau: string) => CreditStore[fieldsOf(bureau).submitted];

export function setProfileSubmitted(bureau: string, isSubmitted: boolean) {
  CreditStore[fieldsOf(bureau).submitted] = isSubmitted;
}

export const isBusinessAdded = (bureau: string) => CreditStore[fieldsOf(bureau).added];

export function setBusinessAdded(bureau: string, isAdded: boolean) {
  CreditStore[fieldsOf(bureau).added] = isAdded;
}

export const cachedReport = (bureau: string) => CreditStore[fieldsOf(bureau).report];

/** The tabs load anew when another report lies there: the same one, fetched again, leaves the first in its place. */
export function cacheReport(bureau: string, report: BusinessCreditReport) {
  const isHeld = JSON.stringify(cachedReport(bureau)) === JSON.stringify(report);
  if (!isHeld) CreditStore[fieldsOf(bureau).report] = report;
}

/** What the error view says of a bureau that doesn't know the business. */
export function notLinkedTexts() {
  const { creditSafeBusinessError, dnbBusinessError } = MessageConstants.businessCredit;
  return { creditSafe: creditSafeBusinessError, dnb: dnbBusinessError };
}

/** The back end has two ways to say so, word for word the same in every language. */
const notLinkedSentences = [
  {
    creditSafe: "Failed to retrieve business credit report : No company is being monitored for subscriber.",
    dnb: "Failed to retrieve business credit report : No Duns Number Found for Following Subscriber",
  },
  {
    creditSafe: "Failed to retrieve business credit report: No company is being monitored for subscriber.",
    dnb: "Failed to retrieve business credit report: No Duns Number Found for Following Subscriber.",
  },
];

/** The bureau that doesn't know the business, if that is what a report of `askedBureau` says. Other errors don't. */
export function findUnlinkedBureau(report: BusinessCreditReport, askedBureau: string) {
  const { creditSafe, dnb } = AppConstants.Dashboard;
  const error = report.HasError ? report.Errors?.[0] : undefined;
  const spellings = [notLinkedTexts(), ...notLinkedSentences];
  if (isCreditSafe(askedBureau) && spellings.some((sentences) => sentences.creditSafe === error)) return creditSafe;
  return spellings.some((sentences) => sentences.dnb === error) ? dnb : undefined;
}
