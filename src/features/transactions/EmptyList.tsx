import { View } from "react-native";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";

const emptyListStyle = ({ scaleX }: OrientationContextProperties) => ({ padding: scaleX(15) });

export const EmptyList = ({ title }: { title: string }) => (
  <View style={useStyles(emptyListStyle)}>
    <EmptyViewWithTitle noFlex title={title} />
  </View>
);
