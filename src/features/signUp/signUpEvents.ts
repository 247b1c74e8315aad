import { AnalyticsManager } from "@/api/AnalyticsManager";
import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";

export const logTap = buttonTaps(AnalyticsCategories.Registration);

/** For what the service answered. */
export const logOutcome = (event: string) => AnalyticsManager.logNormalEvent(AnalyticsCategories.Registration, event);
