/*
 * Puts the breach pages under one set of tabs. The logic hook gets the scenes, and gives back the
 * routes to show, the chosen index and the handler for a change of tab; BaseContainer is told when
 * loading has finished.
 */
import { BaseContainer } from "@/features/page/BaseContainer";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { ActionBreachesPage } from "./actions/ActionBreachesPage";
import { ExposuresPage } from "./exposures/ExposuresPage";
import { ExposureRadarFAQ } from "./faq/ExposureRadarFAQ";
import { IdSafetyScorePage } from "./score/IdSafetyScorePage";
import { SearchBreachesPage } from "./search/SearchBreachesPage";
import { type BreachScenes, useBreachLandingLogic } from "./useBreachLandingLogic";

/**
 * The keys are the names by which the hook knows the scenes. Kept outside the component, the
 * object stays the same one from render to render.
 */
const scenes: BreachScenes = {
  idSafetyScoreRoute: () => <IdSafetyScorePage />,
  exposuresRoute: () => <ExposuresPage />,
  actionPlanRoute: () => <ActionBreachesPage />,
  searchBreachesRoute: () => <SearchBreachesPage />,
  exposureRadarFAQRoute: () => <ExposureRadarFAQ />,
};

export function BreachLandingPage() {
  const { breachLandingState: state, indexSelected, handleScreenEventForBreachTab } = useBreachLandingLogic(scenes);
  return (
    <BaseContainer finishedLoading={state.finishedLoading}>
      <CustomTabView
        sceneRoute={state.sceneRoute}
        activeIndex={indexSelected}
        onIndexChange={handleScreenEventForBreachTab}
      />
    </BaseContainer>
  );
}
