/*
 * Styles the biometric offer so that its three sections share the spare height through flexGrow,
 * with sizes scaled to the screen.
 */
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

/**
 * Only buttonText changes its base size with the orientation, 18 in landscape against 14. The
 * closing as const keeps values such as "center" literal, as React Native's style types demand.
 */
export const biometricAuthenticationStyle = ({
  isLandscape,
  scaleX,
  scaleY,
  scaleFont,
}: OrientationContextProperties) =>
  ({
    wholePage: { flex: 1 },
    // Three equal parts where there is room; a low screen scrolls.
    container: { flexGrow: 1 },
    upperContainerStyle: {
      flexGrow: 1,
      justifyContent: "flex-end",
      alignItems: "center",
      marginTop: scaleY(20),
      marginHorizontal: scaleX(30),
    },
    headerTextStyle: { fontSize: scaleFont(18), textAlign: "center", marginBottom: scaleY(15) },
    descriptionStyle: { fontSize: scaleFont(14), textAlign: "center" },
    buttonsStyle: { flexGrow: 1, marginTop: scaleY(20), alignItems: "center" },
    enableText: { fontSize: scaleFont(16) },
    buttonText: { fontSize: scaleFont(isLandscape ? 18 : 14) },
    doNotAskAgainStyle: {
      flexGrow: 1,
      justifyContent: "flex-end",
      alignItems: "flex-end",
      marginBottom: scaleY(40),
      marginHorizontal: scaleX(20),
    },
  }) as const;
