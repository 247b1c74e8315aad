/*
 * Spacing and type size of the FAQ list; `firstTitle` halves the title's vertical margin and top
 * padding, from 10 to 5 before scaling.
 */
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const breachFAQStyle = ({ pageMargin, scaleY, scaleFont }: OrientationContextProperties) => ({
  container: { paddingHorizontal: pageMargin, paddingVertical: scaleY(15) },
  titleTextStyle: { fontSize: scaleFont(16), marginVertical: scaleY(10), paddingTop: scaleY(10) },
  firstTitle: { marginVertical: scaleY(5), paddingTop: scaleY(5) },
});
