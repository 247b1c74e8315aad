import { type BreachDetails, type Outcome, useBreachApi } from "@/api/useBreachApi";
import { signalBreachChange } from "@/features/breach/signalBreachChange";
import { accepted } from "@/screen/accepted";
import { buttonTaps } from "@/screen/buttonTaps";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { AlertStore } from "@/stores/AlertStore";
import { BreachStore } from "@/stores/BreachStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { type CaseAction, caseSteps, type FooterAction } from "./footerActions";

const labels = CrashContexts.breach;
const logTap = buttonTaps(AnalyticsCategories.ExposureRadar);

/** An answer that says neither yes nor why not is a fault of the back end, and is recorded. */
function confirm(answer: Outcome) {
  if (!answer.isSuccess && !answer.errors) throw new Error("A change of a breach was answered without an outcome");
  accepted(answer);
  signalBreachChange();
}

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
    return { breachDetails: body && !hasError ? { body, alertItemRequest } : undefined };
  };
  /** Never fails, so that a change may wait for it under its loader. */
  const handleInitialLoad = () =>
    load(labels.breachDetail, async (show) => show(await getDetails()), { keepContent: true });
  // The page may be sent to another breach while it is open.
  useFocus(handleInitialLoad, selectedBreachId);

  const handleSaveOrRemoveBreach = async (isSaving: boolean) => {
    if (!breachId) return;
    await run(labels.saveOrRemoveBreachOnSearchDetail, async () => {
      logTap(isSaving ? AnalyticsEvents.breach.save : AnalyticsEvents.breach.remove);
      const send = isSaving ? api.saveBreachById : api.deleteSavedBreachById;
      confirm(await send({ breachIDs: [breachId], source: 1 }));
      await handleInitialLoad();
    });
  };

  const handleDetectedOrAlertBreach = async (action: CaseAction) => {
    const alert = state.breachDetails?.alertItemRequest?.[0];
    if (!breachId || !alert) return;
    const { status, breachStatus, event } = caseSteps[action];
    await run(labels.detectedOrAlertBreachOnSearchDetail, async () => {
      logTap(event);
      const alertItemRequest = [{ alertId: alert.alertId, serviceType: alert.serviceType, status }];
      confirm(await api.updateDetectedBreach({ alertItemRequest, breachId, breachStatus }));
      AlertStore.isAlertDetailUpdated = true;
      await handleInitialLoad();
    });
  };

  const handleFooterAction = async (action: FooterAction) => {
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
    handleBackButton,
    handleFooterAction,
    hideRemoveBreachAlertDialog,
    saveOrRemoveBreach,
  };
}
