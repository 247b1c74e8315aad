import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { telemetry } from "@/platform/telemetry";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { CrashContexts } from "@/tables/CrashContexts";
import { AnalyticsManager } from "./AnalyticsManager";

beforeEach(() => {
  telemetry.screens.length = 0;
  telemetry.events.length = 0;
});

test("the focused screen is logged, three of them in the app's language", () => {
  const at = (name: string) => ({
    index: 1,
    routes: [{ name: "Home" }, { name: "Flow", state: { routes: [{ name }] } }],
  });
  AnalyticsManager.setCurrentScreen(undefined);
  AnalyticsManager.setCurrentScreen(at("PasswordLanding"));
  AnalyticsManager.setCurrentScreen({ index: 1, routeNames: ["Home", "Support"] });
  AnalyticsManager.setCurrentScreen(at("CreditLanding"));
  I18nService.setRegionBasedOnLanguage("French");
  rebuildLocalisedTables();
  AnalyticsManager.setCurrentScreen(at("CreditLanding"));
  const names = telemetry.screens.map(({ screen_name }) => screen_name);
  expect(names).toEqual(["PasswordLanding", "Support", "Credit Score", "Cote de crédit"]);
});

test("each kind of event has its own form", () => {
  AnalyticsManager.logButtonActionEvent("Vault", "AddPassword");
  AnalyticsManager.logNormalEvent("Login", "DeviceLimitExceeded");
  AnalyticsManager.logActionEvent("Transactions", "AccountDeleted");
  AnalyticsManager.logActionEvent("PushNotification", "PushNotificationAllowed", "yesno");
  expect(telemetry.events).toEqual([
    { name: "AddPassword", parameters: { Category: "Vault", Action: "Button Tap" } },
    { name: "DeviceLimitExceeded", parameters: { Category: "Login" } },
    { name: "Transactions", parameters: { Action: "AccountDeleted" } },
    { name: "PushNotification", parameters: { Action: "PushNotificationAllowed", Label: "yesno" } },
  ]);
});

test("no name is missing from the tables", () => {
  const count = (entry: object | string): number =>
    typeof entry === "string" ? 1 : Object.values(entry).reduce((sum, inner) => sum + count(inner), 0);
  const tables = [AnalyticsCategories, AnalyticsEvents, CrashContexts, AutomationTestIds];
  expect(tables.map(count)).toEqual([34, 292, 220, 69]);
});
