import Animated, { type CSSAnimationProperties } from "react-native-reanimated";

/** What CSS calls an animation, in a `style`. */
export type Motion = CSSAnimationProperties;

export const AnimatedView = Animated.View;
export { useReducedMotion } from "react-native-reanimated";
