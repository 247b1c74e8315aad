import { useSyncExternalStore } from "react";
import type { ColorScheme } from "./appearance";
import { Listeners, type Unsubscribe } from "./listeners";
import { expose } from "./scripting/scripted";

const listeners = new Listeners<ColorScheme>();
let played: ColorScheme | undefined;
let system: MediaQueryList | undefined;

function systemScheme(): ColorScheme {
  if (typeof document === "undefined") return "light";
  if (!system) {
    system = window.matchMedia("(prefers-color-scheme: dark)");
    system.addEventListener("change", () => listeners.send(appearance.colorScheme()));
  }
  return system.matches ? "dark" : "light";
}

export const appearance = {
  colorScheme: (): ColorScheme => (played === undefined ? systemScheme() : played),
  onChange: (listener: (scheme: ColorScheme) => void): Unsubscribe => listeners.add(listener),
  useColorScheme: (): ColorScheme => useSyncExternalStore(appearance.onChange, appearance.colorScheme),

  /** Plays the system's switch. */
  change(scheme: ColorScheme) {
    played = scheme;
    listeners.send(scheme);
  },
};

expose("appearance", appearance, () => {
  played = undefined;
});
