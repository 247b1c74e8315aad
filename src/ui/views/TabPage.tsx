import type { PropsWithChildren } from "react";
import { View } from "react-native";

const wholeArea = { flex: 1 };

/** One of several pages that stay open. A browser's Tab key would walk through those that aren't shown. */
export const TabPage = ({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) => (
  <View style={wholeArea} {...{ inert: !isShown }}>
    {children}
  </View>
);
