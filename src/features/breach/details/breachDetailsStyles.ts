import { breachCommonStyles } from "@/features/breach/breachCommonStyles";
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const breachDetailsStyles = (orientation: OrientationContextProperties) => {
  const { scaleX, scaleY, scaleFont } = orientation;
  const common = breachCommonStyles(orientation);
  const text = { fontSize: scaleFont(14) };
  return {
    ...common,
    text,
    breachRow: { flexDirection: "row", paddingBottom: scaleY(10) },
    ratingRow: {
      flexDirection: "row",
      alignItems: "center",
      columnGap: scaleX(5),
      marginTop: scaleY(15),
      marginBottom: scaleY(5),
    },
    rating: { ...text, flex: 1 },
    severity: { ...text, maxWidth: "40%", textAlign: "right" },
    gradientContainer: { flexDirection: "row", height: scaleY(20), borderRadius: 10, overflow: "hidden" },
    band: { flex: 1 },
    lineMarker: { position: "absolute", top: -scaleY(3), width: 4, height: scaleY(26), borderRadius: 2 },
    section: { marginTop: scaleY(20) },
    dataAffected: { marginTop: scaleY(5), rowGap: scaleY(5) },
    headerBesideHelp: { ...text, flexShrink: 1 },
    riskRow: { marginLeft: scaleX(15) },
    link: { textDecorationLine: "underline" },
    credentials: { rowGap: scaleY(15), marginBottom: scaleY(35) },
    credentialRow: { flexDirection: "row" },
    credential: { ...text, flex: 1 },
    footerContainer: { paddingVertical: scaleY(10), paddingHorizontal: common.container.paddingHorizontal },
    footerLink: { ...common.title, marginBottom: scaleY(10), textDecorationLine: "underline" },
    footerButtons: { flexDirection: "row", columnGap: scaleX(10) },
    footerButton: { flex: 1, minHeight: leastTouchSize },
  } as const;
};
