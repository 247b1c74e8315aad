/*
 * Draws a tappable icon for the end of a row, with a ready-made trash can built on it. RowButton
 * keeps the accessibility texts and the press handler for the touchable and passes all other props
 * to the icon.
 */
import { TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { AppThemeIcon, type AppThemeIconProps } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";

interface RowButtonProps extends AppThemeIconProps {
  /**
   * Called without arguments, so the press event doesn't reach it. The result is ignored, which
   * lets async handlers fit.
   */
  onPress: () => unknown;
}

/**
 * Keeps the touch area at its least size even around a small icon, which sits at the right edge.
 */
const touchable = {
  minWidth: leastTouchSize,
  minHeight: leastTouchSize,
  alignItems: "flex-end",
  justifyContent: "center",
} as const;

/** An icon at the right end of a watched value. */
export const RowButton = ({ accessibilityLabel, accessibilityHint, onPress, ...icon }: RowButtonProps) => (
  <TouchableOpacity
    accessibilityRole={AppAccessibilityRole.imageButton}
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={accessibilityHint}
    style={touchable}
    onPress={() => onPress()}
  >
    <AppThemeIcon {...icon} />
  </TouchableOpacity>
);

/**
 * The caller chooses size and handler; the icon and its texts are fixed.
 */
export const TrashButton = (props: Pick<RowButtonProps, "size" | "onPress">) => (
  <RowButton
    {...props}
    materialCommunityIcon
    name={Icons.materialCommunityIcon.trashCan}
    accessibilityLabel={AccessibilityConstants.Common.deleteIconLabel}
    accessibilityHint={AccessibilityConstants.Vault.deleteIconHint}
  />
);
