/*
 * Centres a bold title above a smaller subtitle and offers both to a screen reader as one element.
 * Both texts are drawn even when empty.
 */
import { useContext } from "react";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { OrientationContext } from "@/ui/theme/OrientationContext";

/** What a list without entries shows, on whatever lies behind it. */
export function EmptyViewWithTitleSubTitle({ title, subtitle }: { title: string; subtitle: string }) {
  const { scaleY, scaleFont } = useContext(OrientationContext);
  // Shared by both texts; the font size is added after it, 14 for the title and 12 for the
  // subtitle before scaling.
  const text = { textAlign: "center", paddingVertical: scaleY(5) } as const;
  return (
    <View
      accessible
      enforceChildProperties
      viewStyle={{ flex: 1, justifyContent: "center", alignItems: "center", marginTop: scaleY(20) }}
    >
      <Text bold style={[text, { fontSize: scaleFont(14) }]}>
        {title}
      </Text>
      <Text style={[text, { fontSize: scaleFont(12) }]}>{subtitle}</Text>
    </View>
  );
}
