import { useNavigation } from "@react-navigation/native";
import { useAlertsApi } from "@/api/useAlertsApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { type Change, carryOut } from "@/screen/carryOut";
import { alertUser, type Notify, silent } from "@/screen/notify";
import { Unsaid } from "@/screen/Refusal";
import { useIsOpen } from "@/screen/useIsOpen";
import { useScreenState } from "@/screen/useScreenState";
import { fetchAlerts } from "@/services/fetchAlerts";
import { AccountStore } from "@/stores/AccountStore";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { bucketOf, statusAfter } from "@/utils/alertBuckets";
import { showAlert } from "@/utils/dialogs";
import { contactViaPhone } from "@/utils/links";

const logTap = buttonTaps(AnalyticsCategories.Alert);
const { StatusToSave } = AppConstants.Alerts;

/** By the status that is sent. */
const events = new Map<string, string>([
  [StatusToSave.notMineResolved, AnalyticsEvents.alerts.resolvedCase],
  [StatusToSave.mine, AnalyticsEvents.alerts.archivedAlert],
]);

/** Tells the back end what became of an alert. */
export function useAlertUpdates(selectedAlert: AlertItem) {
  const api = useAlertsApi();
  const navigation = useNavigation();
  const isOpen = useIsOpen();
  const { state, runLast } = useScreenState({});
  // What was read must not arrive after what was archived.
  const record = `alert ${selectedAlert.alertID}`;

  const markAsRead = async () => {
    if (selectedAlert.alertStatus !== StatusToSave.new || !isOpen()) return; // closed before it was there
    const step = async () => {
      await carryOut(CrashContexts.alerts.alertList, () => api.updateAlert(selectedAlert, true), { record });
      logTap(AnalyticsEvents.alerts.readAlert);
    };
    await attempt(CrashContexts.alerts.alertList, step, silent);
  };

  const updateAlerts = async (status: string) => {
    const newStatus = statusAfter(status);
    const event = events.get(status);
    const listed = () => AlertStore.listed(selectedAlert);
    const save = async () => {
      const isSaved = await api.updateAlert({ ...selectedAlert, alertStatus: status });
      if (!isSaved) throw new Unsaid(MessageConstants.Common.error);
      // Into the record that the lists share: a new list may not be to be had.
      Object.assign(listed() ?? selectedAlert, { alertStatus: newStatus });
    };
    const change: Change = {
      record,
      reload() {
        AlertStore.isAlertDetailUpdated = true;
      },
      async isDone() {
        await fetchAlerts(api, true);
        const { alertStatus = "" } = listed() ?? {};
        return bucketOf(alertStatus) === bucketOf(newStatus);
      },
    };
    let isRefused = false;
    const notify: Notify = (message, refused) => {
      isRefused = refused;
      alertUser(message, refused);
    };
    const { alertList } = CrashContexts.alerts;
    const isSaved = await runLast(alertList, () => carryOut(alertList, save, change), notify);
    if (isSaved && event) logTap(event);
    if ((isSaved || isRefused) && isOpen()) navigation.goBack();
  };

  /** The second brand opens its cases on the phone. */
  const handleOpenCase = (status: string) => {
    const { Alerts, Common } = MessageConstants;
    const { isBWDAlert } = selectedAlert;
    const call = { text: Common.call, onPress: () => contactViaPhone(AccountStore.partnerPhone) };
    const open = { text: Alerts.openACase, onPress: () => updateAlerts(status) };
    const question = {
      title: Alerts.openCaseTitle,
      message: isBWDAlert ? Alerts.customerSupportOpenACase : Alerts.openCaseText,
      buttons: [{ text: Common.cancel, style: "cancel" } as const, isBWDAlert ? call : open],
      cancelable: !!isBWDAlert,
    };
    showAlert(question, () => navigation.isFocused());
  };

  const handleUpdateAlertAPI = (status: string) =>
    status === StatusToSave.notMine ? handleOpenCase(status) : updateAlerts(status);

  return { loaderVisible: state.processing, markAsRead, handleUpdateAlertAPI };
}
