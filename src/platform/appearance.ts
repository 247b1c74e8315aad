import { Appearance, useColorScheme } from "react-native";
import type { Unsubscribe } from "./listeners";

export type ColorScheme = "light" | "dark" | null;

const known = (scheme: string | null | undefined): ColorScheme =>
  scheme === "light" || scheme === "dark" ? scheme : null;

/** The system's choice of light or dark, null when it has none. */
export const appearance = {
  colorScheme: (): ColorScheme => known(Appearance.getColorScheme()),

  onChange(listener: (scheme: ColorScheme) => void): Unsubscribe {
    const subscription = Appearance.addChangeListener(({ colorScheme }) => listener(known(colorScheme)));
    return () => subscription.remove();
  },

  useColorScheme: (): ColorScheme => known(useColorScheme()),
};
