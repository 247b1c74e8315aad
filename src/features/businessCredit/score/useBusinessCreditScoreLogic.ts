import { useEffect, useRef } from "react";
import { BusinessCreditViewApi } from "@/api/BusinessCreditViewApi";
import { AppConstants } from "@/config/AppConstants";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { useHandOver, useRaiseFlag } from "@/features/businessCredit/handOver";
import { logTap } from "@/features/businessCredit/logTap";
import {
  canBeRefreshed,
  fetchReport,
  isRefused,
  isUsable,
  notLinkedTextOf,
  orderReport,
} from "@/features/businessCredit/reportRules";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { checkFlowExistForGetStarted, updateGetStartedFlow } from "@/services/getStartedFlows";
import { CreditStore } from "@/stores/CreditStore";
import type { BusinessCreditReport, BusinessScore } from "@/stores/creditRecords";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { cachedReport, cacheReport } from "@/utils/businessBureaus";
import { noSeries, scoreSeries } from "./scoreSeries";

const label = CrashContexts.businessCredit.refreshReportOnScore;
const beforeLoading = {
  ...noSeries,
  creditScore: undefined as BusinessScore | undefined,
  /** The last load ended before the history was there. */
  hasHistoryFailed: false,
  lastRefresh: "",
  isLastRefreshToBeShown: true,
};

export function useBusinessCreditScoreLogic({ creditType }: BureauProps) {
  const { state, update } = useScreenState(beforeLoading);
  const { businessCreditApiCall: flags, businessCreditScoreFailure } = CreditStore;
  const raise = useRaiseFlag();
  const holdsReport = useRef(false);
  const loadsAtFocus = useRef(false);

  const handleData = async (report: BusinessCreditReport) => {
    const creditScore = report.businessCompanyReport.credit_score_and_limit;
    holdsReport.current = true;
    update({
      creditScore,
      lastRefresh: report.CreatedDate,
      isLastRefreshToBeShown: canBeRefreshed(creditType, report),
    });
    const tracker = await BusinessCreditViewApi.getGetBusinessCreditScoreTrackerList(creditType, "0");
    if (tracker.IsSuccess) update(scoreSeries(tracker.Score));
    const step = AppConstants.GetStartedFlows.businessProfileStatus;
    if (checkFlowExistForGetStarted(step)) updateGetStartedFlow(step);
  };

  /** Whatever brings no usable report leaves the page as it was. The report tab hears of it either way. */
  const checkForCreditReportList = async (
    getReport: () => Promise<BusinessCreditReport | undefined>,
    flagOfSuccess: keyof typeof flags,
  ) => {
    let errorText = "";
    const takeReport = async () => {
      const report = await getReport();
      if (report) cacheReport(creditType, report);
      if (!holdsReport.current && isRefused(creditType, report)) throw new Refusal(MessageConstants.Common.error);
      if (!report) return;
      errorText = notLinkedTextOf(creditType, report);
      if (await isUsable(creditType, report)) await handleData(report);
    };
    const isDone = await attempt(label, takeReport, silent);
    loadsAtFocus.current = !isDone && !holdsReport.current;
    if (loadsAtFocus.current) errorText = MessageConstants.Common.error;
    update({ finishedLoading: true, hasError: errorText !== "", errorText, hasHistoryFailed: !isDone });
    if (isDone) raise(flags, flagOfSuccess);
    else raise(businessCreditScoreFailure, "hasFailed");
  };

  /** At first only a usable entry counts: a refused refresh of the last visit may lie in the cache. */
  const loadReport = useLatest(({ isFirst }: { isFirst: boolean }) => {
    const getReport = async () => {
      const cached = cachedReport(creditType);
      return cached && (!isFirst || (await isUsable(creditType, cached))) ? cached : fetchReport(creditType);
    };
    return checkForCreditReportList(getReport, "businessCreditScoreApiCall");
  });
  useEffect(() => void loadReport({ isFirst: true }), []);
  useHandOver(flags, "businessCreditReportRefreshCompleted", () => loadReport({ isFirst: false }));

  useFocus(() => {
    if (!loadsAtFocus.current) return;
    loadsAtFocus.current = false;
    update({ finishedLoading: false });
    void loadReport({ isFirst: true });
  });

  const callOrderNewBusinessCreditReport = async () => {
    logTap(AnalyticsEvents.Business.credit.pastReport);
    update({ finishedLoading: false });
    if (await attempt(label, () => orderReport(creditType)))
      await checkForCreditReportList(async () => cachedReport(creditType), "businessCreditScoreRefreshCompleted");
    else update({ finishedLoading: true });
  };

  return { businessCreditScoreState: state, callOrderNewBusinessCreditReport };
}
