/*
 * Turns the flags on a component into its background, font, border and shadow colours. getPalette
 * finds the palette set for the mode, and the colour functions then look for the first carried
 * flag in their own list. If there is none, they fall back on the set's default palette. The order
 * of the lists is therefore the rule of precedence, and moving an entry can change colours
 * wherever flags are combined.
 */
import type { PaletteColor, PaletteFlag, PaletteName, PaletteSet, Theme } from "@/tables/palettes";

/** In each list the first flag that a component carries wins, whatever order the component names them in. */
const commonFlags: PaletteFlag[] = [
  "sectionBackground",
  "sectionHeaderTitle",
  "redPalette",
  "greenPalette",
  "orangePalette",
  "placeholders",
  "subTabTitle",
  "outline",
];

/**
 * Two of the common flags are also listed here by themselves, and the earlier place decides:
 * `sectionBackground` thus beats `opacityPalette`.
 */
const colorFlags: PaletteFlag[] = [
  "buttonPrimary",
  "buttonSecondary",
  "dashboardScreenBackground",
  "navigationHeader",
  "link",
  "linkButton",
  "screenBackground",
  "sectionBackground",
  "sectionSecondaryBackground",
  "dashboardSectionBackground",
  "sectionTitle",
  "opacityPalette",
  "oppositePalette",
  "subTabTitle",
  "alertFooterBackground",
  "bottomTabText",
  "modalBackground",
  ...commonFlags,
];

/**
 * An order of its own: `placeholders` comes before the section backgrounds, so a placeholder keeps
 * its font colour on them. `opacityPalette` is absent, so it has no say in the font.
 */
const fontColorFlags: PaletteFlag[] = [
  "buttonPrimary",
  "buttonSecondary",
  "dashboardScreenBackground",
  "navigationHeader",
  "link",
  "linkButton",
  "placeholders",
  "screenBackground",
  "sectionBackground",
  "sectionSecondaryBackground",
  "sectionHeaderTitle",
  "sectionTitle",
  "redPalette",
  "greenPalette",
  "orangePalette",
  "oppositePalette",
  "subTabTitle",
  "alertFooterBackground",
  "bottomTabText",
  "modalBackground",
  "outline",
];

/** A component's whole properties: what isn't a flag is ignored. */
type Flags = object;

/** The palettes of the mode in force. */
export function getPalette(context: { theme?: Theme; mode: string } | undefined): PaletteSet {
  if (!context) throw new Error("Cannot find theme context");
  if (!context.theme) throw new Error("Cannot find theme");
  if (!context.theme.palettes) throw new Error("Cannot find theme palettes");
  const mode = context.mode.toLowerCase();
  // Both sides are in lower case, so "Dark" finds the set for "dark".
  const palette = context.theme.palettes.find((set) => set.mode.toLowerCase() === mode);
  if (!palette) throw new Error(`Failed to get palette for mode: ${context.mode}`);
  return palette;
}

/**
 * A set whose mode is neither "light" nor "dark" uses the base variant of each palette.
 */
function variantOf(palette: PaletteSet, name: PaletteName): PaletteColor {
  const { mode } = palette;
  return palette[name][mode === "light" || mode === "dark" ? mode : "base"];
}

function firstOf(order: PaletteFlag[], palette: PaletteSet, flags: Flags): PaletteColor | undefined {
  const carried = flags as { [Flag in PaletteFlag]?: unknown };
  // A flag must be truthy to count: `redPalette: false` is passed over and a later `greenPalette:
  // true` wins.
  const flag = order.find((name) => carried[name]);
  return flag && variantOf(palette, flag);
}

/**
 * Unlike variantOf this has no base: every mode but "light" gets the dark default.
 */
const defaultOf = ({ mode, defaultPalette }: PaletteSet) => defaultPalette[mode === "light" ? "light" : "dark"];

/** The background colour. */
export const getColor = (palette: PaletteSet, flags: Flags) =>
  (firstOf(colorFlags, palette, flags) ?? defaultOf(palette)).color;

export const getFontColor = (palette: PaletteSet, flags: Flags) =>
  (firstOf(fontColorFlags, palette, flags) ?? defaultOf(palette)).fontColor;

const getColorFromCommonPalette = (palette: PaletteSet, flags: Flags) =>
  firstOf(commonFlags, palette, flags)?.color ?? "";

/**
 * Only the common flags colour a border; with `buttonPrimary` alone it takes the default palette's
 * background colour.
 */
export const getBorderColor = (palette: PaletteSet, flags: Flags) =>
  getColorFromCommonPalette(palette, flags) || defaultOf(palette).color;

/**
 * `oppositePalette` is the only flag that changes a shadow.
 */
export const getShadowColor = (palette: PaletteSet, flags: Flags) =>
  (firstOf(["oppositePalette"], palette, flags) ?? defaultOf(palette)).color;
