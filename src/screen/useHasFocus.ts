import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";

/** Whether nothing has taken the place of the page around the component. What lies in no page always has the focus. */
export function useHasFocus() {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (handleChange: () => void) => {
      const listeners = (["focus", "blur"] as const).map((event) => navigation?.addListener(event, handleChange));
      return () => {
        for (const stop of listeners) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
