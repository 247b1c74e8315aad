import { Keyboard, TextInput } from "react-native";
import type { Unsubscribe } from "./listeners";

function on(event: "keyboardDidShow" | "keyboardDidHide", listener: () => void): Unsubscribe {
  const subscription = Keyboard.addListener(event, listener);
  return () => subscription.remove();
}

export const keyboard = {
  onShow: (listener: () => void): Unsubscribe => on("keyboardDidShow", listener),
  onHide: (listener: () => void): Unsubscribe => on("keyboardDidHide", listener),
  dismiss: () => Keyboard.dismiss(),
  /** The field that it writes into. */
  field: (): { focus(): void } | null => TextInput.State.currentlyFocusedInput(),
};
