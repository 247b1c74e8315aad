import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useLatest } from "@/screen/useLatest";
import { DashboardStore } from "@/stores/DashboardStore";

/** Loads at the first focus and after a change of package. Both tabs need the flag, so it is left as it is. */
export function useServicesReload(load: () => unknown) {
  const loadedOnce = useRef(false);
  const handleFocus = useLatest(() => {
    if (!loadedOnce.current || DashboardStore.updateServicesTab) load();
    loadedOnce.current = true;
  });
  useFocusEffect(useCallback(() => handleFocus(), []));
}
