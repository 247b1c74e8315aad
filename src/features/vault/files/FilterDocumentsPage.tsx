import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { VaultFooter } from "@/features/vault/VaultFooter";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { useHeader } from "@/ui/headers/useHeader";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { DocumentIcon } from "./DocumentIcon";
import { DocumentCheckBox } from "./fileLists";
import { useFilterDocumentsLogic } from "./useFilterDocumentsLogic";

/** The same words in every language. */
const rows = [
  { checkBox: DocumentCheckBox.checkBoxWord, type: "Word", text: "Word documents" },
  { checkBox: DocumentCheckBox.checkBoxPDF, type: "PDF", text: "PDF documents" },
  { checkBox: DocumentCheckBox.checkBoxExcel, type: "Excel", text: "Excel documents" },
  { checkBox: DocumentCheckBox.checkBoxPPT, type: "PPT", text: "PowerPoint presentations" },
];

export function FilterDocumentsPage(props: PageProps<"FilterDocumentPage">) {
  const styles = useStyles(filterDocStyles);
  const logic = useFilterDocumentsLogic(props);
  const { filterByType, fileType } = MessageConstants.Vault.vaultDocuments;
  useHeader({ title: filterByType });
  return (
    <BaseContainer finishedLoading>
      <ScrollView contentContainerStyle={styles.container}>
        {logic.areTypesShown && (
          <>
            <FontCap size="larger">
              <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
                {fileType}
              </Text>
            </FontCap>
            {rows.map(({ checkBox, type, text }) => (
              <View key={type} style={styles.row}>
                <DocumentIcon type={type} style={styles.icon} />
                <Text semiBold style={styles.text}>
                  {text}
                </Text>
                <CheckBox isChecked={!!logic.typeChoice[checkBox]} onPress={() => logic.onCheckBoxPress(checkBox)} />
              </View>
            ))}
          </>
        )}
      </ScrollView>
      <VaultFooter
        cancelText={MessageConstants.Common.cancel}
        saveText={MessageConstants.Common.save}
        cancelButtonHint={AccessibilityConstants.Vault.cancelFilterButtonHint}
        saveButtonHint={AccessibilityConstants.Common.applyFilterButtonHint}
        handleCancelTap={logic.handleBackButton}
        handleSaveTap={logic.saveFilter}
      />
    </BaseContainer>
  );
}

function CheckBox({ isChecked, onPress }: { isChecked: boolean; onPress: () => void }) {
  const { checkBox, checkBoxSize } = useStyles(filterDocStyles);
  const { checkedCheckboxLabel, uncheckedCheckboxLabel } = AccessibilityConstants.Common;
  const { checkboxBlankCircle, checkboxCircle, checkboxBlankCircleOutline } = Icons.materialCommunityIcon;
  const glyph = { materialCommunityIcon: true, size: checkBoxSize };
  return (
    <TouchableOpacity
      style={checkBox}
      accessibilityRole={AppAccessibilityRole.checkBox}
      accessibilityLabel={isChecked ? checkedCheckboxLabel : uncheckedCheckboxLabel}
      aria-checked={isChecked}
      onPress={onPress}
    >
      <View>
        {/* The tick is a hole in its circle: white shows through it in dark mode too. */}
        {isChecked && <AppThemeIcon {...glyph} headerIcon name={checkboxBlankCircle} />}
        <AppThemeIcon
          {...glyph}
          overrideIconColor
          sectionHeaderTitle
          name={isChecked ? checkboxCircle : checkboxBlankCircleOutline}
          style={isChecked && StyleSheet.absoluteFill}
        />
      </View>
    </TouchableOpacity>
  );
}

function filterDocStyles(orientation: OrientationContextProperties) {
  const { scaleX, scaleFont } = orientation;
  return {
    container: CommonStyles(orientation).getContainerStyle(16),
    heading: { fontSize: scaleFont(15), marginBottom: scaleX(10) },
    row: { flexDirection: "row", alignItems: "center", columnGap: scaleX(10), paddingVertical: 5 },
    icon: { width: scaleX(20), height: scaleX(20) },
    text: { flex: 1, fontSize: scaleFont(15) },
    checkBox: { minWidth: leastTouchSize, minHeight: leastTouchSize, alignItems: "flex-end", justifyContent: "center" },
    checkBoxSize: scaleFont(21),
  } as const;
}
