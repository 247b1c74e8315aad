import { Colors } from "@/tables/Colors";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { Fonts } from "@/ui/theme/fonts";
import { getColor, getPalette } from "@/ui/theme/getPalette";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export const vaultAddSearchStyles = (
  { scaleX, scaleY, scaleFont }: OrientationContextProperties,
  theme: ThemeContextProperties,
) => {
  const isLight = theme.mode === "light";
  return {
    bar: {
      flexDirection: "row",
      alignItems: "center",
      minHeight: scaleY(50),
      paddingHorizontal: scaleX(15),
      paddingVertical: 5,
      backgroundColor: getColor(getPalette(theme), { sectionBackground: true }),
    },
    searchArea: { flex: 6 },
    gap: { flex: 1 },
    buttonArea: { flex: 3, alignItems: "flex-end" },
    field: {
      minHeight: scaleY(35),
      paddingHorizontal: scaleX(10),
      paddingVertical: 0,
      borderRadius: 8,
      fontSize: scaleFont(14),
      fontFamily: Fonts.OpenSansRegular,
      backgroundColor: isLight ? Colors.white : Colors.black,
      color: isLight ? Colors.black : Colors.white,
    },
    placeholderColor: isLight ? Colors.gray600 : Colors.gray300,
    // A title that is wider than the button's share grows into the gap.
    button: { minWidth: "100%", maxWidth: "130%", minHeight: scaleY(35), paddingLeft: 5, paddingRight: 5 },
    buttonTitle: { fontSize: scaleFont(18), textAlign: "center" },
    close: { minWidth: leastTouchSize, minHeight: leastTouchSize, alignItems: "flex-end", justifyContent: "center" },
  } as const;
};
