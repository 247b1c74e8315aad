import { leastTouchSize } from "@/ui/base/commonStyles";
import { getColor, getPalette } from "@/ui/theme/getPalette";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

export const alertDetailStyles = (
  { pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties,
  theme: ThemeContextProperties,
) => {
  const palette = getPalette(theme);
  const borderColor = getColor(palette, { placeholders: true });
  return {
    container: { paddingHorizontal: pageMargin, paddingTop: scaleY(10), paddingBottom: scaleY(20), rowGap: scaleY(15) },
    record: { paddingHorizontal: pageMargin },
    section: { rowGap: scaleY(10) },
    summaryTitle: { fontSize: scaleFont(18) },
    borderStyle: { borderWidth: 1, borderRadius: 10, borderColor, paddingHorizontal: scaleX(15) },
    listRow: { paddingVertical: scaleY(10) },
    separated: { borderBottomWidth: 1, borderBottomColor: borderColor },
    listKey: { fontSize: scaleFont(12) },
    listValue: { fontSize: scaleFont(12) },
    actionText: { fontSize: scaleFont(14) },
    paragraphs: { p: { marginTop: 0, marginBottom: scaleY(10) } },
    linkText: { fontSize: scaleFont(14), textDecorationLine: "underline" },
    card: { flexDirection: "row", alignItems: "center", minHeight: leastTouchSize, paddingVertical: scaleY(10) },
    cardLine: { flexDirection: "row", columnGap: scaleX(5) },
    innerView: { flex: 1 },
    buttonTitle: { fontSize: scaleFont(16), textAlign: "center" },
    button: { minHeight: leastTouchSize },
    footerButton: { flex: 1, minHeight: leastTouchSize },
    footer: {
      flexDirection: "row",
      justifyContent: "center",
      columnGap: scaleX(10),
      minHeight: leastTouchSize + 2 * scaleY(10),
      paddingHorizontal: pageMargin,
      paddingVertical: scaleY(10),
      backgroundColor: getColor(palette, { alertFooterBackground: true }),
    },
    footerText: {
      flex: 1,
      alignSelf: "center",
      textAlign: "center",
      fontSize: scaleFont(16),
      color: getColor(palette, { buttonPrimary: true }),
    },
  } as const;
};
