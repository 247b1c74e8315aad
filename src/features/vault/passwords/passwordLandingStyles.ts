/*
 * Builds the styles of a row in the password list from the scale functions of the current
 * orientation.
 */
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";

/**
 * `expiryMark` must stay as wide as the expiry icon, which `PasswordRow` also sizes with
 * `getIconSize(16)`, or names would get unequal room.
 */
export const passwordLandingStyles = ({ scaleX, scaleFont }: OrientationContextProperties) =>
  ({
    row: { flexDirection: "row" },
    nameArea: {
      flex: 1,
      flexDirection: "row",
      alignItems: "center",
      columnGap: scaleX(10),
      paddingVertical: scaleX(15),
    },
    name: { flex: 1, fontSize: scaleFont(14) },
    expiryMark: { width: getIconSize(16) },
    star: { width: leastTouchSize, marginLeft: 5, alignItems: "center", justifyContent: "center" },
    arrow: { width: scaleX(25), alignItems: "flex-end", justifyContent: "center" },
  }) as const;
