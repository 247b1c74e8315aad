/*
 * Computes the sizes and layout of the business popup for the current orientation. One small table
 * per orientation holds the unscaled numbers, and the scale functions of the orientation context
 * turn them into lengths and font sizes. The close button and the failure area share
 * leastTouchSize, so the two have to change together.
 */
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function businessPopupStyles({ isLandscape, scaleX, scaleY, scaleFont }: OrientationContextProperties) {
  // Unscaled numbers. The box width is used again for the failure area: its least height is the
  // scaled width less leastTouchSize, so stacked with the close button it comes to at least the
  // box's width.
  const sizes = isLandscape
    ? { box: 300, margin: 10, title: 16, line: 13, description: 9, button: 15 }
    : { box: 320, margin: 15, title: 20, line: 14, description: 12, button: 14 };
  const margin = scaleX(sizes.margin);
  return {
    backdrop: { flex: 1 },
    scrollArea: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: margin },
    box: { width: scaleX(sizes.box), maxWidth: "100%", borderRadius: 15 },
    searching: { height: scaleY(340) },
    failure: { minHeight: scaleX(sizes.box) - leastTouchSize, justifyContent: "center", paddingBottom: leastTouchSize },
    content: { paddingHorizontal: margin, paddingBottom: scaleY(10) },
    close: {
      alignSelf: "flex-end",
      width: leastTouchSize,
      height: leastTouchSize,
      alignItems: "center",
      justifyContent: "center",
    },
    title: { fontSize: scaleFont(sizes.title), textAlign: "center" },
    description: { fontSize: scaleFont(sizes.description), marginTop: scaleY(15), textAlign: "center" },
    card: { margin: scaleX(10) },
    line: { fontSize: scaleFont(sizes.line) },
    answer: { alignSelf: "stretch", marginHorizontal: scaleX(10) },
    button: { fontSize: scaleFont(sizes.button) },
  } as const;
}
