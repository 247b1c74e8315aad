import { BackHandler } from "react-native";
import type { Unsubscribe } from "./listeners";

/** Android's back button: the handler that came last is asked first, and true ends the asking. */
export function onBackButton(handler: () => boolean): Unsubscribe {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}
