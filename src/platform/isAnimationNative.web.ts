export const isAnimationNative = false;
