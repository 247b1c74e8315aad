import { MessageConstants } from "@/i18n/MessageConstants";
import { isRisk, type MobileScanRecord } from "@/stores/mobileScan";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { getIconSize } from "@/utils/icons";

/** Whether a check found a risk, for the eye and for a screen reader. */
export function RiskMark({ record }: { record: MobileScanRecord }) {
  const isFound = isRisk(record);
  const { exclamationThick, checkBold } = Icons.materialCommunityIcon;
  const { failStatus, successStatus } = MessageConstants.htgScan;
  return (
    <AppThemeIcon
      materialCommunityIcon
      overrideIconColor
      redPalette={isFound}
      greenPalette={!isFound}
      name={isFound ? exclamationThick : checkBold}
      size={getIconSize(22, 30)}
      accessibilityRole="image"
      accessibilityLabel={isFound ? failStatus : successStatus}
    />
  );
}
