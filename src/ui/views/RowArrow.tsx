/*
 * Draws a chevron in a size that depends on the device; the caller can set only its label and the
 * header look.
 */
import { DeviceStore } from "@/stores/DeviceStore";
import { AppThemeIcon, type AppThemeIconProps } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { getIconSize } from "@/utils/icons";

/**
 * Tablets get this size outright, other devices what getIconSize makes of 22 and it.
 */
const largest = 30;

/** At the end of a row that leads somewhere. */
export const RowArrow = (props: Pick<AppThemeIconProps, "accessibilityLabel" | "headerIcon">) => (
  <AppThemeIcon
    {...props}
    materialCommunityIcon
    overrideIconColor
    subTabTitle
    name={Icons.materialCommunityIcon.chevronRight}
    size={DeviceStore.isTablet() ? largest : getIconSize(22, largest)}
  />
);
