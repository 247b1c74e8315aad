import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { getListSectionStyle, getListValueStyle, getTitleStyle } from "@/ui/views/listStyles";

export const businessSupportStyles = (orientation: OrientationContextProperties) =>
  ({
    container: CommonStyles(orientation).getContainerStyle(15),
    heading: getTitleStyle(orientation, 15),
    text: getListValueStyle(orientation, 14),
    section: getListSectionStyle(orientation, 20),
    accordion: getListSectionStyle(orientation, 5),
    callLine: { ...getListSectionStyle(orientation, 5), minHeight: leastTouchSize, alignSelf: "flex-start" },
    phoneNumber: { textDecorationLine: "underline" },
  }) as const;
