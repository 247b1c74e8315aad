import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const onboardingStyles = ({ isLandscape, scaleX, scaleY, scaleFont }: OrientationContextProperties) => ({
  page: { flexGrow: 1, paddingHorizontal: isLandscape ? scaleX(15) : 0 },
  logoRow: { height: scaleY(isLandscape ? 60 : 100), justifyContent: "center", alignItems: "center" } as const,
  logo: { width: scaleX(233), maxHeight: scaleY(70), flexShrink: 1 },
  cardRow: { flexDirection: "row", flexGrow: 1, maxHeight: scaleY(240), gap: scaleX(12) } as const,
  card: {
    flex: 1,
    alignItems: "center",
    justifyContent: isLandscape ? "flex-start" : "center",
    minHeight: isLandscape ? 0 : scaleY(410),
    borderRadius: 32,
    padding: scaleX(isLandscape ? 10 : 20),
    marginHorizontal: isLandscape ? 0 : scaleX(20),
    overflow: "hidden",
  } as const,
  animation: { height: scaleY(isLandscape ? 70 : 180), alignSelf: "stretch" } as const,
  cardTitle: { fontSize: scaleFont(isLandscape ? 16 : 30), textAlign: "center" } as const,
  cardText: {
    fontSize: scaleFont(isLandscape ? 10 : 12),
    textAlign: "center",
    marginTop: scaleY(isLandscape ? 8 : 14),
  } as const,
  buttons: {
    flexDirection: "row",
    justifyContent: "space-evenly",
    alignItems: "center",
    paddingBottom: scaleY(isLandscape ? 10 : 25),
  } as const,
  buttonText: { fontSize: scaleFont(18) },
  button: { width: scaleX(125), height: scaleY(45), minHeight: 44, maxWidth: "80%", borderRadius: 32 } as const,
  loneButton: { width: "70%", height: scaleY(45), minHeight: 44, maxWidth: "80%", borderRadius: 32 } as const,
});
