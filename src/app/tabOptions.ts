/*
 * Builds a tab's options from whichever texts it is given, and decides by the focused nested
 * screen whether the tab bar shows.
 */
import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import { getFocusedRouteNameFromRoute, type RouteProp } from "@react-navigation/native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import type { Routes } from "@/tables/routes";

/** What our own bar reads beside the navigator's options. */
export interface TabOptions extends BottomTabNavigationOptions {
  tabBarVisible?: boolean;
  tabBarAccessibilityHint?: string;
  tabBarTestID?: string;
}

/**
 * An empty or missing text leaves its key out altogether, so it can't overwrite another value with
 * `undefined` when options are merged.
 */
export const handleTabBarOptions = (
  title?: string,
  hintSuffix?: string,
  tabBarVisible = true,
  tabBarTestID?: string,
): TabOptions => ({
  tabBarVisible,
  ...(title && { title, tabBarAccessibilityLabel: title }),
  ...(hintSuffix && {
    tabBarAccessibilityHint: AccessibilityConstants.Common.doubleTapToNavigateToTextHint + hintSuffix,
  }),
  ...(tabBarTestID && { tabBarTestID }),
});

/**
 * A route with neither nested state nor a `screen` parameter gives no focused name. That matches
 * nothing here, so the bar shows.
 */
const screensWithoutBar: Record<"monitor" | "vault", (keyof Routes)[]> = {
  monitor: ["AlertDetails", "BreachDetails"],
  vault: ["PasswordDetail", "ViewLostWallet", "AddLostWallet", "SelectLostWallet"],
};

/** Detail screens take the whole page. */
export const getTabBarVisibility = (route: RouteProp<Routes>, kind: keyof typeof screensWithoutBar) =>
  !screensWithoutBar[kind].some((name) => name === getFocusedRouteNameFromRoute(route));
