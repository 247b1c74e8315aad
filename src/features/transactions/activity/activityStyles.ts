import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const activityStyles = ({ pageMargin, scaleX, scaleFont }: OrientationContextProperties) =>
  ({
    row: {
      flexDirection: "row",
      alignItems: "center",
      columnGap: scaleX(10),
      paddingHorizontal: pageMargin,
      paddingVertical: scaleX(10),
    },
    details: { flex: 1 },
    description: { fontSize: scaleFont(14) },
    category: { fontSize: scaleFont(12) },
    smallPrint: { fontSize: scaleFont(11) },
    amount: { fontSize: scaleFont(16), textAlign: "right", minWidth: "30%" },
    footer: { fontSize: scaleFont(14), textAlign: "center", padding: scaleX(15) },
  }) as const;
