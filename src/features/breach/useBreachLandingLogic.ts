import { useState } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { inBackground } from "@/screen/inBackground";
import { useFocus } from "@/screen/useFocus";
import { useReload } from "@/screen/useReload";
import { BreachStore } from "@/stores/BreachStore";
import type { SceneRoute } from "@/ui/views/CustomTabView";

export type BreachScenes = Record<
  "idSafetyScoreRoute" | "exposuresRoute" | "actionPlanRoute" | "searchBreachesRoute" | "exposureRadarFAQRoute",
  SceneRoute["routeValue"]
>;

/** The spinner stands in the place of the tabs, which are all built anew after it. */
const noTab = -1;
const actionPlanTab = 2;

const isActionPlanAsked = () => BreachStore.isFromBreachDetailActionPlan && BreachStore.isBreachServiceActive;

function tabsOfService(scenes: BreachScenes): SceneRoute[] {
  const { Breach, Common } = MessageConstants;
  const { isBreachServiceActive, showExposureRadarFAQ } = BreachStore;
  return [
    { title: Breach.idSafetyScore, routeValue: scenes.idSafetyScoreRoute, isShown: isBreachServiceActive },
    { title: Breach.exposures, routeValue: scenes.exposuresRoute, isShown: isBreachServiceActive },
    { title: Common.actionPlan, routeValue: scenes.actionPlanRoute, isShown: isBreachServiceActive },
    { title: Breach.searchBreaches, routeValue: scenes.searchBreachesRoute, isShown: true },
    { title: Breach.exposureRadarFAQ, routeValue: scenes.exposureRadarFAQRoute, isShown: showExposureRadarFAQ },
  ]
    .filter(({ isShown }) => isShown)
    .map(({ title, routeValue }) => ({ key: title, value: title, routeValue }));
}

export function useBreachLandingLogic(scenes: BreachScenes) {
  const [sceneRoute, setSceneRoute] = useState<SceneRoute[]>([]);
  const [indexSelected, setIndexSelected] = useState(isActionPlanAsked() ? noTab : 0);

  useReload(BreachStore, "isExposureRadarTabNeedsToReload", () => setSceneRoute(tabsOfService(scenes)));

  useFocus(() => {
    if (!isActionPlanAsked()) return;
    setIndexSelected(noTab);
    // Runs to its end when the page has gone too: the request must not wait for the next visit.
    inBackground(async () => {
      await clock.pause(1000);
      setIndexSelected(actionPlanTab);
      BreachStore.isFromBreachDetailActionPlan = false;
    });
  });

  const handleScreenEventForBreachTab = (index: number) => {
    setIndexSelected(index);
    const tab = sceneRoute[index];
    if (tab) AnalyticsManager.logScreen(tab.key);
  };

  const finishedLoading = sceneRoute.length > 0 && indexSelected !== noTab;
  return { breachLandingState: { finishedLoading, sceneRoute }, indexSelected, handleScreenEventForBreachTab };
}
