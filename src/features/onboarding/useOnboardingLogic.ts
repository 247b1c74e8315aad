import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { AnalyticsCategories } from "@/api/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/api/tables/AnalyticsEvents";
import { buttonTaps } from "@/app/screen/buttonTaps";
import { GlobalStore } from "@/app/storage/GlobalStore";
import { LoginUtils } from "@/app/utils/LoginUtils";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { valuePropositions } from "./valuePropositions";

const logTap = buttonTaps(AnalyticsCategories.Onboarding);

export interface OnboardingProps {
  navigation: NavigationProp<ParamListBase>;
}

export function useOnboardingLogic({ navigation }: OnboardingProps) {
  const showRegistrationOption = useRef(true);
  const [userLoggedIn, setUserLoggedIn] = useState(true);

  useEffect(() => {
    GlobalStore.rootNavigation = navigation;
    const check = async () => {
      showRegistrationOption.current = !GlobalStore.hideRegistrationFlow;
      await provideInstallationIdentifier().catch(() => {}); // Sign-in works without one.
      // A flag that can't be read counts as signed out: the page must not keep its spinner.
      setUserLoggedIn(await AuthenticationStore.getUserLoggedIn().catch(() => false));
    };
    void check();
    return navigation.addListener("focus", () => void check());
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

async function provideInstallationIdentifier() {
  if (!(await AccountStore.persistedAppGuid.get())) await AccountStore.generateGUID();
  AccountStore.appGuid = await AccountStore.persistedAppGuid.get();
}
