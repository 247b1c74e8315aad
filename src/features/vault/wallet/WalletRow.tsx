/*
 * Draws one entry of the wallet list: a title, one or two values joined by a dash, and an arrow.
 * The outer touchable and the arrow share one handler, which passes the row to `onOpen`. The outer
 * one is kept out of the accessibility tree as a single element, since it would otherwise swallow
 * the texts and the arrow inside it.
 */
import { memo } from "react";
import { TouchableOpacity, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { RowArrow } from "@/ui/views/RowArrow";
import { lostWalletLandingStyle } from "./lostWalletLandingStyle";
import type { WalletListRow } from "./walletListRows";

interface WalletRowProps {
  row: WalletListRow;
  isFirst: boolean;
  /**
   * Receives the whole row, so one function can serve the entire list. `memo` compares props by
   * identity, and a new function on each render of the list would redraw each row.
   */
  onOpen: (row: WalletListRow) => void;
}

/** A finger opens it anywhere; a screen reader reads its texts one by one and opens it by the arrow. */
export const WalletRow = memo(({ row, isFirst, onOpen }: WalletRowProps) => {
  const styles = useStyles(lostWalletLandingStyle);
  // A press on the arrow opens the row once, because the innermost touchable takes the touch.
  const open = () => onOpen(row);
  return (
    <TouchableOpacity
      accessible={false}
      focusable={false}
      style={isFirst ? styles.firstRow : styles.row}
      onPress={open}
    >
      <FontCap size="larger">
        <Text bold sectionHeaderTitle style={styles.title}>
          {row.title}
        </Text>
      </FontCap>
      <View style={styles.line}>
        <Text accessible style={styles.value}>
          {row.value2 ? `${row.value1} - ${row.value2}` : row.value1}
        </Text>
        <TouchableOpacity
          style={styles.arrow}
          accessibilityRole={AppAccessibilityRole.button}
          accessibilityLabel={AccessibilityConstants.Common.rightArrowIconLabel}
          accessibilityHint={AccessibilityConstants.Vault.lostWalletItemHint}
          onPress={open}
        >
          <RowArrow />
        </TouchableOpacity>
      </View>
      <ListViewItemSeparator />
    </TouchableOpacity>
  );
});
