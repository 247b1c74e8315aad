import * as Network from "expo-network";
import type { Unsubscribe } from "./listeners";

export interface NetworkState {
  /** Null when the phone doesn't know. */
  isConnected: boolean | null;
}

export const reachability = {
  /** The listener hears the current state first, then each change. */
  onChange(listener: (state: NetworkState) => void): Unsubscribe {
    let waiting = true;
    const tell = ({ isConnected }: Network.NetworkState) => {
      waiting = false;
      listener({ isConnected: isConnected ?? null });
    };
    const tellFirst = (state: Network.NetworkState) => {
      if (waiting) tell(state);
    };
    const subscription = Network.addNetworkStateListener(tell);
    Network.getNetworkStateAsync().then(tellFirst, () => tellFirst({}));
    return () => {
      waiting = false;
      subscription.remove();
    };
  },
};
