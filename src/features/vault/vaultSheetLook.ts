import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

/** The sizes of the sheets that offer something to do with a stored item. */
export const vaultSheetLook = ({ scaleY, scaleFont }: OrientationContextProperties) => ({
  buttonHeight: scaleY(56),
  buttonFontSize: scaleFont(20),
  cancelButtonSize: scaleFont(20),
});
