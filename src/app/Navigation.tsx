import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { ConfigService } from "@/config/ConfigService";
import { KeyboardProvider } from "@/platform/components/KeyboardAwareScrollView";
import { NavigationService } from "@/services/NavigationService";
import { loadIconFonts } from "@/ui/icons/loadIconFonts";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { AppContainer } from "./AppContainer";
import { useAppLifecycle } from "./useAppLifecycle";

const wholePage = { flex: 1 };
const brandAsTitle = { formatter: () => ConfigService.appName() };
/** Else every Back in a browser is a link whose address holds the parameters of a page, phone numbers among them. */
const noAddresses = { enabled: false, prefixes: [] };
const keepNavigator = (navigator: NavigationContainerRef<ParamListBase> | null) => {
  if (navigator) NavigationService.setTopLevelNavigator(navigator);
};

/** Every screen, and what watches over them. Behind the screens lies the mode's colour, which shows while they slide. */
export function Navigation() {
  const { mode } = useContext(ThemeContext);
  const { onReady } = useAppLifecycle();
  useEffect(loadIconFonts, []);
  return (
    <GestureHandlerRootView style={wholePage}>
      <KeyboardProvider>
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
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}
