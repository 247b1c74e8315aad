import { useFocus } from "./useFocus";

interface LoadState {
  finishedLoading: boolean;
  hasError: boolean;
}

/** Loads when the screen opens, and after a failure also at each next gain of focus. */
export function useLoadUntilShown({ finishedLoading, hasError }: LoadState, load: () => Promise<unknown>) {
  useFocus((isFirst) => {
    if (isFirst || (finishedLoading && hasError)) void load();
  });
}
