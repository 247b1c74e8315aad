/*
 * A row of a breach list: the shared breach line with an arrow, which opens the details when
 * tapped. If the caller passes onDeletePress, a delete button is laid over the row beside the
 * arrow. Both actions hand back the breach itself, so a list can use the same two functions for
 * its rows.
 */
import { memo } from "react";
import { TouchableOpacity, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import type { BreachRow } from "@/stores/BreachStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { RowArrow } from "@/ui/views/RowArrow";
import { getIconSize } from "@/utils/icons";
import { BreachComponent } from "./BreachComponent";

interface BreachListRowProps {
  breach: BreachRow;
  isFromBreachSearch?: boolean;
  onPress: (breach: BreachRow) => void;
  /** Offers the delete icon. */
  onDeletePress?: (breach: BreachRow) => void;
}

/**
 * The delete button's right offset equals the arrow's width, which puts it right over the space
 * kept free for it. Changing one of these means changing the other. deleteSize is a plain number
 * for the icon and not a style.
 */
const rowStyles = ({ scaleX, scaleY }: OrientationContextProperties) =>
  ({
    row: { flexDirection: "row", alignItems: "center", minHeight: leastTouchSize, paddingVertical: scaleY(5) },
    arrow: { width: "10%", alignItems: "flex-end" },
    placeOfDelete: { width: "10%", minWidth: leastTouchSize },
    // Over the row, not in it: a screen reader can't reach a button within a button.
    delete: { position: "absolute", top: 0, bottom: 0, right: "10%", alignItems: "center", justifyContent: "center" },
    deleteSize: scaleX(getIconSize(16, 20)),
  }) as const;

/**
 * memo compares the props by identity, so a row is spared a new render only if the caller keeps
 * the same breach object and the same functions.
 */
export const BreachListRow = memo(({ breach, isFromBreachSearch, onPress, onDeletePress }: BreachListRowProps) => {
  const styles = useStyles(rowStyles);
  const spoken = AccessibilityConstants.exposureRadar;
  // The empty view inside the row keeps the date from running under the icon, so it comes and goes
  // with the button. The button follows the row in the markup and so lies on top, where it takes
  // the tap before the row does.
  return (
    <View>
      <TouchableOpacity
        accessibilityRole={AppAccessibilityRole.button}
        accessibilityHint={spoken.breachListOpenDetailsPageHint}
        style={styles.row}
        onPress={() => onPress(breach)}
      >
        <BreachComponent selectedBreach={breach} isFromBreachSearch={isFromBreachSearch} />
        {onDeletePress && <View style={styles.placeOfDelete} />}
        <View style={styles.arrow}>
          <RowArrow />
        </View>
      </TouchableOpacity>
      {onDeletePress && (
        <TouchableOpacity
          accessibilityRole={AppAccessibilityRole.button}
          accessibilityLabel={spoken.deleteBreachButtonLabel}
          accessibilityHint={spoken.deleteBreachButtonHint}
          style={[styles.placeOfDelete, styles.delete]}
          onPress={() => onDeletePress(breach)}
        >
          <AppThemeIcon materialIcon name={Icons.materialIcon.delete} size={styles.deleteSize} />
        </TouchableOpacity>
      )}
    </View>
  );
});
