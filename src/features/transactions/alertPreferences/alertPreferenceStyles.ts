import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function alertPreferenceStyles({ isLandscape, pageMargin, scaleX, scaleFont }: OrientationContextProperties) {
  const size = isLandscape ? 16 : 14;
  return {
    list: { flexGrow: 1, paddingHorizontal: pageMargin, paddingBottom: scaleX(15) },
    text: { fontSize: scaleFont(size) },
    switchRow: { flexDirection: "row", alignItems: "center", columnGap: scaleX(15), paddingVertical: scaleX(15) },
    switchTexts: { flex: 1, rowGap: 5 },
    title: { fontSize: scaleFont(isLandscape ? 18 : 16) },
    card: { marginBottom: scaleX(15), paddingVertical: 5 },
    radio: { size: scaleFont(size) },
    description: { fontSize: scaleFont(size), marginBottom: scaleX(10) },
  } as const;
}
