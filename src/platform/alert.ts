import { Alert } from "react-native";
import { os } from "./os";

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: "default" | "cancel" | "destructive";
}

export interface AlertRequest {
  title?: string;
  message?: string;
  /** Without any, a single "OK". */
  buttons?: AlertButton[];
  /** Android: the back button and a tap beside the alert close it too. */
  cancelable?: boolean;
  /** Closed without a button. */
  onDismiss?: () => void;
}

/** iOS ends the app over an alert with two cancel buttons. */
export function withOneCancel(buttons: AlertButton[]): AlertButton[] {
  const first = buttons.findIndex(({ style }) => style === "cancel");
  return buttons.map((button, index) =>
    button.style === "cancel" && index !== first ? { ...button, style: "default" } : button,
  );
}

/** The system's own alert. */
export function alert({ title = "", message, buttons, cancelable = false, onDismiss }: AlertRequest) {
  Alert.alert(title, message, os === "ios" && buttons ? withOneCancel(buttons) : buttons, { cancelable, onDismiss });
}
