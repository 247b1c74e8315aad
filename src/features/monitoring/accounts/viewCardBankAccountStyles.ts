/*
 * Builds the styles of an account list for the current orientation, with larger text in landscape
 * (16 against 12); `as const` keeps values such as "row" literal, where they would otherwise widen
 * to string.
 */
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function viewCardBankAccountStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY } = orientation;
  const common = CommonStyles(orientation);
  return {
    container: { ...common.getContainerStyle(15), paddingTop: scaleY(1) },
    list: { paddingVertical: scaleY(5) },
    line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginTop: scaleY(10) },
    value: { ...common.getFontSizeStyle(isLandscape ? 16 : 12), width: "85%", flexShrink: 1 },
    separator: common.getSeparatorStyle(5),
  } as const;
}
