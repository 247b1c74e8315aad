import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

/** What the pages of the account's settings have in common. */
export function settingsStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  const margins = common.getContainerStyle(isLandscape ? 30 : 15);
  return {
    margins,
    /** For a page of several blocks. */
    page: { ...margins, rowGap: scaleX(15) },
    block: { rowGap: scaleX(5) },
    heading: { fontSize: scaleFont(16) },
    text: { fontSize: scaleFont(14) },
    label: { fontSize: scaleFont(12) },
    inputTitle: common.getInputTitleStyle(isLandscape ? 14 : 12, true),
    line: { flexDirection: "row", alignItems: "center", columnGap: scaleX(10) },
    boxRow: { flexDirection: "row", alignItems: "center" },
    wide: { flex: 1, rowGap: scaleY(2) },
    radio: { size: scaleFont(14) },
  } as const;
}
