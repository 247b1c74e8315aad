/*
 * Tries the router `keepLocked` on a small copy of the app's navigation: a root stack with a
 * nested frame, a question and the PIN check on top. Each page stores its own `navigation`, so a
 * test can act as any page, even one that is covered. The stack is then read as one line of names
 * and compared.
 */
import {
  type NavigationAction,
  NavigationContainer,
  type NavigationContainerRef,
  type NavigationProp,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator, type StackNavigationProp } from "@react-navigation/stack";
import { act, render } from "@testing-library/react-native";
import { NavigationService } from "@/services/NavigationService";
import type { Routes } from "@/tables/routes";
import { keepLocked } from "./keepLocked";

const Root = createStackNavigator<ParamListBase>();
const Frame = createStackNavigator<ParamListBase>();
/**
 * Without animations a closed page leaves the state at once.
 */
const atOnce = { animation: "none" } as const;

/** The pages that are open or were, each with its own hold on the navigation. */
const pages: Record<string, StackNavigationProp<ParamListBase>> = {};
const pageOf = (name: string) => pages[name] as StackNavigationProp<ParamListBase>;

/**
 * Actions sent through a page's `navigation` carry its route key as `source`, which is how the
 * router tells the lock's own actions from those of pages beneath.
 */
function Page({ navigation, route }: { navigation: NavigationProp<ParamListBase>; route: { name: string } }) {
  pages[route.name] = navigation as StackNavigationProp<ParamListBase>;
  return null;
}

const SignedIn = () => (
  <Frame.Navigator screenOptions={atOnce}>
    <Frame.Screen name="Home" component={Page} />
    <Frame.Screen name="Password" component={Page} />
  </Frame.Navigator>
);

/**
 * Nested pages follow their parent: in "OnboardingPage Home Password Question", Home and Password
 * lie inside OnboardingPage, and Question is next to it in the root stack.
 */
const openPages = () => {
  const namesOf = (state?: { routes: readonly { name: string; state?: unknown }[] }): string[] =>
    state?.routes.flatMap(({ name, state: inner }) => [name, ...namesOf(inner as typeof state)]) ?? [];
  return namesOf(NavigationService.navigation?.getRootState()).join(" ");
};

async function go(step: () => void) {
  act(step);
  await act(() => jest.advanceTimersByTimeAsync(100));
}

beforeEach(async () => {
  render(
    <NavigationContainer
      ref={(container: NavigationContainerRef<Routes> | null) => {
        if (container) NavigationService.setTopLevelNavigator(container);
      }}
      navigationInChildEnabled
    >
      <Root.Navigator UNSTABLE_router={keepLocked} screenOptions={atOnce}>
        {["OnboardingPage", "Question", "CheckPin", "ForceUpgrade", "Offer"].map((name) => (
          <Root.Screen key={name} name={name} component={name === "OnboardingPage" ? SignedIn : Page} />
        ))}
      </Root.Navigator>
    </NavigationContainer>,
  );
  // The frame handles Password itself. It has no Question or CheckPin, so those two go up to the
  // root stack.
  await go(() => pageOf("Home").navigate("Password"));
  await go(() => pageOf("Home").navigate("Question"));
  await go(() => pageOf("Home").navigate("CheckPin"));
  // Every expectation in the table below builds on this start.
  expect(openPages()).toBe("OnboardingPage Home Password Question CheckPin");
});

/**
 * Has no `source`, like the phone's Back button, so no page can be taken as its sender.
 */
const back: NavigationAction = { type: "GO_BACK" };

test("a notice stays when the user is signed out under it", async () => {
  await go(() => pageOf("Home").navigate("ForceUpgrade"));
  await go(() => NavigationService.resetRoute("OnboardingPage"));
  // The reset asks for OnboardingPage alone. The router appends the upgrade notice, and the PIN
  // check is dropped.
  expect(openPages()).toBe("OnboardingPage Home ForceUpgrade");
  await go(() => NavigationService.closePage());
  expect(openPages()).toBe("OnboardingPage Home");
});

// For Offer, the root routes are OnboardingPage, Question and CheckPin, so the first lock is at 2.
// The router works on the two routes before it, Offer becomes the third, and CheckPin is put back
// at index 3. When Password opens Home, the frame takes the focus among the pages beneath, which
// closes Question but not the lock. Actions by CheckPin itself, and those that open a lock, pass
// unchanged.
test.each([
  [
    "a page beneath opens another of the frame",
    () => pageOf("Password").navigate("Home"),
    "OnboardingPage Home Password Home CheckPin",
  ],
  ["a page beneath closes itself", () => pageOf("Question").goBack(), "OnboardingPage Home Password CheckPin"],
  [
    "a page beneath opens one over the frame",
    () => pageOf("Home").navigate("Offer"),
    "OnboardingPage Home Password Question Offer CheckPin",
  ],
  [
    "Back is pressed",
    () => NavigationService.navigation?.dispatch(back),
    "OnboardingPage Home Password Question CheckPin",
  ],
  [
    "an upgrade is required",
    () => pageOf("Home").navigate("ForceUpgrade"),
    "OnboardingPage Home Password Question CheckPin ForceUpgrade",
  ],
  ["it ends", () => pageOf("CheckPin").popToTop(), "OnboardingPage Home Password"],
  [
    "it makes way for another page",
    () => pageOf("CheckPin").replace("Offer"),
    "OnboardingPage Home Password Question Offer",
  ],
  ["the user is signed out", () => NavigationService.resetRoute("OnboardingPage"), "OnboardingPage Home"],
])("the PIN check stays over the app until it goes by itself: %s", async (_case, step, expected) => {
  await go(step);
  expect(openPages()).toBe(expected);
});
