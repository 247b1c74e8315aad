import { leastTouchSize } from "@/ui/base/commonStyles";
import { getBorderColor, getPalette } from "@/ui/theme/getPalette";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";
import { getIconSize } from "@/utils/icons";

export const infoDialogStyles = (
  { isLandscape, scaleX, scaleY, scaleFont }: OrientationContextProperties,
  theme: ThemeContextProperties,
) =>
  ({
    backdrop: { flex: 1 },
    panel: {
      borderRadius: 20,
      borderWidth: 0.5,
      borderColor: getBorderColor(getPalette(theme), { placeholders: true }),
      elevation: 5,
      padding: scaleX(10),
      marginHorizontal: scaleX(15),
      marginVertical: scaleY(115),
    },
    header: { flexDirection: "row", alignItems: "center" },
    title: { flex: 1, fontSize: scaleFont(isLandscape ? 18 : 16), marginVertical: scaleY(5) },
    close: { minWidth: leastTouchSize, minHeight: leastTouchSize, alignItems: "center", justifyContent: "center" },
    closeSize: scaleFont(getIconSize(22, 30)),
    text: { fontSize: scaleFont(isLandscape ? 16 : 14), marginVertical: scaleY(5) },
  }) as const;
