/*
 * Adds to the common business styles what the offer's buttons and the linking steps need, in one
 * object for both BusinessGetStartedPage and ProfileLinking.
 */
import { businessStyles } from "@/features/businessCredit/businessStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function businessGetStartedStyle(orientation: OrientationContextProperties) {
  const { scaleX, scaleY, scaleFont } = orientation;
  // None of the keys below repeats one of businessStyles; one that did would replace it. The const
  // assertion keeps values such as "row" as literal types, which style properties ask for.
  return {
    ...businessStyles(orientation),
    button: { marginTop: scaleY(15) },
    progressHeader: { flexDirection: "row", alignItems: "center" },
    progressTitle: { flex: 0.7, fontSize: scaleFont(18) },
    percentage: { flex: 0.3, fontSize: scaleFont(14), textAlign: "right" },
    step: { flexDirection: "row", alignItems: "flex-start", columnGap: scaleX(10), paddingVertical: scaleY(10) },
    mark: { width: scaleX(28), minHeight: scaleFont(24), alignItems: "center", justifyContent: "center" },
    stepTexts: { flex: 1 },
    stepTitle: { fontSize: scaleFont(16) },
  } as const;
}
