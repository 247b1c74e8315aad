import { DeviceStore } from "@/stores/DeviceStore";
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const htgScanAlertStyles = ({ scaleX, scaleY, scaleFont }: OrientationContextProperties) => {
  const [width, height] = DeviceStore.isTablet() ? [220, 250] : [280, 260];
  const centred = { alignItems: "center", justifyContent: "center" } as const;
  return {
    backdrop: { ...centred, flex: 1 },
    box: { width: scaleX(width), minHeight: scaleY(height), borderRadius: 15, overflow: "hidden" },
    longBox: { minHeight: scaleY(300) },
    content: { flexGrow: 1, alignItems: "center", justifyContent: "space-evenly", paddingHorizontal: scaleX(10) },
    status: centred,
    circle: { fontSize: scaleFont(80) },
    mark: { position: "absolute", fontSize: scaleFont(60) },
    message: { fontSize: scaleFont(16), textAlign: "center" },
    title: { fontSize: scaleFont(24), lineHeight: scaleFont(32), textAlign: "center" },
    buttons: { flexDirection: "row" },
    button: { ...centred, flex: 1, minHeight: Math.max(leastTouchSize, scaleY(45)), paddingHorizontal: scaleX(5) },
    buttonText: { fontSize: scaleFont(15), textAlign: "center" },
    divider: { width: 1 },
  } as const;
};
