import { MessageConstants } from "@/i18n/MessageConstants";
import { alert } from "@/platform/alert";
import { clock } from "@/platform/clock";
import { os } from "@/platform/os";

/** One button, "Ok" in every language. `cancelable` adds a "Cancel" on iOS; Android closes by Back or a tap outside. */
export function presentAlert(
  title?: string,
  message?: string,
  buttonText?: string,
  onPress?: () => void,
  cancelable = false,
) {
  const cancel = { text: MessageConstants.Common.cancel, style: "cancel" } as const;
  alert({
    title: title ?? "",
    message: message ?? "",
    buttons: [{ text: buttonText || "Ok", onPress, style: "cancel" }, ...(cancelable && os === "ios" ? [cancel] : [])],
    cancelable,
  });
}

export function showAlertWithoutTitle(message?: string, onPress?: () => void) {
  // 100 ms: a loader or closing dialog has to be gone first.
  void clock.pause(100).then(() => presentAlert("", message, undefined, onPress));
}
