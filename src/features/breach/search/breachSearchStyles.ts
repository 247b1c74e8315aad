import { Colors } from "@/tables/Colors";
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export const breachSearchStyles = (
  { isLandscape, pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties,
  { mode }: ThemeContextProperties,
) => {
  const isLight = mode === "light";
  return {
    searchBar: {
      flexDirection: "row",
      alignItems: "center",
      columnGap: scaleX(10),
      minHeight: scaleY(50),
      marginTop: scaleY(10),
      marginHorizontal: pageMargin,
    },
    field: {
      flex: 1,
      minWidth: 0,
      minHeight: scaleY(45),
      paddingHorizontal: scaleX(15),
      borderRadius: scaleX(10),
      borderWidth: 1,
      borderColor: Colors.gray500,
      backgroundColor: isLight ? Colors.white : Colors.gray700,
    },
    button: { minWidth: leastTouchSize, minHeight: leastTouchSize, alignItems: "center", justifyContent: "center" },
    buttonImage: { width: scaleX(28), height: scaleX(28) },
    hint: { fontSize: scaleFont(isLandscape ? 14 : 12), marginTop: scaleY(5), marginHorizontal: pageMargin },
    results: { paddingHorizontal: pageMargin, paddingVertical: scaleY(5) },
  } as const;
};
