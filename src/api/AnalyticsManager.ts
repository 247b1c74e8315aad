import { MessageConstants } from "@/i18n/MessageConstants";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { SignedOutError } from "./SignedOutError";

/** The navigation library's state. A navigator that hasn't been drawn yet has only its `routeNames`. */
interface NavigatorState {
  index?: number;
  routes?: readonly { name: string; state?: NavigatorState }[];
  routeNames?: readonly string[];
}

/** The focused route of the innermost navigator. */
function getActiveRouteName(state: NavigatorState | undefined): string | undefined {
  if (!state) return undefined;
  const { routes, routeNames, index = (routes?.length ?? 1) - 1 } = state;
  if (!routes) return routeNames?.[index];
  const route = routes[index];
  return route?.state ? getActiveRouteName(route.state) : route?.name;
}

/** Three landing pages are reported by the text of their tab, in the language that the app shows. */
function checkSubstituteNameToReplace(name: string) {
  if (name === "AlertsLanding") return MessageConstants.Alerts.alertsText;
  if (name === "VaultLanding") return MessageConstants.Vault.monitoring;
  if (name === "CreditLanding") return MessageConstants.Credit.creditScore;
  return name;
}

function logScreen(name: string) {
  telemetry.logScreenView({ screen_name: name, screen_class: name });
}

const recordedErrors = new WeakSet<Error>();

export const AnalyticsManager = {
  setUserProperty() {
    telemetry.setUserId(AccountStore.memberId);
  },

  setCurrentScreen(state: NavigatorState | undefined) {
    const route = getActiveRouteName(state);
    if (route) logScreen(checkSubstituteNameToReplace(route));
  },

  getActiveRouteName,
  checkSubstituteNameToReplace,
  logScreen,

  /** Named by its category, unlike the two events below. */
  logActionEvent(category: string, event: string, label?: string) {
    telemetry.logEvent(category, label === undefined ? { Action: event } : { Action: event, Label: label });
  },

  logButtonActionEvent(category: string, event: string) {
    telemetry.logEvent(event, { Category: category, Action: "Button Tap" });
  },

  logNormalEvent(category: string, event: string) {
    telemetry.logEvent(event, { Category: category });
  },

  logCustomEvent(name: string, parameters: Record<string, string>) {
    telemetry.logEvent(name, parameters);
  },

  recordErrorOnCrashReport(error: unknown, label?: string) {
    if (error instanceof SignedOutError) return;
    if (error instanceof Error) recordedErrors.add(error);
    telemetry.recordError(error, label);
  },

  isRecorded: (error: unknown) => error instanceof Error && recordedErrors.has(error),
};
