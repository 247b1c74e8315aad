/*
 * Joins the board and the details of one device into a stack of their own, and declares their
 * routes to React Navigation's global types. The landing page opens the details with everything
 * needed to request them, so the two pages share no state beyond the route parameters.
 */
import type { NavigatorScreenParams } from "@react-navigation/native";
import { backToDashboard } from "@/features/workforce/backToDashboard";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import type { Period } from "./boardRules";
import { DeviceDetailsPage } from "./DeviceDetailsPage";
import { HandsetThreatBoardLandingPage } from "./HandsetThreatBoardLandingPage";

/**
 * The landing route takes no parameters. The details need both ids as well as the period, because
 * the request is made from these alone.
 */
type ThreatBoardRoutes = {
  HandsetThreatBoardLanding: undefined;
  HandsetThreatBoardDeviceDetails: { period: Period; deviceId: string; memberId: string };
};
/**
 * Merged into the library's global interface, so the names and parameters are checked wherever its
 * default types are used. `undefined` lets a caller open the flow without naming an inner page.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends ThreatBoardRoutes {
      HandsetThreatBoard: NavigatorScreenParams<ThreatBoardRoutes> | undefined;
    }
  }
}

/** Mounted twice, each with a state of its own: in the home stack and as a tab that the bar never shows. */
export function HandsetThreatBoardStackFlow() {
  useLanguage();
  const { handsetThreatBoard, deviceDetails } = MessageConstants.handsetThreatBoard;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="HandsetThreatBoardLanding"
        component={HandsetThreatBoardLandingPage}
        options={backToDashboard(handsetThreatBoard)}
      />
      <Stack.Screen
        name="HandsetThreatBoardDeviceDetails"
        component={DeviceDetailsPage}
        options={titled(deviceDetails)}
      />
    </Stack.Navigator>
  );
}
