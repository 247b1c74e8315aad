import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { AlertListPage } from "./list/AlertListPage";
import { useAlertsLandingLogic } from "./useAlertsLandingLogic";

const alertRoute = () => <AlertListPage isAlert />;
const caseRoute = () => <AlertListPage isAlert={false} />;

export function AlertsLandingPage() {
  const { alertLandingState: state, handleTabChange } = useAlertsLandingLogic({ alertRoute, caseRoute });
  return (
    <BaseContainer finishedLoading={state.finishedLoading} hasError={state.hasError} errorMessage={state.errorText}>
      {state.isBwdUser ? alertRoute() : <CustomTabView sceneRoute={state.sceneRoute} onIndexChange={handleTabChange} />}
    </BaseContainer>
  );
}
