/*
 * Builds the styles of the password reset page from the orientation it gets, with larger base
 * sizes in landscape than in portrait.
 */
import { loginCommonStyles } from "@/features/signin/form/loginCommonStyles";
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function forgotPasswordStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  // One base size for two texts: 18 in landscape, 14 otherwise. The subtitle scales it here, while
  // the button text hands it unscaled to the common helper.
  const size = isLandscape ? 18 : 14;
  return {
    view: { ...common.getContainerStyle(isLandscape ? 30 : 15), flexGrow: 1 } as const,
    subtitle: { fontSize: scaleFont(size), marginTop: scaleY(15) },
    inputTitle: common.getInputTitleStyle(isLandscape ? 14 : 12, true),
    buttonGrid: loginCommonStyles.getButtonGridStyle(orientation, isLandscape ? 50 : 20),
    link: { marginTop: scaleY(20) },
    buttonText: common.getFontSizeStyle(size),
  };
}

export type ForgotPasswordStyles = ReturnType<typeof forgotPasswordStyles>;
