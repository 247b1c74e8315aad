import { ScrollView } from "react-native";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { textOf } from "@/features/businessCredit/bureauValues";
import { RefreshRow } from "@/features/businessCredit/RefreshRow";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { BusinessCreditHistory } from "./BusinessCreditHistory";
import { BusinessCreditRating } from "./BusinessCreditRating";
import { businessScoreStyle } from "./businessScoreStyle";
import { useBusinessCreditScoreLogic } from "./useBusinessCreditScoreLogic";

export function BusinessCreditScorePage({ creditType }: BureauProps) {
  const styles = useStyles(businessScoreStyle);
  const {
    businessCreditScoreState: state,
    retry,
    callOrderNewBusinessCreditReport,
  } = useBusinessCreditScoreLogic({
    creditType,
  });
  const { creditScore, daysArrayLast6, daysArrayLast12, daysArrayAll } = state;
  return (
    <LoadedPage state={state} onRetry={retry}>
      {creditScore && textOf(creditScore.current_score) !== "" ? (
        <ScrollView contentContainerStyle={styles.container}>
          <RefreshRow
            creditType={creditType}
            lastRefresh={state.lastRefresh}
            hasButton={state.isLastRefreshToBeShown}
            buttonHint={AccessibilityConstants.BusinessCredit.refreshScoreButtonHint}
            onRefresh={callOrderNewBusinessCreditReport}
          />
          <BusinessCreditRating creditType={creditType} creditScore={creditScore} />
          <BusinessCreditHistory
            creditType={creditType}
            views={[daysArrayLast6, daysArrayLast12, daysArrayAll]}
            hasFailed={state.hasHistoryFailed}
            onRetry={retry}
          />
        </ScrollView>
      ) : (
        <EmptyViewWithTitle title={MessageConstants.Credit.noScoreFound} />
      )}
    </LoadedPage>
  );
}
