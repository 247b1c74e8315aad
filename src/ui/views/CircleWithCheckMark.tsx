/*
 * Draws a white check mark on a filled circle, green by the theme's mode unless the caller names a
 * colour. Both icons get the same area.
 */
import { useContext } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Colors } from "@/tables/Colors";
import { View } from "@/ui/base/View";
import { CheckMark } from "@/ui/icons/CheckMark";
import { Circle } from "@/ui/icons/Circle";
import { useIconSize } from "@/ui/icons/useIconSize";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";

interface CircleWithCheckMarkProps {
  /** Green when absent. */
  customColor?: string;
  /**
   * Before scaling: width and height are scaled from it here, so a caller that scales it first
   * would do so twice.
   */
  customSize?: number;
  /**
   * Replaces the default style as a whole, so the centring and the share of 0.1 have to be
   * repeated if they are still wanted.
   */
  viewStyle?: StyleProp<ViewStyle>;
}

export function CircleWithCheckMark({ customColor, customSize, viewStyle }: CircleWithCheckMarkProps) {
  const { scaleX, scaleY } = useContext(OrientationContext);
  const { mode } = useContext(ThemeContext);
  const { iconSize } = useIconSize();
  const size = customSize ?? iconSize;
  const area = { width: scaleX(size), height: scaleY(size) };
  // The circle is taken out of the layout and drawn first; the check mark lies over it and gives
  // the inner box its size.
  return (
    <View
      override
      enforceChildProperties
      viewStyle={viewStyle ?? { flex: 0.1, alignItems: "center", justifyContent: "center" }}
    >
      <View enforceChildProperties>
        <Circle
          {...area}
          fill={customColor ?? (mode === "light" ? Colors.lightModeGreen : Colors.darkModeGreen)}
          style={{ position: "absolute" }}
        />
        <CheckMark {...area} fill={Colors.white} />
      </View>
    </View>
  );
}
