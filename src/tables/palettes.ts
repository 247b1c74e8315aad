import { Colors } from "./Colors";

type ColorName = keyof typeof Colors;

/** Each palette's colour and the colour of a text on it, first in light mode, then in dark mode. */
const table = {
  defaultPalette: ["transparent", "black", "transparent", "white"],
  buttonPrimary: ["vqDarkBlue", "white", "vqBlue", "black"],
  buttonSecondary: ["white", "vqBlue", "black", "white"],
  dashboardScreenBackground: ["gray200", "black", "black", "white"],
  navigationHeader: ["black", "white", "gray700", "white"],
  link: ["white", "vqDarkBlue", "black", "darkModeLinkBlue"],
  linkButton: ["white", "vqDarkBlue", "black", "white"],
  placeholders: ["gray400", "gray400", "gray600", "gray600"],
  screenBackground: ["white", "black", "black", "white"],
  sectionBackground: ["gray200", "black", "gray700", "white"],
  sectionSecondaryBackground: ["vqLightBlue", "black", "gray700", "white"],
  dashboardSectionBackground: ["white", "black", "gray700", "white"],
  sectionHeaderTitle: ["vqDarkBlue", "vqDarkBlue", "vqBlue", "vqBlue"],
  sectionTitle: ["white", "black", "white", "white"],
  outline: ["vqDarkBlue", "vqDarkBlue", "gray500", "white"],
  redPalette: ["lightModeRed", "lightModeRed", "darkModeRed", "darkModeRed"],
  greenPalette: ["lightModeGreen", "lightModeGreen", "darkModeGreen", "darkModeGreen"],
  orangePalette: ["lightModeOrange", "lightModeOrange", "darkModeOrange", "darkModeOrange"],
  opacityPalette: ["modalOpacity", "transparent", "modalOpacityDark", "transparent"],
  oppositePalette: ["black", "white", "white", "black"],
  subTabTitle: ["gray600", "gray600", "gray300", "gray300"],
  alertFooterBackground: ["vqLightBlue", "vqLightBlue", "gray700", "gray700"],
  bottomTabText: ["black", "gray300", "gray700", "gray300"],
  modalBackground: ["gray700", "white", "black", "white"],
} as const satisfies Record<string, readonly [ColorName, ColorName, ColorName, ColorName]>;

export type PaletteName = keyof typeof table;
export type PaletteFlag = Exclude<PaletteName, "defaultPalette">;
/** What a themed component takes among its properties to choose its colours. */
export type PaletteFlags = { [Flag in PaletteFlag]?: boolean };

export interface PaletteColor {
  color: string;
  fontColor: string;
}

/** The variants are equal: a palette has one colour in each mode. A stored theme holds all three. */
export interface Palette {
  base: PaletteColor;
  light: PaletteColor;
  dark: PaletteColor;
}

export type PaletteSet = { mode: string } & Record<PaletteName, Palette>;

export interface Theme {
  palettes: PaletteSet[];
}

function paletteSet(mode: "light" | "dark"): PaletteSet {
  const first = mode === "light" ? 0 : 2;
  const palettes = Object.entries(table).map(([name, colors]) => {
    const variant = { color: Colors[colors[first]], fontColor: Colors[colors[first + 1] as ColorName] };
    return [name, { base: variant, light: variant, dark: variant }];
  });
  return { mode, ...(Object.fromEntries(palettes) as Record<PaletteName, Palette>) };
}

export const DefaultTheme: Theme = { palettes: [paletteSet("light"), paletteSet("dark")] };
