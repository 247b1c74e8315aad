import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import type { SubTab } from "@/features/credit/CustomSubTabs";
import { bureauTroubleOf, forgetScoreAnswers, loadScoreAnswers } from "@/features/credit/scoreAnswers";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { animateNextLayout } from "@/platform/animateNextLayout";
import { buttonTaps } from "@/screen/buttonTaps";
import { Refusal } from "@/screen/Refusal";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { checkFlowExistForGetStarted, updateGetStartedFlow } from "@/services/getStartedFlows";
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

function getSubTabsData(threeBureauText: string): SubTab[] {
  const { daily1BScore, quarterly3BScore, annual3BScore } = MessageConstants.Credit;
  const spoken = AccessibilityConstants.Credit;
  const periods = {
    [quarterly3BScore]: spoken.quarterly3BScoreTextLabel,
    [annual3BScore]: spoken.annual3BScoreTextLabel,
  };
  return [
    { title: daily1BScore, accessibilityLabel: spoken.daily1BScoreTextLabel },
    { title: threeBureauText, accessibilityLabel: periods[threeBureauText] ?? spoken.monthly3BScoreTextLabel },
  ];
}

function scoreState({ scores, "update-date": updated, "next-update-date": next }: CreditScoreResponse) {
  if (!scores) throw new Refusal(MessageConstants.Credit.noScore);
  if (scores.length === 0) throw new Refusal(MessageConstants.Credit.noScoreFound);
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
    if (scores && checkFlowExistForGetStarted(reviewCreditScore)) updateGetStartedFlow(reviewCreditScore);
  };
  const getCreditScoreDetails = (keepContent: boolean) =>
    load(CrashContexts.creditFlow.fetchCreditScore, showScores, { keepContent });

  // The error view has no button: coming back to the Credit tab is the way to try again.
  const handleFocus = useLatest(() => {
    if (!state.finishedLoading || state.hasError) void getCreditScoreDetails(false);
  });
  useFocusEffect(useCallback(() => handleFocus(), []));
  useChange(CreditStore.creditApiCall, "creditRefreshCallCompleted", (isCompleted) => {
    if (isCompleted) void getCreditScoreDetails(true);
  });

  return {
    creditScoreState: state,
    subTabs: state.showMultipleBureauScore ? getSubTabsData(state.threeBureauText) : [],
    onSubTabClick: (index: number) => {
      wantedIndex.current = index;
      return getCreditScoreDetails(true);
    },
    onRefreshCall: () => {
      forgetScoreAnswers();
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
