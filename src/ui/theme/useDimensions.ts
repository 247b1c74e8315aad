import { windowSize } from "@/platform/windowSize";

/** The sizes at the moment of drawing, unscaled. */
export function useDimensions() {
  const window = windowSize.current();
  const screen = windowSize.screen();
  return {
    screenWidth: screen.width,
    screenHeight: screen.height,
    windowWidth: window.width,
    windowHeight: window.height,
    screenFontScale: window.fontScale,
  };
}
