/*
 * Shows the ID safety score as a card with a gauge and, when there is a score, the factors behind
 * it. One state object from the logic hook feeds the loading wrapper, the refresh control, the
 * cards and the info dialog.
 */
import { ScrollView } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { IdSafetyScoreInfoDialog } from "./IdSafetyScoreInfoDialog";
import { idSafetyScoreStyles } from "./idSafetyScoreStyles";
import { ScoreCard } from "./ScoreCard";
import { ScoreFactors } from "./ScoreFactors";
import { useIdSafetyScoreLogic } from "./useIdSafetyScoreLogic";

export function IdSafetyScorePage() {
  const styles = useStyles(idSafetyScoreStyles);
  const { idSafetyScoreState: state, ...logic } = useIdSafetyScoreLogic();
  const { Breach } = MessageConstants;
  const { normalizedScore = 0, totalNumberOfBreaches } = state.exposureRadarData;
  // A missing, zero or negative score becomes undefined, which the cards take for no score. That
  // also matters for `score && …` below: a 0 there would be rendered as bare text outside a
  // `Text`, which React Native doesn't allow.
  const score = normalizedScore > 0 ? normalizedScore : undefined;
  // The empty view needs a breach count of exactly 0. A score of 100 with an unknown count still
  // shows the cards.
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh} errorMessage={Breach.idSafetyScoreNotAvailable}>
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={<RefreshControl refreshing={state.isRefreshing} onRefresh={logic.onRefresh} />}
      >
        {score === 100 && totalNumberOfBreaches === 0 ? (
          <EmptyViewWithTitle title={Breach.detectedEmptyTitle} subtitle={Breach.detectedEmptySubTitle} />
        ) : (
          <>
            <ScoreCard score={score} onHelp={logic.openIdSafetyScoreDialog} />
            {score && <ScoreFactors score={score} factors={state.exposureRadarData} />}
          </>
        )}
      </ScrollView>
      <IdSafetyScoreInfoDialog isModalVisible={state.idSafetyDialogVisible} onClose={logic.closeIdSafetyScoreDialog} />
    </LoadedPage>
  );
}
