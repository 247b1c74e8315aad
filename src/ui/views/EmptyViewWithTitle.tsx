import { useContext } from "react";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { OrientationContext } from "@/ui/theme/OrientationContext";

interface EmptyViewWithTitleProps {
  title: string;
  /** Takes only the height of its text. */
  noFlex?: boolean;
}

/** What a list without entries shows. */
export function EmptyViewWithTitle({ title, noFlex }: EmptyViewWithTitleProps) {
  const { scaleY, scaleFont } = useContext(OrientationContext);
  return (
    <View screenBackground enforceChildProperties viewStyle={[{ justifyContent: "center" }, !noFlex && { flex: 1 }]}>
      <Text style={{ textAlign: "center", marginTop: scaleY(15), fontSize: scaleFont(18) }}>{title}</Text>
    </View>
  );
}
