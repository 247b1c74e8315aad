import {
  DarkTheme,
  DefaultTheme,
  type NavigationAction,
  NavigationContainer,
  type NavigationContainerRef,
} from "@react-navigation/native";
import { useContext } from "react";
import { StatusBar } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { ConfigService } from "@/config/ConfigService";
import { KeyboardProvider } from "@/platform/components/KeyboardAwareScrollView";
import { NavigationService } from "@/services/NavigationService";
import type { Routes } from "@/tables/routes";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { AppContainer } from "./AppContainer";
import { useAppLifecycle } from "./useAppLifecycle";

const wholePage = { flex: 1 };
const brandAsTitle = { formatter: () => ConfigService.appName() };
/** Else every Back in a browser is a link whose address holds the parameters of a page, phone numbers among them. */
const noAddresses = { enabled: false, prefixes: [] };
const keepNavigator = (navigator: NavigationContainerRef<Routes> | null) => {
  if (navigator) NavigationService.setTopLevelNavigator(navigator);
};
/** Without its parameters, which can hold what the user typed. A browser test fails on these words. */
const warnOfLostAction = ({ type, payload }: NavigationAction) =>
  console.error("No navigator handles", type, payload && "name" in payload ? payload.name : "");

/** Every screen, and what watches over them. Behind the screens lies the mode's colour, which shows while they slide. */
export function Navigation() {
  const { mode } = useContext(ThemeContext);
  const { onReady, onStateChange } = useAppLifecycle();
  return (
    <GestureHandlerRootView style={wholePage}>
      <StatusBar barStyle={mode === "dark" ? "light-content" : "dark-content"} />
      <KeyboardProvider>
        <NavigationContainer
          ref={keepNavigator}
          theme={mode === "dark" ? DarkTheme : DefaultTheme}
          onReady={onReady}
          onStateChange={onStateChange}
          onUnhandledAction={warnOfLostAction}
          documentTitle={brandAsTitle}
          linking={noAddresses}
          navigationInChildEnabled
        >
          <AppContainer />
        </NavigationContainer>
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}
