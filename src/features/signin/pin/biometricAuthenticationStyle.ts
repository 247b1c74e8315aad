import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const biometricAuthenticationStyle = ({
  isLandscape,
  scaleX,
  scaleY,
  scaleFont,
}: OrientationContextProperties) =>
  ({
    container: { flex: 1, justifyContent: "center" },
    upperContainerStyle: { flex: 1, justifyContent: "flex-end", alignItems: "center", marginHorizontal: scaleX(30) },
    headerTextStyle: { fontSize: scaleFont(18), textAlign: "center", marginBottom: scaleY(15) },
    descriptionStyle: { fontSize: scaleFont(14), textAlign: "center" },
    buttonsStyle: { flex: 1, marginTop: scaleY(20), alignItems: "center" },
    enableText: { fontSize: scaleFont(16) },
    buttonText: { fontSize: scaleFont(isLandscape ? 18 : 14), marginTop: scaleY(10) },
    doNotAskAgainStyle: {
      flex: 1,
      justifyContent: "flex-end",
      alignItems: "flex-end",
      marginBottom: scaleY(40),
      marginHorizontal: scaleX(20),
    },
    doNotAskAgainText: { fontSize: scaleFont(14) },
    asWideAsItsText: { width: "auto" },
  }) as const;
