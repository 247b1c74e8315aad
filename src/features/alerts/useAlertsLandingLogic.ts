/*
 * Builds the two tabs of the alerts landing page, alerts and cases, from the routes that the
 * caller passes in. The tabs stay empty until a load has found out whether a BWD user is logged
 * in, and then both values are shown in one update. The store's `isAlertTabNeedsToReload` is tied
 * to that same load.
 */
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { SceneRoute } from "@/ui/views/CustomTabView";

type Scenes = Record<"alertRoute" | "caseRoute", SceneRoute["routeValue"]>;

const noTabs: SceneRoute[] = [];

export function useAlertsLandingLogic({ alertRoute, caseRoute }: Scenes) {
  const { state, load } = useScreenState({ sceneRoute: noTabs, isBwdUser: false });

  const handleInitialLoad = () =>
    load(CrashContexts.alerts.alertList, async (show) => {
      const isBwdUser = await AccountStore.isBwdUserLoggedIn();
      // Read inside the load, so that each reload takes the labels as they are then.
      const { alertsText, cases } = MessageConstants.Alerts;
      const sceneRoute = [
        { key: alertsText, value: alertsText, routeValue: alertRoute },
        { key: cases, value: cases, routeValue: caseRoute },
      ];
      show({ isBwdUser, sceneRoute });
    });
  useReload(AlertStore, "isAlertTabNeedsToReload", handleInitialLoad);

  const handleTabChange = (index: number) => {
    // Undefined for an index without a tab, as before the first load, and then nothing is logged.
    const tab = state.sceneRoute[index];
    if (tab) AnalyticsManager.logScreen(tab.key);
  };

  return { alertLandingState: state, handleInitialLoad, handleTabChange };
}
