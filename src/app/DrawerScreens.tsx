import { createDrawerNavigator } from "@react-navigation/drawer";
import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { renderHeaderTitle } from "@/ui/headers/HeaderTitle";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { renderHeaderLeft } from "@/ui/headers/renderHeaderLeft";
import { NotAvailableYet } from "./NotAvailableYet";
import {
  AccountLanguageStack,
  AppSettingStack,
  BillingStack,
  ChangePasswordPage,
  ContactInfoStack,
  HandsetThreatGuardStack,
  LegalDocumentsStack,
  NotificationPrefStack,
  SecurityQuestionPage,
  VpnStack,
} from "./signedInScreens";

const InnerDrawer = createDrawerNavigator<ParamListBase>();
const Stack = createStackNavigator<ParamListBase>();

interface StackProps {
  /** The inner drawer's, from which "Home" names the tab. */
  navigation: NavigationProp<ParamListBase>;
}

/** The pages that the side drawer opens: reached by navigation alone, never by a swipe. */
export function DrawerScreens() {
  return (
    <InnerDrawer.Navigator
      initialRouteName="Services"
      backBehavior="none" // so that Android's button leads to the Home tab, as the headers' do
      screenOptions={{ headerShown: false, swipeEnabled: false }}
      drawerContent={() => null}
    >
      <InnerDrawer.Screen name="Services" component={ServicesStack} />
      <InnerDrawer.Screen name="BillingInformation" component={BillingStack} />
      <InnerDrawer.Screen name="ContactInformation" component={ContactInfoStack} />
      <InnerDrawer.Screen name="NotificationPreferences" component={NotificationPrefStack} />
      <InnerDrawer.Screen name="AccountPassword" component={AccountPasswordStack} />
      <InnerDrawer.Screen name="SecurityQuestions" component={SecurityQuestionStack} />
      <InnerDrawer.Screen name="AppSettings" component={AppSettingStack} />
      <InnerDrawer.Screen name="HandsetThreatGuard" component={HandsetThreatGuardStack} />
      <InnerDrawer.Screen name="SecureMyNetwork" component={VpnStack} />
      <InnerDrawer.Screen name="AccountLanguage" component={AccountLanguageStack} />
      <InnerDrawer.Screen name="LegalDocuments" component={LegalDocumentsStack} />
      <InnerDrawer.Screen name="SecurityTools" component={SecurityToolsStack} />
    </InnerDrawer.Navigator>
  );
}

const titled = (title: () => string) => (): StackNavigationOptions => ({
  headerTitle: () => renderHeaderTitle(title()),
});

/** The first page of a stack leads back to the Home tab, wherever the user came from. */
const firstPage = (navigation: StackProps["navigation"], title: () => string) => (): StackNavigationOptions => ({
  headerLeft: () => renderHeaderLeft(navigation),
  headerTitle: () => renderHeaderTitle(title()),
});

function ServicesStack({ navigation }: StackProps) {
  useLanguage();
  return (
    <Stack.Navigator initialRouteName="ServicesLanding" screenOptions={navigationHeader}>
      <Stack.Screen
        name="ServicesLanding"
        component={NotAvailableYet}
        options={firstPage(navigation, () => MessageConstants.drawer.services)}
      />
      <Stack.Screen
        name="PackageDetails"
        component={NotAvailableYet}
        options={titled(() => MessageConstants.manageAccount.service.packageDetails)}
      />
      <Stack.Screen
        name="ServicePayment"
        component={NotAvailableYet}
        options={titled(() => MessageConstants.manageAccount.service.servicePayment)}
      />
      <Stack.Screen
        name="ManagePayment"
        component={NotAvailableYet}
        options={titled(() => MessageConstants.manageAccount.billing.managePayment)}
      />
    </Stack.Navigator>
  );
}

const outsideSignIn = { isLoginFlow: false, Password: "", Email: "" };

function AccountPasswordStack({ navigation }: StackProps) {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="AccountPassword"
        component={ChangePasswordPage}
        initialParams={outsideSignIn}
        options={firstPage(navigation, () => MessageConstants.drawer.accountPassword)}
      />
    </Stack.Navigator>
  );
}

function SecurityQuestionStack({ navigation }: StackProps) {
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="SecurityQuestion"
        component={SecurityQuestionPage}
        options={firstPage(navigation, () => MessageConstants.drawer.securityQuestions)}
      />
    </Stack.Navigator>
  );
}

function SecurityToolsStack({ navigation }: StackProps) {
  useLanguage();
  return (
    <Stack.Navigator initialRouteName="SecurityToolsLanding" screenOptions={navigationHeader}>
      <Stack.Screen
        name="SecurityToolsLanding"
        component={NotAvailableYet}
        options={firstPage(navigation, () => MessageConstants.drawer.securityTools)}
      />
      <Stack.Screen
        name="SelfAssessmentRatingDetails"
        component={NotAvailableYet}
        options={titled(() => MessageConstants.securityTools.smallBusinessReadinessScore)}
      />
      <Stack.Screen
        name="SelfAssessmentActionPlan"
        component={NotAvailableYet}
        options={titled(() => MessageConstants.Common.actionPlan)}
      />
      <Stack.Screen
        name="SelfAssessmentQuestionary"
        component={NotAvailableYet}
        options={titled(() => MessageConstants.securityTools.selfAssessment)}
      />
      <Stack.Screen
        name="WhiteHawkAssessmentQuestionary"
        component={NotAvailableYet}
        options={titled(() => MessageConstants.securityTools.cyberRiskProfileAssessment)}
      />
      <Stack.Screen
        name="BreachReadinessKitLinkDetails"
        component={NotAvailableYet}
        options={titled(() => MessageConstants.securityTools.breachReadinessKit)}
      />
    </Stack.Navigator>
  );
}
