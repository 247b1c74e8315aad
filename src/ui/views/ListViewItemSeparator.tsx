/*
 * Draws a thin line over the full width, its height scaled from 1 by the orientation context.
 */
import { useContext } from "react";
import { View } from "@/ui/base/View";
import { OrientationContext } from "@/ui/theme/OrientationContext";

export function ListViewItemSeparator() {
  const { scaleY } = useContext(OrientationContext);
  return <View placeholders enforceChildProperties viewStyle={{ height: scaleY(1), width: "100%" }} />;
}
