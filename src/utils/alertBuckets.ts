import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import type { AlertItem } from "@/stores/AlertStore";

export type AlertBucket = "new" | "archived" | "open" | "resolved";

const { StatusToSave, ServiceType } = AppConstants.Alerts;

const buckets = new Map<string, AlertBucket>([
  [StatusToSave.new, "new"],
  [StatusToSave.viewed, "new"],
  [StatusToSave.goodAlert, "new"],
  [StatusToSave.archived, "archived"],
  [StatusToSave.goodAlertMine, "archived"],
  [StatusToSave.openCase, "open"],
  [StatusToSave.opened, "open"],
  [StatusToSave.notMine, "open"],
  [StatusToSave.resolvedCase, "resolved"],
  [StatusToSave.resolved, "resolved"],
  [StatusToSave.notMineResolved, "resolved"],
]);

/**
 * Where an alert of this status is listed. A case keeps the status that asked for it until a new list comes, or for good
 * where it was opened elsewhere.
 */
export const bucketOf = (status: string) => buckets.get(status);

const outcomes = new Map<string, string>([
  [StatusToSave.notMineResolved, StatusToSave.resolvedCase],
  [StatusToSave.mine, StatusToSave.archived],
  [StatusToSave.goodAlert, StatusToSave.goodAlertMine],
]);

/** The status that the lists tell after this one was sent. */
export const statusAfter = (sent: string) => outcomes.get(sent) ?? sent;

const businessCredit: string[] = [ServiceType.businessCreditReport, ServiceType.businessCreditReportDB];

/** The business edition shows its credit reports on the Credit tab instead. */
export const alertsOfEdition = (alerts: AlertItem[]) =>
  ConfigService.isCorvaneBusinessApp()
    ? alerts.filter(({ serviceType }) => !businessCredit.includes(serviceType))
    : alerts;

/** In the order of the list. */
export const alertsIn = (bucket: AlertBucket, alerts: AlertItem[]) =>
  alertsOfEdition(alerts).filter(({ alertStatus }) => bucketOf(alertStatus) === bucket);
