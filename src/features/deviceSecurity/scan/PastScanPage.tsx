import { FlatList } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListRow } from "@/ui/views/ListRow";
import { getScanDateToDisplay } from "./getScanDateToDisplay";
import { htgScanStyles } from "./htgScanStyles";
import { usePastScanLogic } from "./usePastScanLogic";

export function PastScanPage() {
  const styles = useStyles(htgScanStyles);
  const { pastScanState: state, initialLoad, handleScanSelection } = usePastScanLogic();
  const { noPastScan, scanDate } = MessageConstants.htgScan;
  return (
    <LoadedPage state={state} onRetry={initialLoad}>
      {state.MobileScanDetails.length === 0 ? (
        <EmptyViewWithTitle title={noPastScan} />
      ) : (
        <FontCap size={DeviceStore.isTablet() ? "larger" : "large"}>
          <FlatList
            data={state.MobileScanDetails}
            contentContainerStyle={styles.page}
            renderItem={({ item }) => (
              <ListRow
                title={scanDate}
                value={getScanDateToDisplay(item.scanDate)}
                accessibilityHint={AccessibilityConstants.DeviceSecurity.htg.pastScanRowTextHint}
                onPress={() => handleScanSelection(item)}
              />
            )}
          />
        </FontCap>
      )}
    </LoadedPage>
  );
}
