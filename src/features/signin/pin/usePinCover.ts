import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { onBackButton } from "@/platform/backButton";
import { GlobalStore } from "@/stores/GlobalStore";

/** The lock may open over the page that asks for the old PIN: one of them comes while the other goes. */
let coveringPages = 0;

function hideDialogs() {
  coveringPages += 1;
  GlobalStore.checkPin.checkPinShown = true;
  return () => {
    coveringPages -= 1;
    GlobalStore.checkPin.checkPinShown = coveringPages > 0;
  };
}

/**
 * Keeps the app's dialogs and the Back button from a PIN check. The lock does so as long as it is open. The page in the
 * settings stays open behind another tab, so there it takes the focus.
 */
export function usePinCover(isChangePin: boolean, isLoaded: boolean) {
  const [hasFocus, setHasFocus] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setHasFocus(true);
      return () => setHasFocus(false);
    }, []),
  );

  const isCovering = !isChangePin || hasFocus;
  useEffect(() => (isCovering ? hideDialogs() : undefined), [isCovering]);

  const isBackBlocked = !isChangePin || (hasFocus && isLoaded);
  useEffect(() => (isBackBlocked ? onBackButton(() => true) : undefined), [isBackBlocked]);
}
