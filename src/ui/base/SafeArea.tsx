import { HeaderShownContext } from "@react-navigation/elements";
import { createContext, type PropsWithChildren, useContext, useMemo } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { type Edge, SafeAreaInsetsContext, SafeAreaView } from "react-native-safe-area-context";
import { OrientationContext, withSideInset } from "@/ui/theme/OrientationContext";

const allEdges: Edge[] = ["top", "right", "bottom", "left"];
const upperAndLower: Edge[] = ["top", "bottom"];

/** The edges of the window that something around keeps clear already, as the tab bar does the lower one. */
export const ClearedEdges = createContext<Edge[]>([]);

interface SafeAreaProps {
  style?: StyleProp<ViewStyle>;
  /** Backgrounds run under the notch at the sides: there the page's margin keeps the content clear. */
  isWide?: boolean;
}

/** Keeps its content from the notch and the system's bars, at those edges of the window that it touches. */
export function SafeArea({ style, isWide = false, children }: PropsWithChildren<SafeAreaProps>) {
  const cleared = useContext(ClearedEdges);
  const isUnderHeader = useContext(HeaderShownContext);
  const kept = isWide ? upperAndLower : allEdges;
  const edges = kept.filter((edge) => !cleared.includes(edge) && !(edge === "top" && isUnderHeader));

  const { left = 0, right = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  const sideInset = isWide && !cleared.includes("left") ? Math.max(left, right) : 0;
  const around = useContext(OrientationContext);
  const orientation = useMemo(
    () => (around.sideInset === sideInset ? around : withSideInset(around, sideInset)),
    [around, sideInset],
  );
  return (
    <SafeAreaView edges={edges} style={style}>
      <ClearedEdges value={isWide && !cleared.includes("left") ? upperAndLower : allEdges}>
        <OrientationContext value={orientation}>{children}</OrientationContext>
      </ClearedEdges>
    </SafeAreaView>
  );
}
