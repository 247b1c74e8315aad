import { useEffect, useRef } from "react";
import { BusinessCreditViewApi } from "@/api/BusinessCreditViewApi";
import { AppConstants } from "@/config/AppConstants";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { useHandOver, useRaiseFlag } from "@/features/businessCredit/handOver";
import { logTap } from "@/features/businessCredit/logTap";
import {
  canBeRefreshed,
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
import { fetchReport } from "@/services/businessLinks";
import { completeGetStartedStep } from "@/services/getStartedFlows";
import { CreditStore } from "@/stores/CreditStore";
import type { BusinessCreditReport, BusinessScore } from "@/stores/creditRecords";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { cachedReport, cacheReport } from "@/utils/businessBureaus";
import { latest, onChange } from "@/utils/changes";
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
  /** Of the cache: what the page shows, or has seen to be no report. */
  const taken = useRef<BusinessCreditReport>(undefined);
  const lastFollowed = useRef<Promise<void>>(undefined);
  const loadsAtFocus = useRef(false);

  const handleData = async (report: BusinessCreditReport) => {
    const creditScore = report.businessCompanyReport.credit_score_and_limit;
    holdsReport.current = true;
    update({
      creditScore,
      lastRefresh: report.CreatedDate,
      isLastRefreshToBeShown: canBeRefreshed(creditType, report),
    });
    const tracker = await latest(() => BusinessCreditViewApi.getGetBusinessCreditScoreTrackerList(creditType, "0"));
    if (tracker.IsSuccess) update(scoreSeries(tracker.Score));
    const step = AppConstants.GetStartedFlows.businessProfileStatus;
    completeGetStartedStep(step);
  };

  /** Whatever brings no usable report leaves the page as it was. The report tab hears of it either way. */
  const checkForCreditReportList = async (getReport: () => Promise<BusinessCreditReport | undefined>) => {
    let errorText = "";
    const takeReport = async () => {
      const report = await getReport();
      if (!report || isRefused(creditType, report)) throw new Refusal(MessageConstants.Common.error);
      cacheReport(creditType, report);
      taken.current = cachedReport(creditType);
      errorText = notLinkedTextOf(creditType, report);
      if (await isUsable(creditType, report)) await handleData(report);
    };
    const isDone = await attempt(label, takeReport, silent);
    loadsAtFocus.current = !isDone && !holdsReport.current;
    if (loadsAtFocus.current) errorText = MessageConstants.Common.error;
    update({ finishedLoading: true, hasError: errorText !== "", errorText, hasHistoryFailed: !isDone });
    if (isDone) raise(flags, "businessCreditScoreApiCall");
    else raise(businessCreditScoreFailure, "hasFailed");
  };

  const loadReport = useLatest(() => {
    const held = () => (cachedReport(creditType)?.IsSuccess ? cachedReport(creditType) : undefined);
    return checkForCreditReportList(() => latest(async () => held() ?? fetchReport(creditType)));
  });
  useEffect(() => void loadReport(), []);

  /** A newer report may have been ordered here or on the report tab, or found by the dashboard. */
  const followCache = useLatest(() => {
    const report = cachedReport(creditType);
    if (taken.current && report && report !== taken.current) {
      taken.current = report;
      lastFollowed.current = checkForCreditReportList(async () => report);
    }
    return lastFollowed.current;
  });
  useEffect(() => onChange(followCache), []);

  const retry = () => {
    loadsAtFocus.current = false;
    update({ finishedLoading: false });
    return loadReport();
  };
  useFocus(() => {
    void followCache();
    if (loadsAtFocus.current) void retry();
  });
  useHandOver(CreditStore.businessCreditScoreRetry, "isAsked", retry);

  const callOrderNewBusinessCreditReport = async () => {
    logTap(AnalyticsEvents.Business.credit.pastReport);
    update({ finishedLoading: false });
    if (await attempt(label, () => orderReport(creditType))) await followCache();
    update({ finishedLoading: true });
  };

  return { businessCreditScoreState: state, retry, callOrderNewBusinessCreditReport };
}
