import type { BreachDetails } from "@/api/useBreachApi";
import { AppConstants } from "@/config/AppConstants";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";

const { StatusToSave } = AppConstants.Alerts;

/** What each step of a detected breach's case makes of the alert and of the breach. */
export const caseSteps = {
  archive: {
    status: StatusToSave.mine,
    breachStatus: AppConstants.breachStatus.archive,
    event: AnalyticsEvents.breach.archived,
  },
  openCase: {
    status: StatusToSave.notMine,
    breachStatus: AppConstants.breachStatus.openCase,
    event: AnalyticsEvents.breach.openCase,
  },
  resolveCase: {
    status: StatusToSave.notMineResolved,
    breachStatus: AppConstants.breachStatus.openCaseResolved,
    event: AnalyticsEvents.breach.resolveCase,
  },
  reOpenCase: {
    status: StatusToSave.notMine,
    breachStatus: AppConstants.breachStatus.reOpenCase,
    event: AnalyticsEvents.breach.reOpenCase,
  },
};

export type CaseAction = keyof typeof caseSteps;
export type FooterAction = "save" | "remove" | CaseAction;

const offeredAt = new Map<string, CaseAction[]>([
  [StatusToSave.new, ["archive", "openCase"]],
  [StatusToSave.mine, ["openCase"]],
  [StatusToSave.notMine, ["resolveCase"]],
  [StatusToSave.notMineResolved, ["reOpenCase"]],
]);

/** A detected breach with an alert offers the next steps of its case, maybe none; any other is saved or removed. */
export function footerActions({ body, alertItemRequest }: BreachDetails): "save" | "remove" | CaseAction[] {
  const alert = alertItemRequest?.[0];
  if (!alert || !body.inDetectedBreachList) return body.inSavedBreachList ? "remove" : "save";
  return (alert.alertId && offeredAt.get(alert.status)) || [];
}
