import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function creditLockStyles({ pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties) {
  const text = { fontSize: scaleFont(14) };
  const box = { marginVertical: scaleY(10), padding: scaleX(15) };
  return {
    container: { paddingHorizontal: pageMargin, paddingVertical: scaleY(15) },
    text,
    statusBox: { ...box, borderWidth: 1, flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
    status: { flexShrink: 1, gap: scaleY(5) },
    logo: { width: scaleX(95), height: scaleX(25) },
    blocks: { ...box, gap: scaleY(10) },
    description: { opacity: 0.75 },
  } as const;
}
