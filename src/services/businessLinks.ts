import { AccountApi } from "@/api/AccountApi";
import { BusinessApi, type BusinessSearchResult } from "@/api/BusinessApi";
import { BusinessCreditViewApi } from "@/api/BusinessCreditViewApi";
import { notRefused } from "@/screen/accepted";
import { carryOut } from "@/screen/carryOut";
import { CrashContexts } from "@/tables/CrashContexts";
import {
  cacheReport,
  findUnlinkedBureau,
  getProfileStatus,
  setBusinessAdded,
  setProfileSubmitted,
} from "@/utils/businessBureaus";
import { latest } from "@/utils/changes";
import { listOrNone } from "@/utils/requiredList";

/** The bureau's latest report, or the one with `reportId`. */
export async function fetchReport(bureau: string, reportId?: string) {
  return listOrNone(await BusinessCreditViewApi.getGetBusinessCreditReportList(bureau, reportId))[0];
}

/** Asks how far the business is linked with a bureau. What the Credit tab shows of it follows. */
export async function checkBureau(bureau: string) {
  const [report, services] = await latest(() => Promise.all([fetchReport(bureau), AccountApi.getServiceInfo()]));
  if (!report) throw new Error("The answer holds no report");
  const { hasProfile, isSubmitted, withheldStatus } = getProfileStatus(services, bureau);
  const isUsable = report.IsSuccess && !withheldStatus;
  if (hasProfile || isUsable) setProfileSubmitted(bureau, isSubmitted);
  const unlinked = findUnlinkedBureau(report, bureau);
  if (unlinked) setBusinessAdded(unlinked, false);
  if (isUsable) {
    cacheReport(bureau, report);
    setBusinessAdded(bureau, true);
  }
  return { report, isUsable, isUnlinked: unlinked !== undefined, isSubmitted };
}

async function isLinked(bureau: string) {
  const report = await fetchReport(bureau);
  if (report?.IsSuccess) return true;
  if (report && findUnlinkedBureau(report, bureau)) return false;
  throw new Error("The bureau doesn't say whether it knows the business");
}

/** Links the company with the bureau that has found it. */
export const registerBusiness = (company: BusinessSearchResult, bureau: string) =>
  carryOut(
    CrashContexts.businessCredit.getStartedAddMyBusiness,
    async () => notRefused(await BusinessApi.registerBusiness(company, bureau)),
    {
      isDone: () => isLinked(bureau),
      record: `business at ${bureau}`,
    },
  );

/** `profile`: what the form of the bureau holds. */
export const fileBusinessProfile = (profile: object, bureau: string) =>
  carryOut(
    CrashContexts.businessCredit.connectBusiness,
    async () => notRefused(await BusinessApi.createSalesForceCaseForBusiness(profile)),
    {
      isDone: async () => getProfileStatus(await AccountApi.getServiceInfo(), bureau).isSubmitted,
      record: `business at ${bureau}`,
    },
  );
