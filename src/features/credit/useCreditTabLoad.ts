import { useRef } from "react";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import type { ScreenState } from "@/screen/useScreenState";
import { CreditStore } from "@/stores/CreditStore";

/** Loads a tab until it shows, and again behind the tab's content after each refresh, at the bureau or on the dashboard. */
export function useCreditTabLoad(state: ScreenState<object>, load: (keepContent: boolean) => Promise<unknown>) {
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
