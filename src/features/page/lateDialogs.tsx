import { useFocusEffect } from "@react-navigation/native";
import { type ComponentType, type FunctionComponent, useCallback, useState } from "react";

/** Dialogs whose code comes once the screen around them is in front: the landing page starts without them. */
export function lateDialogs<Props extends object>(
  load: () => Promise<FunctionComponent<Props>>,
): FunctionComponent<Props> {
  let Loaded: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, while its module loads
  return function LateDialogs(props: Props) {
    const [Dialogs, show] = useState(() => Loaded);
    useFocusEffect(
      useCallback(() => {
        let isFocused = true;
        const loadOnce = async () => {
          Loaded ??= await load();
          if (isFocused) show(() => Loaded);
        };
        loadOnce().catch(() => {}); // In a browser without a connection: the next return tries again.
        return () => {
          isFocused = false;
        };
      }, []),
    );
    return Dialogs && <Dialogs {...props} />;
  };
}
