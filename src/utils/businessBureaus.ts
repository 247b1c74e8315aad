import { AppConstants } from "@/config/AppConstants";
import type { UserServices } from "@/stores/accountRecords";
import { CreditStore } from "@/stores/CreditStore";
import type { BusinessCreditReport } from "@/stores/creditRecords";

// How far the subscriber's business is linked with a bureau, which is one of `AppConstants.Dashboard`.

const isCreditSafe = (bureau: string) => bureau === AppConstants.Dashboard.creditSafe;

/** `withheldStatus` is empty unless the profile is still being set up: until then its report isn't shown. */
export function getProfileStatus(services: UserServices | null | undefined, bureau: string) {
  const { New, Submitted, Active } = AppConstants.CreditLinking;
  const entry = services?.businessProfileStatus?.find(({ provider }) => provider === bureau);
  const monitoring = services?.isBCMMonitored?.find(({ provider }) => provider === bureau);
  const status = entry?.status ?? "";
  const isWithheld = status === Submitted || status === Active || (status === New && monitoring?.value === false);
  return {
    hasProfile: entry !== undefined,
    isSubmitted: status === New || status === Submitted,
    withheldStatus: isWithheld ? status : "",
  };
}

export function markSubmitted(bureau: string) {
  CreditStore[isCreditSafe(bureau) ? "submittedCreditSafeBusiness" : "submittedDNBBusiness"] = true;
}

export function setBusinessAdded(bureau: string, isAdded: boolean) {
  CreditStore[isCreditSafe(bureau) ? "isCreditSafeBusinessAdded" : "isDNBBusinessAdded"] = isAdded;
}

/** Keeps a report that may be shown: its bureau knows the business. */
export function keepUsableReport(bureau: string, report: BusinessCreditReport) {
  CreditStore[isCreditSafe(bureau) ? "businessCreditSafeReportData" : "businessDnbReportData"] = report;
  setBusinessAdded(bureau, true);
}

export const firstErrorOf = ({ HasError, Errors }: BusinessCreditReport) => (HasError ? Errors?.[0] : undefined);

/** Word for word as the back end sends them, in every language. */
const notLinkedSentences = {
  creditSafe: "Failed to retrieve business credit report : No company is being monitored for subscriber.",
  dnb: "Failed to retrieve business credit report : No Duns Number Found for Following Subscriber",
};

/** The bureau that doesn't know the business, if that is what the error in a report of `askedBureau` says. */
export function findUnlinkedBureau(error: string, askedBureau: string, sentences = notLinkedSentences) {
  const { creditSafe, dnb } = AppConstants.Dashboard;
  if (isCreditSafe(askedBureau) && error === sentences.creditSafe) return creditSafe;
  return error === sentences.dnb ? dnb : undefined;
}
