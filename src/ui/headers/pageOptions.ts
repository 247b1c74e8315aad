import type { StackNavigationOptions } from "@react-navigation/stack";
import { createElement } from "react";
import type { Navigation } from "@/tables/routes";
import { NoBackArrow } from "./BackArrow";
import { renderHeaderTitle } from "./HeaderTitle";
import { renderHeaderLeft } from "./renderHeaderLeft";
import { renderScreenHeader } from "./ScreenHeader";

// What a stack lays over `navigationHeader` for one page. A stack that gives titles calls `useLanguage`.

export const noHeader: StackNavigationOptions = { headerShown: false };

export const noBackButton: StackNavigationOptions = { headerLeft: () => createElement(NoBackArrow) };

export const titled = (title: string, maxFontSizeMultiplier?: number): StackNavigationOptions => ({
  headerTitle: () => renderHeaderTitle(title, maxFontSizeMultiplier),
});

/** Has the menu button and the state of the phone's scan. */
export const firstTabPage = (title: string): StackNavigationOptions => ({
  header: (props) => renderScreenHeader(props, title),
});

/** The same over the dashboard. It has a back arrow too: an iPhone has no Back button, and the Home tab stays put. */
export const firstCardPage = (title: string): StackNavigationOptions => ({
  header: (props) =>
    renderScreenHeader(props, title, () => props.navigation.navigate("HomeLanding", undefined, { pop: true })),
});

/** Leads back to the Home tab, wherever the user came from. */
export const firstDrawerPage =
  (title: string) =>
  ({ navigation }: { navigation: Navigation }): StackNavigationOptions => ({
    ...titled(title),
    headerLeft: () => renderHeaderLeft(navigation),
  });
