import { AppConstants } from "@/config/AppConstants";
import { ReportLink } from "@/features/credit/ReportLink";
import { ReportList } from "@/features/credit/ReportList";
import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { creditHistoryLandingStyle } from "./creditHistoryLandingStyle";
import type { CreditorHistory } from "./sectionRecords";

/** The accounts of a report, by their creditors. */
export function CreditHistoryLandingPage({ route, navigation }: PageProps<"CreditHistoryLanding">) {
  const { title = "", creditHistoryArray } = route.params;
  const styles = useStyles(creditHistoryLandingStyle);
  useHeader({ title, maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.large });

  const handleReportSelection = ({ listTitle, summaryDetails }: CreditorHistory) =>
    navigation.navigate("CreditSummaryLanding", {
      title: listTitle,
      summaryDetail: summaryDetails,
      isFromHistory: true,
    });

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
