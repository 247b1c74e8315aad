import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function workforceStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  const page = { ...common.getContainerStyle(isLandscape ? 30 : 15), paddingVertical: scaleX(15) };
  const line = { flexDirection: "row", alignItems: "center", columnGap: scaleX(5) } as const;
  return {
    page,
    /** For a list whose empty view stands in the middle. */
    wholePage: { flexGrow: 1 },
    /** A page whose parts stand apart. */
    spacedPage: { ...page, rowGap: scaleX(15) },
    /** Stays in place above what scrolls. */
    bar: { paddingHorizontal: page.paddingHorizontal },
    belowBar: { paddingTop: 0 },
    blocks: { rowGap: scaleX(15) },
    block: { rowGap: scaleX(10) },
    lines: { rowGap: scaleX(5) },
    line,
    /** One thing at each end; below each other where they don't fit. */
    ends: { ...line, columnGap: scaleX(15), flexWrap: "wrap", justifyContent: "space-between" },
    control: { ...line, minHeight: leastTouchSize },
    row: { ...line, columnGap: scaleX(10), paddingVertical: scaleX(10), minHeight: leastTouchSize },
    rest: { flex: 1 },
    notice: { paddingVertical: scaleX(15), rowGap: scaleX(5) },
    centred: { textAlign: "center" },
    figure: { fontSize: scaleFont(28) },
    heading: { fontSize: scaleFont(18) },
    section: { fontSize: scaleFont(16) },
    body: { fontSize: scaleFont(14), flexShrink: 1 },
    label: { fontSize: scaleFont(12) },
    inputTitle: common.getInputTitleStyle(12, true),
  } as const;
}
