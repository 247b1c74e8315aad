/*
 * Picks the drawing for a tab from its label and colours it from the palette in force. TabIcon
 * reads the theme, takes the font colour for the flags it was given, and hands both colour and
 * size to drawingOf, which compares labels without regard to case.
 */
import { createContext, useContext } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PaletteFlags } from "@/tables/palettes";
import { getFontColor, getPalette } from "@/ui/theme/getPalette";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { getIconSize } from "@/utils/icons";
import { AlertSvg } from "./AlertSvg";
import { CreditSvg } from "./CreditSvg";
import { HomeSvg } from "./HomeSvg";
import { SupportActiveSvg } from "./SupportActiveSvg";
import { SupportSvg } from "./SupportSvg";
import { VaultSvg } from "./VaultSvg";

/** The label of the tab that a page belongs to. The pages of the drawer belong to none. */
export const TabLabelContext = createContext("");

interface TabIconProps extends PaletteFlags {
  /** The tab's label: the drawing is found by it. */
  iconName: string;
  focused: boolean;
  iconSize?: number;
}

/**
 * The remaining props are the palette flags; they decide the colour alone and never reach the
 * drawing.
 */
export function TabIcon({ iconName, focused, iconSize: size = getIconSize(18), ...flags }: TabIconProps) {
  const colour = getFontColor(getPalette(useContext(ThemeContext)), flags);
  return drawingOf(iconName, focused, colour, { width: size, height: size });
}

function drawingOf(iconName: string, focused: boolean, colour: string, size: { width: number; height: number }) {
  const { drawer } = MessageConstants;
  const label = iconName.toLowerCase();
  // Focus swaps fill and stroke: a focused icon is a solid shape without a line, an unfocused one
  // a line without filling.
  const outlined = { ...size, fill: focused ? colour : "none", stroke: focused ? "none" : colour };
  switch (label) {
    case drawer.home.toLowerCase():
      return <HomeSvg {...outlined} />;
    case drawer.alerts.toLowerCase():
      // Filled and stroked alike in both states, so focus alone doesn't change this drawing.
      return <AlertSvg {...size} fill={colour} stroke={colour} />;
    case drawer.vault.toLowerCase():
      return <VaultSvg {...outlined} />;
    case drawer.credit.toLowerCase():
      return <CreditSvg {...outlined} />;
    case drawer.support.toLowerCase():
      // These two bring their own colours, so the palette's colour is left out.
      return focused ? <SupportActiveSvg {...size} /> : <SupportSvg {...size} />;
    // A label that matches no tab draws nothing.
    default:
      return null;
  }
}
