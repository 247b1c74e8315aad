import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";

const logTap = buttonTaps(AnalyticsCategories.HandsetThreatGuard);
const events = AnalyticsEvents.DeviceSecurity.handsetThreatGuard;

export const logScanTap = (tap: keyof typeof events) => logTap(events[tap]);
