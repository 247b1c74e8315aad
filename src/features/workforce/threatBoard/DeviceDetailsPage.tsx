import { FlatList, View } from "react-native";
import type { ScannedDeviceDetails } from "@/api/HandsetThreatBoardApi";
import { LoadedPage } from "@/features/page/LoadedPage";
import { SectionTitle } from "@/features/workforce/SectionTitle";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { MessageConstants } from "@/i18n/MessageConstants";
import { isRisk } from "@/stores/mobileScan";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListRow } from "@/ui/views/ListRow";
import { textToDisplay } from "@/utils/dates";
import { getIconSize } from "@/utils/icons";
import { RiskIcon } from "./RiskIcon";
import { useDeviceDetailsLogic } from "./useDeviceDetailsLogic";

export function DeviceDetailsPage(props: PageProps<"HandsetThreatBoardDeviceDetails">) {
  const styles = useStyles(workforceStyles);
  const { deviceDetailsState: state, initialLoad } = useDeviceDetailsLogic(props);
  const texts = MessageConstants.handsetThreatBoard;
  return (
    <LoadedPage state={state} onRetry={initialLoad}>
      <FlatList
        data={state.recentScans}
        keyExtractor={(_scan, index) => `${index}`}
        renderItem={({ item }) => <ScanCard {...item} />}
        contentContainerStyle={styles.spacedPage}
        ListHeaderComponent={
          <View style={styles.blocks}>
            <View>
              <SectionTitle>{texts.deviceInfo}</SectionTitle>
              <ListRow title={texts.deviceName} value={state.DeviceName} />
              <ListRow title={texts.deviceType} value={state.DeviceType} />
              <ListRow title={texts.deviceId} value={state.DeviceId} />
              <ListRow title={texts.deviceUser} value={state.DeviceUser} last />
            </View>
            <SectionTitle>{texts.recentScans}</SectionTitle>
          </View>
        }
        ListEmptyComponent={<EmptyViewWithTitle noFlex title={texts.noScansTookPlace} />}
      />
    </LoadedPage>
  );
}

function ScanCard({ scanDate, ipAddress, mobileScanResultResponse }: ScannedDeviceDetails["recentScans"][number]) {
  const styles = useStyles(workforceStyles);
  const texts = MessageConstants.handsetThreatBoard;
  const risks = mobileScanResultResponse?.filter(isRisk) ?? [];
  const drawValue = (title: string, value: string) => (
    <View>
      <Text subTabTitle style={styles.label}>
        {title.toUpperCase()}
      </Text>
      <Text style={styles.body}>{value}</Text>
    </View>
  );
  return (
    <Card accessible testID="device_scan" containerStyle={styles.block}>
      <View style={[styles.ends, styles.block]}>
        {drawValue(texts.scanDate, textToDisplay(scanDate))}
        {drawValue(texts.ipAddress, ipAddress)}
      </View>
      {risks.length === 0 ? (
        <View style={styles.line}>
          <AppThemeIcon
            materialIcon
            overrideIconColor
            greenPalette
            name={Icons.materialIcon.checkCircleOutline}
            size={getIconSize(18)}
          />
          <Text style={styles.body}>{texts.noRisksFound}</Text>
        </View>
      ) : (
        <View style={styles.lines}>
          <Text subTabTitle style={styles.label}>
            {texts.risksFound.toUpperCase()}
          </Text>
          {risks.map(({ scanElement, scanName, scanHeader }) => (
            <View key={scanElement} style={styles.line}>
              <RiskIcon />
              <View style={styles.rest}>
                <Text style={styles.body}>{scanName}</Text>
                {!!scanHeader && (
                  <Text redPalette style={styles.label}>
                    {scanHeader}
                  </Text>
                )}
              </View>
            </View>
          ))}
        </View>
      )}
    </Card>
  );
}
