import { AnalyticsManager } from "@/api/AnalyticsManager";
import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";

export const logTap = buttonTaps(AnalyticsCategories.Transactions);

export const logAction = (event: string) => AnalyticsManager.logActionEvent(AnalyticsCategories.Transactions, event);
