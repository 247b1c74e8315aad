import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { backToDashboard } from "@/features/workforce/backToDashboard";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type ThreatBoardRoutes = {
  HandsetThreatBoardLanding: undefined;
  HandsetThreatBoardDeviceDetails: undefined;
};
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
        component={NotAvailableYet}
        options={backToDashboard(handsetThreatBoard)}
      />
      <Stack.Screen
        name="HandsetThreatBoardDeviceDetails"
        component={NotAvailableYet}
        options={titled(deviceDetails)}
      />
    </Stack.Navigator>
  );
}
