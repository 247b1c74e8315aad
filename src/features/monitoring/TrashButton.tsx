/*
 * Draws a centred trash can as a field's button, with fixed icon and accessibility texts.
 */
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { FieldButton, type FieldButtonProps } from "@/ui/form/FieldButton";
import { Icons } from "@/ui/icons/Icons";

/**
 * The fixed props follow the spread, so they win over the caller's.
 */
export const TrashButton = (props: Pick<FieldButtonProps, "size" | "onPress">) => (
  <FieldButton
    {...props}
    isCentred
    materialCommunityIcon
    name={Icons.materialCommunityIcon.trashCan}
    accessibilityLabel={AccessibilityConstants.Common.deleteIconLabel}
    accessibilityHint={AccessibilityConstants.Vault.deleteIconHint}
  />
);
