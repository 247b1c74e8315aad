import { AppState } from "react-native";
import type { Unsubscribe } from "./listeners";

export const appState = {
  /** "active", "background", on iOS also "inactive". */
  current: (): string => AppState.currentState,

  onChange(listener: (state: string) => void): Unsubscribe {
    const subscription = AppState.addEventListener("change", listener);
    return () => subscription.remove();
  },
};
