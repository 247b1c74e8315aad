import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";

/** Of the pages that list accounts, and of their rows. */
export function accountStyles({ isLandscape, pageMargin, scaleX, scaleFont }: OrientationContextProperties) {
  const margin = scaleX(15);
  const line = { flexDirection: "row", alignItems: "center" } as const;
  return {
    institution: {
      ...line,
      columnGap: scaleX(10),
      paddingHorizontal: pageMargin,
      paddingTop: margin,
      paddingBottom: 5,
    },
    logoBox: { borderRadius: 5, padding: 2 },
    logo: { width: scaleFont(30), height: scaleFont(30), borderRadius: 5 },
    institutionName: { fontSize: scaleFont(18), flex: 1 },
    row: { paddingHorizontal: pageMargin },
    name: { fontSize: scaleFont(isLandscape ? 16 : 14) },
    balance: { fontSize: scaleFont(isLandscape ? 18 : 16), textAlign: "right" },
    gear: { fontSize: scaleFont(getIconSize(14, 20)) },
    indented: { marginLeft: pageMargin },
    button: { marginHorizontal: pageMargin, marginVertical: margin, minHeight: leastTouchSize },
    buttonTitle: { fontSize: scaleFont(isLandscape ? 18 : 14), textAlign: "center" },
    deleteButton: {
      ...line,
      justifyContent: "center",
      columnGap: scaleX(5),
      minHeight: leastTouchSize,
      borderWidth: 1,
      borderRadius: 10,
    },
    deleteArea: { marginHorizontal: pageMargin, marginTop: scaleX(5), marginBottom: margin },
  } as const;
}
