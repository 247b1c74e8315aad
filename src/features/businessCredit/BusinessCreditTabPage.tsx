import { type ReactNode, useMemo } from "react";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { CustomTabView, type SceneRoute } from "@/ui/views/CustomTabView";
import { BusinessGetStartedPage } from "./getStarted/BusinessGetStartedPage";
import { BusinessPastReportsPage } from "./pastReports/BusinessPastReportsPage";
import { BusinessCreditReportPage } from "./report/BusinessCreditReportPage";
import { BusinessCreditScorePage } from "./score/BusinessCreditScorePage";
import { useBusinessCreditTabLogic } from "./useBusinessCreditTabLogic";

/** It is given the same element each time, which spares its page from being drawn anew at each change of tab. */
const sceneOf = (title: string, page: ReactNode): SceneRoute => ({ key: title, value: title, routeValue: () => page });

/** One bureau: its score and reports, or the way to link the business with it. */
export function BusinessCreditTabPage(props: PageProps<"BusinessCreditTabPage">) {
  const {
    businessCreditTabState: state,
    checkCreditFlow,
    handleScreenEventForCreditTab,
  } = useBusinessCreditTabLogic(props);
  const { creditType, hasReportTabs, isSubmitted } = state;
  const { creditScore, creditReport, pastReport } = MessageConstants.Credit;
  const { getStarted } = MessageConstants.businessCredit;

  const sceneRoute = useMemo(() => {
    // A filed profile makes the page anew: it chooses its face only once.
    if (!hasReportTabs)
      return [sceneOf(getStarted, <BusinessGetStartedPage key={`${isSubmitted}`} creditType={creditType} />)];
    return [
      sceneOf(creditScore, <BusinessCreditScorePage creditType={creditType} />),
      sceneOf(creditReport, <BusinessCreditReportPage creditType={creditType} />),
      sceneOf(pastReport, <BusinessPastReportsPage creditType={creditType} />),
    ];
  }, [creditType, hasReportTabs, isSubmitted, getStarted, creditScore, creditReport, pastReport]);

  return (
    <LoadedPage state={state} onRetry={checkCreditFlow}>
      <CustomTabView
        key={`${creditType} ${hasReportTabs}`}
        isCreditTab
        sceneRoute={sceneRoute}
        activeIndex={state.activeIndex}
        onIndexChange={(index) => handleScreenEventForCreditTab(index, sceneRoute[index]?.key ?? "")}
      />
    </LoadedPage>
  );
}
