/*
 * Gives the freeze tab its sizes for the current orientation, mostly larger in landscape, with the
 * bureau rows built on the shared row style.
 */
import { creditStyleHelpers } from "@/features/credit/creditStyleHelpers";
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function creditFreezeStyle(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  // The heading and the detail text both use this; the heading adds only a bottom margin.
  const text = { fontSize: scaleFont(isLandscape ? 16 : 14), textAlign: "left" } as const;
  // In `bureau`, `flex: undefined` must follow the spread: it cancels the shared row's `flex: 1`,
  // so each row is as high as its content.
  return {
    container: CommonStyles(orientation).getContainerStyle(15),
    heading: { ...text, marginBottom: scaleY(5) },
    bureau: { ...creditStyleHelpers.getRowContainerStyle(orientation, 10), flex: undefined, alignItems: "center" },
    half: { flex: 1, alignItems: "center", paddingHorizontal: scaleX(5) },
    logo: { width: scaleX(120), height: scaleY(35) },
    buttonTitle: { fontSize: scaleFont(isLandscape ? 18 : 14), textAlign: "center" },
    detail: { marginTop: scaleY(isLandscape ? 20 : 15), paddingVertical: scaleY(10), paddingHorizontal: scaleX(15) },
    text,
    questions: { marginVertical: scaleY(isLandscape ? 10 : 15) },
  } as const;
}
