import { HeaderShownContext } from "@react-navigation/elements";
import { createContext, type PropsWithChildren, useContext } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { type Edge, SafeAreaView } from "react-native-safe-area-context";

const allEdges: Edge[] = ["top", "right", "bottom", "left"];

/** The edges of the window that something around keeps clear already, as the tab bar does the lower one. */
export const ClearedEdges = createContext<Edge[]>([]);

/** Keeps its content from the notch and the system's bars, at those edges of the window that it touches. */
export function SafeArea({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const cleared = useContext(ClearedEdges);
  const isUnderHeader = useContext(HeaderShownContext);
  const edges = allEdges.filter((edge) => !cleared.includes(edge) && !(edge === "top" && isUnderHeader));
  return (
    <SafeAreaView edges={edges} style={style}>
      <ClearedEdges value={allEdges}>{children}</ClearedEdges>
    </SafeAreaView>
  );
}
