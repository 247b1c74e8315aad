import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useLatest } from "./useLatest";

/** Calls back each time the screen gains focus. */
export function useFocus(callback: (isFirst: boolean) => unknown) {
  const wasFocused = useRef(false);
  const handleFocus = useLatest(() => {
    const isFirst = !wasFocused.current;
    wasFocused.current = true;
    callback(isFirst);
  });
  useFocusEffect(useCallback(() => handleFocus(), []));
}
