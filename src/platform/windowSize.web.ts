/*
 * Keeps the window's size for a browser: what `Dimensions` measures, with the font scale of the
 * page options and the values a script has set. Readers and listeners share the cached `latest`.
 */
import { useSyncExternalStore } from "react";
import { Dimensions, PixelRatio } from "react-native";
import { Listeners, type Unsubscribe } from "./listeners";
import { pageOptions } from "./scripting/pageOptions";
import { expose } from "./scripting/scripted";
import type { WindowSize } from "./windowSize";

const listeners = new Listeners<WindowSize>();
let scripted: Partial<WindowSize> = {};
let latest: WindowSize | undefined;

function measure(): WindowSize {
  const { width, height } = Dimensions.get("window");
  // Scripted values come last and win: after `change({ fontScale: 2 })` the width still follows
  // the window.
  return { width, height, fontScale: pageOptions().fontScale, ...scripted };
}

function update() {
  latest = measure();
  listeners.send(latest);
}

export const windowSize = {
  /** The same object until the size changes. */
  current(): WindowSize {
    if (!latest) {
      latest = measure();
      Dimensions.addEventListener("change", update);
    }
    return latest;
  },

  screen: (): Pick<WindowSize, "width" | "height"> => Dimensions.get("screen"),

  pixelRatio: () => PixelRatio.get(),

  onChange(listener: (size: WindowSize) => void): Unsubscribe {
    windowSize.current();
    return listeners.add(listener);
  },

  // React compares snapshots by identity. A new object at each read would make it render without
  // end, hence the cached one.
  useWindowSize: (): WindowSize => useSyncExternalStore(windowSize.onChange, windowSize.current),

  /** Plays a turned phone, a split screen, larger texts. */
  change(size: Partial<WindowSize>) {
    scripted = { ...scripted, ...size };
    update();
  },
};

expose("windowSize", windowSize, () => {
  scripted = {};
  // Stays undefined if nothing was measured, so that the next read still begins to listen.
  latest = latest && measure();
});
