import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";
import { CreditStore } from "@/stores/CreditStore";

interface LoadState {
  finishedLoading: boolean;
  hasError: boolean;
}

/**
 * Loads a tab when it opens. The tabs stay open until logout and their error view has no button: coming back to the
 * Credit tab is the way to try again.
 */
export function useLoadUntilShown({ finishedLoading, hasError }: LoadState, load: () => Promise<unknown>) {
  const wasFocused = useRef(false);
  const handleFocus = useLatest(() => {
    if (!wasFocused.current || (finishedLoading && hasError)) void load();
    wasFocused.current = true;
  });
  useFocusEffect(useCallback(() => handleFocus(), []));
}

/** The same, and again behind the tab's content after each refresh at the bureau. */
export function useCreditTabLoad(state: LoadState, load: (keepContent: boolean) => Promise<unknown>) {
  useLoadUntilShown(state, () => load(false));
  useChange(CreditStore.creditApiCall, "creditRefreshCallCompleted", (isCompleted) => {
    if (isCompleted) void load(true);
  });
}
