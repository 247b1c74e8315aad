import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const creditHistoryLandingStyle = (orientation: OrientationContextProperties) => ({
  container: CommonStyles(orientation).getContainerStyle(15),
});
