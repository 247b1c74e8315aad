import { BaseContainer } from "@/features/page/BaseContainer";
import type { PageProps } from "@/tables/routes";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { LatestScanPage } from "./LatestScanPage";
import { PastScanPage } from "./PastScanPage";
import { type ScanTabs, useHtgScanLandingLogic } from "./useHtgScanLandingLogic";

const tabs: ScanTabs = { latestScan: () => <LatestScanPage />, pastScans: () => <PastScanPage /> };

export function HtgScanLandingPage({ route }: PageProps<"HandsetThreatGuardLanding">) {
  const { finishedLoading, sceneRoute, handleTabChange } = useHtgScanLandingLogic(tabs);
  return (
    <BaseContainer finishedLoading={finishedLoading}>
      {/* The popup leads to the latest scan, whichever tab was left here. */}
      <CustomTabView key={route.params?.tappedAt} sceneRoute={sceneRoute} onIndexChange={handleTabChange} />
    </BaseContainer>
  );
}
