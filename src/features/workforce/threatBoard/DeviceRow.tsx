/*
 * Shows one scanned device as a tappable row: its name and number of risks at the ends of the
 * first line, then its user and the time of the last scan. The row keeps no state and loads
 * nothing; a tap hands the whole device back through `onPress`, and the page decides where that
 * leads.
 */
import { memo } from "react";
import { TouchableOpacity, View } from "react-native";
import type { ScannedDevice } from "@/api/HandsetThreatBoardApi";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { RowArrow } from "@/ui/views/RowArrow";
import { textToDisplay } from "@/utils/dates";

/**
 * `memo` skips a row while both props are the same references. Sorting moves the device objects
 * without copying them, so a new order alone gives a row no new `device`.
 */
export const DeviceRow = memo(
  ({ device, onPress }: { device: ScannedDevice; onPress: (device: ScannedDevice) => void }) => {
    // The risk count turns red from 1 upwards; at 0 it keeps the normal colour.
    const styles = useStyles(workforceStyles);
    const texts = MessageConstants.handsetThreatBoard;
    return (
      <TouchableOpacity
        accessibilityRole={AppAccessibilityRole.button}
        accessibilityHint={AccessibilityConstants.Common.doubleTapToViewTextHint + texts.deviceDetails}
        testID="device_row"
        style={styles.row}
        onPress={() => onPress(device)}
      >
        <View style={styles.rest}>
          <View style={styles.ends}>
            <Text semiBold style={styles.body}>
              {device.DeviceName}
            </Text>
            <Text semiBold redPalette={device.risks > 0} style={styles.label}>{`${texts.risks}: ${device.risks}`}</Text>
          </View>
          <Text subTabTitle style={styles.label}>
            {device.DeviceUser}
          </Text>
          <Text subTabTitle style={styles.label}>{`${texts.lastScan}: ${textToDisplay(device.lastScan)}`}</Text>
        </View>
        <RowArrow />
      </TouchableOpacity>
    );
  },
);
