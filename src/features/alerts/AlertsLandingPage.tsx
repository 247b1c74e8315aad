import { LoadedPage } from "@/features/page/LoadedPage";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { AlertListPage } from "./list/AlertListPage";
import { useAlertsLandingLogic } from "./useAlertsLandingLogic";

const alertRoute = () => <AlertListPage isAlert />;
const caseRoute = () => <AlertListPage isAlert={false} />;

export function AlertsLandingPage() {
  const { alertLandingState: state, handleTabChange } = useAlertsLandingLogic({ alertRoute, caseRoute });
  return (
    <LoadedPage state={state}>
      {state.isBwdUser ? alertRoute() : <CustomTabView sceneRoute={state.sceneRoute} onIndexChange={handleTabChange} />}
    </LoadedPage>
  );
}
