import { useRef } from "react";
import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { getSubTabsData } from "@/features/credit/getSubTabsData";
import { useCreditTabLoad } from "@/features/credit/useCreditTabLoad";
import { MessageConstants } from "@/i18n/MessageConstants";
import { animateNextLayout } from "@/platform/animateNextLayout";
import { buttonTaps } from "@/screen/buttonTaps";
import { NothingToShow, Refusal } from "@/screen/Refusal";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { completeGetStartedStep } from "@/services/getStartedFlows";
import { bureauTroubleOf, loadScoreAnswers } from "@/services/scoreAnswers";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import type { CreditScoreResponse } from "@/stores/creditRecords";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { type ShownScore, shownScores } from "./shownScores";

const logTap = buttonTaps(AnalyticsCategories.CreditScore);

const beforeLoading = {
  creditScores: [] as ShownScore[],
  /** Counts the bureaus without a score too. */
  hasSeveralScores: false,
  /** As the bureau sends them. */
  dates: undefined as Pick<CreditScoreResponse, "update-date" | "next-update-date"> | undefined,
  showsRank: false,
  /** The positions of the scores whose factors are open. */
  expanded: [] as number[],
  /** Set while the bureau has nothing to give. */
  vqStatus: "",
  showMultipleBureauScore: false,
  /** 0 is the daily score of one bureau. */
  activeIndex: 0,
  threeBureauText: "",
};

function scoreState({ scores, "update-date": updated, "next-update-date": next }: CreditScoreResponse) {
  if (!scores) throw new Refusal(MessageConstants.Credit.noScore);
  if (scores.length === 0) throw new NothingToShow(MessageConstants.Credit.noScoreFound);
  return {
    creditScores: shownScores(scores),
    hasSeveralScores: scores.length > 1,
    dates: { "update-date": updated, "next-update-date": next },
  };
}

export function useCreditScoreLogic() {
  const api = useCreditMonitoringApi();
  const { state, update, load } = useScreenState(beforeLoading);
  /** The strip follows it only together with the data. */
  const wantedIndex = useRef(0);

  const showScores = async (show: Show<typeof beforeLoading>) => {
    const isVQCreditUser = await api.isVQAuthFlow();
    if (isVQCreditUser && AccountStore.isL3FlowRequired) return;
    const showsRank = isVQCreditUser || (await AccountStore.isBwdUserLoggedIn());
    const showMultipleBureauScore = await CreditStore.showMultipleScoresTab();
    const threeBureauText = await CreditStore.getThreeBureauTextForCreditScore();
    const hadDailyAnswer = CreditStore.multipleBureauData !== undefined;
    const { answer, dailyAnswer } = await loadScoreAnswers(api, showMultipleBureauScore);
    if (dailyAnswer && !hadDailyAnswer) CreditStore.creditApiCall.creditDailyScoreCallCompleted = true;

    const activeIndex = wantedIndex.current;
    const shown = (showMultipleBureauScore && activeIndex === 0 ? dailyAnswer : answer) ?? {};
    const vqStatus = bureauTroubleOf(shown) ?? "";
    const scores = vqStatus ? undefined : scoreState(shown);
    show({ ...scores, vqStatus, showsRank, expanded: [], showMultipleBureauScore, activeIndex, threeBureauText });
    const { reviewCreditScore } = AppConstants.GetStartedFlows;
    if (scores) completeGetStartedStep(reviewCreditScore);
  };
  const getCreditScoreDetails = (keepContent: boolean) =>
    load(CrashContexts.creditFlow.fetchCreditScore, showScores, { keepContent });

  useCreditTabLoad(state, getCreditScoreDetails);

  return {
    creditScoreState: state,
    subTabs: state.showMultipleBureauScore ? getSubTabsData("Score", state.threeBureauText) : [],
    onSubTabClick: (index: number) => {
      wantedIndex.current = index;
      return getCreditScoreDetails(true);
    },
    onRefreshCall: () => {
      CreditStore.forgetScoreAnswers();
      return getCreditScoreDetails(false);
    },
    updateLayout: (index: number) => {
      logTap(AnalyticsEvents.Credit.score.scoreFactors);
      animateNextLayout();
      update(({ expanded }) => ({
        expanded: expanded.includes(index) ? expanded.filter((other) => other !== index) : [...expanded, index],
      }));
    },
  };
}
