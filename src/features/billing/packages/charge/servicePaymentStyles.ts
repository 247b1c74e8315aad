import { packageStyles } from "@/features/billing/packages/packageStyles";
import { os } from "@/platform/os";
import { windowSize } from "@/platform/windowSize";
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function servicePaymentStyles(orientation: OrientationContextProperties) {
  const { scaleX, scaleY, scaleFont } = orientation;
  const marginTop = scaleY(windowSize.current().height <= 667 ? 5 : 10);
  const text = { fontSize: scaleFont(14) };
  const row = {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: scaleX(10),
  } as const;
  return {
    container: packageStyles(orientation).container,
    text,
    row,
    label: { ...text, flex: 1 },
    billing: { marginTop },
    heading: { flex: 1, fontSize: scaleFont(16) },
    link: { flexShrink: 0 },
    consent: { marginTop: 2 * marginTop, flexDirection: "row", alignItems: "flex-start" },
    checkBoxSize: scaleFont(os === "android" ? 20 : 12),
    sentence: { flex: 1, fontSize: scaleFont(12) },
    partnerNote: { ...text, marginTop, textAlign: "center" },
    button: { marginTop: scaleY(20), minHeight: leastTouchSize },
    dimmed: { opacity: 0.5 },
    buttonText: { ...text, textAlign: "center" },
    footer: { ...row, justifyContent: "center", columnGap: scaleX(5), marginTop: scaleY(15) },
    footerText: { flexShrink: 1, fontSize: scaleFont(12) },
  } as const;
}
