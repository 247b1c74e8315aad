/*
 * Holds the pages of the side menu in a drawer navigator that has no panel: its content is null
 * and its swipe is off. It serves as a switch between pages by name, where pages once opened stay
 * mounted. The visible menu belongs to the drawer around the tabs.
 */
import { createDrawerNavigator } from "@react-navigation/drawer";
import type { NavigatorScreenParams } from "@react-navigation/native";
import type { Routes } from "@/tables/routes";
import type { SideDrawerScreen } from "@/tables/ScreenNames";
import { FramePage } from "./FramePage";
import {
  AccountLanguageStack,
  AccountPasswordStack,
  AppSettingStack,
  BillingStack,
  ContactInfoStack,
  HandsetThreatGuardStack,
  LegalDocumentsStack,
  NotificationPrefStack,
  SecurityQuestionStack,
  SecurityToolsStack,
  ServicesStack,
  VpnStack,
} from "./signedInScreens";

/**
 * The union of the values in SideDrawerScreen, not of its keys.
 */
export type DrawerPage = (typeof SideDrawerScreen)[keyof typeof SideDrawerScreen];
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * A page is reached through its parent, as in navigate("Drawer", { screen: "AppSettings" }).
       */
      Drawer: NavigatorScreenParams<Pick<Routes, DrawerPage>> | undefined;
    }
  }
}

/**
 * A screen whose name is not a DrawerPage fails to compile. The reverse is not checked: a name
 * added to the table also needs its Screen below.
 */
const InnerDrawer = createDrawerNavigator<Pick<Routes, DrawerPage>>();

/** The pages that the side drawer opens: reached by navigation alone, never by a swipe. */
export function DrawerScreens() {
  // Services is shown when the navigator first opens without a page being named. The order of the
  // screens has no visible effect, since no panel lists them.
  return (
    <InnerDrawer.Navigator
      initialRouteName="Services"
      backBehavior="none" // so that Android's button leads to the Home tab, as the headers' do
      screenOptions={{ headerShown: false, swipeEnabled: false }}
      screenLayout={({ children }) => <FramePage>{children}</FramePage>}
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
