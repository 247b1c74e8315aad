import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import type { IconName } from "@/ui/icons/Icons";
import { getHeaderFontIconSize } from "@/utils/icons";

/** An icon of Material Icons, white as the bar needs it. */
export const NavigationHeaderLeft = ({ name }: { name: IconName }) => (
  <AppThemeIcon materialIcon headerIcon name={name} size={getHeaderFontIconSize(false)} />
);
