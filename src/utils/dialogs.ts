import { when } from "mobx";
import { MessageConstants } from "@/i18n/MessageConstants";
import { type AlertRequest, alert } from "@/platform/alert";
import { clock } from "@/platform/clock";
import { os } from "@/platform/os";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";

/**
 * The system's alert, which lies over everything: so it waits while the app is locked, and goes with a logout. One that
 * is open when the app locks can't be taken back. Its buttons then do nothing, and it asks again after the unlock, unless
 * the user has been led away from the page that it asks for.
 */
export function showAlert(request: AlertRequest, isPageInFront = () => true) {
  const { checkPin } = GlobalStore;
  const isSignedOut = AuthenticationStore.watchSignOut();
  const guarded = (action?: () => void) =>
    action &&
    (() => {
      if (checkPin.isLocked) showAfterUnlock();
      else if (!isSignedOut()) action();
    });
  const show = () =>
    alert({
      ...request,
      buttons: request.buttons?.map((button) => ({ ...button, onPress: guarded(button.onPress) })),
      onDismiss: guarded(request.onDismiss),
    });
  const showAfterUnlock = () =>
    void when(() => !checkPin.isLocked).then(() => isSignedOut() || !isPageInFront() || show());

  if (checkPin.isLocked) showAfterUnlock();
  else show();
}

/** One button, "Ok" in every language. `cancelable` adds a "Cancel" on iOS; Android closes by Back or a tap outside. */
export function presentAlert(
  title?: string,
  message?: string,
  buttonText?: string,
  onPress?: () => void,
  cancelable = false,
) {
  const cancel = { text: MessageConstants.Common.cancel, style: "cancel" } as const;
  showAlert({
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
