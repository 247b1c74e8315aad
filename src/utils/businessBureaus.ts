import { AppConstants } from "@/config/AppConstants";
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

export function markSubmitted(bureau: string) {
  CreditStore[fieldsOf(bureau).submitted] = true;
}

export const isBusinessAdded = (bureau: string) => CreditStore[fieldsOf(bureau).added];

export function setBusinessAdded(bureau: string, isAdded: boolean) {
  CreditStore[fieldsOf(bureau).added] = isAdded;
}

export const cachedReport = (bureau: string) => CreditStore[fieldsOf(bureau).report];

export function cacheReport(bureau: string, report: BusinessCreditReport) {
  CreditStore[fieldsOf(bureau).report] = report;
}

/** Keeps a report that may be shown: its bureau knows the business. */
export function keepUsableReport(bureau: string, report: BusinessCreditReport) {
  cacheReport(bureau, report);
  setBusinessAdded(bureau, true);
}

export const firstErrorOf = ({ HasError, Errors }: BusinessCreditReport) => (HasError ? Errors?.[0] : undefined);

/** Word for word as the back end sends them, in every language. */
export const notLinkedSentences = {
  creditSafe: "Failed to retrieve business credit report : No company is being monitored for subscriber.",
  dnb: "Failed to retrieve business credit report : No Duns Number Found for Following Subscriber",
};

/** The bureau that doesn't know the business, if that is what the error in a report of `askedBureau` says. */
export function findUnlinkedBureau(error: string | undefined, askedBureau: string, spellings = [notLinkedSentences]) {
  const { creditSafe, dnb } = AppConstants.Dashboard;
  if (isCreditSafe(askedBureau) && spellings.some((sentences) => sentences.creditSafe === error)) return creditSafe;
  return spellings.some((sentences) => sentences.dnb === error) ? dnb : undefined;
}
