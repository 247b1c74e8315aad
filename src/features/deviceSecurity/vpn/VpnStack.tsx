/*
 * Wraps the VPN landing page in a stack navigator of its own and declares its routes for typed
 * navigation.
 */
import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { VPNLandingPage } from "./VPNLandingPage";

type VpnRoutes = {
  VPNLanding: undefined;
};
/**
 * Merged into React Navigation's global list, so that `navigate` accepts `VPNLanding`, and
 * `SecureMyNetwork` with or without a nested screen.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends VpnRoutes {
      SecureMyNetwork: NavigatorScreenParams<VpnRoutes> | undefined;
    }
  }
}

export function VpnStack() {
  // The header title is read during rendering, so it takes a new render to show it in another
  // language.
  useLanguage();
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="VPNLanding"
        component={VPNLandingPage}
        options={firstDrawerPage(MessageConstants.drawer.secureMyNetwork)}
      />
    </Stack.Navigator>
  );
}
