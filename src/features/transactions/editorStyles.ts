import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

/** Of the two pages with one field: an account's nickname and a limit. */
export function editorStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  return {
    container: CommonStyles(orientation).getContainerStyle(isLandscape ? 30 : 15),
    fact: { rowGap: 5, marginBottom: scaleY(20) },
    text: { fontSize: scaleFont(isLandscape ? 18 : 14) },
  };
}
