import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useLoadUntilShown } from "@/screen/useLoadUntilShown";
import type { ScreenState } from "@/screen/useScreenState";
import { CreditStore } from "@/stores/CreditStore";
import { onChange } from "@/utils/changes";

/**
 * Loads a tab until it shows, and again behind the tab's content after each refresh, at the bureau or on the dashboard,
 * and when the services come late.
 */
export function useCreditTabLoad(state: ScreenState<object>, load: (keepContent: boolean) => Promise<unknown>) {
  const navigation = useNavigation();
  const loadedRound = useRef(0);
  const loadRound = (keepContent: boolean) => {
    loadedRound.current = CreditStore.scoreRound;
    return load(keepContent);
  };
  useLoadUntilShown(state, () => loadRound(false));
  const followRound = useLatest(() => {
    if (navigation.isFocused() && loadedRound.current !== CreditStore.scoreRound) void loadRound(true);
  });
  useFocus(followRound);
  useEffect(() => onChange(followRound), []);
  useChange(CreditStore.creditApiCall, "creditRefreshCallCompleted", (isCompleted) => {
    if (isCompleted) void loadRound(true);
  });
}
