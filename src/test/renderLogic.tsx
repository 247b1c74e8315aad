import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { NavigationService } from "@/services/NavigationService";
import { GlobalStore } from "@/stores/GlobalStore";
import { endOfRequests } from "./network";

/** Lets the requests, stores and effects that a step has started come to their end. Pauses take their time. */
const settle = () => endOfRequests(act);

/** A navigator that goes nowhere and remembers what it was asked for, also by code that is no screen. */
function playNavigation() {
  const listeners = new Set<{ event: string; listener: () => void }>();
  let focused = true;
  const send = async (event: "focus" | "blur") => {
    focused = event === "focus";
    act(() => {
      for (const entry of [...listeners]) if (entry.event === event) entry.listener();
    });
    await settle();
  };
  const navigate = jest.fn();
  return {
    navigate,
    push: jest.fn(),
    replace: jest.fn(),
    reset: jest.fn(),
    resetRoot: jest.fn(),
    goBack: jest.fn(),
    pop: jest.fn(),
    popTo: jest.fn(),
    popToTop: jest.fn(),
    setOptions: jest.fn(),
    setParams: jest.fn(),
    closeDrawer: jest.fn(),
    dispatch: jest.fn(({ type, payload }: { type: string; payload?: { name: string; params?: object } }) => {
      if (type === "NAVIGATE") navigate(payload?.name, payload?.params);
    }),
    isFocused: () => focused,
    canGoBack: () => true,
    getParent: () => undefined,
    getRootState: () => undefined,
    getState: () => ({ routes: [] }),
    getCurrentRoute: () => undefined,
    addListener(event: string, listener: () => void) {
      const entry = { event, listener };
      listeners.add(entry);
      return () => void listeners.delete(entry);
    },
    /** The user comes back to the screen. */
    async focus() {
      if (focused) await send("blur");
      await send("focus");
    },
    /** The user leaves the screen, which stays open. */
    blur: () => send("blur"),
  };
}

/**
 * Runs the logic of a screen without its page. The hook gets `props` and, like every screen, `navigation` and `route`:
 * `expect(screen.navigation.navigate).toHaveBeenCalledWith("PasswordDetail", { id: 7 })`.
 */
export async function renderLogic<Logic, Props extends object>(
  useLogic: (props: Props) => Logic,
  props: Partial<Omit<Props, "route">> & {
    route?: Props extends { route: infer Route } ? Partial<Route> : object;
  } = {},
) {
  const navigation = playNavigation();
  NavigationService.setTopLevelNavigator(navigation as never);
  GlobalStore.rootNavigation = navigation as never;
  const route = { key: "Screen", name: "Screen", ...props.route };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation as never}>
      <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  );
  const screenProps = { ...props, navigation, route } as unknown as Props;
  const { result, unmount } = renderHook(() => useLogic(screenProps), { wrapper });
  await settle();
  return {
    /** What the hook gave last. */
    get logic() {
      return result.current;
    },
    /** Does what the user does and waits for what comes of it. */
    async act(step: (logic: Logic) => unknown) {
      await act(async () => {
        await step(result.current);
      });
      await settle();
    },
    navigation,
    unmount,
  };
}
