/*
 * Lays out the navigators above the signed-in frame. The root stack starts at onboarding, itself a
 * stack that leads from the landing page through sign-in or sign-up to the frame, and puts checks
 * and questions over it as modal screens. Keeping those beside onboarding, not inside it, lets
 * them cover a page without disturbing the stack below.
 */
import type { EventArg, NavigatorScreenParams } from "@react-navigation/native";
import { OnboardingLandingPage } from "@/features/onboarding/OnboardingLandingPage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { noHeader } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { keepLocked } from "./keepLocked";
import {
  BiometricAuthenticationPage,
  CheckPinPage,
  DrawerMenuFlow,
  ForceUpgrade,
  L3QuestionsPage,
  LoginFlow,
  OTPPage,
  PartnerContractChange,
  SecurityQuestionPage,
  SignUpFlow,
  VQAuthModalPage,
} from "./lateScreens";

declare global {
  namespace ReactNavigation {
    // Interfaces of one name merge, so these entries join those that the frame's own modules
    // declare. The names of nested screens are then checked in calls to navigate.
    interface RootParamList {
      Onboarding: undefined;
      OnboardingPage: NavigatorScreenParams<Pick<Routes, "Onboarding" | "Login" | "SignUp" | "DrawerMenu">> | undefined;
    }
  }
}

/**
 * The default for both question pages. Parameters given in a navigation are merged over it, so a
 * caller that passes startVerificationAgain wins.
 */
const notYetStarted = { startVerificationAgain: false };

/** Only a logout ends the signed-in frame: going back would show the sign-in again. */
const stayOnBack = {
  beforeRemove: ({ data, preventDefault }: EventArg<"beforeRemove", true, { action: { type: string } }>) => {
    // Back steps alone are stopped: a GO_BACK from Android's button is refused, while a RESET
    // passes and removes the frame. A logout must therefore not be done with a pop.
    if (data.action.type === "GO_BACK" || data.action.type === "POP") preventDefault();
  },
};

/**
 * Swiping back is off for these four screens, so a gesture cannot undo a step of the sign-in.
 */
function Onboarding() {
  return (
    <Stack.Navigator
      initialRouteName="Onboarding"
      // In a browser a page that fills the window would else grow with its content, and never scroll.
      screenOptions={{ ...noHeader, gestureEnabled: false, cardStyle: { flex: 1 } }}
    >
      <Stack.Screen name="Onboarding" component={OnboardingLandingPage} />
      <Stack.Screen name="Login" component={LoginFlow} />
      <Stack.Screen name="SignUp" component={SignUpFlow} />
      <Stack.Screen name="DrawerMenu" component={DrawerMenuFlow} listeners={stayOnBack} />
    </Stack.Navigator>
  );
}

/** The root stack. Beside onboarding, which holds the signed-in frame, lie the screens that can cover anything. */
export function AppContainer() {
  // A screen's options win over its group's, and those over the navigator's. The last two screens
  // set none, so they take the header from navigationHeader(), which is called anew whenever the
  // options are worked out.
  return (
    <Stack.Navigator
      initialRouteName="OnboardingPage"
      UNSTABLE_router={keepLocked}
      screenOptions={() => ({ ...navigationHeader(), presentation: "modal", gestureEnabled: false })}
    >
      <Stack.Screen name="OnboardingPage" component={Onboarding} options={noHeader} />
      <Stack.Group screenOptions={{ ...noHeader, presentation: "modal" }}>
        <Stack.Screen name="CheckPin" component={CheckPinPage} />
        <Stack.Screen name="ForceUpgrade" component={ForceUpgrade} />
      </Stack.Group>
      <Stack.Screen name="BiometricAuthentication" component={BiometricAuthenticationPage} options={noHeader} />
      <Stack.Screen name="SecurityQuestion" component={SecurityQuestionPage} options={noHeader} />
      <Stack.Screen name="ContractChange" component={PartnerContractChange} options={noHeader} />
      <Stack.Group
        screenOptions={{ ...noHeader, presentation: "transparentModal", cardStyle: { backgroundColor: "black" } }}
      >
        <Stack.Screen name="VQAuthModalPage" component={VQAuthModalPage} />
      </Stack.Group>
      <Stack.Screen name="L3QuestionsPage" component={L3QuestionsPage} initialParams={notYetStarted} />
      <Stack.Screen name="OTPPage" component={OTPPage} initialParams={notYetStarted} />
    </Stack.Navigator>
  );
}
