/*
 * Builds the styles of the page for choosing a PIN from the current orientation.
 */
import { loginCommonStyles } from "@/features/signin/form/loginCommonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

const { getTitleStyle } = loginCommonStyles;

export const createPinStyles = (orientation: OrientationContextProperties) => {
  // Shared by the titles and the error text, which differ only in the last argument, 25 against
  // 15.
  const size = orientation.isLandscape ? 24 : 16;
  return {
    container: {
      flexGrow: 1,
      alignItems: "center",
      paddingHorizontal: orientation.sideInset + 10,
      paddingBottom: orientation.scaleY(25),
    } as const,
    title: getTitleStyle(orientation, size, 25),
    errorTitle: getTitleStyle(orientation, size, 15),
    link: { marginTop: orientation.scaleY(25) },
  };
};
