/*
 * Draws one button of a header, either as an icon or as a word, with the same touch area for both.
 * The types see to it that a button has exactly one of the two faces, and that an icon comes with
 * a spoken name.
 */
import { TouchableOpacity } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import type { IconName } from "@/ui/icons/Icons";
import { NavigationHeaderLeft } from "@/ui/views/NavigationHeaderLeft";
import { getHeaderFontIconSize } from "@/utils/icons";

/** An icon of Material Icons, which needs a spoken name, or a word. */
type Face =
  | { icon: IconName; text?: undefined; accessibilityLabel: string }
  | { text: string; icon?: undefined; accessibilityLabel?: string };

export type HeaderButtonProps = Face & {
  onPress: () => unknown;
  accessibilityHint?: string;
  bold?: boolean;
  disabled?: boolean;
  testID?: string;
};

/** Of everything in a header that is tapped. */
export const headerTouchable = {
  marginHorizontal: 2,
  minWidth: 44,
  minHeight: 44,
  alignItems: "center",
  justifyContent: "center",
} as const;
const dimmed = { opacity: 0.5 };

/**
 * Icon, text and weight are taken out, and the rest goes to the touchable as it is. Role and style
 * come after the spread, so a caller can't replace them. `disabled` stays in the rest, because it
 * has to block the tap as well as dim the button.
 */
export const HeaderButton = ({ icon, text, bold, ...button }: HeaderButtonProps) => (
  <TouchableOpacity
    {...button}
    accessibilityRole={AppAccessibilityRole.button}
    style={[headerTouchable, button.disabled && dimmed]}
  >
    {icon ? (
      <NavigationHeaderLeft name={icon} />
    ) : (
      <Text
        navigationHeader
        bold={bold}
        numberOfLines={1}
        maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.small}
        style={{ fontSize: getHeaderFontIconSize(true) }}
      >
        {text}
      </Text>
    )}
  </TouchableOpacity>
);
