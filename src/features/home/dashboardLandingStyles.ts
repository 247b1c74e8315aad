/*
 * Builds the dashboard's styles from orientation and theme, so they follow a rotation or a change
 * of mode. Sizes go through the scale functions.
 */
import { getColor, getPalette } from "@/ui/theme/getPalette";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

/**
 * `sideInset` is added to the banner's padding, not its margin. `as const` keeps values such as
 * "center" literal, as React Native's style types ask for.
 */
export const dashboardLandingStyles = (
  { isLandscape, sideInset, pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties,
  theme: ThemeContextProperties,
) =>
  ({
    backgroundColor: getColor(getPalette(theme), { dashboardScreenBackground: true }),
    notice: { fontSize: scaleFont(20), textAlign: "center", marginHorizontal: pageMargin },
    banner: {
      paddingVertical: scaleY(15),
      paddingHorizontal: sideInset + scaleX(15),
      marginTop: scaleY(theme.mode === "light" ? 1 : 2),
    },
    bannerTitle: { fontSize: scaleFont(18), textAlign: "left" },
    bannerText: { fontSize: scaleFont(14), textAlign: "left" },
    // The link brings the room for a finger with it, above and below its text.
    dismissLink: { marginBottom: -scaleY(10) },
    dismissText: { fontSize: scaleFont(isLandscape ? 18 : 14) },
  }) as const;
