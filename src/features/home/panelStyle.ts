import { getColor, getPalette } from "@/ui/theme/getPalette";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { ThemeContextProperties } from "@/ui/theme/ThemeContext";

/** The box of a card and of the get-started list. */
export const panelStyle = ({ scaleX, scaleY }: OrientationContextProperties, theme: ThemeContextProperties) => ({
  backgroundColor: getColor(getPalette(theme), { dashboardSectionBackground: true }),
  borderRadius: 16,
  marginBottom: scaleY(10),
  paddingHorizontal: scaleX(12),
});
