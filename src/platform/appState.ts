import { AppState } from "react-native";
import type { Unsubscribe } from "./listeners";

export const appState = {
  /** "active", "background", on iOS also "inactive". */
  current: (): string => AppState.currentState,

  onChange(listener: (state: string) => void): Unsubscribe {
    const subscription = AppState.addEventListener("change", listener);
    return () => subscription.remove();
  },

  /** Before the system takes the picture that stands for the app among the open ones. */
  onLeave(listener: () => void): Unsubscribe {
    const subscriptions = [
      AppState.addEventListener("change", (state) => state !== "active" && listener()),
      AppState.addEventListener("blur", listener), // Android's change comes only after the picture
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
