/*
 * Logs taps on monitoring controls under the vault category, taking each event by its key from the
 * analytics table; without a key nothing is logged.
 */
import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";

export type MonitoringEvent = keyof typeof AnalyticsEvents.vault.monitor;

const logTap = buttonTaps(AnalyticsCategories.Vault);

/** Business information has no events. */
export function logMonitoringTap(event: MonitoringEvent | undefined) {
  if (event) logTap(AnalyticsEvents.vault.monitor[event]);
}
