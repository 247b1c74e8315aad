import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const lostWalletLandingStyle = ({ isLandscape, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    page: { flex: 1 },
    list: { paddingBottom: scaleY(15) },
    firstRow: { paddingTop: scaleY(10) },
    row: { paddingTop: scaleY(15) },
    title: { fontSize: scaleFont(isLandscape ? 18 : 14) },
    line: { flexDirection: "row", alignItems: "center", paddingBottom: scaleY(10) },
    value: { flex: 1, fontSize: scaleFont(isLandscape ? 18 : 14) },
    arrow: { width: leastTouchSize, alignItems: "flex-end" },
  }) as const;
