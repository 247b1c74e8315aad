import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { AlertBucket } from "@/utils/alertBuckets";

const events = AnalyticsEvents.alerts;

/** The texts are entries of the group `Alerts`. */
export const subTabs = {
  new: {
    title: "newAlerts",
    hint: "newAlertsTabHint",
    empty: "emptyNewAlerts",
    loadEvent: events.newAlertList,
    filterEvent: events.filterNewAlerts,
  },
  archived: {
    title: "archivedAlerts",
    hint: "archivedAlertsTabHint",
    empty: "emptyArchivedAlerts",
    loadEvent: events.archivedAlertList,
    filterEvent: events.filterArchivedAlerts,
  },
  open: {
    title: "openCases",
    hint: "openCasesTabHint",
    empty: "emptyOpenCases",
    loadEvent: events.openCaseList,
    filterEvent: events.filterOpenCases,
  },
  resolved: {
    title: "resolvedCases",
    hint: "resolvedCasesTabHint",
    empty: "emptyResolvedCases",
    loadEvent: events.resolvedCaseList,
    filterEvent: events.filterResolvedCases,
  },
} as const;

/** The sub-tabs of the list of alerts or of cases. It opens on the first. */
export const bucketsOf = (isAlert: boolean): [AlertBucket, AlertBucket] =>
  isAlert ? ["new", "archived"] : ["open", "resolved"];
