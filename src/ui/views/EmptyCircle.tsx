import { useContext } from "react";
import { View } from "react-native";
import { Colors } from "@/tables/Colors";
import { Circle } from "@/ui/icons/Circle";
import { useIconSize } from "@/ui/icons/useIconSize";
import { OrientationContext } from "@/ui/theme/OrientationContext";

const column = { flex: 0.1, alignItems: "center", justifyContent: "center" } as const;

/** Marks a step that is still open, where `CircleWithCheckMark` marks one that is done. */
export function EmptyCircle() {
  const { scaleX, scaleY } = useContext(OrientationContext);
  const { iconSize } = useIconSize();
  return (
    <View style={column}>
      <Circle width={scaleX(iconSize)} height={scaleY(iconSize)} fill={Colors.gray500} />
    </View>
  );
}
