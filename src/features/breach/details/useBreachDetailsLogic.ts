/*
 * Drives the page of one breach: it loads the details, turns a footer action into a write at the
 * back end, and decides where going back leads. Every write takes the same path: `writeAndShow`
 * hands a step and its `Change` to `carryOut`, then loads the details again. Writes use the ID
 * from the loaded body, not the one from the route, so without loaded details nothing is sent.
 * Other screens learn of the outcome through `AlertStore` and `BreachStore`, whose fields are
 * changed in place.
 */
import { type BreachDetails, useBreachApi } from "@/api/useBreachApi";
import { getStoredBreach, savingOf, signalBreachChange } from "@/features/breach/breachChanges";
import { accepted } from "@/screen/accepted";
import { buttonTaps } from "@/screen/buttonTaps";
import { type Change, carryOut } from "@/screen/carryOut";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { AlertStore } from "@/stores/AlertStore";
import { BreachStore } from "@/stores/BreachStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { statusAfter } from "@/utils/alertBuckets";
import { type CaseAction, caseSteps, type FooterAction } from "./footerActions";

const labels = CrashContexts.breach;
const logTap = buttonTaps(AnalyticsCategories.ExposureRadar);

export function useBreachDetailsLogic({ route, navigation }: PageProps<"BreachDetails">) {
  const { selectedBreachId, selectedBreachName, isFromAlertDetail } = route.params;
  const api = useBreachApi();
  const { state, update, load, run } = useScreenState<{
    breachDetails?: BreachDetails;
    showRemoveBreachAlert: boolean;
  }>({
    showRemoveBreachAlert: false,
  });
  const breachId = state.breachDetails?.body.breachID;

  const getDetails = async () => {
    const { hasError, body, alertItemRequest } = await api.getBreachDetailsById(selectedBreachId);
    // An error or an absent body gives no details, which leaves `breachId` undefined, and both
    // write handlers then return early.
    return { breachDetails: body && !hasError ? { body, alertItemRequest } : undefined };
  };
  const handleInitialLoad = () =>
    load(labels.breachDetail, async (show) => show(await getDetails()), { keepContent: true });
  // The page may be sent to another breach while it is open.
  useFocus(handleInitialLoad, selectedBreachId);

  /** The loader stays until the details show the change. Their load never fails. */
  const writeAndShow = (label: string, step: () => Promise<unknown>, change: Change) =>
    run(label, async () => {
      // The order matters: details loaded before the write is through would still show the old
      // state. A throw here skips the reload.
      await carryOut(label, step, change);
      await handleInitialLoad();
    });

  const handleSaveOrRemoveBreach = async (isSaving: boolean) => {
    if (!breachId) return;
    const step = async () => {
      logTap(isSaving ? AnalyticsEvents.breach.save : AnalyticsEvents.breach.remove);
      // Both calls take the same request, so only the function differs. It is called detached from
      // `api`, so neither may rely on `this`.
      const send = isSaving ? api.saveBreachById : api.deleteSavedBreachById;
      return accepted(await send({ breachIDs: [breachId], source: 1 }));
    };
    await writeAndShow(labels.saveOrRemoveBreachOnSearchDetail, step, savingOf(api, breachId, isSaving));
  };

  const handleDetectedOrAlertBreach = async (action: CaseAction) => {
    const alert = state.breachDetails?.alertItemRequest?.[0];
    if (!breachId || !alert) return;
    // `resolveCase`, for example, gives `notMineResolved` for the alert and `openCaseResolved` for
    // the breach. The two come from different tables and are not interchangeable.
    const { status, breachStatus, event } = caseSteps[action];
    // Into the record that the lists of alerts share: a new list may not be to be had.
    const noteStatus = () => {
      const listed = AlertStore.listed({ alertID: alert.alertId, serviceType: alert.serviceType });
      if (listed) listed.alertStatus = statusAfter(status);
    };
    const step = async () => {
      logTap(event);
      const alertItemRequest = [{ alertId: alert.alertId, serviceType: alert.serviceType, status }];
      // `noteStatus` has to come after this line: if the request or `accepted` throws, the shared
      // record keeps its old status.
      accepted(await api.updateDetectedBreach({ alertItemRequest, breachId, breachStatus }));
      noteStatus();
    };
    await writeAndShow(labels.detectedOrAlertBreachOnSearchDetail, step, {
      record: `alert ${alert.alertId}`, // which its own details change too
      reload() {
        signalBreachChange();
        AlertStore.isAlertDetailUpdated = true;
      },
      async isDone() {
        // The stored alert is compared with the status as sent, not with what `statusAfter` makes
        // of it. The shared record is noted here too, since the step may have ended before it got
        // that far.
        const isThere = (await getStoredBreach(api, breachId)).alertItemRequest?.[0]?.status === status;
        if (isThere) noteStatus();
        return isThere;
      },
    });
  };

  const handleFooterAction = async (action: FooterAction) => {
    // Removal only opens the dialog here. The request goes out from `saveOrRemoveBreach`, once the
    // user has confirmed.
    if (action === "remove") update({ showRemoveBreachAlert: true });
    else if (action === "save") await handleSaveOrRemoveBreach(true);
    else await handleDetectedOrAlertBreach(action);
  };

  const hideRemoveBreachAlertDialog = () => update({ showRemoveBreachAlert: false });

  const saveOrRemoveBreach = async () => {
    hideRemoveBreachAlertDialog();
    await handleSaveOrRemoveBreach(false);
  };

  const handleBackButton = (isActionPlanAsked: boolean) => {
    // Written on both paths, so that a plain step back also clears a request for the action plan
    // left from an earlier visit.
    BreachStore.isFromBreachDetailActionPlan = isActionPlanAsked;
    if (isActionPlanAsked && isFromAlertDetail) {
      navigation.popToTop();
      // Without `pop` at each level, a landing that is open already would get a twin.
      const landing = { screen: "BreachLanding", pop: true } as const;
      navigation.navigate("Home", { screen: "ExposureRadar", params: landing, pop: true }, { pop: true });
    } else {
      BreachStore.isFromSearchDetailPage = true;
      navigation.goBack();
    }
  };

  return {
    breachDetailsState: state,
    selectedBreachName,
    isServiceActive: BreachStore.isBreachServiceActive,
    handleInitialLoad,
    handleBackButton,
    handleFooterAction,
    hideRemoveBreachAlertDialog,
    saveOrRemoveBreach,
  };
}
