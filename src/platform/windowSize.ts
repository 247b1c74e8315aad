import { Dimensions, PixelRatio, useWindowDimensions } from "react-native";
import type { Unsubscribe } from "./listeners";

export interface WindowSize {
  width: number;
  height: number;
  /** How much larger than normal the user wants texts. */
  fontScale: number;
}

export const windowSize = {
  current: (): WindowSize => Dimensions.get("window"),
  screen: (): Pick<WindowSize, "width" | "height"> => Dimensions.get("screen"),
  /** Of the display, for each point of the layout. */
  pixelRatio: () => PixelRatio.get(),

  onChange(listener: (size: WindowSize) => void): Unsubscribe {
    const subscription = Dimensions.addEventListener("change", ({ window }) => listener(window));
    return () => subscription.remove();
  },

  useWindowSize: (): WindowSize => useWindowDimensions(),
};
