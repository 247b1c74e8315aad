/*
 * Keeps a screen's own copy of the alerts in `AlertStore` and shows one bucket of it at a time,
 * narrowed by that bucket's category. A load puts nothing on the screen itself: it waits for
 * `fetchAlerts`, then `buildBucket` reads the store again and rebuilds the category options.
 * Focus, a push message, a chosen category and a pull to refresh all lead to `handleInitialLoad`,
 * while a change of the store's list or a tap on a sub-tab only rebuilds from the store.
 */
import { useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { useAlertsApi } from "@/api/useAlertsApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { areAlertsDue, fetchAlerts } from "@/services/fetchAlerts";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { type AlertBucket, alertsIn } from "@/utils/alertBuckets";
import { type CategoryFilter, noFilter, withCategoriesOf, withChoice } from "./categoryFilter";
import { bucketsOf, subTabs } from "./subTabs";

/**
 * The place of `Common.cancel` in `sheetOptions`; the two must be changed together.
 */
export const CANCEL_INDEX = 0;

const logTap = buttonTaps(AnalyticsCategories.Alert);

interface AlertList {
  /** Of all buckets. */
  alerts: AlertItem[];
  /** The sub-tab that is selected. */
  bucket: AlertBucket;
  filters: Record<AlertBucket, CategoryFilter>;
  /** There may be more alerts than these. */
  hasFetchFailed: boolean;
  showCategoryActionSheet: boolean;
}

/** Of the list in the store, which others fetch too. */
const buildBucket = (bucket: AlertBucket, { filters }: AlertList) => ({
  bucket,
  alerts: [...AlertStore.allAlerts], // the details write a new status into the very same records
  filters: { ...filters, [bucket]: withCategoriesOf(alertsIn(bucket, AlertStore.allAlerts), filters[bucket]) },
});

export function useAlertListLogic({ isAlert }: { isAlert: boolean }) {
  const api = useAlertsApi();
  const navigation = useNavigation();
  const { state, update, refresh } = useScreenState<AlertList>({
    alerts: [],
    bucket: bucketsOf(isAlert)[0],
    filters: { new: noFilter, archived: noFilter, open: noFilter, resolved: noFilter },
    hasFetchFailed: false,
    showCategoryActionSheet: false,
  });
  const { alerts, bucket } = state;
  const { options, chosen } = state.filters[bucket];
  const { Alerts, Common } = MessageConstants;

  // Called after an await, by which time another sub-tab may be selected, so the `bucket` of the
  // render that started the load may be out of date.
  const logLoad = useLatest(() => logTap(subTabs[bucket].loadEvent));

  // The bucket comes from the state given to the updater, not from the closure, because this also
  // runs after a fetch has ended. A success clears both failure flags.
  const showList = () =>
    update((shown) => ({
      ...buildBucket(shown.bucket, shown),
      finishedLoading: true,
      hasError: false,
      hasFetchFailed: false,
    }));

  const handleInitialLoad = (isForced = false) => {
    const step = async () => {
      await fetchAlerts(api, isForced);
      logLoad();
      showList();
    };
    // A failure still shows what the store holds. `hasFetchFailed` is set each time, but
    // `hasError` only when the failure was a refusal.
    const showFailure = (errorText: string, refused: boolean) =>
      update((shown) => ({
        ...buildBucket(shown.bucket, shown),
        finishedLoading: true,
        hasError: refused,
        errorText,
        hasFetchFailed: true,
      }));
    return attempt(CrashContexts.alerts.alertList, step, showFailure);
  };

  useFocus((isFirst) => {
    // The details may have changed a status.
    if (!isFirst) update((shown) => buildBucket(shown.bucket, shown));
    // The first focus loads in any case, later ones only when `areAlertsDue` says so.
    if (isFirst || areAlertsDue()) void handleInitialLoad();
  });
  useChange(AlertStore, "allAlerts", showList);
  // A push message arrived while the list is on show.
  useChange(AlertStore, "isAlertDetailUpdated", (isOutdated) => {
    if (isOutdated && navigation.isFocused()) void handleInitialLoad();
  });

  const handleActionSheetDisplay = () => {
    logTap(subTabs[bucket].filterEvent);
    update({ showCategoryActionSheet: true });
  };

  // Cancel comes first, so the options are shifted by one: with two options, index 2 is the second
  // of them, `options[1]`.
  const sheetOptions = [Common.cancel, ...options];
  const handleActionSheetAction = async (index: number) => {
    update({ showCategoryActionSheet: false });
    const option = sheetOptions[index];
    if (index === CANCEL_INDEX || option === undefined) return;
    // Replaces the choice of this bucket alone; the other buckets keep theirs.
    update(({ filters }) => ({ filters: { ...filters, [bucket]: withChoice(option, filters[bucket]) } }));
    await handleInitialLoad();
  };

  const handleAlertSelection = useLatest((selectedAlert: AlertItem) => {
    logTap(AnalyticsEvents.alerts.loadAlertDetails);
    navigation.navigate("AlertDetails", { selectedAlert, isAlert });
  });

  const objectsToShow = useMemo(
    () => alertsIn(bucket, alerts).filter(({ alertCategory }) => !chosen || alertCategory === chosen),
    [alerts, bucket, chosen],
  );

  // The filter needs at least two options: Cancel and a single one make a length of 2, which is
  // not above 2.
  return {
    alertListPageState: {
      ...state,
      objectsToShow,
      emptyMessage: Alerts[subTabs[bucket].empty],
      isFilterToBeShown: sheetOptions.length > 2,
    },
    sheetOptions,
    filterCategory: chosen || Common.all,
    // Needs no fetch, as the store holds the alerts of all buckets.
    handleSubTabTap: (tapped: AlertBucket) => update((shown) => buildBucket(tapped, shown)),
    handleActionSheetDisplay,
    handleActionSheetAction,
    handleAlertSelection,
    onRefresh: () => refresh(() => handleInitialLoad(true)),
  };
}
