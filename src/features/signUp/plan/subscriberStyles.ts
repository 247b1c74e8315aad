/*
 * Extends the shared sign-up styles with those of the plan page, sized for the current
 * orientation.
 */
import { StyleSheet } from "react-native";
import { isBwdCode } from "@/features/signUp/planRules";
import { signUpStyles } from "@/features/signUp/step/signUpStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function subscriberStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  const { container, heading } = signUpStyles(orientation);
  const fontSize = scaleFont(isLandscape ? 16 : 14);
  // The space between two services is 15 before scaling for both kinds of code: the second brand
  // puts it above the name, the others below the service.
  return StyleSheet.create({
    container,
    heading,
    service: { marginBottom: scaleY(isBwdCode() ? 0 : 15) },
    name: { fontSize, marginTop: scaleY(isBwdCode() ? 15 : 0), marginBottom: scaleY(isBwdCode() ? 5 : 10) },
    text: { fontSize },
    point: { flexDirection: "row" },
    pointText: { flex: 1 },
    footer: { ...container, gap: scaleY(10), ...(isLandscape && { paddingVertical: 10 }) },
    cost: { fontSize: heading.fontSize, textAlign: "center" },
  });
}
