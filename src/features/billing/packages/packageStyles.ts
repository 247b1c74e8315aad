import { windowSize } from "@/platform/windowSize";
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const packageStyles = ({ isLandscape, pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties) => {
  const isLow = windowSize.current().height <= 800;
  return {
    container: { paddingHorizontal: pageMargin, paddingVertical: scaleY(isLandscape ? 18 : 16) },
    title: { fontSize: scaleFont(18) },
    subtitle: { fontSize: scaleFont(14), marginTop: scaleY(5), marginBottom: scaleY(15) },
    card: {
      borderWidth: 1,
      borderTopLeftRadius: 10,
      borderTopRightRadius: 10,
      overflow: "hidden",
      marginBottom: scaleY(15),
    },
    band: {
      minHeight: scaleY(40),
      flexDirection: "row",
      alignItems: "center",
      paddingLeft: scaleX(15),
      paddingRight: scaleX(10),
    },
    status: { flex: 1, fontSize: scaleFont(16) },
    body: (spaceBelow: number) => ({
      paddingHorizontal: scaleX(15),
      paddingTop: scaleY(10),
      paddingBottom: scaleY(spaceBelow),
      rowGap: scaleY(5),
    }),
    name: { fontSize: scaleFont(22) },
    price: { fontSize: scaleFont(20) },
    seats: { fontSize: scaleFont(14) },
    billing: { fontSize: scaleFont(14) },
    selector: {
      minHeight: leastTouchSize,
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      marginBottom: scaleY(10),
    },
    selectorValue: { flexGrow: 1, flexBasis: "75%", fontSize: scaleFont(isLow ? 14 : 16) },
    selectorIconSize: scaleFont(isLow ? 16 : 20),
  } as const;
};
