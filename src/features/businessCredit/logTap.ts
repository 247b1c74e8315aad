/*
 * Logs button taps under the business credit category, so callers pass only the event.
 */
import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";

export const logTap = buttonTaps(AnalyticsCategories.BusinessCredit);
