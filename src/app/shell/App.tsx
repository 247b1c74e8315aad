/*
 * Builds the root of the app: the providers for gestures, keyboard, orientation and theme wrap the
 * navigation container, which holds the app's pages. The container hands its navigator to
 * `NavigationService`, for navigating from outside components, and reports each change of its
 * state to analytics.
 */
import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from "@react-navigation/native";
import { useContext } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { ConfigService } from "@/app/config/ConfigService";
import { NavigationService } from "@/app/services/NavigationService";
import { OrientationProvider } from "@/ui/theme/OrientationContext";
import { ThemeContext, ThemeProvider } from "@/ui/theme/ThemeContext";
import { AppContainer } from "./AppContainer";
import { useAppLifecycle } from "./useAppLifecycle";

/**
 * Without it the gesture root would have no height of its own to give the pages.
 */
const wholePage = { flex: 1 };
const brandAsTitle = { formatter: () => ConfigService.appName() };
/** Else every Back in a browser is a link whose address holds the parameters of a page, phone numbers among them. */
const noAddresses = { enabled: false, prefixes: [] };
/**
 * React passes null on unmounting, which is skipped, so the service keeps the last navigator.
 * Defined outside the component, the function stays the same between renders, and React doesn't
 * detach and attach the ref each time.
 */
const keepNavigator = (navigator: NavigationContainerRef<ParamListBase> | null) => {
  if (navigator) NavigationService.setTopLevelNavigator(navigator);
};

/** Behind the screens lies the mode's colour, which shows while they slide. */
function Navigation({ onReady }: { onReady: () => void }) {
  // Reading the theme takes a component below `ThemeProvider`; `App` itself stands above it.
  const { mode } = useContext(ThemeContext);
  return (
    <NavigationContainer
      ref={keepNavigator}
      theme={mode === "dark" ? DarkTheme : DefaultTheme}
      onReady={onReady}
      onStateChange={(state) => AnalyticsManager.setCurrentScreen(state)}
      documentTitle={brandAsTitle}
      linking={noAddresses}
      navigationInChildEnabled
    >
      <AppContainer />
    </NavigationContainer>
  );
}

export function App() {
  const { onReady } = useAppLifecycle();
  return (
    <GestureHandlerRootView style={wholePage}>
      <KeyboardProvider>
        <OrientationProvider>
          <ThemeProvider>
            <Navigation onReady={onReady} />
          </ThemeProvider>
        </OrientationProvider>
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}
