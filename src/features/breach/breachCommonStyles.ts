import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const breachCommonStyles = (orientation: OrientationContextProperties) => {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const margin = isLandscape ? 15 : 18;
  return {
    container: { flexGrow: 1, paddingHorizontal: scaleX(margin), paddingVertical: scaleY(margin) },
    title: { fontSize: scaleFont(12) },
    content: { fontSize: scaleFont(14), marginBottom: scaleY(5) },
    htmlStyle: { fontSize: scaleFont(13), marginBottom: scaleY(5) },
    emptyView: { flex: 1, justifyContent: "center" },
    emptyMessageTitle: { fontSize: scaleFont(14), marginBottom: scaleY(15), textAlign: "center" },
    /** Within `container` it ends 20 from each side of the window. */
    graphContainer: { marginVertical: scaleY(5), marginHorizontal: scaleX(20 - margin) },
    buttonText: { ...CommonStyles(orientation).getFontSizeStyle(16), textAlign: "center" },
    /** A row of a title and the button that explains it. */
    titleWithHelp: { flexDirection: "row", alignItems: "center" },
  } as const;
};
