import { type Dispatch, type SetStateAction, useState } from "react";
import { attempt } from "./attempt";
import { alertUser } from "./notify";
import { useLanguage } from "./useLanguage";

const beforeLoading = {
  /** False while the spinner stands in the place of the content. */
  finishedLoading: false,
  /** The error view with `errorText` stands in the place of the content. */
  hasError: false,
  errorText: "",
  /** A tap is being answered: the loader lies over the content. */
  processing: false,
};

export type ScreenState<Fields> = typeof beforeLoading & Fields;

/** The fields of a screen together with its spinner, error view and loader. It also redraws in another language. */
export function useScreenState<Fields extends object>(fields: Fields) {
  useLanguage();
  const [state, setState] = useState<ScreenState<Fields>>({ ...beforeLoading, ...fields });
  const [actions] = useState(() => screenActions(setState));
  return { state, ...actions };
}

function screenActions<Fields extends object>(setState: Dispatch<SetStateAction<ScreenState<Fields>>>) {
  type State = ScreenState<Fields>;
  let latestLoad = 0;
  let running = false;

  /** Takes the fields that change, or a function that works them out from the present state. */
  const update = (changes: Partial<State> | ((state: State) => Partial<State>)) =>
    setState((state) => ({ ...state, ...(typeof changes === "function" ? changes(state) : changes) }));
  const updateStatus = (status: Partial<typeof beforeLoading>) => setState((state) => ({ ...state, ...status }));

  /** Gets what the screen shows: spinner, then content or error view. Of overlapping calls the last one decides. */
  const load = async (label: string, step: () => Promise<unknown>) => {
    latestLoad += 1;
    const thisLoad = latestLoad;
    let errorText = "";
    updateStatus({ finishedLoading: false });
    const loaded = await attempt(label, step, (message) => {
      errorText = message;
    });
    if (thisLoad === latestLoad) updateStatus({ finishedLoading: true, hasError: !loaded, errorText });
    return loaded;
  };

  /** Does what a tap asks for: loader on, further taps ignored until the step ends, loader off. */
  const run = async (label: string, step: () => Promise<unknown>, notify = alertUser) => {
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

  return { update, load, run };
}
