import { LoadedPage } from "@/features/page/LoadedPage";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { BreachSupportPage } from "./business/BreachSupportPage";
import { IncidentForensicPage } from "./business/IncidentForensicPage";
import { SubmitClaimSupportPage } from "./business/SubmitClaimSupportPage";
import { SupportLandingPage } from "./SupportLandingPage";
import { useSupportTabLogic } from "./useSupportTabLogic";

const scenes = {
  supportLandingRoute: () => <SupportLandingPage />,
  submitClaimSupportRoute: () => <SubmitClaimSupportPage />,
  breachSupportRoute: () => <BreachSupportPage />,
  incidentForensicRoute: () => <IncidentForensicPage />,
};

/** The Support tab of a business that has support services of its own. */
export function SupportTabPage() {
  const { supportTabState: state, setSupportData, handleScreenEventForSupportTab } = useSupportTabLogic(scenes);
  return (
    <LoadedPage state={state} onRetry={setSupportData}>
      <CustomTabView
        key={state.builds}
        sceneRoute={state.sceneRoute}
        activeIndex={state.indexSelected}
        isCreditTab={state.sceneRoute.length > 2}
        onIndexChange={handleScreenEventForSupportTab}
      />
    </LoadedPage>
  );
}
