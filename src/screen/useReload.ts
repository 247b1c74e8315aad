import { useFocus } from "./useFocus";

/** Loads when the screen first gains focus, and again whenever another screen has raised the store's flag meanwhile. */
export function useReload<Flag extends string>(store: Record<Flag, boolean>, flag: Flag, load: () => unknown) {
  useFocus((isFirst) => {
    if (!isFirst && !store[flag]) return;
    store[flag] = false;
    load();
  });
}
