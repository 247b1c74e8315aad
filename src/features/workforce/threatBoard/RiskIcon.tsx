import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { getIconSize } from "@/utils/icons";

/** A risk goes by the name of its check, which alone reads like good news: "Secure Wi-Fi". */
export function RiskIcon() {
  return (
    <AppThemeIcon materialIcon overrideIconColor redPalette name={Icons.materialIcon.warning} size={getIconSize(18)} />
  );
}
