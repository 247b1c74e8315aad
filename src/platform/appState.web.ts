import { Listeners, type Unsubscribe } from "./listeners";
import { expose } from "./scripting/scripted";

const listeners = new Listeners<string>();
let state = "active";
let follows = false;

/** The user who turns to another tab has left the app. */
function followTab() {
  if (follows || typeof document === "undefined") return;
  follows = true;
  document.addEventListener("visibilitychange", () => appState.change(document.hidden ? "background" : "active"));
}

export const appState = {
  current: () => state,

  onChange(listener: (state: string) => void): Unsubscribe {
    followTab();
    return listeners.add(listener);
  },

  onLeave: (listener: () => void): Unsubscribe =>
    appState.onChange((next) => {
      if (next !== "active") listener();
    }),

  /** Plays the user who leaves the app ("inactive", "background") and comes back ("active"). */
  change(next: string) {
    if (next === state) return;
    state = next;
    listeners.send(next);
  },
};

expose("appState", appState, () => {
  state = "active";
});
