/*
 * Sizes the exposures list for the current orientation: the section title starts from 14 in
 * landscape and 11 in portrait before scaling, the other sizes from one base.
 */
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const breachExposuresStyles = ({
  isLandscape,
  pageMargin,
  scaleY,
  scaleFont,
}: OrientationContextProperties) => ({
  list: { paddingVertical: scaleY(10), paddingHorizontal: pageMargin },
  sectionHead: { marginTop: scaleY(10) },
  header: { fontSize: scaleFont(isLandscape ? 14 : 11) },
  description: { fontSize: scaleFont(12), marginVertical: scaleY(10) },
  sectionEnd: { marginBottom: scaleY(10) },
});
