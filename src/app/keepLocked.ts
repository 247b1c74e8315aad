import type { NavigationAction, ParamListBase, Router, StackNavigationState } from "@react-navigation/native";
import { isLock } from "@/services/NavigationService";

/**
 * For the root stack. A page under the PIN check may still get an answer from the server, or a tap on an alert of the
 * system's, and then open the next page or close itself. That would take the PIN check away, so it happens beneath it.
 */
export function keepLocked<State extends StackNavigationState<ParamListBase>, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  /** Only the pages beneath the locks change. */
  const beneath = (state: State, change: (open: State) => ReturnType<typeof router.getStateForAction>) => {
    const lock = state.routes.findIndex(isLock);
    const open = { ...state, routes: state.routes.slice(0, lock), index: lock - 1 };
    const changed = change(open);
    if (!changed || changed === open) return changed && state;
    const routes = [...changed.routes, ...state.routes.slice(lock)];
    return { ...changed, routes, index: routes.length - 1 } as State;
  };

  return {
    getStateForRouteFocus(state, key) {
      if (!state.routes.some(isLock)) return router.getStateForRouteFocus(state, key);
      return beneath(state, (open) => router.getStateForRouteFocus(open, key)) as State;
    },

    getStateForAction(state, action, options) {
      const locks = state.routes.filter(isLock);
      const notice = locks.find(({ name }) => name === "ForceUpgrade");
      if (action.type === "RESET" && notice) {
        // A logout ends the PIN check, but not what keeps everybody out.
        const { routes } = action.payload as { routes: State["routes"] };
        return router.getStateForAction(state, { ...action, payload: { routes: [...routes, notice] } }, options);
      }
      const isByLock = locks.some(({ key }) => key === action.source);
      const opensLock = isLock({ name: "", ...action.payload });
      if (locks.length === 0 || isByLock || opensLock || action.type === "RESET") {
        return router.getStateForAction(state, action, options);
      }
      if (action.type === "GO_BACK" && !action.source) return state; // the phone's Back button
      return beneath(state, (open) => router.getStateForAction(open, action, options));
    },
  };
}
