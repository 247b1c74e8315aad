import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

/** The sizes of the sheets that offer something to do with a file. */
export const fileSheetLook = ({ scaleY, scaleFont }: OrientationContextProperties) => ({
  buttonHeight: scaleY(56),
  buttonFontSize: scaleFont(20),
  cancelButtonSize: scaleFont(20),
});
