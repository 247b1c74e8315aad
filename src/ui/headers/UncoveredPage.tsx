import { type PropsWithChildren, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

/** Milliseconds within which a second tap was meant for what the first one hit. */
const secondTap = 300;

/**
 * The layout of a navigator whose pages lie `depth` deep. The page that comes to light takes no taps at first: the second
 * of two quick ones on a back arrow would close it too, or open the side drawer.
 */
export function UncoveredPage({ depth, children }: PropsWithChildren<{ depth: number }>) {
  const [settledDepth, settle] = useState(depth);
  if (depth > settledDepth) settle(depth);
  useEffect(() => {
    const timer = setTimeout(() => settle(depth), secondTap);
    return () => clearTimeout(timer);
  }, [depth]);
  return (
    <>
      {children}
      {depth < settledDepth && <View style={StyleSheet.absoluteFill} />}
    </>
  );
}
