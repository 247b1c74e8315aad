import { useNavigation } from "@react-navigation/native";
import { useMemo, useRef } from "react";
import { useAlertsApi } from "@/api/useAlertsApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { type AlertBucket, alertsIn } from "@/utils/alertBuckets";
import { type CategoryFilter, noFilter, withCategoriesOf, withChoice } from "./categoryFilter";
import { fetchAlerts } from "./fetchAlerts";
import { bucketsOf, subTabs } from "./subTabs";

export const CANCEL_INDEX = 0;

const logTap = buttonTaps(AnalyticsCategories.Alert);

interface AlertList {
  /** Of all buckets. */
  alerts: AlertItem[];
  /** The sub-tab that is selected. */
  bucket: AlertBucket;
  filters: Record<AlertBucket, CategoryFilter>;
  /** An empty bucket may then not be empty. */
  hasFetchFailed: boolean;
  showCategoryActionSheet: boolean;
}

/** The dashboard empties the store's list to ask for a new one: the page then still has its own. */
const alertsHeld = ({ alerts }: AlertList) => (AlertStore.allAlerts.length > 0 ? AlertStore.allAlerts : alerts);

const buildBucket = (bucket: AlertBucket, alerts: AlertItem[], { filters }: AlertList) => ({
  bucket,
  alerts: [...alerts], // the details write a new status into the very same records
  filters: { ...filters, [bucket]: withCategoriesOf(alertsIn(bucket, alerts), filters[bucket]) },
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

  const logLoad = useLatest(() => logTap(subTabs[bucket].loadEvent));

  const latestLoad = useRef(0);
  const handleInitialLoad = (isForced = false) => {
    latestLoad.current += 1;
    const thisLoad = latestLoad.current;
    const isOvertaken = () => thisLoad !== latestLoad.current;
    const step = async () => {
      const held = AlertStore.allAlerts;
      const list = await fetchAlerts(api, isForced);
      if (isOvertaken()) return;
      logLoad();
      update((shown) => ({
        ...buildBucket(shown.bucket, list, shown),
        finishedLoading: true,
        hasError: false,
        hasFetchFailed: shown.hasFetchFailed && list === held,
      }));
    };
    const showFailure = (errorText: string, refused: boolean) => {
      if (isOvertaken()) return;
      update((shown) => ({
        ...buildBucket(shown.bucket, alertsHeld(shown), shown),
        finishedLoading: true,
        hasError: refused,
        errorText,
        hasFetchFailed: true,
      }));
    };
    return attempt(CrashContexts.alerts.alertList, step, showFailure);
  };

  // Not `useReload`: the flag stays up until the new list has come, so that the other list sees it too.
  useFocus((isFirst) => {
    AccountStore.isNotificationTap = false;
    AccountStore.isWifiScanned = false;
    // The dashboard may have fetched a newer list meanwhile, or the details changed a status.
    if (!isFirst) update((shown) => buildBucket(shown.bucket, alertsHeld(shown), shown));
    if (isFirst || state.hasError || AlertStore.isAlertDetailUpdated) void handleInitialLoad(state.hasError);
  });

  const handleActionSheetDisplay = () => {
    logTap(subTabs[bucket].filterEvent);
    update({ showCategoryActionSheet: true });
  };

  const sheetOptions = [Common.cancel, ...options];
  const handleActionSheetAction = async (index: number) => {
    update({ showCategoryActionSheet: false });
    const option = sheetOptions[index];
    if (index === CANCEL_INDEX || option === undefined) return;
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

  return {
    alertListPageState: {
      ...state,
      objectsToShow,
      emptyMessage: state.hasFetchFailed ? Alerts.errorText : Alerts[subTabs[bucket].empty],
      isFilterToBeShown: sheetOptions.length > 2,
    },
    sheetOptions,
    filterCategory: chosen || Common.all,
    handleSubTabTap: (tapped: AlertBucket) => update((shown) => buildBucket(tapped, alertsHeld(shown), shown)),
    handleActionSheetDisplay,
    handleActionSheetAction,
    handleAlertSelection,
    onRefresh: () => refresh(() => handleInitialLoad(true)),
  };
}
