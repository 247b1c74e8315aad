import { type PropsWithChildren, useContext } from "react";
import { View as PlatformView, type StyleProp, type TextStyle, type ViewProps } from "react-native";
import type { PaletteFlags } from "@/tables/palettes";
import { getColor, getPalette } from "@/ui/theme/getPalette";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { buildChildren } from "./buildChildren";
import type { FontFlags } from "./Text";

export interface ContainerProps extends Omit<ViewProps, "style">, PaletteFlags, FontFlags {
  /** For what lies in the container, as a rule a scroll view. */
  style?: StyleProp<TextStyle>;
}

/** The box at the root of a screen. */
export function Container(props: PropsWithChildren<ContainerProps>) {
  const palette = getPalette(useContext(ThemeContext));
  return (
    <PlatformView {...props} style={{ flex: 1, backgroundColor: getColor(palette, props) }}>
      {buildChildren(props)}
    </PlatformView>
  );
}
