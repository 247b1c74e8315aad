import { useContext } from "react";
import { BaseContainer } from "@/features/page/BaseContainer";
import type { PageProps } from "@/tables/routes";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { LandingPage } from "./LandingPage";
import { useOnboardingLogic } from "./useOnboardingLogic";

export function OnboardingLandingPage(props: PageProps<"Onboarding">) {
  const { isLandscape } = useContext(OrientationContext);
  const logic = useOnboardingLogic(props);
  if (!logic.onboardingState.userLoggedIn) return <LandingPage {...logic} />;

  // The start-up checks bring up the PIN check over it.
  if (isLandscape) return <SpinnerView />;
  return (
    <BaseContainer finishedLoading fromPinScreen>
      <SpinnerView />
    </BaseContainer>
  );
}
