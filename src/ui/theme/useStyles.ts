import { useContext, useMemo } from "react";
import { useLanguage } from "@/screen/useLanguage";
import { OrientationContext, type OrientationContextProperties } from "./OrientationContext";
import { ThemeContext, type ThemeContextProperties } from "./ThemeContext";

/**
 * A component's styles, the same object until the window, the mode or the language changes. Then the component redraws,
 * so its texts follow too.
 */
export function useStyles<Styles>(
  factory: (orientation: OrientationContextProperties, theme: ThemeContextProperties) => Styles,
) {
  const orientation = useContext(OrientationContext);
  const theme = useContext(ThemeContext);
  const language = useLanguage();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a factory may make room for the longer French words
  return useMemo(() => factory(orientation, theme), [factory, orientation, theme, language]);
}
