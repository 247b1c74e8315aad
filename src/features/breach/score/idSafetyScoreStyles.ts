/*
 * Builds the styles of the score page from the orientation, the theme, the window's size and the
 * kind of device. `text` and `card` are bases that other styles spread first and then override.
 * `diameter` is a plain number among the styles: the gauge takes it as its size, and the scale
 * below it as its greatest width, so that the two line up.
 */
import { windowSize } from "@/platform/windowSize";
import { DeviceStore } from "@/stores/DeviceStore";
import { CommonStyles } from "@/ui/base/commonStyles";
import { getBorderColor, getPalette } from "@/ui/theme/getPalette";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export const idSafetyScoreStyles = (orientation: OrientationContextProperties, theme: ThemeContextProperties) => {
  const { isLandscape, pageMargin, scaleX, scaleY, scaleFont } = orientation;
  const isTablet = DeviceStore.isTablet();
  // Read anew on each call, as the size changes when the device is turned. A window of 400 by 800
  // gives a diameter of 400; sideways, at 800 by 400, it gives 240.
  const { width, height } = windowSize.current();
  // Sideways a gauge as wide as the window would be higher than the tab.
  const diameter = isLandscape ? height * 0.6 : width;
  const text = { fontSize: scaleFont(16) };
  const card = {
    ...CommonStyles(orientation).getCreditContainerStyle(20),
    borderWidth: 0.5,
    borderColor: getBorderColor(getPalette(theme), { placeholders: true }),
    marginHorizontal: pageMargin,
    marginBottom: scaleY(15),
  };
  // `as const` keeps values such as "row" and "center" as literal types, which React Native's
  // style types ask for.
  return {
    page: { flexGrow: 1, paddingVertical: scaleY(10) },
    text,
    card,
    scoreCard: { ...card, paddingTop: scaleY(5) },
    title: { ...text, flexShrink: 1 },
    diameter,
    score: { fontSize: scaleFont(isLandscape ? 60 : 50) },
    scale: {
      flexDirection: "row",
      alignSelf: "center",
      width: "100%",
      maxWidth: diameter,
      columnGap: scaleX(5),
      marginTop: scaleY(5),
    },
    /** As wide at both ends, so that the category stands in the middle. */
    scaleEnd: { fontSize: scaleFont(isTablet ? 18 : 16), minWidth: "11%", textAlign: "center" },
    category: { fontSize: scaleFont(isTablet ? 20 : 16), flex: 1, textAlign: "center" },
    factorsHeading: { ...text, marginHorizontal: pageMargin, marginVertical: scaleY(10) },
    factorCard: { ...card, paddingVertical: scaleY(10), paddingHorizontal: scaleX(15), rowGap: scaleY(5) },
    risksCard: { ...card, rowGap: scaleY(10) },
    risk: { flexDirection: "row" },
    riskName: { flex: 1 },
  } as const;
};
