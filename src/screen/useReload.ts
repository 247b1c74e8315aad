import { useFocus } from "./useFocus";

/**
 * Loads when the screen first gains focus, and again whenever another screen has raised the store's flag meanwhile. A
 * load that answers false raises it too: the next focus tries again. Gives the load, for its other causes.
 */
export function useReload<Flag extends string, Options>(
  store: Record<Flag, boolean>,
  flag: Flag,
  load: (options?: Options) => unknown,
) {
  const reload = async (options?: Options) => {
    store[flag] = false;
    const isLoaded = (await load(options)) !== false;
    if (!isLoaded) store[flag] = true;
    return isLoaded;
  };
  useFocus((isFirst) => {
    if (isFirst || store[flag]) void reload();
  });
  return reload;
}
