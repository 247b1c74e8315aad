import type { ReactNode } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { CustomTabView, type SceneRoute } from "@/ui/views/CustomTabView";
import type { CreditTab } from "./creditTabs";
import { VerifyIdentityPage } from "./identityCheck/VerifyIdentityPage";
import { CreditScorePage } from "./score/CreditScorePage";
import { useCreditLandingLogic } from "./useCreditLandingLogic";
import { CreditReportPage } from "./webReport/CreditReportPage";

/** Made once: the same element again spares a page from being drawn anew at each change of tab. */
const pages: Record<CreditTab, ReactNode> = {
  identity: <VerifyIdentityPage />,
  creditScore: <CreditScorePage />,
  creditScoreTracker: <NotAvailableYet />,
  vqCreditReport: <NotAvailableYet />,
  creditReport: <CreditReportPage />,
  pastReport: <NotAvailableYet />,
  creditLock: <NotAvailableYet />,
  creditFreeze: <NotAvailableYet />,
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
  const { creditLandingState: state, tabs, activeIndex, handleIndexChange } = useCreditLandingLogic();
  const sceneRoute = getSceneRoutes(tabs);
  return (
    <BaseContainer finishedLoading={state.finishedLoading} hasError={state.hasError} errorMessage={state.errorText}>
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
    </BaseContainer>
  );
}
