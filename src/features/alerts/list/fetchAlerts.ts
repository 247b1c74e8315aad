import type { AlertsApi } from "@/api/useAlertsApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { requiredList } from "@/utils/requiredList";

let underWay: { answer: Promise<AlertItem[]>; isAfterUpdate: boolean; isSignedOut: () => boolean } | undefined;

const isOutdated = () => AlertStore.isAlertDetailUpdated || AlertStore.isVaultAddressUpdated;

/**
 * The list that the store holds, or a new one where that is empty or outdated. The lists of alerts and of cases ask at
 * the same moment, and share one request. A list that the server marks as failed is a refusal, and is never stored.
 */
export async function fetchAlerts(api: AlertsApi, isForced: boolean) {
  const isAfterUpdate = isOutdated();
  if (AlertStore.allAlerts.length > 0 && !isAfterUpdate && !isForced) return AlertStore.allAlerts;

  if (underWay?.isSignedOut()) underWay = undefined;
  const shared = !isForced && underWay?.isAfterUpdate === isAfterUpdate ? underWay : undefined;
  const request = shared ?? {
    answer: api.getConsolidatedUserAlertList(),
    isAfterUpdate,
    isSignedOut: AuthenticationStore.watchSignOut(),
  };
  underWay = request;
  let isLatest = false;
  const alerts = await request.answer.finally(() => {
    isLatest = underWay === request;
    if (isLatest) underWay = undefined;
  });

  // An update that came after the request isn't in its answer.
  if (isLatest && isAfterUpdate) {
    AlertStore.isAlertDetailUpdated = false;
    AlertStore.isVaultAddressUpdated = false;
  }
  if (requiredList(alerts)[0]?.hasError) throw new Refusal(MessageConstants.Alerts.errorText);
  if (isLatest) AlertStore.allAlerts = alerts;
  return alerts;
}
