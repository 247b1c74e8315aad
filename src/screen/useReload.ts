import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useLatest } from "./useLatest";

/** Loads when the screen first gains focus, and again whenever another screen has raised the store's flag meanwhile. */
export function useReload<Flag extends string>(store: Record<Flag, boolean>, flag: Flag, load: () => unknown) {
  const loadedOnce = useRef(false);
  const handleFocus = useLatest(() => {
    if (loadedOnce.current && !store[flag]) return;
    loadedOnce.current = true;
    store[flag] = false;
    load();
  });
  useFocusEffect(useCallback(() => handleFocus(), []));
}
