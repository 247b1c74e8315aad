/*
 * Styles the invitation and the locked notice, taking their text styles from the credit screens'
 * shared helper.
 */
import { creditStyleHelpers } from "@/features/credit/creditStyleHelpers";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function l3Style(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const { getErrorTitleStyle } = creditStyleHelpers;
  // Shared by `title` and `lockedTitle`, so both headings change size together: 20 in landscape,
  // 18 otherwise.
  const titleSize = isLandscape ? 20 : 18;
  // In `centred`, `flexGrow` lets short content fill the scroll view and sit in the middle, while
  // longer content can still grow and scroll.
  return {
    content: { paddingVertical: scaleY(10) },
    centred: { flexGrow: 1, justifyContent: "center" },
    cardButton: { marginTop: scaleY(5), marginBottom: scaleY(20) },
    spaceAbove: { marginTop: scaleY(50) },
    title: getErrorTitleStyle(orientation, titleSize),
    text: getErrorTitleStyle(orientation, 15),
    vqText: getErrorTitleStyle(orientation, 17),
    lockedTitle: getErrorTitleStyle(orientation, titleSize, true, false, true),
    lockedText: getErrorTitleStyle(orientation, 15, false, false, true),
    phoneLink: { fontSize: scaleFont(16), textDecorationLine: "underline" },
    buttonTitle: {
      fontSize: scaleFont(16),
      textAlign: "center",
      paddingHorizontal: scaleX(10),
      paddingVertical: scaleY(5),
    },
  } as const;
}
