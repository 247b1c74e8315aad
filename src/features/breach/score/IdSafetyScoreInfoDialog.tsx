/*
 * Explains the ID safety score in a modal panel: a description first, then a block for each score
 * range. The parent owns the visibility: going back and the close button merely call `onClose`,
 * and the panel stays until `isModalVisible` turns false.
 */
import { View as PlatformView, ScrollView, TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { ModalLayer } from "@/ui/dialogs/ModalLayer";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { infoDialogStyles } from "./infoDialogStyles";

/**
 * Each name is the start of three message keys: "least" gives `leastProtectedRangeTitle`,
 * `leastProtectedRangeDesc` and `leastProtectedRangeTextLabel`. A further range needs all three
 * texts. `as const` keeps the names as literal types, so the compiler can check the keys built
 * from them. The blocks appear in this order.
 */
const ranges = ["least", "slightly", "most"] as const;

export function IdSafetyScoreInfoDialog({ isModalVisible, onClose }: { isModalVisible: boolean; onClose: () => void }) {
  const styles = useStyles(infoDialogStyles);
  const { Breach } = MessageConstants;
  const spoken = AccessibilityConstants.exposureRadar;
  // `PlatformView` is React Native's own `View`, renamed because the app's `View` is used here as
  // well. Each range is `accessible` as a whole, so a screen reader takes its title and text as
  // one element. The scroller keeps the end of the text within reach on a small screen. The arrow
  // function around `onClose` keeps the press event from being passed on.
  return (
    <ModalLayer
      visible={isModalVisible}
      name={Breach.aboutIdSafetyScoreTitle}
      animationType="slide"
      portraitOnly
      onBack={onClose}
    >
      <View opacityPalette enforceChildProperties viewStyle={styles.backdrop}>
        <ScrollView>
          <View sectionBackground enforceChildProperties viewStyle={styles.panel}>
            <PlatformView style={styles.header}>
              <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
                {Breach.aboutIdSafetyScoreTitle}
              </Text>
              <TouchableOpacity
                accessibilityRole={AppAccessibilityRole.button}
                accessibilityLabel={AccessibilityConstants.Common.closeButton}
                accessibilityHint={spoken.safetyScoreCloseButtonHint}
                style={styles.close}
                onPress={() => onClose()}
              >
                <AppThemeIcon materialIcon name={Icons.materialIcon.close} size={styles.closeSize} />
              </TouchableOpacity>
            </PlatformView>
            <Text style={styles.text}>{Breach.aboutIdSafetyScoreDesc}</Text>
            <Text bold style={styles.text}>
              {Breach.scoreRanges}
            </Text>
            {ranges.map((range) => (
              <PlatformView key={range} accessible>
                <Text bold accessibilityLabel={spoken[`${range}ProtectedRangeTextLabel`]} style={styles.text}>
                  {Breach[`${range}ProtectedRangeTitle`]}
                </Text>
                <Text style={styles.text}>{Breach[`${range}ProtectedRangeDesc`]}</Text>
              </PlatformView>
            ))}
          </View>
        </ScrollView>
      </View>
    </ModalLayer>
  );
}
