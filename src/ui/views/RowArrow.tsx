import { DeviceStore } from "@/stores/DeviceStore";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { getIconSize } from "@/utils/icons";

const largest = 30;

/** At the end of a row that leads somewhere. */
export const RowArrow = ({ size = 22 }: { size?: number }) => (
  <AppThemeIcon
    materialCommunityIcon
    overrideIconColor
    subTabTitle
    name={Icons.materialCommunityIcon.chevronRight}
    size={DeviceStore.isTablet() ? largest : getIconSize(size, largest)}
  />
);
