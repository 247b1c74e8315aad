import { useRef } from "react";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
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
  useFocus((isFirst) => {
    if (isFirst || (finishedLoading && hasError)) void load();
  });
}

/** The same, and again behind the tab's content after each refresh, at the bureau or on the dashboard. */
export function useCreditTabLoad(state: LoadState, load: (keepContent: boolean) => Promise<unknown>) {
  const loadedRound = useRef(0);
  const loadRound = (keepContent: boolean) => {
    loadedRound.current = CreditStore.scoreRound;
    return load(keepContent);
  };
  useLoadUntilShown(state, () => loadRound(false));
  useFocus((isFirst) => {
    if (!isFirst && loadedRound.current !== CreditStore.scoreRound) void loadRound(true);
  });
  useChange(CreditStore.creditApiCall, "creditRefreshCallCompleted", (isCompleted) => {
    if (isCompleted) void loadRound(true);
  });
}
