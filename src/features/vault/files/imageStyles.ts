/*
 * Computes the sizes of the image grid, its add button and an action sheet from the current
 * orientation. The sheet starts from the shared vault look, with its own heights and text styles
 * laid over it.
 */
import { vaultSheetLook } from "@/features/vault/vaultSheetLook";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { defaultStyles } from "@/ui/dialogs/actionSheetStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function imageStyles(orientation: OrientationContextProperties) {
  const { isLandscape, pageMargin, scaleX, scaleY, scaleFont } = orientation;
  const side = scaleX(100);
  // The grid takes this off its side padding, so the outer pictures line up with the page: a
  // `pageMargin` of 20 less 3 is 17, and the thumbnail's own 3 makes 20 again.
  const margin = scaleX(3);
  return {
    addRow: { minHeight: scaleY(50), justifyContent: "center", paddingHorizontal: pageMargin, paddingVertical: 5 },
    addButton: { alignSelf: "flex-end", minWidth: "35%", minHeight: leastTouchSize },
    addTitle: { fontSize: scaleFont(isLandscape ? 18 : 14) },
    grid: { paddingHorizontal: pageMargin - margin, paddingVertical: scaleX(10) },
    thumbnail: { width: side, height: side, margin, borderRadius: 5 },
    sheet: {
      ...vaultSheetLook(orientation),
      titleHeight: scaleY(35),
      messageHeight: scaleY(35),
      styles: {
        titleText: { ...defaultStyles.titleText, fontSize: scaleFont(18) },
        messageText: { ...defaultStyles.messageText, fontSize: scaleFont(13) },
      },
    },
  } as const;
}
