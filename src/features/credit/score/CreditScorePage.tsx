import { View as PlatformView, ScrollView } from "react-native";
import { CustomSubTabs } from "@/features/credit/CustomSubTabs";
import { ErrorUIForCredit } from "@/features/credit/ErrorUIForCredit";
import { RefreshScore } from "@/features/credit/refresh/RefreshScore";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { CreditComplianceView } from "@/ui/views/CreditComplianceView";
import { ExpandableServices } from "@/ui/views/ExpandableServices";
import { displayDate } from "@/utils/dates";
import { translateCreditScoreFactors } from "./creditFactors";
import { type CreditScoreStyles, creditScoreStyle } from "./creditScoreStyle";
import { ScoreSummary } from "./ScoreSummary";
import { useCreditScoreLogic } from "./useCreditScoreLogic";

export function CreditScorePage() {
  const styles = useStyles(creditScoreStyle);
  const { creditScoreState: state, subTabs, onSubTabClick, onRefreshCall, updateLayout } = useCreditScoreLogic();

  const drawFactors = (id: number, factors: string[]) =>
    state.hasSeveralScores ? (
      <ExpandableServices
        item={{
          categoryName: MessageConstants.Credit.impactScore,
          expanded: state.expanded.includes(id),
          subcategory: { id, value: "", valuesToDisplay: factors },
        }}
        onClickFunction={() => updateLayout(id)}
      />
    ) : (
      <ScoreFactors factors={factors} styles={styles} />
    );

  const scores = state.dates && (
    <>
      <CustomSubTabs data={subTabs} activeIndex={state.activeIndex} onCallback={onSubTabClick} />
      <ScrollView contentContainerStyle={styles.container} testID={AutomationTestIds.credit.creditScoreScrollView}>
        {CreditStore.showWhatYouNeedToKnow && <CreditComplianceView />}
        <RefreshScore
          isFromScorePage
          lastUpdateDate={displayDate(state.dates["update-date"])}
          nextUpdateAvailable={displayDate(state.dates["next-update-date"])}
          isCombinationBureauDailySelected={state.showMultipleBureauScore && state.activeIndex === 0}
        />
        {state.creditScores.map((entry) => (
          <PlatformView key={entry.index} style={styles.block}>
            <ScoreSummary entry={entry} showsRank={state.showsRank} styles={styles} />
            {entry.factors && drawFactors(entry.index, entry.factors)}
          </PlatformView>
        ))}
      </ScrollView>
    </>
  );

  return (
    <LoadedPage state={state} onRetry={onRefreshCall}>
      {state.vqStatus ? <ErrorUIForCredit vqStatus={state.vqStatus} onRefreshCall={onRefreshCall} /> : scores}
    </LoadedPage>
  );
}

function ScoreFactors({ factors, styles }: { factors: string[]; styles: CreditScoreStyles }) {
  return (
    <>
      <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
        {MessageConstants.Credit.scoreFactors}
      </Text>
      {factors.map((factor) => (
        <PlatformView key={factor} accessible style={styles.factor}>
          <Text style={styles.bullet}>{"•  "}</Text>
          <Text style={styles.factorText}>
            {AccountStore.isFrenchLanguageSelected ? translateCreditScoreFactors(factor) : factor}
          </Text>
        </PlatformView>
      ))}
    </>
  );
}
