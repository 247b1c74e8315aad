/*
 * Computes the wallet form's styles from the orientation: scaled sizes, a container value of 30 in
 * landscape and 15 otherwise, and two equal `flex` halves that let an expiry's month and year
 * share a line.
 */
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function addLostWalletStyle(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  return {
    container: common.getContainerStyle(isLandscape ? 30 : 15),
    scanBar: { minHeight: scaleY(40), marginBottom: scaleY(5) },
    scanText: { fontSize: scaleFont(14), textAlign: "center" },
    fieldTitle: common.getInputTitleStyle(12, true),
    halves: { flexDirection: "row", columnGap: scaleX(15) },
    half: { flex: 1 },
  } as const;
}
