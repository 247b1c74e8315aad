import { useNavigation } from "@react-navigation/native";
import { type BreachRecord, useBreachApi } from "@/api/useBreachApi";
import { openBreachDetails } from "@/features/breach/openBreachDetails";
import { useReloadBox } from "@/features/breach/useReloadBox";
import { MessageConstants } from "@/i18n/MessageConstants";
import { accepted } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { alertUserOr, silent } from "@/screen/notify";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { type BreachRow, BreachStore } from "@/stores/BreachStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";

interface Exposures {
  /** Both are missing until they have arrived once. */
  detectedBreachList?: BreachRow[];
  savedBreachList?: BreachRow[];
  deleteDialogVisible: boolean;
  /** Outlives the question, whose text must not change while it slides away. */
  breachToRemove?: BreachRow;
}

const labels = CrashContexts.breach;
const logTap = buttonTaps(AnalyticsCategories.ExposureRadar);

const makeCommonData = ({ breachId, organization, breachDate, score, status }: BreachRecord): BreachRow => ({
  breach_ID: breachId,
  organization,
  date_Of_Breach: breachDate,
  score,
  status: status ?? "",
});

/** The back end may leave an empty list out. */
const rowsOf = (records?: BreachRecord[] | null) => (records ?? []).map(makeCommonData);

export function useExposuresLogic() {
  const api = useBreachApi();
  const navigation = useNavigation();
  const { state, update, load, refresh, run } = useScreenState<Exposures>({ deleteDialogVisible: false });

  /** A list that fails keeps its rows. */
  const loadLists = async (show: Show<Exposures>) => {
    const lists: Partial<Exposures> = {};
    const getDetected = async () => {
      lists.detectedBreachList = rowsOf((await api.getDetectedBreaches()).detectedBreachDetailsList);
    };
    const getSaved = async () => {
      lists.savedBreachList = rowsOf((await api.getSavedBreaches()).savedBreachesList);
    };
    await attempt(labels.detectedBreaches, getDetected, silent);
    await attempt(labels.savedBreaches, getSaved, silent);
    show(lists);
  };
  const handleInitialLoad = useReloadBox(BreachStore.updateExposurePage, () =>
    load(labels.exposureScreen, loadLists, { keepContent: true }),
  );

  const handleBreachDetails = (breach: BreachRow) => {
    logTap(AnalyticsEvents.breach.viewExposed);
    openBreachDetails(navigation, breach);
  };

  const hideDeleteDialog = () => update({ deleteDialogVisible: false });

  const deleteSavedBreach = async () => {
    hideDeleteDialog();
    const remove = async () => {
      logTap(AnalyticsEvents.breach.deleteSavedBreach);
      const answer = await api.deleteSavedBreachById({ breachIDs: [`${state.breachToRemove?.breach_ID}`], source: 1 });
      accepted(answer, MessageConstants.Breach.deleteFailed);
      BreachStore.updateIdSafetyScorePage.isUpdate = true;
      BreachStore.dashboardBreachApiCall = true; // its card shows the same score
      await handleInitialLoad(); // under the loader; it never fails
    };
    await run(labels.deleteBreachOnExposure, remove, alertUserOr(MessageConstants.Breach.deleteFailed));
  };

  return {
    breachExposureState: state,
    handleBreachDetails,
    handleDeleteSaveBreach: (breachToRemove: BreachRow) => update({ breachToRemove, deleteDialogVisible: true }),
    hideDeleteDialog,
    deleteSavedBreach,
    onRefresh: () => refresh(handleInitialLoad),
  };
}
