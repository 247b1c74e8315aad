import { useContext } from "react";
import { TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext } from "@/ui/theme/OrientationContext";

/** Follows a title and opens what explains it. */
export function HelpButton({ hint, onPress }: { hint: string; onPress: () => void }) {
  const { scaleX } = useContext(OrientationContext);
  return (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityLabel={AccessibilityConstants.Common.help}
      accessibilityHint={hint}
      style={{ minWidth: leastTouchSize, minHeight: leastTouchSize, justifyContent: "center", paddingLeft: scaleX(5) }}
      onPress={() => onPress()}
    >
      <AppThemeIcon materialIcon name={Icons.materialIcon.infoOutline} size={scaleX(16)} />
    </TouchableOpacity>
  );
}
