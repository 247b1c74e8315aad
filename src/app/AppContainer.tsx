import type { EventArg, ParamListBase } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import { OnboardingLandingPage } from "@/features/onboarding/OnboardingLandingPage";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { HeaderTitle } from "@/ui/headers/HeaderTitle";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { keepLocked } from "./keepLocked";
import {
  BiometricAuthenticationPage,
  CheckPinPage,
  DrawerMenuFlow,
  ForceUpgrade,
  L3QuestionsPage,
  LoginFlow,
  ManagePaymentPage,
  OTPPage,
  PackageDetailsPage,
  PartnerContractChangePage,
  SecurityQuestionPage,
  ServicePaymentPage,
  SignUpFlow,
  VQAuthModalPage,
} from "./lateScreens";

const OnboardingStack = createStackNavigator<ParamListBase>();
const ContractChangeStack = createStackNavigator<ParamListBase>();
const RootStack = createStackNavigator<ParamListBase>();

const noHeader: StackNavigationOptions = { headerShown: false };
const notYetStarted = { startVerificationAgain: false };

const headerTitle = (title: string) => () => <HeaderTitle title={title} />;

/** Only a logout ends the signed-in frame: going back would show the sign-in again. */
const stayOnBack = {
  beforeRemove: ({ data, preventDefault }: EventArg<"beforeRemove", true, { action: { type: string } }>) => {
    if (data.action.type === "GO_BACK" || data.action.type === "POP") preventDefault();
  },
};

function Onboarding() {
  return (
    <OnboardingStack.Navigator initialRouteName="Onboarding" screenOptions={{ ...noHeader, gestureEnabled: false }}>
      <OnboardingStack.Screen name="Onboarding" component={OnboardingLandingPage} />
      <OnboardingStack.Screen name="Login" component={LoginFlow} />
      <OnboardingStack.Screen name="SignUp" component={SignUpFlow} />
      <OnboardingStack.Screen name="DrawerMenu" component={DrawerMenuFlow} listeners={stayOnBack} />
    </OnboardingStack.Navigator>
  );
}

function PartnerContractChange() {
  useLanguage();
  return (
    <ContractChangeStack.Navigator initialRouteName="PartnerContractChange" screenOptions={navigationHeader}>
      <ContractChangeStack.Screen
        name="PartnerContractChange"
        component={PartnerContractChangePage}
        options={() => ({
          headerLeft: () => null,
          headerTitle: headerTitle(I18nService.get("pages.contractChange.title")),
        })}
      />
      <ContractChangeStack.Screen
        name="ServicePayment"
        component={ServicePaymentPage}
        options={{ headerTitle: headerTitle("Service Payment") }}
      />
      <ContractChangeStack.Screen
        name="PackageDetails"
        component={PackageDetailsPage}
        options={{ headerLeft: () => null }}
      />
      <ContractChangeStack.Screen
        name="ManagePayment"
        component={ManagePaymentPage}
        options={() => ({ headerTitle: headerTitle(MessageConstants.manageAccount.billing.managePayment) })}
      />
    </ContractChangeStack.Navigator>
  );
}

/** The root stack. Beside onboarding, which holds the signed-in frame, lie the screens that can cover anything. */
export function AppContainer() {
  return (
    <RootStack.Navigator
      initialRouteName="OnboardingPage"
      UNSTABLE_router={keepLocked}
      screenOptions={() => ({ ...navigationHeader(), presentation: "modal", gestureEnabled: false })}
    >
      <RootStack.Screen name="OnboardingPage" component={Onboarding} options={noHeader} />
      <RootStack.Group screenOptions={{ ...noHeader, presentation: "modal" }}>
        <RootStack.Screen name="CheckPin" component={CheckPinPage} />
        <RootStack.Screen name="ForceUpgrade" component={ForceUpgrade} />
      </RootStack.Group>
      <RootStack.Screen name="BiometricAuthentication" component={BiometricAuthenticationPage} options={noHeader} />
      <RootStack.Screen name="SecurityQuestion" component={SecurityQuestionPage} options={noHeader} />
      <RootStack.Screen name="ContractChange" component={PartnerContractChange} options={noHeader} />
      <RootStack.Group
        screenOptions={{ ...noHeader, presentation: "transparentModal", cardStyle: { backgroundColor: "black" } }}
      >
        <RootStack.Screen name="VQAuthModalPage" component={VQAuthModalPage} />
      </RootStack.Group>
      <RootStack.Screen name="L3QuestionsPage" component={L3QuestionsPage} initialParams={notYetStarted} />
      <RootStack.Screen name="OTPPage" component={OTPPage} initialParams={notYetStarted} />
    </RootStack.Navigator>
  );
}
