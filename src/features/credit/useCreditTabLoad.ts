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

/** The same, and again behind the tab's content after each refresh at the bureau. */
export function useCreditTabLoad(state: LoadState, load: (keepContent: boolean) => Promise<unknown>) {
  useLoadUntilShown(state, () => load(false));
  useChange(CreditStore.creditApiCall, "creditRefreshCallCompleted", (isCompleted) => {
    if (isCompleted) void load(true);
  });
}
