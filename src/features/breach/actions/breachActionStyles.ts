import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";

export const breachActionStyles = ({ scaleX, scaleY, scaleFont }: OrientationContextProperties) => {
  const heading = { fontSize: scaleX(16) };
  return {
    container: { flexGrow: 1, paddingHorizontal: scaleX(25), paddingTop: scaleY(10) + 10, paddingBottom: scaleY(25) },
    heading,
    subText: { fontSize: scaleX(12), marginTop: scaleY(5), marginBottom: scaleY(10) },
    actionHeaderTitle: { ...heading, marginTop: scaleY(25), marginBottom: scaleY(10) },
    actionListView: { flexDirection: "row", alignItems: "center", columnGap: scaleX(5), paddingVertical: scaleY(15) },
    mark: { width: "10%", minWidth: 25 },
    checkMark: { width: "10%", minWidth: 25, alignItems: "flex-start" },
    name: { flex: 1, fontSize: scaleFont(14) },
    chevron: { width: "10%", textAlign: "right" },
    sizes: { circle: getIconSize(25, 25), checkMark: getIconSize(18, 20), chevron: getIconSize(18, 30) },
  } as const;
};
