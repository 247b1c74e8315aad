import { useSyncExternalStore } from "react";
import type { ColorScheme } from "./appearance";
import { Listeners, type Unsubscribe } from "./listeners";
import { expose } from "./scripted";

const listeners = new Listeners<ColorScheme>();
let scripted: ColorScheme | undefined;

export const appearance = {
  colorScheme: (): ColorScheme => scripted ?? "light",
  onChange: (listener: (scheme: ColorScheme) => void): Unsubscribe => listeners.add(listener),
  useColorScheme: (): ColorScheme => useSyncExternalStore(appearance.onChange, appearance.colorScheme),

  /** Plays the system's switch. */
  change(scheme: ColorScheme) {
    scripted = scheme;
    listeners.send(scheme);
  },
};

expose("appearance", appearance, () => {
  scripted = undefined;
});
