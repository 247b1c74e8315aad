import type { NavigationProp } from "@react-navigation/native";
import { useEffect } from "react";
import { useLatest } from "@/screen/useLatest";
import type { Routes } from "@/tables/routes";
import { whenUncovered } from "@/utils/whenUncovered";

/** Gives the focus, and so the keyboard, to a page's first field. Answers how to give it again, if nothing covers the page. */
export function useFocusOnOpening(navigation: NavigationProp<Routes>, focus: () => void) {
  const handleOpened = useLatest(() => {
    // The loader of the page before may still be closing.
    whenUncovered(() => {
      if (navigation.isFocused()) focus();
    });
  });
  useEffect(() => {
    handleOpened();
    // On phones the keyboard doesn't open while the page still slides in, by itself or as the first of its stack.
    const moving = [navigation, navigation.getParent<NavigationProp<Routes>>()];
    const listeners = moving.map((navigator) =>
      navigator?.addListener(
        "transitionEnd" as never,
        (({ data }: { data?: { closing: boolean } }) => {
          if (data?.closing === false) handleOpened(); // a tab that comes to the front has no data, and opens no keyboard
        }) as never,
      ),
    );
    return () => {
      for (const stop of listeners) stop?.();
    };
  }, [navigation]);
  return handleOpened;
}
