import { useEffect, useState } from "react";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { GlobalStore } from "@/stores/GlobalStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { LoginUtils } from "@/utils/LoginUtils";
import { checkUserLoggedIn, useUserLoggedIn } from "./userLoggedIn";
import { valuePropositions } from "./valuePropositions";

const logTap = buttonTaps(AnalyticsCategories.Onboarding);

export function useOnboardingLogic({ navigation }: PageProps<"Onboarding">) {
  const [showRegistrationOption, setShowRegistrationOption] = useState(!GlobalStore.hideRegistrationFlow);
  const userLoggedIn = useUserLoggedIn() ?? true;

  useEffect(() => {
    GlobalStore.rootNavigation = navigation;
    const check = () => {
      setShowRegistrationOption(!GlobalStore.hideRegistrationFlow);
      inBackground(checkUserLoggedIn());
    };
    check();
    return navigation.addListener("focus", check);
  }, [navigation]);

  const handleLoginButton = () => {
    logTap(AnalyticsEvents.onboarding.login);
    navigation.navigate("Login", { screen: "LoginEmail" });
  };

  const handleSignUpButton = () => {
    if (!LoginUtils.isInternetConnected()) return;
    logTap(AnalyticsEvents.onboarding.signup);
    navigation.navigate("SignUp", { screen: "SignUpLanding" });
  };

  return {
    showRegistrationOption,
    onboardingState: { userLoggedIn, valuePropositions: valuePropositions() },
    handleLoginButton,
    handleSignUpButton,
  };
}
