import { TouchableOpacity } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";

interface CheckBoxProps {
  /** The caller's: a press doesn't change it. */
  isChecked: boolean;
  onValueChange: (isChecked: boolean) => void;
  /** The side of the square. The area for a finger is larger. */
  size: number;
  disabled?: boolean;
  accessibilityLabel: string;
  accessibilityHint?: string;
}

const area = { minWidth: leastTouchSize, minHeight: leastTouchSize, justifyContent: "center" } as const;
const dimmed = { opacity: 0.4 };

export function CheckBox({ isChecked, onValueChange, size, disabled, ...spoken }: CheckBoxProps) {
  const { checkboxMarked, checkboxBlankOutline } = Icons.materialCommunityIcon;
  return (
    <TouchableOpacity
      {...spoken}
      accessibilityRole={AppAccessibilityRole.checkBox}
      aria-checked={isChecked}
      disabled={disabled}
      style={[area, disabled && dimmed]}
      onPress={() => onValueChange(!isChecked)}
    >
      <AppThemeIcon
        materialCommunityIcon
        overrideIconColor
        sectionHeaderTitle
        name={isChecked ? checkboxMarked : checkboxBlankOutline}
        size={size / 0.75} // the square fills three quarters of its glyph
      />
    </TouchableOpacity>
  );
}
