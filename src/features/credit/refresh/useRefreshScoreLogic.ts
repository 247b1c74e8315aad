import { useEffect } from "react";
import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { notRefused, refusalOf } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { carryOut } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { Refusal, Unsaid } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { holdsAnything } from "@/services/scoreAnswers";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import type { CreditScoreResponse } from "@/stores/creditRecords";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { displayDate, readDate } from "@/utils/dates";

export interface RefreshScoreProps {
  /** Else the line stands on the report tab. */
  isFromScorePage: boolean;
  /** Both dates as they are shown; they may be empty. */
  lastUpdateDate: string;
  nextUpdateAvailable: string;
  isCombinationBureauDailySelected?: boolean;
}

const { ApiEndpoint, StatusCode } = AppConstants.Credit;
const labels = CrashContexts.creditFlow;
const logTap = buttonTaps(AnalyticsCategories.CreditScore);

/** The bureau's day begins at 00:00 UTC. */
function hasDayCome(shownDate: string) {
  const day = readDate(shownDate, MessageConstants.Validation.dateFormat);
  return clock.now() >= Date.UTC(day.year(), day.month(), day.date());
}

async function readServiceSwitches() {
  const { credit } = await AccountStore.serviceSections.get();
  const isRenewed = credit?.isVQ || (await AccountStore.isBwdUserLoggedIn());
  return {
    showNextUpdatedDate: isRenewed && !credit?.showOneTimeCredit,
    isDailyRefreshReport: Boolean(credit?.isDailyRefreshCreditActive),
    hasCombinedReports: await CreditStore.showMultipleReportsTab(),
  };
}

function storeRefreshed(answer: CreditScoreResponse, isDaily: boolean) {
  const both = CreditStore.multipleBureauData;
  CreditStore.multipleBureauData = both && {
    ...both,
    [isDaily ? "singleBureauScoreData" : "multipleBureauScoreData"]: answer,
  };
  if (!isDaily) CreditStore.creditScoreData = answer;
}

/** The tabs hear only of a change. */
function tellTabs() {
  CreditStore.creditApiCall.creditRefreshCallCompleted = false;
  CreditStore.creditApiCall.creditRefreshCallCompleted = true;
}

export function useRefreshScoreLogic(props: RefreshScoreProps) {
  const { isFromScorePage, isCombinationBureauDailySelected: isDailySelected = false } = props;
  const { getCreditScore, getRefreshCreditData } = useCreditMonitoringApi();
  const { state, update, run } = useScreenState({
    showNextUpdatedDate: false,
    isDailyRefreshReport: false,
    hasCombinedReports: false,
  });
  useEffect(() => inBackground(readServiceSwitches().then(update)), [update]);

  /** Also on the other tab's line: pressed on both, the button orders one report. */
  const handleRefreshScore = async () => {
    const { scoreRound } = CreditStore;
    const serviceCode = isDailySelected ? await CreditStore.getActiveDailyServiceCodeForCredit() : undefined;
    const isBwdUser = await AccountStore.isBwdUserLoggedIn();
    let hasNewScores = false;
    const take = (answer: CreditScoreResponse) => {
      // Ordered before the services came, and so without the daily one's code, it is the three-bureau answer.
      const isDaily = isDailySelected && (Boolean(serviceCode) || scoreRound === CreditStore.scoreRound);
      storeRefreshed(answer, isDaily);
      hasNewScores = true;
    };

    const refreshVQ = async () => {
      const answer = await getCreditScore(ApiEndpoint.refreshVQCreditReport, serviceCode);
      // An answer that holds nothing must not take the place of what the subscriber has.
      if (!holdsAnything(answer)) throw refusalOf(answer ?? null);
      take(answer);
    };
    /** Sends no scores, and says only by its `message` whether there are new ones. */
    const refreshBwd = async () => {
      const { message, "status-code": code } = notRefused((await getRefreshCreditData()) ?? {});
      if (!message) throw new Unsaid(MessageConstants.Common.error);
      if (message !== "OK") return;
      if (code === undefined || code === null) throw new Error("The answer to the refresh has no status code");
      if (`${code}` === StatusCode.success) await attempt(labels.refreshBWDScore, async () => take(await getScores()));
    };
    const getScores = async () => {
      const answer = await getCreditScore(ApiEndpoint.getCreditScoreData, serviceCode);
      if (!holdsAnything(answer)) throw new Refusal(MessageConstants.Common.error);
      return answer;
    };
    const isDone = async () => {
      const answer = await getScores();
      const isNew = displayDate(answer["update-date"]) !== props.lastUpdateDate;
      if (isNew) take(answer);
      return isNew;
    };

    await carryOut(labels.refreshVQScore, isBwdUser ? refreshBwd : refreshVQ, {
      isDone,
      reload: () => hasNewScores && tellTabs(),
      record: `credit scores ${serviceCode}`,
      isShared: true,
    });
  };

  const handleRefreshButtonTap = async () => {
    const { score, report } = AnalyticsEvents.Credit;
    logTap(isFromScorePage ? score.refresh : report.refresh);
    await run(labels.refreshVQScore, handleRefreshScore);
  };

  const { refreshScore, refreshReport, refreshDailyReport } = MessageConstants.Credit;
  const isDailyReport = state.hasCombinedReports ? isDailySelected : state.isDailyRefreshReport;
  return {
    refreshScoreState: state,
    isRefreshAvailable: hasDayCome(props.nextUpdateAvailable),
    refreshButtonTextToShow: isFromScorePage ? refreshScore : isDailyReport ? refreshDailyReport : refreshReport,
    handleRefreshButtonTap,
  };
}
