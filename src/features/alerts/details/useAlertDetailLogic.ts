import { useState } from "react";
import { type AlertDetailEntry, useAlertsApi } from "@/api/useAlertsApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { Refusal } from "@/screen/Refusal";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { listOf } from "./alertDetailRows";
import { kindOfAlert, kindOfEntry } from "./alertKinds";
import { useAlertLinks } from "./useAlertLinks";
import { useAlertUpdates } from "./useAlertUpdates";
import { useIdentityGate } from "./useIdentityGate";

export interface AlertDetail extends ReturnType<typeof kindOfAlert>, ReturnType<typeof kindOfEntry> {
  /** The first of `entries`. It speaks for the alert. */
  entry: AlertDetailEntry;
  /** One for each id of the alert. */
  entries: AlertDetailEntry[];
  isBWDUser: boolean;
}

const pageSize = 10;

export function useAlertDetailLogic({ route }: PageProps<"AlertDetails">) {
  // A tap on another row, while this page slides in, gives the route other parameters.
  const [{ isAlert, ...opened }] = useState(route.params);
  const [selectedAlert, setSelectedAlert] = useState(opened.selectedAlert);
  // The lists show the records of the newest answer, so a new status belongs into that one.
  useChange(AlertStore, "allAlerts", () => setSelectedAlert((shown) => AlertStore.listed(shown) ?? shown));
  const { getAlertDetail } = useAlertsApi();
  const { state, update } = useScreenState({
    alertDetail: undefined as AlertDetail | undefined,
    /** How many entries, or offenders, are revealed. One answer holds them all. */
    offset: pageSize,
    showCreditLock: true,
    showMX: true,
  });
  const { markAsRead, ...updates } = useAlertUpdates(selectedAlert);
  const { enterGate, isGateLocked, identitySteps } = useIdentityGate(selectedAlert, () => setAlertData());

  const handleFailedCondition = (errorText: string) => update({ finishedLoading: true, hasError: true, errorText });

  const setAlertData = async () => {
    const { Alerts, Common } = MessageConstants;
    const step = async () => {
      const answer = await getAlertDetail(selectedAlert);
      if (answer.hasError) throw new Refusal(Common.error);
      const entries = listOf(answer._unifiedAlertDetails);
      const [entry] = entries;
      if (!entry) throw new Refusal(Alerts.detailsFetchIssueErrorText);
      const isBWDUser = await AccountStore.isBwdUserLoggedIn();
      const kind = { ...kindOfAlert(selectedAlert), ...kindOfEntry(entry, isBWDUser) };
      update({ finishedLoading: true, alertDetail: { ...kind, entry, entries: entries.filter(Boolean), isBWDUser } });
    };
    const isShown = await attempt(CrashContexts.alerts.alertDetails, step, (message, refused) =>
      handleFailedCondition(refused ? message : Alerts.detailsFetchIssueErrorText),
    );
    if (isShown) await markAsRead();
  };

  const handleInitialLoad = () => {
    update({ finishedLoading: false, hasError: false });
    const step = async () => {
      const { credit, financial } = await AccountStore.serviceSections.get();
      update({ showCreditLock: !!credit?.showCreditLock, showMX: !!financial?.showMX });
      await enterGate();
    };
    return attempt(undefined, step, handleFailedCondition);
  };
  useLoadUntilShown(state, handleInitialLoad);
  // The state of the identity check may have come late, or to another page.
  useChange(AccountStore, "isValidAuthApiCalled", (isKnown) => {
    if (isKnown && state.hasError) void handleInitialLoad();
  });

  useFocus(() => update({})); // The page of the whole breach may have opened the alert's case.

  const { alertDetail, offset } = state;
  const totalIds = `${selectedAlert.alertID}`.split(",").length;
  const total = alertDetail?.isMultipleSexOffenderAlert
    ? listOf(alertDetail.entry.alertDetails?.sexOffenderAlertItemDetails).length
    : totalIds;

  return {
    selectedAlert,
    isAlert,
    alertDetailPageState: state,
    isGateLocked,
    identitySteps,
    handleInitialLoad,
    showLoadMore: offset < total,
    loadMoreAlertResults: () => update({ offset: offset + pageSize }),
    ...updates,
    ...useAlertLinks(state),
  };
}
