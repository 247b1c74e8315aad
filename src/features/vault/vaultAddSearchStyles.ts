import { Colors } from "@/tables/Colors";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { getColor, getPalette } from "@/ui/theme/getPalette";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export const vaultAddSearchStyles = (
  { pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties,
  theme: ThemeContextProperties,
) => {
  const isLight = theme.mode === "light";
  return {
    bar: {
      flexDirection: "row",
      alignItems: "center",
      minHeight: scaleY(50),
      paddingHorizontal: pageMargin,
      paddingVertical: 5,
      backgroundColor: getColor(getPalette(theme), { sectionBackground: true }),
    },
    searchArea: { flex: 6 },
    gap: { flex: 1 },
    // A long title takes room from the field.
    buttonArea: { minWidth: "30%", maxWidth: "55%" },
    field: {
      minHeight: scaleY(35),
      paddingHorizontal: scaleX(10),
      paddingVertical: 0,
      borderRadius: 8,
      backgroundColor: isLight ? Colors.white : Colors.black,
    },
    button: { minWidth: 0, minHeight: scaleY(35) },
    buttonTitle: { fontSize: scaleFont(18), textAlign: "center" },
    close: {
      alignSelf: "flex-end",
      minWidth: leastTouchSize,
      minHeight: leastTouchSize,
      alignItems: "flex-end",
      justifyContent: "center",
    },
  } as const;
};
