import { Listeners, type Unsubscribe } from "./listeners";
import { expose } from "./scripted";

const listeners = new Listeners<string>();
let state = "active";

export const appState = {
  current: () => state,
  onChange: (listener: (state: string) => void): Unsubscribe => listeners.add(listener),

  /** Plays the user who leaves the app ("inactive", "background") and comes back ("active"). */
  change(next: string) {
    state = next;
    listeners.send(next);
  },
};

expose("appState", appState, () => {
  state = "active";
});
