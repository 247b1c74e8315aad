import { useNavigation } from "@react-navigation/native";
import { useAlertsApi } from "@/api/useAlertsApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { alertUser, type Notify, silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { showAlert } from "@/utils/dialogs";
import { contactViaPhone } from "@/utils/links";

const logTap = buttonTaps(AnalyticsCategories.Alert);
const { StatusToSave } = AppConstants.Alerts;

/** By the status that was sent. After any other the alert keeps that one. */
const outcomes = new Map<string, { status: string; event: string }>([
  [StatusToSave.notMineResolved, { status: StatusToSave.resolvedCase, event: AnalyticsEvents.alerts.resolvedCase }],
  [StatusToSave.mine, { status: StatusToSave.archived, event: AnalyticsEvents.alerts.archivedAlert }],
]);

/** Tells the back end what became of an alert. A new status is written into the record itself, which the list shares. */
export function useAlertUpdates(selectedAlert: AlertItem) {
  const { updateAlert } = useAlertsApi();
  const navigation = useNavigation();
  const { state, run } = useScreenState({});

  const markAsRead = async () => {
    if (selectedAlert.alertStatus !== StatusToSave.new) return;
    const step = async () => {
      await updateAlert(selectedAlert, true);
      logTap(AnalyticsEvents.alerts.readAlert);
    };
    await attempt(CrashContexts.alerts.alertList, step, silent);
  };

  const updateAlerts = async (status: string) => {
    const priorStatus = selectedAlert.alertStatus;
    let isRefused = false;
    const save = async () => {
      selectedAlert.alertStatus = status;
      // Also after a failure: the request may have arrived all the same.
      const isSaved = await updateAlert(selectedAlert).finally(() => {
        AlertStore.isAlertDetailUpdated = true;
      });
      if (!isSaved) throw new Refusal(MessageConstants.Common.error);
      const outcome = outcomes.get(status);
      if (!outcome) return;
      selectedAlert.alertStatus = outcome.status;
      logTap(outcome.event);
    };
    const undo: Notify = (message, refused) => {
      selectedAlert.alertStatus = priorStatus;
      isRefused = refused;
      alertUser(message, refused);
    };
    if ((await run(CrashContexts.alerts.alertList, save, undo)) || isRefused) navigation.goBack();
  };

  /** The second brand opens its cases on the phone. */
  const handleOpenCase = (status: string) => {
    const { Alerts, Common } = MessageConstants;
    const { isBWDAlert } = selectedAlert;
    const call = { text: Common.call, onPress: () => contactViaPhone(AccountStore.partnerPhone) };
    const open = { text: Alerts.openACase, onPress: () => updateAlerts(status) };
    showAlert({
      title: Alerts.openCaseTitle,
      message: isBWDAlert ? Alerts.customerSupportOpenACase : Alerts.openCaseText,
      buttons: [{ text: Common.cancel, style: "cancel" }, isBWDAlert ? call : open],
      cancelable: !!isBWDAlert,
    });
  };

  const handleUpdateAlertAPI = (status: string) =>
    status === StatusToSave.notMine ? handleOpenCase(status) : updateAlerts(status);

  return { loaderVisible: state.processing, markAsRead, handleUpdateAlertAPI };
}
