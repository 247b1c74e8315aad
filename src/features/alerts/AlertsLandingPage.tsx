import { Fragment } from "react";
import { LoadedPage } from "@/features/page/LoadedPage";
import type { PageProps } from "@/tables/routes";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { AlertListPage } from "./list/AlertListPage";
import { useAlertsLandingLogic } from "./useAlertsLandingLogic";

const alertRoute = () => <AlertListPage isAlert />;
const caseRoute = () => <AlertListPage isAlert={false} />;

export function AlertsLandingPage({ route }: PageProps<"AlertsLanding">) {
  const {
    alertLandingState: state,
    handleInitialLoad,
    handleTabChange,
  } = useAlertsLandingLogic({ alertRoute, caseRoute });
  return (
    <LoadedPage state={state} onRetry={handleInitialLoad}>
      {/* A notification leads to the new alerts, whichever tab and filter were left here. */}
      <Fragment key={route.params?.tappedAt}>
        {state.isBwdUser ? (
          alertRoute()
        ) : (
          <CustomTabView sceneRoute={state.sceneRoute} onIndexChange={handleTabChange} />
        )}
      </Fragment>
    </LoadedPage>
  );
}
