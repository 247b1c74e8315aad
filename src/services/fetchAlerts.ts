import type { AlertsApi } from "@/api/useAlertsApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { requiredList } from "@/utils/requiredList";

/** The newest request, until it ends. */
let underWay: { end: Promise<void>; isSignedOut: () => boolean } | undefined;
let hasFailed = false;

const isOutdated = () => AlertStore.isAlertDetailUpdated || AlertStore.isVaultAddressUpdated;

/** Whether a list that comes to the front has to ask, be it for the outcome of a request that is under way. */
export const areAlertsDue = () => AlertStore.isAlertDetailUpdated || hasFailed || underWay !== undefined;

/** A list that the server marks as failed is a refusal. */
async function ask(api: AlertsApi): Promise<AlertItem[]> {
  AlertStore.isAlertDetailUpdated = false;
  AlertStore.isVaultAddressUpdated = false;
  const alerts = requiredList(await api.getConsolidatedUserAlertList());
  if (alerts[0]?.hasError) throw new Refusal(MessageConstants.Alerts.errorText);
  // What changed meanwhile isn't in the answer.
  return isOutdated() ? ask(api) : alerts;
}

function start(api: AlertsApi) {
  const settle = (failed: boolean, alerts = AlertStore.allAlerts) => {
    if (underWay !== request) return;
    underWay = undefined;
    hasFailed = failed;
    AlertStore.allAlerts = alerts;
  };
  const end = ask(api).then(
    (alerts) => settle(false, alerts),
    (error) => {
      settle(true);
      throw error;
    },
  );
  const request = { end, isSignedOut: AuthenticationStore.watchSignOut() };
  return request;
}

/**
 * Sees to it that the store holds the present list: asks for one where there is none, or where it is outdated. The
 * dashboard and the lists of alerts and of cases ask at the same moment, and share one request.
 */
export async function fetchAlerts(api: AlertsApi, isForced = false): Promise<void> {
  if (underWay?.isSignedOut()) underWay = undefined;
  const isNewDue = isForced || isOutdated();
  if (!isNewDue && !underWay && !hasFailed && AlertStore.allAlerts.length > 0) return;
  if (isNewDue || !underWay) underWay = start(api);
  const request = underWay;
  const isOvertaken = () => underWay !== undefined && underWay !== request;
  await request.end.catch((error) => {
    if (!isOvertaken()) throw error;
  });
  if (isOvertaken()) await fetchAlerts(api);
}
