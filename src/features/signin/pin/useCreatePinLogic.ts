/*
 * Collects a PIN that is typed twice and acts as soon as both rows are full: a mismatch empties
 * the second row after a pause, a new PIN is stored and ends the sign-in, and a changed PIN
 * replaces the old one and closes the page. Every key is worked out from a ref that is written
 * together with the drawn state. A second ref shuts the entry from the last digit on; it opens
 * again after a mismatch or a failed change, and stays shut after a success.
 */
import { StackActions, useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { useLatest } from "@/screen/useLatest";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { presentAlert, showAlertWithoutTitle } from "@/utils/dialogs";
import { pinLength } from "./PinRow";
import { useSignInCompletion } from "./useSignInCompletion";
import { useWhileOpen } from "./useWhileOpen";

const logTap = buttonTaps(AnalyticsCategories.Settings);

const nothing = { pin: "", confirmation: "" };
type Row = keyof typeof nothing;

export function useCreatePinLogic({ navigation, route }: PageProps<"CreatePin">) {
  const { isChangePin = false, isSSOUser = false } = route.params ?? {};
  const completeSignIn = useSignInCompletion(isSSOUser);
  const whileOpen = useWhileOpen();
  const [entry, setEntry] = useState(nothing);
  const [processing, setProcessing] = useState(false);
  const latest = useRef(entry); // keys may come faster than the screen redraws
  const isBlocked = useRef(false);

  const update = (next: typeof nothing) => {
    latest.current = next;
    setEntry(next);
  };

  const replacePin = async (pin: string) => {
    // This has to be read before the write, since it is what the catch block puts back.
    const oldPin = await AuthenticationStore.getAuthenticationPin();
    try {
      await AuthenticationStore.setAuthenticationPin(pin);
    } catch {
      // Until the next start the app would take the new one.
      inBackground(AuthenticationStore.setAuthenticationPin(oldPin));
      isBlocked.current = false;
      update(nothing);
      return showAlertWithoutTitle(MessageConstants.Common.error);
    }
    logTap(AnalyticsEvents.appSettings.changePin);
    presentAlert(MessageConstants.Pin.changePin, MessageConstants.Pin.pinChanged);
    if (navigation.isFocused()) navigation.pop(2); // past the check of the old PIN
  };

  // Whoever comes back may be somebody else: the page beneath asks for the old PIN again.
  const handleLeaving = useLatest(() => {
    // The focus is also lost when the page itself is closed. Its key is then missing from the
    // routes, and a pop would take away another page.
    const isOpen = navigation.getState()?.routes.some(({ key }) => key === route.key);
    if (isChangePin && isOpen) navigation.dispatch({ ...StackActions.pop(), source: route.key });
  });
  // The work is done in the cleanup, when the focus goes. The callback must keep its identity: a
  // new one at each render would run the cleanup, and close the page, at the next key.
  useFocusEffect(useCallback(() => () => handleLeaving(), []));

  const handleBothEntered = async ({ pin, confirmation }: typeof nothing) => {
    // Set before the first await, so that no key can slip in during the pause or the storing.
    isBlocked.current = true;
    if (pin !== confirmation) {
      // If the page closes during the pause, this promise never settles and the lines below don't
      // run.
      await whileOpen(clock.pause(500));
      isBlocked.current = false;
      return update({ pin, confirmation: "" });
    }
    if (isChangePin) return replacePin(pin);
    // Unlike a change of PIN, this isn't waited for: the sign-in is completed even if the write
    // fails.
    inBackground(AuthenticationStore.setAuthenticationPin(pin));
    setProcessing(true);
    await completeSignIn();
  };

  const handleDigit = (row: Row, digit: string) => {
    // The first row still has the keyboard until the second one is drawn.
    const target = latest.current.pin.length === pinLength ? "confirmation" : row;
    const typed = latest.current[target] + digit;
    // With both rows full, a further digit would make the confirmation one too long, and is
    // dropped.
    if (isBlocked.current || typed.length > pinLength) return;
    update({ ...latest.current, [target]: typed });
    if (latest.current.confirmation.length === pinLength) inBackground(handleBothEntered(latest.current));
  };

  const handleBackspace = (row: Row) => {
    if (isBlocked.current) return;
    const { pin, confirmation } = latest.current;
    // A backspace in an empty confirmation falls through to the first row. Shortening the first
    // row also empties the second, so a confirmation never stands beside an incomplete PIN.
    if (row === "confirmation" && confirmation) update({ pin, confirmation: confirmation.slice(0, -1) });
    else update({ pin: pin.slice(0, -1), confirmation: "" });
  };

  const handleClearPin = () => {
    if (!isBlocked.current) update(nothing);
  };

  const { pin, confirmation } = entry;
  return {
    processing,
    pin,
    confirmation,
    isPinEntered: pin.length === pinLength,
    isWrong: confirmation.length === pinLength && confirmation !== pin,
    handleDigit,
    handleBackspace,
    handleClearPin,
  };
}
