/*
 * Builds the frame around the signed-in pages from two nested navigators. The outer drawer has a
 * single screen, which holds the bottom tabs; the pages opened from the side menu sit in a tab of
 * their own, so that the menu and the tab bar share one navigation state. The outer drawer's
 * router is wrapped to close the panel on a navigation, and layouts around the tabs give each page
 * its safe edges, its label and its refresh.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createDrawerNavigator, getDrawerStatusFromState } from "@react-navigation/drawer";
import {
  DrawerActions,
  type DrawerNavigationState,
  type NavigationAction,
  type NavigationState,
  type NavigatorScreenParams,
  type ParamListBase,
  type Router,
} from "@react-navigation/native";
import type { PropsWithChildren } from "react";
import type { Edge } from "react-native-safe-area-context";
import { HomeStackFlow } from "@/features/home/HomeStackFlow";
import { lateDialogs } from "@/features/page/lateDialogs";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { shownPanel } from "@/platform/shownPanel";
import { useLanguage } from "@/screen/useLanguage";
import { usePackageKey } from "@/screen/usePackageKey";
import { DeviceStore } from "@/stores/DeviceStore";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Colors } from "@/tables/Colors";
import type { Routes } from "@/tables/routes";
import type { BottomTabScreen } from "@/tables/ScreenNames";
import { ClearedEdges } from "@/ui/base/SafeArea";
import { UncoveredPage } from "@/ui/headers/UncoveredPage";
import { TabLabelContext } from "@/ui/icons/TabIcon";
import { useThemeMode } from "@/ui/theme/useThemeMode";
import { Drawer } from "./Drawer";
import { DrawerScreens } from "./DrawerScreens";
import { FramePage } from "./FramePage";
import {
  AlertsStackFlow,
  CreditStackFlow,
  HandsetThreatBoardStackFlow,
  SupportStackFlow,
  VaultStackFlow,
} from "./signedInScreens";
import { TabBar } from "./TabBar";
import { getTabBarVisibility, handleTabBarOptions, type TabOptions } from "./tabOptions";

/**
 * Picked by the values of BottomTabScreen, so a tab's name and parameters are checked against the
 * common route table.
 */
type TabRoutes = Pick<Routes, (typeof BottomTabScreen)[keyof typeof BottomTabScreen]>;
/**
 * The parameters can name a tab inside, as in navigate("Dashboard", { screen: "Vault" });
 * undefined allows going there without a target.
 */
type FrameRoutes = { Dashboard: NavigatorScreenParams<TabRoutes> | undefined };
declare global {
  namespace ReactNavigation {
    interface RootParamList extends FrameRoutes {
      /**
       * One level further out: a path from the root names the frame, then Dashboard, then a tab.
       */
      DrawerMenu: NavigatorScreenParams<FrameRoutes> | undefined;
    }
  }
}

const SideDrawer = createDrawerNavigator<FrameRoutes>();
const Tabs = createBottomTabNavigator<TabRoutes>();

/**
 * The module of the checks is imported when lateDialogs calls this function, not when the frame's
 * own module loads.
 */
const PostLoginChecks = lateDialogs(async () => (await import("@/features/page/PostLoginChecks")).PostLoginChecks);

/**
 * A function, so the device is asked each time the options are worked out. A tablet gets 520 on
 * any platform; among phones iOS gets 260 and the rest, browsers included, 280.
 */
const drawerWidth = () => (DeviceStore.isTablet() ? 520 : os === "ios" ? 260 : 280);

/** In the dark the panel and the page under it have one colour. */
const edge = { borderRightWidth: 1, borderRightColor: Colors.gray700 };

/** Who is led to a page of the frame, as by a notification, finds no open drawer over it. */
function closeOnArrival<State extends DrawerNavigationState<ParamListBase>, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  // Only this method is replaced; the navigator lays it over its own router, whose other methods
  // stay in force.
  return {
    getStateForAction(state, action, options) {
      // The original router goes first, so the new state already holds the page that was asked
      // for.
      const next = router.getStateForAction(state, action, options);
      // Null means that this router cannot handle the action, and must be passed on so that
      // another navigator gets its turn. Other actions keep their result: closing after
      // OPEN_DRAWER would undo it at once.
      if (action.type !== "NAVIGATE" || !next) return next;
      // Closing is applied to the new state, not the old one, or the navigation would be lost. The
      // casts are needed because the router may return a partial state and its action type is
      // generic.
      return router.getStateForAction(next as State, DrawerActions.closeDrawer() as Action, options);
    },
  };
}

/** The frame of the signed-in app: the side drawer around the tabs. */
export function DrawerMenuFlow() {
  useLanguage();
  const { isDark } = useThemeMode();
  // Later entries of drawerStyle win over earlier ones, and the false that a light mode leaves in
  // the list is ignored. The open status is read from the navigator's state, which is why the
  // options are a function. The checks stand beside the navigator, so changing pages does not
  // unmount them.
  return (
    <>
      <SideDrawer.Navigator
        initialRouteName="Dashboard"
        UNSTABLE_router={closeOnArrival}
        screenOptions={({ navigation }) => ({
          headerShown: false,
          drawerStyle: [
            { width: drawerWidth() },
            isDark && edge,
            shownPanel(getDrawerStatusFromState(navigation.getState()) === "open"),
          ],
          overlayAccessibilityLabel: AccessibilityConstants.Common.closeButton,
        })}
        drawerContent={({ navigation }) => <Drawer navigation={navigation} />}
      >
        <SideDrawer.Screen name="Dashboard" component={TabNavigatorFlow} />
      </SideDrawer.Navigator>
      <PostLoginChecks />
    </>
  );
}

/**
 * Both lists live outside the component, so ClearedEdges gets the same array at each render
 * instead of a new one that would look like a change.
 */
const bottomEdge: Edge[] = ["bottom"];
const noEdge: Edge[] = [];

/**
 * Only an explicit false gives up the bottom edge. The Drawer tab sets no options, so its
 * tabBarVisible is undefined and it keeps the edge, with an empty label.
 */
const tabLayout = ({ options, children }: PropsWithChildren<{ options: TabOptions }>) => (
  <ClearedEdges value={options.tabBarVisible === false ? noEdge : bottomEdge}>
    <TabLabelContext value={options.title ?? ""}>
      <FramePage>{children}</FramePage>
    </TabLabelContext>
  </ClearedEdges>
);

/** A page of the drawer lies over the tabs: its back arrow leads to the Home tab. */
const framedPage = ({ state, children }: PropsWithChildren<{ state: NavigationState }>) => (
  <UncoveredPage depth={state.routes[state.index]?.name === "Drawer" ? 1 : 0}>{children}</UncoveredPage>
);

/** The last two tabs are targets to navigate to; the bar never shows them. */
function TabNavigatorFlow() {
  // The labels below are read while rendering, so a new language reaches them only with another
  // render.
  useLanguage();
  // When this key changes, the tabs of the group are reset to their first state. Home and Drawer
  // lie outside the group and keep theirs.
  const packageKey = usePackageKey();
  const { drawer } = MessageConstants;
  // Alerts and Vault compute their options from the route, because the page open inside them
  // decides whether the bar shows. Credit spells out true merely to reach the parameter after it,
  // the test id.
  return (
    <Tabs.Navigator
      initialRouteName="Home"
      screenOptions={{ headerShown: false }}
      layout={framedPage}
      screenLayout={tabLayout}
      tabBar={(props) => <TabBar tabBarProps={props} />}
    >
      <Tabs.Screen name="Home" component={HomeStackFlow} options={handleTabBarOptions(drawer.home, drawer.dashboard)} />
      <Tabs.Group navigationKey={packageKey}>
        <Tabs.Screen
          name="Alerts"
          component={AlertsStackFlow}
          options={({ route }) =>
            handleTabBarOptions(drawer.alerts, drawer.alerts, getTabBarVisibility(route, "monitor"))
          }
        />
        <Tabs.Screen
          name="Vault"
          component={VaultStackFlow}
          options={({ route }) => handleTabBarOptions(drawer.vault, drawer.vault, getTabBarVisibility(route, "vault"))}
        />
        <Tabs.Screen
          name="Credit"
          component={CreditStackFlow}
          options={handleTabBarOptions(drawer.credit, drawer.credit, true, AutomationTestIds.credit.tabBar)}
        />
        <Tabs.Screen
          name="Support"
          component={SupportStackFlow}
          options={handleTabBarOptions(drawer.support, drawer.support)}
        />
        <Tabs.Screen
          name="HandsetThreatBoard"
          component={HandsetThreatBoardStackFlow}
          options={handleTabBarOptions()}
        />
      </Tabs.Group>
      <Tabs.Screen name="Drawer" component={DrawerScreens} />
    </Tabs.Navigator>
  );
}
