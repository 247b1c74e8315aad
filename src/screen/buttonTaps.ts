import { AnalyticsManager } from "@/api/AnalyticsManager";

/** Gives the `logTap` of a screen, whose taps all belong to one category. */
export const buttonTaps = (category: string) => (event: string) =>
  AnalyticsManager.logButtonActionEvent(category, event);
