import { FlatList } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListRow } from "@/ui/views/ListRow";
import { htgScanStyles } from "./htgScanStyles";
import { RiskMark } from "./RiskMark";
import { type LatestScanProps, useLatestScanLogic } from "./useLatestScanLogic";

/** The checks of one scan. */
export function LatestScanPage(props: LatestScanProps) {
  const styles = useStyles(htgScanStyles);
  const { latestScanState: state, initialLoad, handleScanSelection } = useLatestScanLogic(props);
  return (
    <LoadedPage state={state} onRetry={initialLoad}>
      {state.htgDetails.length === 0 ? (
        <EmptyViewWithTitle title={MessageConstants.htgScan.noScan} />
      ) : (
        <FlatList
          data={state.htgDetails}
          contentContainerStyle={styles.page}
          renderItem={({ item }) => (
            <ListRow
              title={item.scanName}
              mark={<RiskMark record={item} />}
              accessibilityHint={AccessibilityConstants.DeviceSecurity.htg.latestScanRowTextHint}
              onPress={() => handleScanSelection(item)}
            />
          )}
        />
      )}
    </LoadedPage>
  );
}
