import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const breachCommonStyles = (orientation: OrientationContextProperties) => {
  const { isLandscape, pageMargin, scaleY, scaleFont } = orientation;
  return {
    container: { flexGrow: 1, paddingHorizontal: pageMargin, paddingVertical: scaleY(isLandscape ? 15 : 18) },
    title: { fontSize: scaleFont(12) },
    content: { fontSize: scaleFont(14), marginBottom: scaleY(5) },
    htmlStyle: { fontSize: scaleFont(13), marginBottom: scaleY(5) },
    graphContainer: { marginVertical: scaleY(5) },
    buttonText: { ...CommonStyles(orientation).getFontSizeStyle(16), textAlign: "center" },
    /** A row of a title and the button that explains it. */
    titleWithHelp: { flexDirection: "row", alignItems: "center" },
  } as const;
};
