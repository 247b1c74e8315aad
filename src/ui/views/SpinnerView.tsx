/*
 * Shows the platform's spinner in the app's green, with a label for screen readers.
 */
import { ActivityIndicator, StyleSheet } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { Colors } from "@/tables/Colors";

/** `centred` fills the space that it gets; `small` stands in a row. */
export function SpinnerView({ centred = false, small = false }: { centred?: boolean; small?: boolean }) {
  return (
    <ActivityIndicator
      accessible
      accessibilityLabel={AccessibilityConstants.Common.loadingLabel}
      size={small ? "small" : "large"}
      color={Colors.lightModeGreen}
      style={[centred && styles.centred, DeviceStore.isTablet() && styles.larger]}
    />
  );
}

/**
 * The tablet's scale applies to the small and the large spinner alike. A transform enlarges only
 * what is drawn: the space taken in the layout stays the same, so neighbours don't move.
 */
const styles = StyleSheet.create({
  centred: { flex: 1, justifyContent: "center", alignContent: "center" },
  larger: { transform: [{ scale: 1.5 }] },
});
