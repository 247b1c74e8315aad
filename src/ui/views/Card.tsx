/*
 * Draws a rounded box in the theme's section colour around its children. With `onPress` the box is
 * a touchable button, without it a plain view; both take the same labels, test ID and styles.
 */
import type { PropsWithChildren } from "react";
import { type StyleProp, TouchableOpacity, View, type ViewProps, type ViewStyle } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { getColor, getPalette } from "@/ui/theme/getPalette";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";
import { useStyles } from "@/ui/theme/useStyles";

export interface CardProps
  extends PropsWithChildren,
    Pick<ViewProps, "accessible" | "accessibilityLabel" | "accessibilityHint" | "testID"> {
  /** Makes the whole card one button. */
  onPress?: () => void;
  /**
   * Comes after the card's own style, so it can replace the padding, radius or background.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Takes nothing from the box around it. */
  override?: boolean;
}

/**
 * Width-scaled padding applies to all four sides.
 */
const cardStyle = ({ scaleX }: OrientationContextProperties, theme: ThemeContextProperties) => ({
  backgroundColor: getColor(getPalette(theme), { sectionBackground: true }),
  borderRadius: 10,
  padding: scaleX(15),
});

/** What belongs together on a page. It hands nothing down to its children. */
export function Card({ onPress, containerStyle, children, ...props }: CardProps) {
  const { accessible, accessibilityLabel, accessibilityHint, testID } = props;
  // Leaves `accessible` out: just the plain view takes it, as a touchable is accessible by
  // default.
  const box = { accessibilityLabel, accessibilityHint, testID, style: [useStyles(cardStyle), containerStyle] };
  // The press event stops here: `onPress` is called without arguments, so a handler with optional
  // parameters doesn't receive it.
  return onPress ? (
    <TouchableOpacity
      {...box}
      activeOpacity={0.6}
      accessibilityRole={AppAccessibilityRole.button}
      onPress={() => onPress()}
    >
      {children}
    </TouchableOpacity>
  ) : (
    <View {...box} accessible={accessible}>
      {children}
    </View>
  );
}
