/** Whether an animation can run off the script's thread, where work in the app doesn't disturb it. */
export const isAnimationNative = true;
