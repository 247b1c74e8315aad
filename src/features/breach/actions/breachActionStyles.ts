import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";

export const breachActionStyles = ({ pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties) => {
  const heading = { fontSize: scaleX(16) };
  return {
    container: { flexGrow: 1, paddingHorizontal: pageMargin, paddingTop: scaleY(10) + 10, paddingBottom: scaleY(25) },
    heading,
    subText: { fontSize: scaleX(12), marginTop: scaleY(5), marginBottom: scaleY(10) },
    actionHeaderTitle: { ...heading, marginTop: scaleY(25), marginBottom: scaleY(10) },
    actionListView: { flexDirection: "row", alignItems: "center", columnGap: scaleX(5), paddingVertical: scaleY(15) },
    mark: { width: "10%", minWidth: 25 },
    checkMark: { width: "10%", minWidth: 25, alignItems: "flex-start" },
    name: { flex: 1, fontSize: scaleFont(14) },
    checkMarkSize: getIconSize(18, 20),
  } as const;
};
