/*
 * Computes the style objects of a page from the orientation it is given, with larger font sizes in
 * landscape for several texts. It keeps nothing, so a change of orientation needs a new call.
 */
import { loginCommonStyles } from "@/features/signin/form/loginCommonStyles";
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function emailStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  // The constant assertions keep values such as "row" as literal types, which React Native's style
  // types ask for.
  return {
    container: { ...common.getContainerStyle(20), flexGrow: 1 } as const,
    errorText: loginCommonStyles.getErrorTextStyle(orientation, isLandscape ? 18 : 14),
    fieldTitle: { ...common.getInputTitleStyle(isLandscape ? 14 : 12, true), marginLeft: 0 },
    row: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      columnGap: scaleX(10),
      marginTop: scaleY(15),
    } as const,
    buttonText: common.getFontSizeStyle(isLandscape ? 18 : 14),
    notice: { fontSize: scaleFont(12), marginTop: scaleY(25) },
    noticeLink: { fontSize: scaleFont(13), textDecorationLine: "underline" } as const,
  };
}
