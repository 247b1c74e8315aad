/*
 * Turns a button's flags into one flat style for its box. The layers are merged in order, so a
 * later one wins wherever two set the same key: first the defaults, then the disabled colour, the
 * shape, the margins and alignment, the outline, and the caller's `containerStyle` at the end.
 * Moving a layer therefore changes which flag wins.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { os } from "@/platform/os";
import { Colors } from "@/tables/Colors";
import type { PaletteFlags } from "@/tables/palettes";
import { getBorderColor, getColor, getPalette } from "@/ui/theme/getPalette";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export interface ButtonShape extends PaletteFlags {
  disabled?: boolean;
  noTopMargin?: boolean;
  noCenter?: boolean;
  noPadding?: boolean;
  noExternalMargin?: boolean;
  noMargin?: boolean;
  transparent?: boolean;
  singleLine?: boolean;
  alertSecondary?: boolean;
  center?: boolean;
  flexStart?: boolean;
  flexEnd?: boolean;
  block?: boolean;
  shadow?: boolean;
  rounded?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Keeps large texts off the edges; a text of the usual size has more room than this. */
const paddingVertical = 5;

/** The first shape that applies. The colour of a disabled button gives way to that of its shape. */
function shapeOf(button: ButtonShape, scaleX: (length: number) => number): ViewStyle {
  // Comes first, so a button that is also primary or outlined still gets this shape, and its
  // background covers the disabled grey.
  if (button.transparent) {
    const { transparent } = Colors;
    return { backgroundColor: transparent, borderWidth: 1, borderColor: transparent, padding: 4, margin: 2 };
  }
  // Sets no background, so the palette's colour shows, or the grey when disabled.
  if (button.buttonPrimary)
    return { borderRadius: 10, paddingVertical, ...(!button.noExternalMargin && { margin: 10 }) };
  // Not reached by a button that is also primary: that one keeps the least width of 100, though
  // the outline's border is still added later.
  if (button.outline) return { minWidth: scaleX(120), margin: 10, borderRadius: 10, paddingVertical };
  if (button.singleLine) return { backgroundColor: Colors.transparent };
  return { borderRadius: 8, margin: 10, padding: 4 };
}

export function buttonStyle(
  { scaleX, scaleY }: OrientationContextProperties,
  theme: ThemeContextProperties,
  button: ButtonShape,
): ViewStyle {
  const palette = getPalette(theme);
  const isLight = theme.mode === "light";
  const isIOS = os === "ios";
  const { outline, noMargin } = button;
  // `margin` and `marginTop` are separate keys here: a shape's margin of 10 leaves the default top
  // margin of 25 or 30 standing, which is why `noMargin` has to reset both. Of the alignments the
  // last one set wins, `block` before `flexEnd`, `flexStart` and `center`.
  const { margin, padding, ...others } = StyleSheet.flatten<ViewStyle>([
    {
      marginTop: button.noTopMargin ? 0 : scaleY(isIOS ? 25 : 30),
      minWidth: scaleX(100),
      minHeight: scaleY(isIOS ? 30 : 40),
      justifyContent: "center",
      backgroundColor: getColor(palette, button),
    },
    !button.noCenter && { alignItems: "center" },
    !button.noPadding && { paddingLeft: scaleX(10), paddingRight: scaleX(10) },
    button.disabled && { backgroundColor: isLight ? Colors.gray600 : Colors.gray300 },
    shapeOf(button, scaleX),
    button.center && { alignSelf: "center" },
    noMargin && { margin: 0, marginTop: 0 },
    button.flexStart && { alignSelf: "flex-start" },
    button.flexEnd && { alignSelf: "flex-end" },
    button.shadow &&
      !outline &&
      !button.transparent && {
        shadowOffset: { width: scaleX(1.5), height: scaleY(1.5) },
        shadowColor: Colors.black,
        shadowOpacity: 0.6,
        shadowRadius: 1,
        elevation: 5,
      },
    button.block && { alignSelf: "stretch" },
    outline && { borderWidth: 1, borderColor: getBorderColor(palette, button), backgroundColor: Colors.transparent },
    outline && button.alertSecondary && { backgroundColor: isLight ? Colors.white : Colors.gray700 },
    button.rounded && { borderRadius: 8 },
    button.containerStyle,
  ]);
  // On phones a side's own margin always counts, in a browser whatever comes last.
  return { margin, padding, ...others };
}
