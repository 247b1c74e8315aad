/*
 * Turns the two scan tabs into the scene routes of a tab view and logs a screen view on each
 * change of tab. The list starts empty, so `finishedLoading` stays false until `buildTabs` has
 * run.
 */
import { useState } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useReload } from "@/screen/useReload";
import { HtgScanStore } from "@/stores/HtgScanStore";
import type { SceneRoute } from "@/ui/views/CustomTabView";

export type ScanTabs = Record<"latestScan" | "pastScans", SceneRoute["routeValue"]>;

export function useHtgScanLandingLogic(tabs: ScanTabs) {
  const [sceneRoute, setSceneRoute] = useState<SceneRoute[]>([]);

  const buildTabs = () =>
    setSceneRoute(
      (["latestScan", "pastScans"] as const).map((tab) => {
        // The localised title serves as key and as value, so it is also the name that gets logged.
        const title = MessageConstants.htgScan[tab];
        return { key: title, value: title, routeValue: tabs[tab] };
      }),
    );
  useReload(HtgScanStore, "isHtgScanTabNeedsToReload", buildTabs);

  const handleTabChange = (index: number) => {
    // An index outside the list, or any index while the list is empty, logs nothing.
    const tab = sceneRoute[index];
    if (tab) AnalyticsManager.logScreen(tab.value);
  };

  return { finishedLoading: sceneRoute.length > 0, sceneRoute, handleTabChange };
}
