import { HeaderShownContext } from "@react-navigation/elements";
import { createContext, type PropsWithChildren, useContext } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { type Edge, SafeAreaView } from "react-native-safe-area-context";

const upperAndLower: Edge[] = ["top", "bottom"];
const sides: Edge[] = ["left", "right"];

/** The edges of the window that something around keeps clear already, as the tab bar does the lower one. */
export const ClearedEdges = createContext<Edge[]>([]);

export interface SafeAreaProps {
  style?: StyleProp<ViewStyle>;
  /** For a web page, which has no margin that follows the notch. */
  besideNotch?: boolean;
}

/**
 * Keeps its content from the notch and the system's bars, at those edges of the window that it touches. At the sides the
 * page's margin does so: backgrounds run under the notch.
 */
export function SafeArea({ style, besideNotch = false, children }: PropsWithChildren<SafeAreaProps>) {
  const cleared = useContext(ClearedEdges);
  const isUnderHeader = useContext(HeaderShownContext);
  const edges = upperAndLower.filter((edge) => !cleared.includes(edge) && !(edge === "top" && isUnderHeader));
  return (
    <SafeAreaView edges={besideNotch ? [...edges, ...sides] : edges} style={style}>
      <ClearedEdges value={upperAndLower}>{children}</ClearedEdges>
    </SafeAreaView>
  );
}
