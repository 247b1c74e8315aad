import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { useCreditTabLoad } from "@/features/credit/useCreditTabLoad";
import { MessageConstants } from "@/i18n/MessageConstants";
import { NothingToShow } from "@/screen/Refusal";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { type ScoreTrack, trackOfHistory, trackOfMonitoring } from "./scoreTrack";

const labels = CrashContexts.creditFlow;

const beforeLoading = {
  track: undefined as ScoreTrack | undefined,
  /** Set once the bureau had nothing to give, until it gives a score or Try Again is tapped. */
  vqStatus: "",
};

function trackState(track: ScoreTrack | undefined) {
  if (!track) throw new NothingToShow(MessageConstants.Credit.noScoreTracker);
  return { track, vqStatus: "" };
}

export function useCreditScoreTrackerLogic() {
  const { getCreditScoreTracker, getScoreMonitoringData } = useCreditMonitoringApi();
  const { state, update, load } = useScreenState(beforeLoading);

  const handleCreditScoreTracker = async (show: Show<typeof beforeLoading>) => {
    const answer = await getCreditScoreTracker();
    if (answer?.hasError) {
      // The tracker doesn't say why, but the score may.
      return show({ vqStatus: CreditStore.creditScoreData?.["vq-status"] || AppConstants.Credit.Status.vqDown });
    }
    if (answer && !answer.creditScoreHistory) throw new Error("The tracker's answer has no history");
    return show(trackState(trackOfHistory(answer?.creditScoreHistory ?? [])));
  };

  const handleScoreMonitoringData = async (show: Show<typeof beforeLoading>) =>
    show(trackState(trackOfMonitoring(await getScoreMonitoringData())));

  const handleInitialLoad = async (keepContent: boolean) =>
    (await AccountStore.isBwdUserLoggedIn())
      ? load(labels.scoreMonitoringData, handleScoreMonitoringData, { keepContent })
      : load(labels.scoreTracker, handleCreditScoreTracker, { keepContent });
  useCreditTabLoad(state, handleInitialLoad);

  return {
    creditScoreTrackerState: { ...state, hasError: state.hasError && !state.vqStatus },
    onRefreshCall: () => {
      update({ vqStatus: "", finishedLoading: false });
      return handleInitialLoad(false);
    },
  };
}
