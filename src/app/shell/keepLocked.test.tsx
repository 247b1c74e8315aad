/*
 * Runs the `keepLocked` router in a real root stack with a second stack nested in it, and checks
 * which pages are open after each kind of navigation. Every test starts with the PIN check on top
 * of a question and two pages of the frame. Pages leave their navigation objects in a shared
 * record, so that a step can act as coming from a given page, even a covered one.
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
import { NavigationService } from "@/app/services/NavigationService";
import { keepLocked } from "./keepLocked";

const Root = createStackNavigator<ParamListBase>();
const Frame = createStackNavigator<ParamListBase>();
const atOnce = { animation: "none" } as const;

/** The pages that are open or were, each with its own hold on the navigation. */
const pages: Record<string, StackNavigationProp<ParamListBase>> = {};
const pageOf = (name: string) => pages[name] as StackNavigationProp<ParamListBase>;

/**
 * Draws nothing and only records its navigation. Entries are kept by name, so a second Home
 * replaces the first one's, and they outlast their page.
 */
function Page({ navigation, route }: { navigation: NavigationProp<ParamListBase>; route: { name: string } }) {
  pages[route.name] = navigation as StackNavigationProp<ParamListBase>;
  return null;
}

/**
 * Mounted as the root's OnboardingPage, so that the cases can tell pages inside the frame from
 * those over it.
 */
const SignedIn = () => (
  <Frame.Navigator screenOptions={atOnce}>
    <Frame.Screen name="Home" component={Page} />
    <Frame.Screen name="Password" component={Page} />
  </Frame.Navigator>
);

/**
 * Lists the routes from the bottom up, each followed by those nested in it: the frame's Home and
 * Password come right after OnboardingPage, before Question.
 */
const openPages = () => {
  const namesOf = (state?: { routes: readonly { name: string; state?: unknown }[] }): string[] =>
    state?.routes.flatMap(({ name, state: inner }) => [name, ...namesOf(inner as typeof state)]) ?? [];
  return namesOf(NavigationService.navigation?.getRootState()).join(" ");
};

beforeEach(async () => {
  render(
    <NavigationContainer
      ref={(container: NavigationContainerRef<ParamListBase> | null) => {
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
  // Password belongs to the frame. Question and CheckPin aren't known there, so those requests
  // pass up to the root stack and open over the frame.
  act(() => pageOf("Home").navigate("Password"));
  act(() => pageOf("Home").navigate("Question"));
  act(() => pageOf("Home").navigate("CheckPin"));
  expect(openPages()).toBe("OnboardingPage Home Password Question CheckPin");
});

/**
 * Dispatched on the container, this names no source page, unlike `goBack` of a page. It is aimed
 * at whatever is on top, here the PIN check, and must change nothing.
 */
const back: NavigationAction = { type: "GO_BACK" };

// What other pages ask for takes effect beneath the PIN check: Offer slips in under it, and
// opening Home in the frame removes the Question that covered the frame. ForceUpgrade may lie over
// it. CheckPin's own `popToTop` takes Question along, its `replace` leaves Question in place, and
// a logout clears everything down to a fresh frame.
test.each([
  [
    "opens a page of the frame",
    () => pageOf("Password").navigate("Home"),
    "OnboardingPage Home Password Home CheckPin",
  ],
  ["goes back", () => pageOf("Question").goBack(), "OnboardingPage Home Password CheckPin"],
  [
    "opens one over the frame",
    () => pageOf("Home").navigate("Offer"),
    "OnboardingPage Home Password Question Offer CheckPin",
  ],
  [
    "is the phone's Back button",
    () => NavigationService.navigation?.dispatch(back),
    "OnboardingPage Home Password Question CheckPin",
  ],
  [
    "asks for the upgrade",
    () => pageOf("Home").navigate("ForceUpgrade"),
    "OnboardingPage Home Password Question CheckPin ForceUpgrade",
  ],
  ["is the PIN check, which ends", () => pageOf("CheckPin").popToTop(), "OnboardingPage Home Password"],
  [
    "is the PIN check, which makes way",
    () => pageOf("CheckPin").replace("Offer"),
    "OnboardingPage Home Password Question Offer",
  ],
  ["is a logout", () => NavigationService.resetRoute("OnboardingPage"), "OnboardingPage Home"],
])("the PIN check stays over the app until it ends by itself: what comes %s", (_case, step, expected) => {
  // `act` lets the navigation state and the rendering settle before the pages are listed.
  act(() => step());
  expect(openPages()).toBe(expected);
});
