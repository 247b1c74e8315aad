import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { lookAgain } from "./carryOut";
import { useLatest } from "./useLatest";

/** Calls back each time the screen gains focus, and when `watched` changes while it has it. */
export function useFocus(callback: (isFirst: boolean) => unknown, watched?: unknown) {
  const wasFocused = useRef(false);
  const handleFocus = useLatest(() => {
    const isFirst = !wasFocused.current;
    wasFocused.current = true;
    lookAgain();
    callback(isFirst);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the callback reads what is watched
  useFocusEffect(useCallback(() => handleFocus(), [watched]));
}
