import { useState } from "react";
import { View } from "react-native";
import { HelpButton } from "@/features/breach/HelpButton";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { useStyles } from "@/ui/theme/useStyles";
import { breachDetailsStyles } from "./breachDetailsStyles";

export function BreachDataAffectedComponent({ breachDataAffected }: { breachDataAffected?: string[] }) {
  const styles = useStyles(breachDetailsStyles);
  const [isDataAffectedPopupVisible, setPopupVisible] = useState(false);
  const { dataAffectedHeader, dataAffectedHelpText } = MessageConstants.Breach;
  return (
    <View style={styles.dataAffected}>
      <View style={styles.titleWithHelp}>
        <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.headerBesideHelp}>
          {dataAffectedHeader.toUpperCase()}
        </Text>
        <HelpButton
          hint={AccessibilityConstants.exposureRadar.dataAffectedHelpButtonHint}
          onPress={() => setPopupVisible(true)}
        />
      </View>
      <View style={styles.credentials}>
        {breachDataAffected?.map((credential, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two entries may be alike, and a row holds no state
          <View key={position} accessible style={styles.credentialRow}>
            <Text bold accessibilityLabel={`${position + 1}`} style={styles.text}>
              {"•     "}
            </Text>
            <Text bold accessibilityLabel={`${credential}, `} style={styles.credential}>
              {credential}
            </Text>
          </View>
        ))}
      </View>
      <AlertDialog
        isVisible={isDataAffectedPopupVisible}
        longText
        title={dataAffectedHeader}
        message={dataAffectedHelpText}
        isSingleButton
        singleButtonAction={() => setPopupVisible(false)}
      />
    </View>
  );
}
