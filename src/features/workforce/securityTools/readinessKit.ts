import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";

const events = AnalyticsEvents.Business.securityTools;

export const readinessKit = [
  { link: "fiveCommonBreachPlan", title: "commonBreachPlans", event: events.fiveCommonBreachPlans, isPdf: true },
  { link: "rapidResponse", title: "externalNotificationGuide", event: events.externalNotificationGuide, isPdf: true },
  {
    link: "ironvalePartner",
    title: "additionalSecurityResources",
    event: events.additionalSecurityResources,
    isPdf: false,
  },
] as const;

export type KitEntry = (typeof readinessKit)[number];
export type KitLink = KitEntry["link"];

export const addressOf = (link: KitLink) =>
  AppConstants.securityTools[ConfigService.isProdSettings() ? "Prod" : "Stage"][link];
