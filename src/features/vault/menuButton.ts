import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import type { HeaderButtonProps } from "@/ui/headers/HeaderButton";
import { Icons } from "@/ui/icons/Icons";

/** The three dots in the header of a stored item. */
export const menuButton = (onPress: () => unknown): HeaderButtonProps => ({
  icon: Icons.materialIcon.moreHoriz,
  accessibilityLabel: AccessibilityConstants.Common.menuIconLabel,
  accessibilityHint: AccessibilityConstants.Vault.menuIconHint,
  onPress,
});
