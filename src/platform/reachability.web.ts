/*
 * Keeps the browser's last known connection state and passes changes on to listeners. The first
 * subscription hooks up the window's events; these go through `change`, the same entry that a
 * script calls on `device.reachability`.
 */
import { Listeners, type Unsubscribe } from "./listeners";
import type { NetworkState } from "./reachability";
import { expose } from "./scripting/scripted";

const listeners = new Listeners<NetworkState>();
let state: NetworkState | undefined;

const measured = (): NetworkState => ({ isConnected: typeof document === "undefined" || navigator.onLine });

function start(): NetworkState {
  if (typeof document === "undefined") return measured();
  for (const event of ["online", "offline"]) window.addEventListener(event, () => reachability.change(measured()));
  return measured();
}

export const reachability = {
  onChange(listener: (state: NetworkState) => void): Unsubscribe {
    // Later subscribers find `state` set, so the window's events are hooked up once.
    state ??= start();
    const leave = listeners.add(listener);
    listener(state);
    return leave;
  },

  /** Plays a network that goes and comes. */
  change(next: NetworkState) {
    state = next;
    listeners.send(next);
  },
};

expose("reachability", reachability, () => {
  // Before the first subscription there is no state to restore. Listeners aren't told of a reset.
  if (state) state = measured();
});
