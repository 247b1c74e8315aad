/*
 * Loads whether the subscriber is a BWD user and chooses the page by the answer: the services
 * alone, or two tabs with services and packages. Until the load has finished, only an empty
 * background is drawn, so the wrong variant doesn't flash up first.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { Container } from "@/ui/base/Container";
import { SafeArea } from "@/ui/base/SafeArea";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { PackageLandingPage } from "./packages/list/PackageLandingPage";
import { ServicePage } from "./services/ServicePage";

/** The subscriber's services and, where the plan can be changed in the app, the packages on offer. */
export function ServicesMenuLandingPage() {
  // Serves as the React `key` of whichever page is shown. Each load raises it by one, from 0 to 1
  // the first time, and the new key makes React discard the old page with its state and mount a
  // fresh one.
  const { state, load } = useScreenState({ isBWDUser: false, generation: 0 });
  useReload(AccountStore, "isServiceTabNeedsToReload", () =>
    load(undefined, async (show) => {
      const isBWDUser = await AccountStore.isBwdUserLoggedIn();
      show(({ generation }) => ({ isBWDUser, generation: generation + 1 }));
    }),
  );

  if (!state.finishedLoading) return <Container screenBackground />;
  if (state.isBWDUser) return <ServicePage key={state.generation} />;
  const { drawer, manageAccount } = MessageConstants;
  return (
    <Container screenBackground>
      <SafeArea style={{ flex: 1 }}>
        <CustomTabView
          key={state.generation}
          sceneRoute={[
            { key: "services", value: drawer.services, routeValue: () => <ServicePage /> },
            { key: "packages", value: manageAccount.service.packagePlan, routeValue: () => <PackageLandingPage /> },
          ]}
        />
      </SafeArea>
    </Container>
  );
}
