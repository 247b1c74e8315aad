/*
 * Computes the measures of a document list's page, bar, tools and rows from the current
 * orientation. Text sizes go through `scaleFont`, while the least size of a touch target comes
 * unscaled from `leastTouchSize`.
 */
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";

export function documentStyles({ pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties) {
  const page = { paddingHorizontal: pageMargin };
  // Spread into the bar, the tools and the rows. It needs its own `as const`: without it both
  // values would widen to `string` here, and the one at the end of the return couldn't narrow them
  // again for the style props.
  const line = { flexDirection: "row", alignItems: "center" } as const;
  return {
    page,
    iconSize: scaleFont(getIconSize(20, 30)),

    bar: { ...line, minHeight: scaleY(50), paddingVertical: 5 },
    barText: { fontSize: scaleFont(14), flexShrink: 1 },
    caption: { flex: 1, minHeight: leastTouchSize, justifyContent: "center" },
    close: { minWidth: leastTouchSize, minHeight: leastTouchSize, alignItems: "flex-end", justifyContent: "center" },
    tool: {
      ...line,
      flexGrow: 1, // a long word takes the room that a short one leaves
      flexShrink: 1,
      paddingHorizontal: 5,
      alignSelf: "stretch",
      justifyContent: "center",
      alignContent: "center",
      flexWrap: "wrap",
      columnGap: 5,
    },
    toolIcon: { width: scaleX(20), height: scaleX(20) },
    toolSeparator: { width: 1, minHeight: scaleY(40) },

    row: { ...line, columnGap: scaleX(10), paddingVertical: scaleX(10) },
    rowIcon: { width: scaleX(30), height: scaleX(30) },
    rowTexts: { flex: 1 },
    name: { fontSize: scaleFont(14) },
    subtitle: { fontSize: scaleFont(12) },
  } as const;
}
