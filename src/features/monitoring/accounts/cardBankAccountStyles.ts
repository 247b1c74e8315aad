/*
 * Builds the add form's styles from the current orientation, so that spacing and text sizes follow
 * the screen.
 */
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getListSectionStyle } from "@/ui/views/listStyles";

export function cardBankAccountStyles(orientation: OrientationContextProperties) {
  // The shared styles are scaled for this orientation too.
  const common = CommonStyles(orientation);
  return {
    container: { ...common.getContainerStyle(15), paddingTop: orientation.scaleY(1) },
    field: getListSectionStyle(orientation, 20),
    fieldTitle: common.getInputTitleStyle(12),
    inputText: common.getFontSizeStyle(12),
  };
}
