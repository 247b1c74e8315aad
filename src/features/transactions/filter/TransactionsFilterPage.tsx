import { ScrollView, TouchableOpacity, View } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { Picker } from "@/ui/form/Picker";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { getIconSize } from "@/utils/icons";
import { useTransactionsFilterLogic } from "./useTransactionsFilterLogic";

export function TransactionsFilterPage(props: PageProps<"TransactionFilter">) {
  const styles = useStyles(transactionFilterStyles);
  const { filterState: state, numberOfFiltersSelected: count, ...logic } = useTransactionsFilterLogic(props);
  const { clearAll, apply } = MessageConstants.transactions;
  const { Transactions: spoken, Common } = AccessibilityConstants;
  return (
    <LoadedPage state={state} onRetry={logic.handleInitialLoad}>
      <ScrollView contentContainerStyle={styles.container}>
        {logic.rows.map(({ kind, label, value, disabled }) => (
          <View key={kind} style={disabled && styles.dimmed}>
            <TouchableOpacity
              disabled={disabled}
              accessibilityRole={AppAccessibilityRole.comboBox}
              accessibilityLabel={`${label}: ${value}`}
              accessibilityHint={`${Common.selectDropDownHint} ${label}`}
              style={styles.row}
              onPress={() => logic.showDropDownList(kind)}
            >
              <View style={styles.texts}>
                <Text style={styles.text}>{`${label}:`}</Text>
                <Text semiBold style={styles.text}>
                  {value}
                </Text>
              </View>
              <AppThemeIcon materialIcon name={Icons.materialIcon.keyboardArrowDown} size={getIconSize(22, 30)} />
            </TouchableOpacity>
            <ListViewItemSeparator />
          </View>
        ))}
        <View style={styles.footer}>
          {count > 0 && (
            <TextLink
              title={`${clearAll} (${count})`}
              titleStyle={styles.underlined}
              accessibilityLabel={spoken.clearAllFilterButtonLabel}
              accessibilityHint={spoken.clearAllFilterButtonHint}
              onPress={logic.handleClearAllFilter}
            />
          )}
          <View style={styles.applyArea}>
            <Button
              buttonPrimary
              noMargin
              title={apply}
              titleStyle={styles.text}
              containerStyle={styles.apply}
              accessibilityLabel={spoken.applyFilterButtonLabel}
              accessibilityHint={Common.applyFilterButtonHint}
              onPress={logic.handleApplyFilter}
            />
          </View>
        </View>
      </ScrollView>
      <Picker
        title={logic.dropDownTitle}
        dropDownArray={logic.dropDownArrayValue}
        pickerVisible={state.showPicker}
        onSelect={logic.onItemSelect}
        dismissPicker={logic.hidePicker}
      />
    </LoadedPage>
  );
}

function transactionFilterStyles({ isLandscape, pageMargin, scaleX, scaleFont }: OrientationContextProperties) {
  const line = { flexDirection: "row", alignItems: "center", columnGap: scaleX(10) } as const;
  return {
    container: { paddingHorizontal: pageMargin },
    row: { ...line, minHeight: leastTouchSize, paddingVertical: scaleX(isLandscape ? 5 : 15) },
    texts: { ...line, flex: 1, flexWrap: "wrap", justifyContent: "space-between" },
    text: { fontSize: scaleFont(isLandscape ? 16 : 14) },
    dimmed: { opacity: 0.7 },
    footer: { ...line, paddingVertical: scaleX(isLandscape ? 10 : 20) },
    underlined: { textDecorationLine: "underline" },
    applyArea: { flexGrow: 1, alignItems: "flex-end" },
    apply: { minHeight: leastTouchSize, minWidth: scaleX(140) },
  } as const;
}
