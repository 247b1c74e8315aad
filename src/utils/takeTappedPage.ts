import { clock } from "@/platform/clock";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { RouteNames } from "@/tables/RouteNames";
import type { Routes } from "@/tables/routes";

export const isPageTapped = () => AccountStore.isWifiScanned || AccountStore.isNotificationTap;

/** The page that a tapped notification or a link leads to. Uses up the flags that ask for it. */
export function takeTappedPage(): Routes["Dashboard"] {
  const { isWifiScanned } = AccountStore;
  if (!isPageTapped()) return undefined;
  AccountStore.isWifiScanned = false;
  AccountStore.isNotificationTap = false;
  if (isWifiScanned) return { screen: "Drawer", params: { screen: RouteNames.Drawer.HandsetThreatGuard } };
  // Who has no alerts reads on the dashboard why.
  if (!AlertStore.showAlertsTab) return { screen: "Home", params: { screen: "HomeLanding", pop: true } };
  AlertStore.isAlertDetailUpdated = true;
  const { AlertsStack, Alerts } = RouteNames.BottomTabs;
  const list = { screen: Alerts.AlertsLanding, params: { tappedAt: clock.now() }, pop: true };
  return { screen: AlertsStack, params: list };
}
