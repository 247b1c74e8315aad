import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { getHeaderFontIconSize } from "@/utils/icons";

/** An icon of Material Icons, white as the bar needs it. */
export const NavigationHeaderLeft = ({ name }: { name: string }) => (
  <AppThemeIcon materialIcon headerIcon name={name} size={getHeaderFontIconSize(false)} />
);
