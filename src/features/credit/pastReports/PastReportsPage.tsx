import { CustomSubTabs } from "@/features/credit/CustomSubTabs";
import { ReportList } from "@/features/credit/ReportList";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import { DeviceStore } from "@/stores/DeviceStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import { Fonts } from "@/ui/theme/fonts";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListRow } from "@/ui/views/ListRow";
import { reportTitle, usePastReportsLogic } from "./usePastReportsLogic";

export function PastReportsPage() {
  const styles = useStyles(pastReportStyle);
  const { pastReportState: state, pastReportsToShow, subTabs, ...logic } = usePastReportsLogic();
  const { noPastReports, pastVQNote } = MessageConstants.Credit;
  const note = (
    <Text semiBold style={styles.note}>
      {pastVQNote}
    </Text>
  );
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh}>
      <CustomSubTabs data={subTabs} activeIndex={state.activeIndex} onCallback={logic.onSubTabClick} />
      <ReportList
        // A year of daily reports is long: the other list starts at its top.
        key={state.activeIndex}
        data={pastReportsToShow}
        emptyText={noPastReports}
        contentContainerStyle={styles.container}
        refreshControl={<RefreshControl refreshing={state.isRefreshing} onRefresh={logic.onRefresh} />}
        ListHeaderComponent={state.isVQUser && pastReportsToShow.length > 0 ? note : null}
        renderItem={({ item }) => (
          <FontCap size={DeviceStore.isTablet() ? "larger" : "large"}>
            <ListRow
              title={reportTitle(item)}
              titleStyle={styles.title}
              accessibilityRole={AppAccessibilityRole.link}
              accessibilityHint={AccessibilityConstants.Credit.pastReportDateLinkHint}
              onPress={() => logic.handleAlertSelection(item)}
            />
          </FontCap>
        )}
      />
    </LoadedPage>
  );
}

const pastReportStyle = ({ isLandscape, pageMargin, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    container: { paddingHorizontal: pageMargin, paddingBottom: scaleY(15) },
    note: { fontSize: scaleFont(14), textAlign: "left", marginTop: scaleY(15), marginBottom: scaleY(5) },
    title: {
      fontFamily: Fonts.OpenSansSemiBold,
      fontSize: scaleFont(isLandscape ? 18 : 16),
      marginVertical: scaleY(5),
    },
  }) as const;
