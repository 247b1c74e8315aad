import { useFocusEffect } from "@react-navigation/native";
import { type ComponentType, useCallback, useState } from "react";
import type { PostLoginChecksProps } from "./useBaseContainerLogic";

let Loaded: ComponentType<PostLoginChecksProps> | undefined;

/** The checks and their dialogs come with the first signed-in screen: the landing page starts without them. */
export function LateChecks(props: PostLoginChecksProps) {
  const [PostLoginChecks, show] = useState(() => Loaded);
  useFocusEffect(
    useCallback(() => {
      let isFocused = true;
      const load = async () => {
        Loaded ??= (await import("./PostLoginChecks")).PostLoginChecks;
        if (isFocused) show(() => Loaded);
      };
      load().catch(() => {}); // In a browser without a connection: the next screen tries again.
      return () => {
        isFocused = false;
      };
    }, []),
  );
  return PostLoginChecks && <PostLoginChecks {...props} />;
}
