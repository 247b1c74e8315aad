import { BaseContainer } from "@/features/page/BaseContainer";
import { CustomTabView } from "@/ui/views/CustomTabView";
import { LatestScanPage } from "./LatestScanPage";
import { PastScanPage } from "./PastScanPage";
import { type ScanTabs, useHtgScanLandingLogic } from "./useHtgScanLandingLogic";

const tabs: ScanTabs = { latestScan: () => <LatestScanPage />, pastScans: () => <PastScanPage /> };

export function HtgScanLandingPage() {
  const { finishedLoading, sceneRoute, handleTabChange } = useHtgScanLandingLogic(tabs);
  return (
    <BaseContainer finishedLoading={finishedLoading}>
      <CustomTabView sceneRoute={sceneRoute} onIndexChange={handleTabChange} />
    </BaseContainer>
  );
}
