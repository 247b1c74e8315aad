import { StyleSheet } from "react-native";
import { CommonStyles } from "@/ui/base/commonStyles";
import { formFieldsStyles } from "@/ui/form/FormFields";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

/** All steps look alike. */
export function signUpStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  const bodySize = isLandscape ? 18 : 14;
  return StyleSheet.create({
    page: { flex: 1 },
    container: common.getContainerStyle(isLandscape ? 30 : 15),
    heading: { fontSize: scaleFont(bodySize + 2), marginBottom: scaleY(10) },
    body: { fontSize: scaleFont(bodySize), marginBottom: scaleY(10) },
    note: { fontSize: scaleFont(isLandscape ? 14 : 12), marginTop: scaleY(15) },
    fieldTitle: formFieldsStyles(orientation).fieldTitle,
    buttonText: common.getFontSizeStyle(bodySize),
    link: { marginTop: scaleY(10) },
  });
}
