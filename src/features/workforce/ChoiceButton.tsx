/*
 * Draws a touchable row with an optional caption, the current choice and an icon. The props that
 * aren't part of the content go to the TouchableOpacity as they are; role and style are set after
 * them and therefore win.
 */
import { TouchableOpacity } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import { workforceStyles } from "./workforceStyles";

interface ChoiceButtonProps {
  /** What is chosen now. */
  text: string;
  /**
   * Stands directly before the text with no space added, so a separator has to be part of the
   * caption.
   */
  caption?: string;
  /** Takes the place of the arrow. */
  sorts?: boolean;
  accessibilityHint: string;
  testID: string;
  /**
   * Opening the choices is left to the caller, as the button holds no state.
   */
  onPress: () => void;
}

/** Opens the choices of a filter, an order or a period. */
export function ChoiceButton({ text, caption, sorts, ...button }: ChoiceButtonProps) {
  const styles = useStyles(workforceStyles);
  const { sort, keyboardArrowDown } = Icons.materialIcon;
  return (
    <TouchableOpacity {...button} accessibilityRole={AppAccessibilityRole.button} style={styles.control}>
      <Text subTabTitle style={styles.body}>
        {caption}
        <Text semiBold link>
          {text}
        </Text>
      </Text>
      <AppThemeIcon
        materialIcon
        overrideIconColor
        link
        name={sorts ? sort : keyboardArrowDown}
        size={getIconSize(22, 30)}
      />
    </TouchableOpacity>
  );
}
