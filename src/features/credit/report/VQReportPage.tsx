import { AppConstants } from "@/config/AppConstants";
import { CustomSubTabs } from "@/features/credit/CustomSubTabs";
import { ErrorUIForCredit } from "@/features/credit/ErrorUIForCredit";
import { ReportLink } from "@/features/credit/ReportLink";
import { ReportList } from "@/features/credit/ReportList";
import { RefreshScore } from "@/features/credit/refresh/RefreshScore";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { CommonStyles } from "@/ui/base/commonStyles";
import { useHeader } from "@/ui/headers/useHeader";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { displayDate } from "@/utils/dates";
import { CreditReportSection } from "./reportTexts";
import { useVQReportLogic } from "./useVQReportLogic";

/** The parent bureau's report as a list of its sections: the latest as a tab, a past one as a page of the stack. */
export function VQReportPage({ route }: Partial<PageProps<"VQReportDetail">>) {
  const { selectedAlert, title = "" } = route?.params ?? {};
  const styles = useStyles(vqReportStyle);
  const { vqReportState: state, subTabs, ...logic } = useVQReportLogic({ selectedAlert });
  useHeader(selectedAlert ? { title, maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.medium } : {});

  const refreshLine = (
    <RefreshScore
      isFromScorePage={false}
      lastUpdateDate={displayDate(state.answer["update-date"])}
      nextUpdateAvailable={displayDate(state.answer["next-update-date"])}
      isCombinationBureauDailySelected={state.showMultipleBureauReport && state.activeIndex === 0}
    />
  );
  const sections = (
    <>
      <CustomSubTabs data={subTabs} activeIndex={state.activeIndex} onCallback={logic.onSubTabClick} />
      <ReportList
        data={state.vqReportArray}
        emptyText={MessageConstants.Credit.noReport}
        contentContainerStyle={styles.container}
        ListHeaderComponent={selectedAlert ? null : refreshLine}
        renderItem={({ item }) => (
          <ReportLink
            title={CreditReportSection[item]}
            accessibilityRole={AppAccessibilityRole.link}
            accessibilityLabel={CreditReportSection[item]}
            accessibilityHint={`${AccessibilityConstants.Common.doubleTapToViewTextHint}${CreditReportSection[item]}`}
            onPress={() => logic.handleReportSelection(item)}
          />
        )}
      />
    </>
  );

  return (
    <LoadedPage state={state} onRetry={logic.onRefreshCall}>
      {state.vqStatus ? <ErrorUIForCredit vqStatus={state.vqStatus} onRefreshCall={logic.onRefreshCall} /> : sections}
    </LoadedPage>
  );
}

const vqReportStyle = (orientation: OrientationContextProperties) => ({
  container: CommonStyles(orientation).getContainerStyle(15),
});
