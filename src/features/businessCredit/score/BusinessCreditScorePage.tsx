import { ScrollView } from "react-native";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { textOf } from "@/features/businessCredit/bureauValues";
import { RefreshRow } from "@/features/businessCredit/RefreshRow";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { useStyles } from "@/ui/theme/useStyles";
import { BusinessCreditHistory } from "./BusinessCreditHistory";
import { BusinessCreditRating } from "./BusinessCreditRating";
import { businessScoreStyle } from "./businessScoreStyle";
import { useBusinessCreditScoreLogic } from "./useBusinessCreditScoreLogic";

export function BusinessCreditScorePage({ creditType }: BureauProps) {
  const styles = useStyles(businessScoreStyle);
  const { businessCreditScoreState: state, callOrderNewBusinessCreditReport } = useBusinessCreditScoreLogic({
    creditType,
  });
  const { creditScore, daysArrayLast6, daysArrayLast12, daysArrayAll } = state;
  return (
    <LoadedPage state={state}>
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
          />
        </ScrollView>
      ) : null}
    </LoadedPage>
  );
}
