/*
 * Turns the mode of the theme context into two flags, of which at most one is true.
 */
import { useContext } from "react";
import { ThemeContext } from "./ThemeContext";

export function useThemeMode() {
  const { mode } = useContext(ThemeContext);
  return { isLight: mode === "light", isDark: mode === "dark" };
}
