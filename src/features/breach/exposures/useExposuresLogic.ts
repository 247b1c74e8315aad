/*
 * Holds the state behind the two breach lists and handles opening, removing and refreshing.
 * `loadLists` fetches the detected list and then the saved one, each in its own `attempt`, so that
 * one can fail while the other is still shown. Reloads asked for through `BreachStore` and
 * refreshes by the user both go through it, but differ in what a failed list falls back to.
 * Removal takes two steps: a row's delete press stores the breach, and the dialog's confirmation
 * reads it back from the state.
 */
import { useNavigation } from "@react-navigation/native";
import { type BreachRecord, useBreachApi } from "@/api/useBreachApi";
import { savingOf } from "@/features/breach/breachChanges";
import { openBreachDetails } from "@/features/breach/openBreachDetails";
import { MessageConstants } from "@/i18n/MessageConstants";
import { accepted } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { alertUserOr, silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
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

/** After a change the old rows would pass for the new ones. */
const withoutRows = { detectedBreachList: undefined, savedBreachList: undefined };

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
  const { state, update, load, refresh, write } = useScreenState<Exposures>({ deleteDialogVisible: false });

  /** A list that fails gives `otherwise`. Answers whether both have come. */
  const loadLists = async (otherwise: Partial<Exposures>, keepContent = false) => {
    let areWhole = false;
    await load(
      labels.exposureScreen,
      async (show) => {
        // A copy, because the fetches write into it: `withoutRows` is shared by all reloads and
        // must itself stay without rows.
        const lists = { ...otherwise };
        const getDetected = async () => {
          lists.detectedBreachList = rowsOf((await api.getDetectedBreaches()).detectedBreachDetailsList);
        };
        const getSaved = async () => {
          lists.savedBreachList = rowsOf((await api.getSavedBreaches()).savedBreachesList);
        };
        const hasDetected = await attempt(labels.detectedBreaches, getDetected, silent);
        // The saved list is awaited before `hasDetected` is looked at. With the operands swapped,
        // a failed detected list would keep the saved one from being fetched.
        areWhole = (await attempt(labels.savedBreaches, getSaved, silent)) && hasDetected;
        let isNothingThere = false;
        // The held rows are known only inside this function, and `show` has to run it before
        // returning, as the flag is read right after. With `{}` as the fallback a failed list has
        // no key here, so its held rows stay; `withoutRows` overwrites them with undefined. If
        // both fetches fail while saved rows are held, a refresh therefore keeps them and raises
        // nothing, whereas a reload after a change ends in the refusal.
        show((held) => {
          const shown = { ...held, ...lists };
          isNothingThere = !shown.detectedBreachList && !shown.savedBreachList;
          return lists;
        });
        if (isNothingThere) throw new Refusal(MessageConstants.Common.error);
      },
      { keepContent },
    );
    return areWhole;
  };
  useReload(BreachStore.updateExposurePage, "isUpdate", ({ isOnShow }) => loadLists(withoutRows, isOnShow));

  const handleBreachDetails = (breach: BreachRow) => {
    logTap(AnalyticsEvents.breach.viewExposed);
    openBreachDetails(navigation, breach);
  };

  const hideDeleteDialog = () => update({ deleteDialogVisible: false });

  const deleteSavedBreach = async () => {
    hideDeleteDialog();
    const { deleteFailed } = MessageConstants.Breach;
    // Kept as a string for the request and for the comparison with the rows below, which converts
    // their IDs in the same way.
    const breachId = `${state.breachToRemove?.breach_ID}`;
    const remove = async () => {
      logTap(AnalyticsEvents.breach.deleteSavedBreach);
      return accepted(await api.deleteSavedBreachById({ breachIDs: [breachId], source: 1 }), deleteFailed);
    };
    const change = savingOf(api, breachId, false);
    // Unless the write succeeds, the rows stay as they are. Afterwards the row is taken out
    // locally, and a saved list that never arrived stays undefined instead of turning into an
    // empty one.
    if (!(await write(labels.deleteBreachOnExposure, remove, change, alertUserOr(deleteFailed)))) return;
    // The new list is still on its way.
    update(({ savedBreachList }) => ({
      savedBreachList: savedBreachList?.filter(({ breach_ID }) => `${breach_ID}` !== breachId),
    }));
  };

  return {
    breachExposureState: state,
    handleBreachDetails,
    // Both fields go into one update, so the dialog doesn't open with the organization of an
    // earlier choice.
    handleDeleteSaveBreach: (breachToRemove: BreachRow) => update({ breachToRemove, deleteDialogVisible: true }),
    hideDeleteDialog,
    deleteSavedBreach,
    // The empty fallback and `keepContent` leave the present rows in place when a list can't be
    // refreshed.
    onRefresh: () => refresh(() => loadLists({}, true)),
  };
}
