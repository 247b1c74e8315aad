import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { RefreshRow } from "@/features/businessCredit/RefreshRow";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { useOpenSections } from "@/ui/views/useOpenSections";
import { BusinessCreditDetails } from "./BusinessCreditDetails";
import { useBusinessCreditReportLogic } from "./useBusinessCreditReportLogic";

export function BusinessCreditReportPage({ creditType }: BureauProps) {
  const { businessCreditReportState: state, ...logic } = useBusinessCreditReportLogic({ creditType });
  const openSections = useOpenSections(); // here, so that they stay open behind the spinner
  return (
    <LoadedPage state={state} onRetry={logic.retry}>
      {state.content && !state.content.isEmpty ? (
        <BusinessCreditDetails content={state.content} {...openSections}>
          <RefreshRow
            creditType={creditType}
            lastRefresh={state.lastRefresh}
            hasButton={state.isLastDNBRefreshToBeShown}
            buttonHint={AccessibilityConstants.BusinessCredit.refreshReportButtonHint}
            onRefresh={logic.callOrderNewBusinessCreditReport}
          />
        </BusinessCreditDetails>
      ) : (
        <EmptyViewWithTitle title={MessageConstants.Credit.noReport} />
      )}
    </LoadedPage>
  );
}
