/*
 * Picks the drawing for a tab by comparing its label with the drawer's texts in the current
 * language, and colours it from the theme and the palette flags. A label that matches none of them
 * gets an empty `View`.
 */
import { useContext } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PaletteFlags } from "@/tables/palettes";
import { View } from "@/ui/base/View";
import { AlertSvg } from "@/ui/icons/AlertSvg";
import { CreditSvg } from "@/ui/icons/CreditSvg";
import { HomeSvg } from "@/ui/icons/HomeSvg";
import { SupportActiveSvg } from "@/ui/icons/SupportActiveSvg";
import { SupportSvg } from "@/ui/icons/SupportSvg";
import { VaultSvg } from "@/ui/icons/VaultSvg";
import { getFontColor, getPalette } from "@/ui/theme/getPalette";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { getIconSize } from "@/utils/icons";

interface TabIconProps extends PaletteFlags {
  /** The tab's label: the drawing is found by it. */
  iconName: string;
  focused: boolean;
}

/**
 * The flags are used twice: for the drawing's colour and on the `View` around it.
 */
export function TabIcon({ iconName, focused, ...flags }: TabIconProps) {
  const colour = getFontColor(getPalette(useContext(ThemeContext)), flags);
  const size = getIconSize(18);
  return (
    <View {...flags} noBackground enforceChildProperties>
      {drawingOf(iconName, focused, colour, { width: size, height: size })}
    </View>
  );
}

/**
 * The texts are read at each call, so a change of language is followed as long as label and
 * `drawer` change together.
 */
function drawingOf(iconName: string, focused: boolean, colour: string, size: { width: number; height: number }) {
  const { drawer } = MessageConstants;
  const label = iconName.toLowerCase();
  // Filled when focused, otherwise an outline in the same colour.
  const outlined = { ...size, fill: focused ? colour : "none", stroke: focused ? "none" : colour };
  switch (label) {
    case drawer.home.toLowerCase():
      return <HomeSvg {...outlined} />;
    case drawer.alerts.toLowerCase():
      // This one is filled in both states, so only its colour can tell them apart.
      return <AlertSvg {...size} fill={colour} stroke={colour} />;
    case drawer.vault.toLowerCase():
      return <VaultSvg {...outlined} />;
    case drawer.credit.toLowerCase():
      return <CreditSvg {...outlined} />;
    case drawer.support.toLowerCase():
      // Two separate drawings, and neither is given the colour.
      return focused ? <SupportActiveSvg {...size} /> : <SupportSvg {...size} />;
    default:
      return null;
  }
}
