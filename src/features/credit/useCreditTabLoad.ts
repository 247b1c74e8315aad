import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";
import { CreditStore } from "@/stores/CreditStore";

/**
 * Loads a tab when it opens, and again behind its content after each refresh at the bureau. The tabs stay open until
 * logout and their error view has no button: coming back to the Credit tab is the way to try again.
 */
export function useCreditTabLoad(
  state: { finishedLoading: boolean; hasError: boolean },
  load: (keepContent: boolean) => Promise<unknown>,
) {
  const handleFocus = useLatest(() => {
    if (!state.finishedLoading || state.hasError) void load(false);
  });
  useFocusEffect(useCallback(() => handleFocus(), []));
  useChange(CreditStore.creditApiCall, "creditRefreshCallCompleted", (isCompleted) => {
    if (isCompleted) void load(true);
  });
}
