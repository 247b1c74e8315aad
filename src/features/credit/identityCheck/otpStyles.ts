/*
 * Builds the passcode page's styles from the orientation and the theme, with the shared styles for
 * its texts and a fixed look for the code field.
 */
import { Colors } from "@/tables/Colors";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Fonts } from "@/ui/theme/fonts";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

/**
 * The theme is needed only for the colour of the typed code: black in "light" mode and white in
 * any other.
 */
export function otpStyles(orientation: OrientationContextProperties, { mode }: ThemeContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  // `dimmed` changes only the opacity, so a control that uses it still has to be disabled
  // separately.
  return {
    page: { flex: 1 },
    container: common.getContainerStyle(isLandscape ? 30 : 15),
    heading: common.getTitleStyle(16),
    body: common.getSubTitleStyle(16, 20),
    passcode: {
      alignSelf: "center",
      height: scaleY(55),
      width: scaleX(170),
      marginTop: scaleY(30),
      borderRadius: 10,
      borderWidth: 1,
      borderColor: Colors.vqDarkBlue,
      color: mode === "light" ? Colors.black : Colors.white,
      fontFamily: Fonts.OpenSansRegular,
      fontSize: scaleFont(14),
      textAlign: "center",
    },
    error: common.getSubTitleStyle(14, 10, true),
    buttonTitle: common.getRoundButtonTextStyle(12, 0),
    secondAction: { marginTop: scaleY(15) },
    dimmed: { opacity: 0.3 },
  } as const;
}
