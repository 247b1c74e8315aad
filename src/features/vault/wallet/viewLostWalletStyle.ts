import { vaultSheetLook } from "@/features/vault/vaultSheetLook";
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";

export function viewLostWalletStyle(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const fontSize = scaleFont(isLandscape ? 18 : 14);
  const gap = scaleY(isLandscape ? 8 : 5);
  return {
    container: CommonStyles(orientation).getContainerStyle(isLandscape ? 30 : 15),
    row: { rowGap: gap, marginBottom: 2 * gap },
    title: { fontSize },
    line: { flexDirection: "row", alignItems: "center", columnGap: scaleX(10) },
    value: { fontSize, flexShrink: 1 },
    notes: { fontSize: scaleFont(12) },
    eye: { minWidth: scaleX(25), alignItems: "center" },
    eyeSize: scaleFont(getIconSize(15, 22)),
    sheet: vaultSheetLook(orientation),
  } as const;
}
