/*
 * Builds the styles of the page that asks for the existing PIN, including those PartnerLogo
 * receives from it.
 */
import { loginCommonStyles } from "@/features/signin/form/loginCommonStyles";
import { Colors } from "@/tables/Colors";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

const { getTitleStyle } = loginCommonStyles;

export const checkPinStyles = (orientation: OrientationContextProperties) => {
  const { isLandscape, sideInset, scaleX, scaleY, scaleFont } = orientation;
  // One object serves as both title and errorTitle, so a change here moves both. The side padding
  // below adds 10 to sideInset, which keeps the content off the edge even when the inset is 0.
  const title = getTitleStyle(orientation, isLandscape ? 24 : 16, 15);
  return {
    container: {
      flexGrow: 1,
      alignItems: "center",
      paddingHorizontal: sideInset + 10,
      paddingVertical: scaleY(25),
    } as const,
    title,
    errorTitle: title,
    partnerText: { fontSize: scaleFont(11), textAlign: "center" } as const,
    partnerRetailerBackgroundStyle: {
      alignItems: "center",
      padding: scaleX(10),
      borderRadius: 10,
      backgroundColor: Colors.white,
    } as const,
    imageStyle: { width: scaleX(150), height: scaleY(50), alignSelf: "center" } as const,
    link: { marginTop: scaleY(25) },
  };
};
