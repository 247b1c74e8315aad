import { AnalyticsManager } from "@/api/AnalyticsManager";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import type { SceneRoute } from "@/ui/views/CustomTabView";

type Scenes = Record<
  "supportLandingRoute" | "submitClaimSupportRoute" | "breachSupportRoute" | "incidentForensicRoute",
  SceneRoute["routeValue"]
>;

const noTabs: SceneRoute[] = [];

async function buildTabs(scenes: Scenes) {
  const { support } = await AccountStore.serviceSections.get();
  const { generalSupport, submitClaim, breachSupport, incidentResponse } = MessageConstants.support;
  return [
    { title: generalSupport, routeValue: scenes.supportLandingRoute, isShown: true },
    { title: submitClaim, routeValue: scenes.submitClaimSupportRoute, isShown: support?.showCyberClaimSupport },
    { title: breachSupport, routeValue: scenes.breachSupportRoute, isShown: support?.showBreachSupport },
    { title: incidentResponse, routeValue: scenes.incidentForensicRoute, isShown: support?.showIncidentResponse },
  ]
    .filter(({ isShown }) => isShown)
    .map(({ title, routeValue }) => ({ key: title, value: title, routeValue }));
}

export function useSupportTabLogic(scenes: Scenes) {
  // `builds` counts the lists: each gets a tab view with pages of its own, however short the spinner was.
  const { state, load, update } = useScreenState({ sceneRoute: noTabs, indexSelected: 0, builds: 0 });

  const setSupportData = () =>
    load(undefined, async (show) => {
      const sceneRoute = await buildTabs(scenes);
      show(({ indexSelected, builds }) => ({
        sceneRoute,
        indexSelected: indexSelected < sceneRoute.length ? indexSelected : 0,
        builds: builds + 1,
      }));
    });
  useReload(AccountStore, "isSupportTabNeedsToReload", setSupportData);

  const handleScreenEventForSupportTab = (indexSelected: number) => {
    update({ indexSelected });
    AnalyticsManager.logScreen(state.sceneRoute[indexSelected]?.value ?? "");
  };

  return { supportTabState: state, setSupportData, handleScreenEventForSupportTab };
}
