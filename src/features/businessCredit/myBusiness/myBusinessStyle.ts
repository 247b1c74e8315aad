import { businessStyles } from "@/features/businessCredit/businessStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function myBusinessStyle(orientation: OrientationContextProperties) {
  const { scaleX, scaleY } = orientation;
  const line = { flexDirection: "row", alignItems: "center", columnGap: scaleX(10) } as const;
  return {
    ...businessStyles(orientation),
    buttonRow: { flexDirection: "row", justifyContent: "flex-end", columnGap: scaleX(10), marginTop: scaleY(20) },
    cancel: { marginRight: "auto", flexShrink: 0 },
    // No narrower than "Cancel" beside it.
    mainButton: { minWidth: scaleX(120) },
    searched: { ...line, marginBottom: scaleY(15) },
    half: { flex: 1 },
  } as const;
}
