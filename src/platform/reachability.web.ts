import { Listeners, type Unsubscribe } from "./listeners";
import type { NetworkState } from "./reachability";
import { expose } from "./scripted";

const listeners = new Listeners<NetworkState>();
let state: NetworkState = { isConnected: true };

export const reachability = {
  onChange(listener: (state: NetworkState) => void): Unsubscribe {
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
  state = { isConnected: true };
});
