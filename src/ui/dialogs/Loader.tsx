/*
 * Shows a spinner in a rounded box over the whole screen while the caller passes true, and keeps
 * no state of its own. The flag goes on to ModalLayer, which draws nothing while it makes way for
 * the PIN check or another page. No onBack is handed over, so a press of the back button closes
 * nothing.
 */
import { useContext } from "react";
import { ActivityIndicator, StyleSheet } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { Colors } from "@/tables/Colors";
import { View } from "@/ui/base/View";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { ModalLayer } from "./ModalLayer";

/** Covers the screen while a request runs. */
export function Loader({ loaderVisible }: { loaderVisible: boolean }) {
  const { mode } = useContext(ThemeContext);
  const isTablet = DeviceStore.isTablet();
  const { loadingLabel } = AccessibilityConstants.Common;
  return (
    <ModalLayer visible={loaderVisible} name={loadingLabel}>
      <View
        opacityPalette
        enforceChildProperties
        accessible
        accessibilityLabel={loadingLabel}
        viewStyle={styles.overlay}
      >
        <View sectionBackground enforceChildProperties viewStyle={styles.box}>
          <ActivityIndicator
            accessible={false}
            accessibilityLabel={loadingLabel}
            color={mode === "light" ? Colors.black : Colors.white}
            size={isTablet ? "large" : "small"}
            style={isTablet && styles.doubled}
          />
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * A transform takes no part in layout, so the doubled spinner stays centred and the box keeps its
 * 100 by 100 on a tablet.
 */
const styles = StyleSheet.create({
  overlay: { flex: 1, alignItems: "center", justifyContent: "space-around" },
  box: { width: 100, height: 100, borderRadius: 10, alignItems: "center", justifyContent: "center" },
  doubled: { transform: [{ scale: 2 }] },
});
