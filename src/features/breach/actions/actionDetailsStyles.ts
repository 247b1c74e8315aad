import { breachCommonStyles } from "@/features/breach/breachCommonStyles";
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const actionDetailsStyles = (orientation: OrientationContextProperties) => {
  const { scaleY, scaleFont } = orientation;
  const common = breachCommonStyles(orientation);
  return {
    ...common,
    heading: { fontSize: scaleFont(16), marginBottom: scaleY(10) },
    label: { ...common.content, marginTop: scaleY(20) },
    button: { marginTop: scaleY(10), marginBottom: scaleY(30), minHeight: leastTouchSize },
  };
};
