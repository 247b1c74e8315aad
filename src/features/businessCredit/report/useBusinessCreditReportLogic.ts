import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { useHandOver, useRaiseFlag } from "@/features/businessCredit/handOver";
import { logTap } from "@/features/businessCredit/logTap";
import { canBeRefreshed, isUsable, notLinkedTextOf, orderReport } from "@/features/businessCredit/reportRules";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { useScreenState } from "@/screen/useScreenState";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { cachedReport } from "@/utils/businessBureaus";
import { contentOf, type ReportContent } from "./reportSections";

const beforeLoading = {
  content: undefined as ReportContent | undefined,
  lastRefresh: "",
  isLastDNBRefreshToBeShown: true,
};

/** It never asks for the current report: the score tab leaves that in the cache. */
export function useBusinessCreditReportLogic({ creditType }: BureauProps) {
  const { state, update } = useScreenState(beforeLoading);
  const { businessCreditApiCall: flags, businessCreditScoreFailure } = CreditStore;
  const raise = useRaiseFlag();

  /** Takes the cached report. One that isn't usable or can't be read leaves the report that is shown. */
  const checkForCreditReportList = async () => {
    const report = cachedReport(creditType);
    if (!report) return;
    const content = (await isUsable(creditType, report)) && contentOf(creditType, report);
    const errorText = notLinkedTextOf(creditType, report);
    update({ hasError: errorText !== "", errorText });
    if (!content) return;
    update({ content, lastRefresh: report.CreatedDate, isLastDNBRefreshToBeShown: canBeRefreshed(creditType, report) });
  };

  const readCache = async ({ hasScoreFailed }: { hasScoreFailed: boolean }) => {
    update({ hasError: false });
    await attempt(undefined, checkForCreditReportList, silent);
    // Without a text of its own the error view shows the general one.
    update(({ hasError, content }) => ({ finishedLoading: true, hasError: hasError || (hasScoreFailed && !content) }));
    raise(flags, "businessCreditReportApiCall");
  };
  useHandOver(flags, "businessCreditScoreApiCall", () => readCache({ hasScoreFailed: false }));
  useHandOver(businessCreditScoreFailure, "hasFailed", () => readCache({ hasScoreFailed: true }));

  const callOrderNewBusinessCreditReport = async () => {
    logTap(AnalyticsEvents.Business.credit.pastReport);
    update({ finishedLoading: false });
    const order = () => orderReport(creditType).then(checkForCreditReportList);
    await attempt(CrashContexts.businessCredit.refreshReportOnReport, order);
    update({ finishedLoading: true });
  };

  const retry = () => {
    update({ finishedLoading: false });
    raise(CreditStore.businessCreditScoreRetry, "isAsked");
  };

  return { businessCreditReportState: state, retry, callOrderNewBusinessCreditReport };
}
