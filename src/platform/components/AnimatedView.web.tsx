import { StyleSheet, View, type ViewProps } from "react-native";
import type { Motion } from "./AnimatedView";

export type { Motion };

/** A browser animates by itself. Its frames have a name of their own here and work only from a style sheet. */
export function AnimatedView({ style, ...props }: ViewProps) {
  const { animationName, ...others } = StyleSheet.flatten(style) as Motion;
  const { look } = StyleSheet.create({ look: { ...others, animationKeyframes: animationName } as object });
  return <View {...props} style={look} />;
}

export const useReducedMotion = () =>
  typeof matchMedia !== "undefined" && matchMedia("(prefers-reduced-motion: reduce)").matches;
