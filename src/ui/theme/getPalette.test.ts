/*
 * Checks the colours that sets of flags give in light and dark mode, and the error for an unknown
 * mode. Each row names its flags and, for each kind of colour, the expected light and dark names
 * in Colors.
 */
import { Colors } from "@/tables/Colors";
import { DefaultTheme, type PaletteFlags } from "@/tables/palettes";
import { getBorderColor, getColor, getFontColor, getPalette, getShadowColor } from "./getPalette";

const light = getPalette({ theme: DefaultTheme, mode: "light" });
/**
 * The capital letter shows that the mode is found whatever its case.
 */
const dark = getPalette({ theme: DefaultTheme, mode: "Dark" });

// The kinds have lists of their own. With `outline` and `buttonPrimary` the background follows the
// button, but the border follows the outline, as buttons aren't in its list. With `placeholders`
// and `sectionBackground` the background takes the section's colour and the font the
// placeholder's. A flag set to false counts as absent.
test.each<[PaletteFlags, Record<string, (string | undefined)[]>]>([
  [{}, { back: ["transparent", "transparent"], font: ["black", "white"], border: ["transparent", "transparent"] }],
  [{ screenBackground: true }, { back: ["white", "black"], font: ["black", "white"] }],
  // The order of the functions decides, not that of the flags.
  [
    { sectionHeaderTitle: true, screenBackground: true },
    { back: ["white", "black"], font: ["black", "white"] },
  ],
  [
    { placeholders: true, sectionBackground: true },
    { back: ["gray200", "gray700"], font: ["gray400", "gray600"] },
  ],
  [
    { outline: true, buttonPrimary: true },
    { back: ["vqDarkBlue", "vqBlue"], border: ["vqDarkBlue", "gray500"] },
  ],
  [{ outline: true }, { back: ["vqDarkBlue", "gray500"], font: ["vqDarkBlue", "white"] }],
  // A text on a dimmed screen stays visible.
  [{ opacityPalette: true }, { back: ["modalOpacity", "modalOpacityDark"], font: ["black", "white"] }],
  [{ oppositePalette: true }, { shadow: ["black", "white"], border: ["transparent", "transparent"] }],
  [{ redPalette: false, greenPalette: true }, { font: ["lightModeGreen", "darkModeGreen"] }],
])("%j gives its colours in light and dark mode", (flags, expected) => {
  const functions = { back: getColor, font: getFontColor, border: getBorderColor, shadow: getShadowColor };
  // Only the kinds that a row names are checked.
  for (const [kind, names] of Object.entries(expected)) {
    const colorOf = functions[kind as keyof typeof functions];
    expect([colorOf(light, flags), colorOf(dark, flags)]).toEqual(names.map((name) => Colors[name as "black"]));
  }
});

test("a theme without palettes for the mode is told by name", () => {
  // The message repeats the mode as it was given, not in lower case.
  expect(() => getPalette({ theme: DefaultTheme, mode: "sepia" })).toThrow("Failed to get palette for mode: sepia");
});
