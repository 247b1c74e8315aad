import { memo } from "react";
import { TouchableOpacity, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { VaultFile } from "@/stores/VaultStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { RowArrow } from "@/ui/views/RowArrow";
import { DocumentIcon } from "./DocumentIcon";
import { documentStyles } from "./documentStyles";
import { dateAddedOf } from "./fileLists";

interface DocumentRowProps {
  document: VaultFile;
  onOpen: (document: VaultFile) => void;
}

export const DocumentRow = memo(({ document, onOpen }: DocumentRowProps) => {
  const styles = useStyles(documentStyles);
  const { documentUploaded } = MessageConstants.Vault.vaultDocuments;
  return (
    <FontCap size="larger">
      <TouchableOpacity
        style={styles.row}
        accessibilityRole={AppAccessibilityRole.button}
        accessibilityHint={AccessibilityConstants.Vault.documentItemHint}
        onPress={() => onOpen(document)}
      >
        <DocumentIcon type={document.vaultType} style={styles.rowIcon} />
        <View style={styles.rowTexts}>
          <Text sectionTitle semiBold style={styles.name}>
            {document.label}
          </Text>
          <Text greenPalette style={styles.subtitle}>
            {`${document.vaultType}${documentUploaded}${dateAddedOf(document)}`}
          </Text>
        </View>
        <RowArrow accessibilityLabel={AccessibilityConstants.Common.rightArrowIconLabel} />
      </TouchableOpacity>
      <ListViewItemSeparator />
    </FontCap>
  );
});
