import { useContext } from "react";
import { type StyleProp, type TextStyle, TouchableOpacity, type TouchableOpacityProps } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { type ButtonShape, buttonStyle } from "./buttonStyle";
import { type FontFlags, Text } from "./Text";

export interface ButtonProps extends Omit<TouchableOpacityProps, "disabled" | "children">, ButtonShape, FontFlags {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  /** 0 lets the captions grow with the system's font size without limit. */
  maxFontSizeMultiplier?: number;
}

/** A touch beside a low button still counts. */
const hitSlop = { top: 10, bottom: 10 };

export function Button({ title, titleStyle, subtitle, subtitleStyle, containerStyle, ...props }: ButtonProps) {
  const { disabled = false, maxFontSizeMultiplier, style, accessibilityRole } = props;
  const shape = { ...props, containerStyle };
  const boxStyle = buttonStyle(useContext(OrientationContext), useContext(ThemeContext), shape);
  const look = { ...lookOf(props), maxFontSizeMultiplier };
  return (
    <TouchableOpacity
      hitSlop={hitSlop}
      {...props}
      style={style ?? boxStyle}
      disabled={disabled}
      accessibilityRole={accessibilityRole || AppAccessibilityRole.button}
    >
      {!!title && (
        <Text
          bold={props.bold}
          semiBold={props.semiBold}
          buttonPrimary={props.buttonPrimary}
          buttonSecondary={props.buttonSecondary}
          {...(disabled ? { maxFontSizeMultiplier } : look)}
          style={(!disabled && style) || [titleStyle, { alignContent: "center" }]}
        >
          {title}
        </Text>
      )}
      {!!subtitle && (
        <Text {...look} style={style ?? subtitleStyle}>
          {subtitle}
        </Text>
      )}
    </TouchableOpacity>
  );
}

/**
 * What the captions take over from their button: how it looks. With its handlers, name and role as well, each caption
 * would be a button of its own to a keyboard or a screen reader.
 */
function lookOf({
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  onLayout,
  onFocus,
  onBlur,
  accessible,
  accessibilityRole,
  accessibilityLabel,
  accessibilityHint,
  accessibilityState,
  accessibilityActions,
  onAccessibilityAction,
  testID,
  hitSlop,
  pressRetentionOffset,
  disabled,
  ...look
}: Omit<ButtonProps, "title">) {
  return look;
}
