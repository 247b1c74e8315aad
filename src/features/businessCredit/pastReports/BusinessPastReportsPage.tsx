import { FlatList } from "react-native";
import type { BusinessCreditHistoryEntry } from "@/api/BusinessCreditViewApi";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { dateToShow } from "@/features/businessCredit/bureauValues";
import { businessStyles } from "@/features/businessCredit/businessStyles";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListRow } from "@/ui/views/ListRow";
import { useBusinessPastReportsLogic } from "./useBusinessPastReportsLogic";

const businessPastReportsStyles = (orientation: OrientationContextProperties) => ({
  container: { ...businessStyles(orientation).container, paddingTop: 0, flexGrow: 1 },
  date: { fontSize: orientation.scaleFont(orientation.isLandscape ? 18 : 16) },
});

export function BusinessPastReportsPage({ creditType }: BureauProps) {
  const styles = useStyles(businessPastReportsStyles);
  const {
    businessPastReportsState: state,
    initialLoad,
    handleAlertSelection,
  } = useBusinessPastReportsLogic({ creditType });
  const { Credit } = MessageConstants;

  const renderEntry = (entry: BusinessCreditHistoryEntry) => {
    const date = dateToShow(entry.alertDate);
    if (!entry.alertID || !date) return null;
    return (
      <ListRow
        title={
          <>
            {Credit.reportDate}
            <Text semiBold>{date}</Text>
          </>
        }
        titleStyle={styles.date}
        accessibilityLabel={`${Credit.reportDate}${date}, ${AccessibilityConstants.Common.rightArrowIconLabel}`}
        accessibilityHint={AccessibilityConstants.BusinessCredit.pastReportButtonHint}
        onPress={() => handleAlertSelection(entry)}
      />
    );
  };

  return (
    <LoadedPage state={state} onRetry={initialLoad}>
      <FontCap size={DeviceStore.isTablet() ? "larger" : "large"}>
        <FlatList
          data={state.pastReports}
          keyExtractor={({ alertID }, index) => `${alertID} ${index}`}
          renderItem={({ item }) => renderEntry(item)}
          contentContainerStyle={styles.container}
          ListEmptyComponent={<EmptyViewWithTitle title={Credit.noPastReports} />}
        />
      </FontCap>
    </LoadedPage>
  );
}
