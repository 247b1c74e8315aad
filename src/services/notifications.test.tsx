import {
  createNavigatorFactory,
  NavigationContainer,
  type NavigationContainerRef,
  type NavigationProp,
  type ParamListBase,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { act, render, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import type { Routes } from "@/tables/routes";
import { LoginUtils } from "@/utils/LoginUtils";
import { coverApp } from "@/utils/whenUncovered";
import "@/test/gateway";
import { LocalNotificationService } from "./LocalNotificationService";
import { NavigationService } from "./NavigationService";
import { NotificationManager } from "./NotificationManager";

/** A navigator that draws its routes one below the other, without headers and animations. */
const navigatorOf = (router: typeof StackRouter | typeof TabRouter) =>
  createNavigatorFactory(({ children }: { children: ReactNode }) => {
    const { state, descriptors, NavigationContent } = useNavigationBuilder(router as typeof StackRouter, { children });
    return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
  })();

const Root = navigatorOf(StackRouter);
const OnboardingStack = navigatorOf(StackRouter);
const SideMenu = navigatorOf(TabRouter);
const Tabs = navigatorOf(TabRouter);
const AlertsStack = navigatorOf(StackRouter);
const HomeStack = navigatorOf(StackRouter);
const Nothing = () => null;

const Alerts = () => (
  <AlertsStack.Navigator>
    <AlertsStack.Screen name="AlertsLanding" component={Nothing} />
    <AlertsStack.Screen name="SexOffenderDetails" component={Nothing} />
  </AlertsStack.Navigator>
);
const Home = () => (
  <HomeStack.Navigator>
    <HomeStack.Screen name="HomeLanding" component={Nothing} />
  </HomeStack.Navigator>
);
const Dashboard = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Home" component={Home} />
    <Tabs.Screen name="Alerts" component={Alerts} />
  </Tabs.Navigator>
);
const Frame = () => (
  <SideMenu.Navigator>
    <SideMenu.Screen name="Dashboard" component={Dashboard} />
  </SideMenu.Navigator>
);

function LandingPage({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  GlobalStore.rootNavigation = navigation;
  return null;
}
const Onboarding = () => (
  <OnboardingStack.Navigator>
    <OnboardingStack.Screen name="Onboarding" component={LandingPage} />
    <OnboardingStack.Screen name="Login" component={Nothing} />
    <OnboardingStack.Screen name="SignUp" component={Nothing} />
    <OnboardingStack.Screen name="DrawerMenu" component={Frame} />
  </OnboardingStack.Navigator>
);

/** The app's routes, as far as these tests go through them. */
async function openApp({ isSignedIn }: { isSignedIn: boolean }) {
  await AuthenticationStore.userLoggedIn.set(isSignedIn);
  const keep = (navigator: NavigationContainerRef<Routes> | null) => {
    if (navigator) NavigationService.setTopLevelNavigator(navigator);
  };
  render(
    <NavigationContainer ref={keep} navigationInChildEnabled>
      <Root.Navigator>
        <Root.Screen name="OnboardingPage" component={Onboarding} />
        <Root.Screen name="CheckPin" component={Nothing} />
        <Root.Screen name="ForceUpgrade" component={Nothing} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  if (isSignedIn) act(() => NavigationService.navigate("DrawerMenu"));
}

const currentRoute = () => NavigationService.navigation?.getCurrentRoute();
const rootRoutes = () => NavigationService.navigation?.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  device.reset();
  AccountStore.isNotificationTap = false;
  GlobalStore.hideRegistrationFlow = false;
});

describe("moving from outside the screens", () => {
  test("goes on while analytics fails, and returns to what is open instead of piling up", async () => {
    await openApp({ isSignedIn: true });
    const logging = jest.spyOn(telemetry, "logScreenView").mockImplementation(() => {
      throw new Error("no analytics");
    });
    act(() => NavigationService.navigate("Alerts", { screen: "SexOffenderDetails", params: { keyValueToRender: [] } }));
    expect(currentRoute()?.name).toBe("SexOffenderDetails");
    act(() => NavigationService.navigate("CheckPin"));
    act(() => NavigationService.navigate("CheckPin"));
    expect(rootRoutes()).toEqual(["OnboardingPage", "CheckPin"]);
    act(() => LoginUtils.pushToNextScreen(false));
    expect(rootRoutes()).toEqual(["OnboardingPage"]);
    expect(currentRoute()?.name).toBe("SexOffenderDetails"); // the frame as it was left
    expect(logging).toHaveBeenCalledTimes(3);
  });

  test("a sign-out leaves nothing to go back to", async () => {
    await openApp({ isSignedIn: true });
    act(() => NavigationService.resetRoute("OnboardingPage", { screen: "Onboarding" }));
    expect(rootRoutes()).toEqual(["OnboardingPage"]);
    expect(currentRoute()?.name).toBe("Onboarding");
    act(() => NavigationService.navigate("ForceUpgrade", { isForceUpgrade: true }));
    expect(NavigationService.getParam("isForceUpgrade")).toBe(true);
  });
});

describe("a tapped notification", () => {
  const tap = async (data?: Record<string, unknown>) => {
    await LocalNotificationService.configureNotificationService();
    await LocalNotificationService.showNotification(7, "Alert", "Look", data);
    device.localNotifications.tap(7);
  };

  const openDetails = () =>
    act(() => NavigationService.navigate("Alerts", { screen: "SexOffenderDetails", params: { keyValueToRender: [] } }));

  test("opens the list of alerts, whatever was open in its tab, and marks it as outdated", async () => {
    await openApp({ isSignedIn: true });
    openDetails();
    AlertStore.isAlertDetailUpdated = false;
    await act(() => tap());
    expect(telemetry.events.at(-1)?.parameters).toEqual({ Action: "AlertNotificationTapped" });
    expect([currentRoute()?.name, AlertStore.isAlertDetailUpdated]).toEqual(["AlertsLanding", true]);
  });

  test("leads to the dashboard where there is no Alerts tab, as a link does", async () => {
    AlertStore.showAlertsTab = false;
    await openApp({ isSignedIn: true });
    await act(() => tap());
    expect(currentRoute()?.name).toBe("HomeLanding");
    device.dynamicLinks.open("https://go.example/MONITOR");
    await act(() => jest.advanceTimersByTimeAsync(0));
    expect(currentRoute()?.name).toBe("HomeLanding");
    AlertStore.showAlertsTab = true;
  });

  test.each(["CheckPin", "ForceUpgrade"] as const)("leads nobody past %s", async (lock) => {
    await openApp({ isSignedIn: true });
    act(() => NavigationService.navigate(lock));
    await tap();
    device.dynamicLinks.open("https://go.example/MONITOR");
    await jest.advanceTimersByTimeAsync(0);
    expect(currentRoute()?.name).toBe(lock);
    act(() => LoginUtils.pushToNextScreen(false));
    expect(currentRoute()?.name).toBe("AlertsLanding");
    expect(AccountStore.isNotificationTap).toBe(false);
  });

  test("waits for a dialog, and for a PIN check that is about to open", async () => {
    device.clock.pause = async () => {};
    await openApp({ isSignedIn: true });
    const closeDialog = coverApp(0);
    await tap();
    expect(currentRoute()?.name).toBe("HomeLanding");
    GlobalStore.checkPin.isLocked = true;
    await act(() => closeDialog());
    expect(currentRoute()?.name).toBe("HomeLanding");
    GlobalStore.checkPin.isLocked = false;
    act(() => NavigationService.openAlerts());
    expect(currentRoute()?.name).toBe("AlertsLanding");
  });

  test("opens a file only for a notification that the app posted itself", async () => {
    await openApp({ isSignedIn: true });
    await tap({ path: "/Download/a.pdf", isImageDownload: true });
    expect([currentRoute()?.name, AccountStore.isNotificationTap]).toEqual(["HomeLanding", false]);
    device.localNotifications.launchWith({ id: "8", data: { item: { path: "/data/x", isImageDownload: "true" } } });
    await act(() => LocalNotificationService.configureNotificationService());
    const opened = device.VAZIdariz.calls.map((call) => call.arguments);
    expect(opened).toEqual(os === "android" ? [["/Download/a.pdf"]] : []);
  });
});

test("Android's channel is made once and may be heard", async () => {
  await LocalNotificationService.createChannel();
  await LocalNotificationService.createChannel();
  expect(device.localNotifications.channels).toMatchObject([{ id: "my_channel_01", importance: "high" }]);
});

test("Android asks for notifications from version 13 on, without a PIN check afterwards", async () => {
  const asked = jest.fn();
  device.permissions.check = async () => false;
  device.permissions.request = async (name) => {
    asked(name, GlobalStore.isIAPFlow);
    return "denied";
  };
  for (const level of [32, 33]) {
    device.deviceInfo.getApiLevel = async () => level;
    await LocalNotificationService.checkForAndroidNotificationPermission();
  }
  expect(asked.mock.calls).toEqual(os === "android" ? [["POST_NOTIFICATIONS", true]] : []);
  expect(GlobalStore.isIAPFlow).toBe(false);
});

describe("from its start the app", () => {
  test("keeps the push token and shows messages that arrive while it is open, each beside the others", async () => {
    await openApp({ isSignedIn: false });
    let now = 0;
    device.clock.now = () => ++now;
    AlertStore.isAlertDetailUpdated = false;
    await NotificationManager.initialOperation();
    expect(GlobalStore.fcmToken).toBe("browser-push-token");
    expect(await GlobalStore.notificationPopupDismissed.get()).toBe(true);
    device.push.refreshToken("newer");
    await waitFor(() => expect(GlobalStore.fcmToken).toBe("newer"));
    await LocalNotificationService.showNotification(1, "Unsecured WiFi");
    device.push.receive({ notification: { title: "Breach", body: "New alert" }, data: { alert: "7" } });
    device.push.receive({ notification: { title: "Credit", body: "New alert" }, data: { alert: "8" } });
    device.push.receive({ data: { alert: "9" } });
    const shown = [{ title: "Unsecured WiFi" }, { title: "Breach", data: { alert: "7" } }, { title: "Credit" }];
    await waitFor(() => expect(device.localNotifications.shown).toMatchObject(shown));
    expect(AlertStore.isAlertDetailUpdated).toBe(true);
  });

  test("has no push token without permission", async () => {
    GlobalStore.setFcmToken("");
    device.push.permission = async () => "undetermined";
    device.push.requestPermission = async () => "denied";
    await NotificationManager.initialOperation();
    expect(GlobalStore.fcmToken).toBe("");
  });

  test.each([
    [
      "an access code",
      "https://go.example/start?id=AB-1",
      "SignUp",
      { screen: "SignUpLanding", params: { accessCode: "AB-1" }, pop: true },
    ],
    [
      "the partner bank",
      "https://go.example/pellmont",
      "Login",
      { screen: "LoginEmail", params: { isPellmontFlow: true }, pop: true },
    ],
    ["nothing that the app knows", "https://go.example/video", "Onboarding", undefined],
  ])("follows a link with %s", async (_what, url, name, params) => {
    await openApp({ isSignedIn: false });
    device.dynamicLinks.initial = async () => url;
    await act(() => NotificationManager.initialOperation());
    await waitFor(() => expect(currentRoute()).toMatchObject({ name, params }));
  });

  test("follows no access code while sign-up is hidden, nor past a forced upgrade", async () => {
    await openApp({ isSignedIn: false });
    GlobalStore.hideRegistrationFlow = true;
    act(() => NotificationManager.handleAccessCodeFlow("https://go.example/?id=AB-1"));
    expect(currentRoute()?.name).toBe("Onboarding");
    GlobalStore.hideRegistrationFlow = false;
    act(() => NavigationService.navigate("ForceUpgrade"));
    act(() => NotificationManager.handleAccessCodeFlow("https://go.example/?id=AB-1"));
    expect(currentRoute()?.name).toBe("ForceUpgrade");
  });

  test("opens the partner bank's sign-on once the question for notifications is settled", async () => {
    await openApp({ isSignedIn: false });
    await GlobalStore.notificationPopupDismissed.clear();
    let answer = (_permission: "denied") => {};
    device.push.permission = async () => "undetermined";
    device.push.requestPermission = () =>
      new Promise((resolve) => {
        answer = resolve;
      });
    device.dynamicLinks.initial = async () => "https://go.example/Pellmont";
    const starting = NotificationManager.initialOperation();
    await waitFor(async () => expect(await GlobalStore.pellmontFlowPending.get()).toBe(true));
    expect(currentRoute()?.name).toBe("Onboarding");
    answer("denied");
    await act(() => starting);
    expect(currentRoute()?.name).toBe("Login");
    expect(await GlobalStore.pellmontFlowPending.get()).toBe(false);
  });
});

test.each<[string, () => Promise<string>, string[]]>([
  ["granted", async () => "token", ["yesyes"]],
  ["granted", () => Promise.reject(new Error("No push service")), ["yesno"]],
  ["denied", async () => "token", []],
])("push messages that are %s are reported with whether a token came", async (answer, getToken, labels) => {
  Object.assign(device.push, { permission: async () => answer, requestPermission: async () => answer, getToken });
  await NotificationManager.initialOperation();
  const events = labels.map((Label) => ({
    name: "PushNotification",
    parameters: { Action: "PushNotificationAllowed", Label },
  }));
  expect(telemetry.events).toEqual(events);
});
