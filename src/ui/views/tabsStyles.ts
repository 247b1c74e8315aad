/*
 * Builds the styles of a tab bar and its badges from the orientation, which sets the spacing, and
 * the theme, which sets some of the colours. Each active style holds only a colour, so it needs
 * its base style beneath it.
 */
import { Colors } from "@/tables/Colors";
import { Fonts } from "@/ui/theme/fonts";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export const tabsStyles = (
  { isLandscape, scaleX, scaleY, scaleFont }: OrientationContextProperties,
  { mode }: ThemeContextProperties,
) => {
  // Every mode other than "light" gets the dark colours.
  const isLight = mode === "light";
  // Landscape saves height: the vertical padding of a tab drops from scaleY(5) to scaleY(2), while
  // the minimum height of 44 stays.
  return {
    tabsContainerStyle: { flexDirection: "row", backgroundColor: isLight ? Colors.gray300 : Colors.gray600 },
    tabStyle: {
      flex: 1,
      minHeight: 44,
      borderWidth: 1,
      borderColor: Colors.lightModeBlue,
      alignItems: "center",
      justifyContent: "center",
      paddingVertical: scaleY(isLandscape ? 2 : 5),
    },
    activeTabStyle: { backgroundColor: isLight ? Colors.gray500 : Colors.gray700 },
    tabTextStyle: { color: isLight ? Colors.gray500 : Colors.white },
    activeTabTextStyle: { color: Colors.white },
    tabBadgeContainerStyle: {
      borderRadius: 20,
      backgroundColor: Colors.lightModeRed,
      paddingHorizontal: scaleX(isLandscape ? 2 : 5),
      marginLeft: scaleX(isLandscape ? 2 : 5),
      marginBottom: scaleY(isLandscape ? 2 : 3),
    },
    activeTabBadgeContainerStyle: { backgroundColor: Colors.white },
    tabBadgeStyle: { color: Colors.white, fontSize: scaleFont(11), fontFamily: Fonts.OpenSansBold },
    activeTabBadgeStyle: { color: Colors.black },
  } as const;
};
