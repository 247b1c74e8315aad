import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { onChange } from "@/utils/changes";
import { useFocus } from "./useFocus";
import { useLatest } from "./useLatest";

/**
 * `isOnShow`: the user is looking at it, or comes back to what nobody here has changed. So the content stays while it
 * loads, and so does what she searches for.
 */
type Load = (how: { isOnShow?: boolean }) => unknown;

/**
 * Loads when the screen first gains focus, and again when something has raised the store's flag: at the next focus, or
 * at once where a change that has just ended did so. A load that answers false raises it too: the next focus tries
 * again. With `atEachFocus`, for what others change too, it needs no flag there. Gives the load, for its other causes.
 */
export function useReload<Flag extends string>(
  store: Record<Flag, boolean>,
  flag: Flag,
  load: Load,
  { atEachFocus = false } = {},
) {
  const navigation = useNavigation();
  const reload = async (how: { isOnShow?: boolean } = {}) => {
    store[flag] = false;
    const isLoaded = (await load(how)) !== false;
    if (!isLoaded) store[flag] = true;
    return isLoaded;
  };
  useFocus((isFirst) => {
    const isOutdated = isFirst || store[flag];
    if (isOutdated || atEachFocus) void reload({ isOnShow: !isOutdated });
  });
  const handleChange = useLatest(() => {
    if (store[flag] && navigation.isFocused()) void reload({ isOnShow: true });
  });
  useEffect(() => onChange(handleChange), []);
  return reload;
}
