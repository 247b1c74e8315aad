import type { ReactNode } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { CustomTabView, type SceneRoute } from "@/ui/views/CustomTabView";
import type { CreditTab } from "./creditTabs";
import { CreditFreezePage } from "./freeze/CreditFreezePage";
import { VerifyIdentityPage } from "./identityCheck/VerifyIdentityPage";
import { CreditLockPage } from "./lock/CreditLockPage";
import { PastReportsPage } from "./pastReports/PastReportsPage";
import { VQReportPage } from "./report/VQReportPage";
import { CreditScorePage } from "./score/CreditScorePage";
import { CreditScoreTrackerPage } from "./tracker/CreditScoreTrackerPage";
import { useCreditLandingLogic } from "./useCreditLandingLogic";
import { CreditReportPage } from "./webReport/CreditReportPage";

/** Made once: the same element again spares a page from being drawn anew at each change of tab. */
const pages: Record<CreditTab, ReactNode> = {
  identity: <VerifyIdentityPage />,
  creditScore: <CreditScorePage />,
  creditScoreTracker: <CreditScoreTrackerPage />,
  vqCreditReport: <VQReportPage />,
  creditReport: <CreditReportPage />,
  pastReport: <PastReportsPage />,
  creditLock: <CreditLockPage />,
  creditFreeze: <CreditFreezePage />,
};

function getSceneRoutes(tabs: CreditTab[]): SceneRoute[] {
  const { Credit } = MessageConstants;
  const ids = AutomationTestIds.credit;
  const labels: Record<CreditTab, [title: string, testID: string]> = {
    identity: [Credit.verifyIdentity, ids.creditL3TabView],
    creditScore: [Credit.creditScore, ids.scoreTabView],
    creditScoreTracker: [Credit.creditScoreTracker, ids.scoreTrackerTabView],
    vqCreditReport: [Credit.creditReport, ids.reportTabView],
    creditReport: [Credit.creditReport, ids.reportTabView],
    pastReport: [Credit.pastReport, ids.pastReportTabView],
    creditLock: [Credit.creditLock.tabTitle, ids.creditLockTabView],
    creditFreeze: [Credit.creditFreeze, ids.creditFreezeTabView],
  };
  return tabs.map((tab) => {
    const [title, tabTestID] = labels[tab];
    return { key: title, value: title, tabTestID, routeValue: () => pages[tab] };
  });
}

export function CreditLandingPage() {
  const { creditLandingState: state, tabs, activeIndex, handleIndexChange, retry } = useCreditLandingLogic();
  const sceneRoute = getSceneRoutes(tabs);
  return (
    <LoadedPage state={state} onRetry={retry}>
      <CustomTabView
        // The tabs after the identity check have nothing in common with those before it.
        key={tabs[0]}
        isCreditTab
        sceneRoute={sceneRoute}
        activeIndex={activeIndex}
        onIndexChange={(index) => {
          handleIndexChange(index);
          AnalyticsManager.logScreen(sceneRoute[index]?.key ?? "");
        }}
      />
    </LoadedPage>
  );
}
