import { type Ref, useContext } from "react";
import { View as PlatformView, type StyleProp, type TextStyle, type ViewProps, type ViewStyle } from "react-native";
import { Colors } from "@/tables/Colors";
import type { PaletteFlags } from "@/tables/palettes";
import { getBorderColor, getColor, getPalette, getShadowColor } from "@/ui/theme/getPalette";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { buildChildren } from "./buildChildren";
import type { FontFlags } from "./Text";

/** The flags and the `style` that a view doesn't use itself are for what lies in it. */
export interface ThemedViewProps extends Omit<ViewProps, "style">, PaletteFlags, FontFlags {
  ref?: Ref<PlatformView>;
  viewStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
  /** With `noBackground`: the flags colour the border and nothing else. */
  borderPalette?: boolean;
  noBackground?: boolean;
  whiteBackground?: boolean;
  blackBackground?: boolean;
  /** The flags colour the shadow too; its size comes from `viewStyle`. */
  shadowPalette?: boolean;
  /** Hands nothing down. */
  enforceChildProperties?: boolean;
}

export function View(props: ThemedViewProps) {
  const palette = getPalette(useContext(ThemeContext));
  const { viewStyle, style: _, enforceChildProperties, children, ...rest } = props;
  const colors: ViewStyle = {};
  if (props.borderPalette && props.noBackground) colors.borderColor = getBorderColor(palette, props);
  else if (props.whiteBackground) colors.backgroundColor = Colors.white;
  else if (props.blackBackground) colors.backgroundColor = Colors.black;
  else colors.backgroundColor = getColor(palette, props);
  if (props.shadowPalette) colors.shadowColor = getShadowColor(palette, props);
  return (
    <PlatformView {...rest} style={[colors, viewStyle]}>
      {enforceChildProperties ? children : buildChildren(props)}
    </PlatformView>
  );
}
