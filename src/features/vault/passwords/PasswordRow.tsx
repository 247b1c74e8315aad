/*
 * Draws one stored password as a list row: its name, an expiry mark, a star and an arrow, with a
 * separator below. The row holds no state of its own. A press on the name or the arrow hands the
 * record to `onOpen`, a press on the star hands it to `onStar`, and a change becomes visible when
 * the parent passes a new record.
 */
import { memo } from "react";
import { TouchableOpacity, View } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { RowArrow } from "@/ui/views/RowArrow";
import { getIconSize } from "@/utils/icons";
import { FavoriteStar } from "./FavoriteStar";
import { isPasswordExpired } from "./passwordAge";
import { passwordLandingStyles } from "./passwordLandingStyles";
import type { PasswordRecord } from "./SecurePasswordApi";

interface PasswordRowProps {
  record: PasswordRecord;
  onOpen: (record: PasswordRecord) => unknown;
  onStar: (record: PasswordRecord) => unknown;
}

/**
 * `memo` compares the props by identity. A record changed in place would leave the old row on
 * screen, and a parent that makes new callbacks on every render makes every row render again.
 */
export const PasswordRow = memo(({ record, onOpen, onStar }: PasswordRowProps) => {
  const styles = useStyles(passwordLandingStyles);
  const spoken = AccessibilityConstants;
  // Shared by the name area and the arrow, so that both open the record. The star lies between
  // them as a sibling, not inside, so its press doesn't open the record too.
  const opening = {
    accessibilityRole: AppAccessibilityRole.button,
    accessibilityHint: spoken.Vault.rightArrowIconHint,
    onPress: () => onOpen(record),
  };
  // A password that hasn't expired gets an empty view as wide as the clock icon, so names have the
  // same room in every row.
  return (
    <>
      <View style={styles.row}>
        <TouchableOpacity {...opening} style={styles.nameArea}>
          <Text
            sectionTitle
            semiBold
            maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.larger}
            style={styles.name}
          >
            {record.websiteName}
          </Text>
          {isPasswordExpired(record.lastPasswordChangedDate) ? (
            <AppThemeIcon
              materialIcon
              overrideIconColor
              orangePalette
              name={Icons.materialIcon.schedule}
              size={getIconSize(16)}
              accessibilityRole={AppAccessibilityRole.image}
              accessibilityLabel={spoken.Vault.passwordExpiredLabel}
            />
          ) : (
            <View style={styles.expiryMark} />
          )}
        </TouchableOpacity>
        <FavoriteStar
          isFavorite={record.favorite}
          size={getIconSize(16)}
          style={styles.star}
          onPress={() => onStar(record)}
        />
        <TouchableOpacity {...opening} style={styles.arrow} accessibilityLabel={spoken.Common.rightArrowIconLabel}>
          <RowArrow />
        </TouchableOpacity>
      </View>
      <ListViewItemSeparator />
    </>
  );
});
