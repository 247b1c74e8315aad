/*
 * Builds the common styles from the orientation, as a plain object that a page's own style
 * function can spread and add to, as businessGetStartedStyle does. A change here therefore reaches
 * all pages that spread it.
 */
import { creditStyleHelpers } from "@/features/credit/creditStyleHelpers";
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

/** The margins and text sizes of all business credit and profile pages. */
export function businessStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY } = orientation;
  const { getTextStyle, getTitleStyle } = creditStyleHelpers;
  const { getContainerStyle, getFontSizeStyle } = CommonStyles(orientation);
  // The side margin doubles in landscape, from 15 to 30, while the vertical distances go through
  // scaleY in both orientations.
  return {
    container: { ...getContainerStyle(isLandscape ? 30 : 15), paddingVertical: scaleY(15) },
    blockTitle: getTitleStyle(orientation, 20, 10),
    title: getTitleStyle(orientation, 18, 10),
    heading: getTitleStyle(orientation, 16, 10),
    paragraph: getTextStyle(orientation, 14, 5),
    body: getFontSizeStyle(14),
    label: getFontSizeStyle(12),
    row: { paddingVertical: scaleY(10) },
    block: { marginVertical: scaleY(15) },
  } as const;
}
