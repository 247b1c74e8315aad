import { AppConstants } from "@/config/AppConstants";
import { ReportLink } from "@/features/credit/ReportLink";
import { ReportList } from "@/features/credit/ReportList";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { creditHistoryLandingStyle } from "./creditHistoryLandingStyle";
import { useCreditHistoryLandingLogic } from "./useCreditHistoryLandingLogic";

/** The accounts of a report, by their creditors. */
export function CreditHistoryLandingPage({ route }: PageProps<"CreditHistoryLanding">) {
  const { title = "", creditHistoryArray } = route.params;
  const styles = useStyles(creditHistoryLandingStyle);
  const { handleReportSelection } = useCreditHistoryLandingLogic();
  useHeader({ title, maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.large });

  return (
    <BaseContainer finishedLoading>
      <ReportList
        data={creditHistoryArray}
        emptyText={MessageConstants.Common.noData}
        contentContainerStyle={styles.container}
        renderItem={({ item }) => <ReportLink title={item.listTitle} onPress={() => handleReportSelection(item)} />}
      />
    </BaseContainer>
  );
}
