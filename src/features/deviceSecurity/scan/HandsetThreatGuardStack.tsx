import type { NavigatorScreenParams } from "@react-navigation/native";
import type { MobileScanHistoryEntry } from "@/api/useMobileDeviceApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { MobileScanRecord } from "@/stores/mobileScan";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { DetailScanPage } from "./DetailScanPage";
import { HtgScanLandingPage } from "./HtgScanLandingPage";
import { LatestScanPage } from "./LatestScanPage";

type PhoneScanRoutes = {
  /** `tappedAt` is the moment at which a scan's popup led here. */
  HandsetThreatGuardLanding: { tappedAt: number } | undefined;
  LatestScan: { selectedScan: MobileScanHistoryEntry };
  DetailScan: { scanDetail: MobileScanRecord } | undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends PhoneScanRoutes {
      HandsetThreatGuard: NavigatorScreenParams<PhoneScanRoutes> | undefined;
    }
  }
}

export function HandsetThreatGuardStack() {
  useLanguage();
  const { htg } = MessageConstants.manageAccount.others;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen name="HandsetThreatGuardLanding" component={HtgScanLandingPage} options={firstDrawerPage(htg)} />
      <Stack.Screen name="LatestScan" component={LatestScanPage} options={titled(htg)} />
      <Stack.Screen name="DetailScan" component={DetailScanPage} />
    </Stack.Navigator>
  );
}
