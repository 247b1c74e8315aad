/*
 * Provides the theme and the mode to the components below. The mode starts as the system's and
 * changes only through the appearance listener, which also passes it on to ThemeStore. The setters
 * write to the store, and nothing here reads it back.
 */
import { createContext, type PropsWithChildren, useEffect, useLayoutEffect, useMemo, useState } from "react";
import { appearance } from "@/platform/appearance";
import { inBackground } from "@/screen/inBackground";
import { ThemeStore } from "@/stores/ThemeStore";
import { DefaultTheme, type Theme } from "@/tables/palettes";
import { loadFonts } from "./loadFonts";

export interface ThemeContextProperties {
  theme: Theme;
  mode: "light" | "dark";
  /** Stores the mode; what is shown keeps following the system. */
  setMode: (mode: string) => Promise<void>;
  /** Stores the theme; what is shown stays. */
  setTheme: (theme: Theme) => Promise<void>;
}

const setMode = (mode: string) => ThemeStore.mode.set(mode);
const setTheme = (theme: Theme) => ThemeStore.theme.set(theme);
/**
 * Whatever isn't "dark", including no preference, counts as light.
 */
const systemMode = (): "light" | "dark" => (appearance.colorScheme() === "dark" ? "dark" : "light");

export const ThemeContext = createContext<ThemeContextProperties>({
  theme: DefaultTheme,
  mode: "light",
  setMode,
  setTheme,
});

export function ThemeProvider({ children }: PropsWithChildren) {
  const [mode, showMode] = useState(systemMode);
  // A layout effect, so that the fonts are declared before the first paint.
  useLayoutEffect(loadFonts, []);
  useEffect(
    () =>
      appearance.onChange((scheme) => {
        // Set at once, for readers that can't wait for the stored value.
        ThemeStore.currentMode = scheme ?? "light";
        showMode(systemMode());
        inBackground(setMode(ThemeStore.currentMode));
      }),
    [],
  );
  // Kept until the mode changes, so that other redraws of the provider don't redraw its readers.
  const context = useMemo(() => ({ theme: DefaultTheme, mode, setMode, setTheme }), [mode]);
  return <ThemeContext value={context}>{children}</ThemeContext>;
}
