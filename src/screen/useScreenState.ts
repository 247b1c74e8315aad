import { NavigationContext } from "@react-navigation/native";
import { useContext, useState } from "react";
import { mostRounds, watchChanges } from "@/utils/changes";
import { attempt } from "./attempt";
import { type Change, carryOut } from "./carryOut";
import { alertUser } from "./notify";
import { NothingToShow } from "./Refusal";
import { useLanguage } from "./useLanguage";
import { useLatest } from "./useLatest";

const beforeLoading = {
  /** False while the spinner stands in the place of the content. */
  finishedLoading: false,
  /** The error view with `errorText` stands in the place of the content. */
  hasError: false,
  errorText: "",
  /** With `hasError`: there is nothing to show, and trying again would change nothing. */
  isEmpty: false,
  /** A tap is being answered: the loader lies over the content. */
  processing: false,
  /** The list was pulled down: for its `RefreshControl`. */
  isRefreshing: false,
};

export type ScreenState<Fields> = typeof beforeLoading & Fields;

/** The fields that change, or a function that works them out from the present state. */
type Changes<Fields> = Partial<ScreenState<Fields>> | ((state: ScreenState<Fields>) => Partial<ScreenState<Fields>>);

/**
 * Puts a load's data in the place of the spinner; a load may do so again as more arrives. Once a newer load has begun
 * or something was changed, it drops the data and answers false.
 */
export type Show<Fields> = (changes: Changes<Fields>) => boolean;

/** The fields of a screen together with its spinner, error view and loader. It also redraws in another language. */
export function useScreenState<Fields extends object>(fields: Fields) {
  useLanguage();
  const navigation = useContext(NavigationContext);
  const [state, setState] = useState<ScreenState<Fields>>({ ...beforeLoading, ...fields });
  const isFocused = useLatest(() => navigation?.isFocused() ?? true);
  const [actions] = useState(() => screenActions(state, setState, isFocused));
  return { state, ...actions };
}

/** `held` runs ahead of what is drawn. */
function screenActions<Fields extends object>(
  held: ScreenState<Fields>,
  draw: (state: ScreenState<Fields>) => void,
  isFocused: () => boolean,
) {
  let latestLoad = 0;
  let loading: Promise<unknown> | undefined;
  /** Whether something has changed since what is shown was asked for. */
  let isOutdated = () => true;
  let refreshing = false;
  let running = false;
  let isDone = false;

  const update = (changes: Changes<Fields>) => {
    held = { ...held, ...(typeof changes === "function" ? changes(held) : changes) };
    draw(held);
  };
  const updateStatus = (status: Partial<typeof beforeLoading>) => update(() => status as Partial<ScreenState<Fields>>);

  const loadOnce = async (
    label: string | undefined,
    step: (show: Show<Fields>) => Promise<unknown>,
    { keepContent = false } = {},
  ) => {
    latestLoad += 1;
    const thisLoad = latestLoad;
    const getLatest = async () => {
      for (let round = 1; round <= mostRounds; round += 1) {
        const hasChanged = watchChanges();
        let isDropped = false;
        const show: Show<Fields> = (changes) => {
          isDropped = hasChanged() && round < mostRounds;
          if (isDropped || thisLoad !== latestLoad) return false;
          isOutdated = hasChanged;
          update(changes);
          updateStatus({ finishedLoading: true, hasError: false, errorText: "" });
          return true;
        };
        await step(show);
        if (!isDropped || thisLoad !== latestLoad) return;
      }
    };
    let errorText = "";
    let isEmpty = false;
    const getOrSayWhy = () =>
      getLatest().catch((error: unknown) => {
        isEmpty = error instanceof NothingToShow;
        throw error;
      });
    // An error view is no content to keep: who tries again sees that something happens.
    if (held.hasError || (!keepContent && !refreshing)) updateStatus({ finishedLoading: false });
    const loaded = await attempt(label, getOrSayWhy, (message) => {
      errorText = message;
    });
    if (thisLoad === latestLoad) updateStatus({ finishedLoading: true, hasError: !loaded, errorText, isEmpty });
    return loaded;
  };

  /**
   * Gets what the screen shows: spinner, then content or error view. Of overlapping calls the last one decides, and data
   * that the user has changed meanwhile are asked for again. With `keepContent`, what is shown stays in the place of the
   * spinner.
   */
  const load: typeof loadOnce = (...call) => {
    const end = loadOnce(...call);
    loading = end;
    void end.then(() => {
      if (loading === end) loading = undefined;
    });
    return end;
  };

  /** Pull to refresh, as in `refresh(initialLoad)`: the content stays, and `isRefreshing` holds until the load ends. */
  const refresh = async (reload: () => Promise<unknown>) => {
    if (refreshing) return;
    refreshing = true;
    updateStatus({ isRefreshing: true, ...(held.hasError && { finishedLoading: false }) });
    try {
      await reload();
    } finally {
      refreshing = false;
      updateStatus({ isRefreshing: false });
    }
  };

  /** Does what a tap asks for: loader on, further taps ignored until the step ends, loader off. */
  const run = async (label: string | undefined, step: () => Promise<unknown>, notify = alertUser) => {
    if (running) return false;
    running = true;
    updateStatus({ processing: true });
    try {
      return await attempt(label, step, notify);
    } finally {
      running = false;
      updateStatus({ processing: false });
    }
  };

  /** `run` for the step after which the page closes: it still takes taps while it slides away, and they do nothing. */
  const runLast: typeof run = async (...call) => {
    if (isDone || !(await run(...call))) return false;
    isDone = true;
    return true;
  };

  /**
   * `run` for a step that changes what the back end holds. Its answer may be lost on the way back: then `isDone` looks
   * whether the change was made, and the user hears of a failure only if it wasn't. `reload` runs whatever came.
   */
  const write = (label: string | undefined, step: () => Promise<unknown>, change: Change, notify = alertUser) =>
    run(label, () => carryOut(label, step, change), notify);

  /**
   * For a tap on one of the things shown: `open` gets the fields as they are held now. If something has changed, the load
   * under way comes first; nothing opens if that fails or the user has left.
   */
  const openEntry = async (open: (state: ScreenState<Fields>) => unknown) => {
    if (loading && (!refreshing || isOutdated())) {
      const isLoaded = await run(undefined, async () => {
        while (loading) await loading;
      });
      if (!isLoaded || held.hasError || !isFocused()) return;
    }
    open(held);
  };

  return { update, load, refresh, run, runLast, write, openEntry };
}
