import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const htgScanStyles = (orientation: OrientationContextProperties) => {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  return {
    page: { ...CommonStyles(orientation).getContainerStyle(isLandscape ? 30 : 15), paddingVertical: scaleX(10) },
    headingLine: { flexDirection: "row", alignItems: "center", columnGap: scaleX(10), marginTop: scaleY(5) },
    heading: { flex: 1, fontSize: scaleFont(18) },
    section: { fontSize: scaleFont(16), marginTop: scaleY(15) },
    text: { fontSize: scaleFont(14), marginTop: scaleY(10), marginBottom: scaleY(5) },
    block: { paddingBottom: scaleY(10) },
  } as const;
};
